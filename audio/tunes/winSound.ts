import { over } from '../band/chords';
import { tune } from '../band/tune';

/**
 * The game is won and Zuli sleeps on her mother's arm: the title theme at half speed, one breath to a beat, and so soft
 * that she sleeps on.
 */

/** Every fourth bar the harp lets its strings ring. */
const ripple = '1 2 3 4 5 4 3 2 | 1 2 3 5 4 3 2 3 | 1 2 3 4 5 4 3 2 | 1 2 3 5 - - - -';

const theme = `mp G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - E5 - - - | A4 B4 C5 - F5 E5 D5 C5 | D5 - - - B4 - G4 - |
  < G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - E5 - - - | mf F5 - E5 D5 D5 - B4 - | mp C5 - - - - - - .`;

/** The horn sings; a flute goes with it an octave above, for speakers too small to hold a horn. */
const hornSings = {
  bars: 8,
  horn: theme,
  flute: theme,
  strings: `pp G3+E4 - - - | G3+E4 - A3+E4 - | A3+F4 - - - | B3+G4 - B3+F4 - |
            < G3+E4 - - - | C4+E4 - C4+G4 - | p A3+F4 - B3+F4 - | G3+E4 - C4+E4 -`,
  cellos: 'p C3 - - - | E3 - A2 - | F2 - - - | G2 - - - | E3 - - - | A2 - G2 - | D3 - G2 - | C3 - - -',
  harp: over('C | C/E Am | F | G G7 | C/E | Am C | Dm7 G7 | C', `mp ${ripple}`, 'G3'),
  bells: 'mp . . . . | . . E6 G6 | . . . . | . . G6 B6 | . . . . | . . E6 G6 | . . . . | . E6 G6 C7',
  timpani: '. | . | . | . | . | . | . | . . p G2~ -',
};

/** The strings lift the tune up, the horn holds them; then the theme comes home. */
const stringsLift = {
  bars: 8,
  violins: `mf A5 - - G5 F5 - E5 - | G5 - - - E5 - C5 - | F5 - - E5 D5 - C5 - | B4 - C5 - D5 - - - |
            mp G4 A4 C5 - E5 D5 C5 A4 | < G4 - C5 - G5 - - - | mf A5 - G5 F5 E5 - D5 - | mp C5 - - - - - - -`,
  horn: `pp C5 - - - A4 - - - | G4 - - - - - - - | A4 - - - F4 - A4 - | G4 - - - B4 - - - |
         E4 - - - G4 - - - | E4 - G4 - C5 - - - | p C5 - - - B4 - - - | pp G4 - - - E4 - - .`,
  strings: `p A3+C4+F4 - - - | G3+C4+E4 - - - | A3+D4+F4 - - - | G3+D4+F4 - G3+B3+F4 - |
            G3+E4 - - - | < C4+E4 - A3+E4 - | mp A3+C4+F4 - B3+F4 - | p G3+C4+E4 - - -`,
  cellos: 'mp F2 - - - | E3 - C3 - | D3 - F2 - | G2 - F2 - | E2 - C3 - | A2 - C3 - | F2 - G2 - | C3 - - -',
  harp: over('F | C/E | Dm7 | G G7 | C/E | Am7 | F G7 | C', `mp ${ripple}`, 'C4'),
  bells: `mp A6 . . . | G6 . . . | F6 . . . | . . G6 B6 | . . . . | . . E6 G6 | . . . . | . C7 G6 E6`,
  timpani: 'p F2 . . . | . | . | . | C3 . . . | . | . | . . G2~ -',
};

export const win = tune({
  tempo: 75,
  lufs: -25,
  beats: 4,
  band: {
    horn: { program: 60, octave: -1, level: 0, room: 0.55, hold: 1.02, loose: 14 },
    flute: { program: 73, level: -6, room: 0.55, hold: 1.02, loose: 14 },
    violins: { program: 48, level: -2, room: 0.5, hold: 1.05, loose: 10 },
    strings: { program: 49, level: -9, room: 0.5, hold: 0.98 },
    cellos: { program: 48, level: -4, room: 0.45, hold: 1.02 },
    harp: { program: 46, level: -4, room: 0.5, hold: 2, loose: 12 },
    bells: { program: 9, level: -5, room: 0.6, hold: 2 },
    timpani: { program: 47, level: -4, room: 0.5, hold: 1.5, loose: 4 },
  },
  form: [hornSings, stringsLift],
});
