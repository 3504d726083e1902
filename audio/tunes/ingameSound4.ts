import { over } from '../band/chords';
import { tune } from '../band/tune';

/** Level 4: many hands tidy up. A march on soft soles. */

const march = ". 2+3' . 2+3' . 2+3' . 2+3'";
const brushes = 'x . o x x . o .';
const harmony = 'C | G | C | F G | C | F C | Dm G7 | C';

const tidying = {
  bars: 8,
  piccolo: `mf G4 C5' C5' D5 E5 - C5' . | D5' D5' E5 D5 G4 - - . | G4 C5' C5' D5 E5 - G5' . | F5' E5' D5 C5 D5 - - . |
            G4 C5' C5' D5 E5 - C5' . | A5' A5' G5 F5 E5 - - . | D5' D5' E5 F5 G5 - B4' . | C5 - E5' . C5' . . .`,
  pizzicato: over(harmony, `mp ${march}`, 'E4'),
  bass: `mf C3 . G2 . C3 . G2 . | G2 . D3 . G2 . B2 . | C3 . G2 . C3 . E3 . | F3 . D3 . G2 . A2 B2 |
         C3 . G2 . C3 . E3 . | F3 . A2 . C3 . G2 . | D3 . F3 . G3 . G2 . | C3 . G2 . C3 . . .`,
  xylophone: `mp . | . . . . . G5 A5 B5 | . | . . . . . D6 C6 B5 | . | . . . . . C6 B5 C6 | . | . . . . . . G5 C6`,
  snare: `p ${brushes} | % | % | x . o x x x o . | ${brushes} | % | % | x . o . x . . .`,
};

/** A rest on the made bed: long breaths, and the plucked strings run on. */
const resting = {
  bars: 8,
  piccolo: `mp C5 - - D5 E5 - C5 - | A4 - - C5 F5 - - - | E5 - - D5 C5 - E5 - | D5 - - - - - . . |
            < C5 - - D5 E5 - A5 - | A5 - G5 - F5 - - - | F5 - E5 - D5 - C5 - | mf B4 - D5 - G5 - - .`,
  recorder: `mp . | . . . . A4 - C5 - | C5 - - B4 G4 - C5 - | B4 - - - G4 - . . |
             < A4 - - B4 C5 - E5 - | F5 - E5 - C5 - - - | D5 - C5 - A4 - A4 - | mf G4 - B4 - D5 - - .`,
  pizzicato: over('Am | F | C | G | Am | F | Dm | G7', "mp 1' 2' 3' 4' 3' 2' 3' 2'", 'E4'),
  bass: 'mp A2 - E3 - | F2 - C3 - | C3 - G2 - | G2 - D3 - | A2 - C3 - | F2 - A2 - | D3 - F3 - | G3 . D3 . G2 A2 B2 .',
  xylophone: 'p . | . | . | . . . . G5 A5 B5 D6 | . | . . . . . . C6 A5 | . | . . . . D6 B5 G5 .',
  snare: 'pp x . . . o . . . | % | % | x . . . o . x x | x . . . o . . . | % | x . o . x . o . | < x x x x x x x x',
};

/** The last armful: everybody carries something. The bass has already gone back for more. */
const together = {
  ...tidying,
  recorder: `mp E4 G4' G4' B4 C5 - G4' . | B4' B4' C5 B4 D4 - - . | E4 G4' G4' B4 C5 - E5' . | C5' C5' A4 A4 B4 - - . |
             E4 G4' G4' B4 C5 - G4' . | C5' C5' C5 A4 G4 - - . | F4' F4' A4 D5 D5 - G4' . | E4 - G4' . E4' . . .`,
  xylophone: `mp G5 . C6 . E6 . C6 . | B5 . D6 . B5 G5 A5 B5 | C6 . G5 . C6 . E6 . | A5 . C6 . B5 D6 C6 B5 |
              C6 . G5 . E5 . G5 . | F5 . A5 . C6 C6 B5 C6 | D6 . A5 . B5 . D6 . | C6 . G5 . C6 . . .`,
  bass: `${tidying.bass.split('|').slice(0, 7).join('|')}| C3 . G2 . C3 G2 A2 B2`,
};

export const ingame4 = tune({
  tempo: 112.5,
  lufs: -18,
  beats: 4,
  band: {
    piccolo: { program: 74, level: -9, room: 0.3, hold: 0.95, loose: 8 },
    recorder: { program: 73, level: -12, room: 0.35, hold: 0.95, loose: 10 },
    pizzicato: { program: 45, level: -9, room: 0.3 },
    bass: { program: 32, level: -13, room: 0.15, hold: 0.7 },
    xylophone: { program: 13, level: 0, room: 0.35 },
    snare: { program: 40, kit: { x: 38, o: 40 }, level: -7, room: 0.25 },
  },
  form: [tidying, resting, together],
});
