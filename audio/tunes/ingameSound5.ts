import { over } from '../band/chords';
import { tune } from '../band/tune';

/** Levels 5 and 6: a waltz for the last crumbs and the first yawn. It rocks, and never hurries anyone. */

const harmony = 'C | Am | F | C/E | Dm | Dm7/F | G7 | C';
const rock = '1 2+3 3+4';

const evening = {
  bars: 8,
  celesta: 'mf E5 - D5 | C5 - G4 | A4 B4 C5 | G4 - - | F5 - E5 | D5 - A4 | B4 C5 D5 | E5 - -',
  harp: over(harmony, `mp ${rock}`, 'G3'),
  strings: 'p E3+G3 - - | E3+A3 - - | F3+A3 - - | E3+G3 - - | F3+A3 - - | F3+A3 - - | F3+G3 - - | E3+G3 - -',
  bass: 'mp C3 - - | A2 - - | F2 - - | E2 - G2 | D3 - - | F2 - - | G2 - B2 | C3 - -',
};

/** The window darkens: a few steps down into the minor, and the flute up to the first star. */
const dusk = {
  bars: 8,
  flute: 'mp C5 - E5 | A5 - G5 | E5 - - | - - . | < D5 - F5 | A5 - G5 | mf F5 - E5 | mp D5 - -',
  celesta: 'p . . . | . . . | . E5 G5 | C6 B5 G5 | . . . | . . . | . A5 C6 | B5 G5 D5',
  harp: over('Am | Em | C | C/E | Dm | F | Dm7 | G7', 'mp 1 2 3 4 3 2', 'G3'),
  strings: 'p E3+A3 - - | E3+B3 - - | E3+G3 - - | G3+C4 - - | F3+A3 - - | < A3+C4 - - | mp F3+A3 - - | p F3+B3 - -',
  bass: 'mp A2 - - | E2 - - | C3 - - | E3 - - | D3 - - | F2 - - | D3 - A2 | G2 - -',
};

/** The flute sings it once more, the celesta twinkles round it, and the harp climbs back to the beginning. */
const lullaby = {
  ...evening,
  flute: 'mp E5 - D5 | C5 - G4 | A4 B4 C5 | G4 - - | F5 - E5 | D5 - A4 | B4 C5 D5 | C5 - -',
  celesta: `p . . G5 E5 . . | . . E5 C5 . . | . | . . C6 G5 E5 . |
            . . A5 F5 . . | . . F5 D5 . . | . | . . G5 E5 D5 .`,
  harp: `${over(harmony, `mp ${rock}`, 'G3').split('|').slice(0, 7).join('|')}| mp C4 E4 G4 C5 B4 G4`,
};

export const ingame5 = tune({
  tempo: 90,
  beats: 3,
  band: {
    celesta: { program: 8, level: 0, room: 0.45, hold: 1.2, loose: 14 },
    flute: { program: 73, level: -8, room: 0.5, hold: 1, loose: 14 },
    harp: { program: 46, level: -10, room: 0.45, hold: 1.6, strum: 12, loose: 12 },
    strings: { program: 49, level: -17, room: 0.5, hold: 1.05 },
    bass: { program: 43, level: -11, room: 0.4, hold: 1 },
  },
  form: [evening, dusk, lullaby],
});
