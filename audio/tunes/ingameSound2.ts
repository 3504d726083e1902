import { over } from '../band/chords';
import { tune } from '../band/tune';

/**
 * Level 2: a lazy afternoon on the swing. Neither F nor B occurs, and a bar lasts two rounds of the children's dance:
 * the radio plays on top of it, twice as fast.
 */

const sway = 'R . 2 3 . 2 3 .';
const pick = '1 3 4 3 2 3 4 3';

const swing = {
  bars: 8,
  ocarina: `mf E5 - G5 - A5 - G5 - | E5 D5 C5 - D5 - - - | E5 - G5 - A5 - C6 - | A5 G5 E5 - D5 - - - |
            E5 - G5 - A5 - G5 - | E5 D5 C5 - A4 - - - | C5 - D5 - E5 - G5 - | D5 - E5 D5 C5 - - .`,
  marimba: over('C | Gsus2 | Am7 | Gsus2 | C | Am7 | C6 Gsus2 | C', `mp ${sway}`, 'C3'),
  guitar: over('C | Gsus2 | Am7 | Gsus2 | C | Am7 | C6 Gsus2 | C', `mp ${pick}`, 'G3'),
  bass: 'mp C3 - - G2 | G2 - - D3 | A2 - - E3 | G2 - - D3 | C3 - - G2 | A2 - - E3 | C3 - G2 - | C3 - - -',
};

/** A second flute joins in from the other side of the garden. */
const bubbles = {
  bars: 8,
  ocarina: `mf A4 - C5 - E5 - - - | D5 - E5 D5 C5 - A4 - | G4 - A4 - C5 - - - | D5 - - - - - . . |
            < E5 - G5 - A5 - C6 - | D6 C6 A5 - mf G5 - - - | E5 - G5 - E5 - D5 C5 | D5 - - - - - G4 C5`,
  recorder: `mp . . . . C5 E5 A5 - | - - . . . . . . | . . . . E5 G5 C6 - | A5 - G5 - E5 - G5 - |
             C5 - E5 - E5 - G5 - | A5 - E5 - D5 - - - | C5 - E5 - C5 - A4 G4 | A4 - - - G4 - - .`,
  marimba: over('Am7 | Am7 | C6 | Gsus2 | C | Am7 | C6 | Gsus2', `mp ${sway}`, 'C3'),
  guitar: over('Am7 | Am7 | C6 | Gsus2 | C | Am7 | C6 | Gsus2', `mp ${pick}`, 'G3'),
  bass: 'mp A2 - - E3 | A2 - - G2 | C3 - - G2 | G2 - - D3 | C3 - - E3 | A2 - - E3 | C3 - - A2 | G2 - - A2',
};

export const ingame2 = tune({
  tempo: 1800 / 23,
  beats: 4,
  band: {
    ocarina: { program: 79, level: -7, room: 0.45, hold: 0.98, loose: 14 },
    recorder: { program: 74, level: -9, room: 0.5, hold: 0.98, loose: 14 },
    marimba: { program: 12, level: 0, room: 0.35, loose: 10 },
    guitar: { program: 24, level: -4, room: 0.35, hold: 1.8, loose: 12 },
    bass: { program: 32, level: -3, room: 0.2, hold: 0.9 },
  },
  form: [swing, bubbles],
});
