import { over } from '../band/chords';
import { tune } from '../band/tune';

/** Level 1: on tiptoe through the sleeping house. Plucked strings sneak ahead, the bassoon comes grumbling after. */

const heartbeat = ". 2+3' . 2+3'";

const sneaking = {
  bars: 8,
  pizzicato: `mf A4' . E5' . D5' C5' B4' . | C5' . A4' . G4' . . . | . . . . . . . . | . . . . . . E5' . |
              A4' . E5' . F5' E5' D5' . | E5' . C5' . A4' . . . | . . . . . . . . | . . . . E5' . A5' .`,
  bassoon: `f . | . | . . E3' . A3' B3' C4' . | D4' . B3' . G3 - . . | . | . . . . . . . B2/C3' |
            D3' . A3' . G3' F3' E3' . | C4/B3' . G3' . A3 - . .`,
  plucks: over('Am | Am7 | Am | Em | Dm | Am | Dm | Em Am', `p ${heartbeat}`, 'C4'),
  bass: `p A2 . E2 . | A2 . C3 . | A2 . E2 . | E2 . G2 . | D3 . A2 . | A2 . E2 . | D3 . A2 . | E2 . A2 .`,
  block: 'p . . . . . . x . | . . . . . . x x | % | . | . . . . . . x . | . . . . . . x x | % | .',
};

/** She has reached the toys: now the bassoon leads, and the strings scurry round it, until something falls silent. */
const mischief = {
  bars: 8,
  bassoon: `mp F3 - G3 A3 C4 - A3 - | G3 - F3 E3 C3 - . . | D3 - E3 F3 A3 - F3 - | E3 - D3 C3 A2 - . . |
            F3 . . . F3 . . . | E3 . . . E3 . . . | D3 . . . < D3 . E3 F3 | mf G3' . . . . . . .`,
  pizzicato: `mp . . . . . . C5' A4' | . . G4' C5' E5' . G5' . | . . . . . . A4' F4' | . . E4' A4' C5' . E5' . |
              F4' A4' C5' A4' F4' A4' C5' . | E4' G4' C5' G4' E4' G4' C5' . |
              D4' F4' A4' F4' < D5' F5' A5' . | mf B5' . . . . . p G4' .`,
  plucks: `${over('F | C | Dm | Am | F | C | Dm', `p ${heartbeat}`, 'C4')} | .`,
  bass: 'p F2 . C3 . | C3 . G2 . | D3 . A2 . | A2 . E2 . | F2 . C3 . | E2 . C3 . | D3 . A2 . | G2 . . .',
  box: `mp . | . . . . G6 . E6 . | . | . . . . E6 . C6 . |
        C6 . . . A5 . . . | C6 . . . G5 . . . | A5 . . . D6 . . . | .`,
  block: 'pp x . . . x . . . | % | % | % | x . x . x . x . | % | % | . . . . x . x .',
};

/** Once more, with the music box for company, and home to a sunny C. */
const withBox = {
  ...sneaking,
  box: `mf A5 . E6 . D6 C6 B5 . | C6 . A5 . G5 . . . | . . E6 . C6 . A5 . | . . D6 . B5 . G5 . |
        A5 . E6 . F6 E6 D6 . | E6 . C6 . A5 . . . | F5 . A5 . D6 . F6 . | E6 . G5 . C6 - - -`,
  bassoon: `mp A3 - - - G3 - - - | F3 - - - E3 - . . | f . . E3' . A3' B3' C4' . | D4' . B3' . G3 - . . |
            mp F3 - - - D3 - - - | C3 - - - E3 - . B2/C3' | D3' . F3' . G3' A3' B3' . | C4' . G3' . C3 - D3' E3'`,
  pizzicato: `mf A4' . E5' . D5' C5' B4' . | C5' . A4' . G4' . . . | . . . . . . . . | . . . . . . E5' . |
              A4' . E5' . F5' E5' D5' . | E5' . C5' . A4' . . . | F4' . A4' . B4' C5' D5' . | E5' . G4' . C5' . . .`,
  plucks: over('Am | F C/E | Am | Em | Dm | Am | Dm G | C', `p ${heartbeat}`, 'C4'),
  bass: `p A2 . E2 . | F2 . C3 . | A2 . E2 . | E2 . G2 . | D3 . A2 . | A2 . E2 . | D3 . G2 . | C3 . G2 .`,
};

export const ingame1 = tune({
  tempo: 100,
  beats: 4,
  swing: 0.55,
  band: {
    pizzicato: { program: 45, level: 0, room: 0.4, loose: 10 },
    bassoon: { program: 70, level: -3, room: 0.35, hold: 0.85, loose: 14 },
    box: { program: 10, level: -10, room: 0.45, hold: 1.5 },
    plucks: { program: 45, level: -6, room: 0.35 },
    bass: { program: 32, level: -4, room: 0.2, hold: 0.6 },
    block: { program: 0, kit: { x: 77 }, level: -7, room: 0.4 },
  },
  form: [sneaking, mischief, withBox],
});
