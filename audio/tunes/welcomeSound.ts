import { over } from '../band/chords';
import { tune } from '../band/tune';

/** The title theme: a whistled walk in the sun. Its first two bars come back, at half speed, when the game is won. */

const round = 'C | C/E | F | G | C | C/E | F G7 | C';
const strum = '1+2+3+4 . 2+3+4 3+4 . 3+4 1+2+3+4 3+4';
const shaker = 'x! x x! x x! x x! x';
const claps = '. c . c';

const verse = {
  bars: 8,
  whistle: `f G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - E5 - - - | A4 B4 C5 - F5 E5 D5 C5 | D5 - B4 - G4 - - - |
            G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - G5 - - - | A5 - G5 E5 F5 - D5 B4 | C5 - G4 - C5' . . .`,
  bells: `mf G4 . C5 - E5 . C5 . | G4 - C5 - E5 - - - | A4 . C5 - F5 . D5 . | D5 - B4 - G4 - - - |
          G4 . C5 - E5 . C5 . | G4 - C5 - G5 - - - | A5 - G5 . F5 - D5 . | C5 - G4 - C5 . . .`,
  guitar: over(round, strum, 'G3'),
  bass: `C3 . G2 . C3 . G2 . | E3 . C3 . E3 . C3 . | F3 . C3 . F3 . A2 . | G2 . D3 . G2 . A2 B2 |
         C3 . G2 . C3 . D3 . | E3 . C3 . E3 . G3 . | F3 . A2 . G2 . B2 . | C3 . G2 . C3 . . .`,
  shaker: `mp ${shaker}${' | %'.repeat(7)}`,
};

/** The second time a friend hums along, and the hands join in. */
const verseTogether = {
  ...verse,
  friend: `mp E4 F4 G4 - C5 B4 G4 E4 | E4 - G4 - C5 - - - | F4 G4 A4 - A4 G4 F4 A4 | B4 - G4 - D4 - - - |
           E4 F4 G4 - C5 B4 G4 E4 | E4 - G4 - E5 - - - | F5 - E5 C5 D5 - B4 G4 | G4 - E4 - E4' . . .`,
  claps: `mp ${claps}${' | %'.repeat(7)}`,
};

/** Looking up at the clouds: long notes over a picked guitar, and the bells answer. */
const clouds = {
  bars: 8,
  whistle: `mf A5 - - - G5 - F5 - | G5 - - - E5 - - - | F5 - - - E5 - D5 - | E5 - - - C5 - - - |
            < D5 - E5 - F5 - A5 - | G5 - E5 - C5 - - - | D5 - E5 - F5 - E5 - | f D5 - - - G5' . G5' .`,
  friend: `mp C5 - - - - - - - | C5 - - - G4 - - - | A4 - - - - - - - | G4 - - - E4 - - - |
           < A4 - - - D5 - - - | C5 - - - G4 - - - | A4 - - - D5 - C5 - | mf B4 - - - B4' . B4' .`,
  bells: `mf . . . . . . . . | . . . . G5 C6 E6 - | . . . . . . . . | . . . . E5 G5 C6 - |
          . . . . . . . . | . . . . E5 G5 C6 - | . . . . . . . . | . . G5 A5 B5 . D6 .`,
  guitar: over('F | C/E | Dm | C | Dm | C/E | Dm7 | G7', 'mp 1 3 2 4 3 4 2 3', 'E3'),
  bass: `F3 - - . C3 - . . | E3 - - . C3 - . . | D3 - - . A2 - . . | C3 - - . G2 - . . |
         D3 - - . F3 - . . | E3 - - . C3 - . . | D3 - C3 - A2 - C3 - | G3 . D3 . G2' . G2' .`,
  shaker: `p . . x . . . x . | % | % | % | mp . x x x . x x x | % | % | x x x x x! . x! .`,
  claps: 'p . . . . | % | % | % | % | % | % | mf . . c c',
};

/** The last verse trips over its own end, straight into the first. */
const verseHome = {
  ...verseTogether,
  bells: `mf G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - E5 - G5 C6 | A4 B4 C5 - F5 E5 D5 C5 | D5 - B4 - G4 - B5 D6 |
          G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - G5 - C6 E6 | A5 - G5 E5 F5 - D5 B4 | C5 - G4 - C5 . D5 E5`,
  bass: `${verse.bass.split('|').slice(0, 7).join('|')}| C3 . G2 . G2 . A2 B2`,
  guitar: over('C | C/E | F | G | C | C/E | F G7 | C G7', strum, 'G3'),
};

export const welcome = tune({
  tempo: 144,
  beats: 4,
  swing: 0.54,
  band: {
    whistle: { program: 78, octave: 1, level: -5, room: 0.35, hold: 0.97, loose: 6 },
    bells: { program: 10, level: -2, room: 0.4, octave: 1 },
    friend: { program: 79, level: -4, room: 0.35 },
    guitar: { program: 24, level: -4, room: 0.25, strum: 9, hold: 1.1 },
    bass: { program: 32, level: 0, room: 0.15, hold: 0.8 },
    shaker: { program: 0, kit: { x: 82 }, level: -5, room: 0.2 },
    claps: { program: 0, kit: { c: 39 }, level: -4, room: 0.35, loose: 14 },
  },
  form: [verse, verseTogether, clouds, verseHome],
});
