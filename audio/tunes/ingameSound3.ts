import { over } from '../band/chords';
import { tune } from '../band/tune';

/** Level 3: a polka for a kitchen in which everything is spilt. */

const oom = 'R . V . R . V .';
const pah = ". 1+2+3' . 1+2+3' . 1+2+3' . 1+2+3'";
const spoons = 's . s s s . s s';

const harmony = 'C G7 | C | C G7 | C G | Dm C | G | C G7 | C';

const polka = {
  bars: 8,
  clarinet: `f C5' E5' G5' E5' F5' D5' B4 - | C5 - G4' . C5 - . . | C5' E5' G5' E5' F5' D5' B4 - | C5 - E5' . D5 - . . |
             D5' F5' A5' F5' G5' E5' C5 - | D5 - G4' . F5/G5 - . . |
             E5' G5' C6' G5' A5' F5' D5' B4' | C5 - G4' . C5' . . .`,
  xylophone: `mp . . . . . . . . | . . . . . . G5 C6 | . . . . . . . . | . . . . . . G5 B5 |
              . . . . . . . . | . . . . D6 C6 B5 A5 | . . . . . . . . | . . . . C6 . C6 .`,
  tuba: over(harmony, oom, 'G1'),
  accordion: over(harmony, `mf ${pah}`, 'E4'),
  spoons: `mp ${spoons}${' | %'.repeat(7)}`,
  block: `p . . . . . . . . | . . . . . . b b | % | % | . | . . . . . . b b | . | . . . . b . b .`,
};

/** The monster puts on its mask. It means to frighten, but keeps tripping over its feet. */
const monster = {
  bars: 8,
  clarinet: `mf A4 - - B4 C5 - A4 - | B4 - G4 - E4 - . . | A4 - - B4 C5 - E5 - | D5 - B4 - G4 - . . |
             C5 - - A4 F5 - - E5 | E5 - C5 - G4 - . . | < D5 - - E5 F5 - D5 - | mf G5! . G5! . G5! . . .`,
  xylophone: `mp . | . . . . . . E6' E6' | . | . . . . . . G5' G5' | C6 A5 C6 A5 C6 A5 C6 A5 | C6 G5 C6 G5 C6 . . . |
              D6 A5 D6 A5 D6 A5 D6 A5 | mf G5! . B5! . D6! . . .`,
  tuba: `f A1 - . . E2 - . . | E2 - . . B1 - G1 . | A1 - . . C2 - . . | G1 - . . D2 - B1 . |
         F2 . C2 . F2 . C2 . | C2 . G1 . C2 . E2 . | D2 . A1 . D2 . F2 . | G2! . G1! . G1! . . .`,
  accordion:
    over('Am | Em | Am | G | F | C | Dm', "mf . . 1+2+3' . . . 1+2+3' .", 'E4') +
    " | mf G4+B4+D5' . G4+B4+D5' . G4+B4+F5' . . .",
  spoons: 'p . . s . . . s . | % | % | % | s . s s s . s s | % | % | mf s . s . s . s s',
  block: 'p b . . . b . . . | % | % | % | . | . | . | . . . . . . mf b b',
};

/** All together, the xylophone tumbling along at the clarinet's heels. */
const feast = {
  ...polka,
  xylophone: `mf C5 E5 G5 E5 F5 D5 B4 . | C5 . G4 . C5 E5 G5 C6 | C5 E5 G5 E5 F5 D5 B4 . | C5 . E5 . D5 G5 B5 D6 |
              D5 F5 A5 F5 G5 E5 C5 . | D5 . G4 . D6 C6 B5 A5 | E5 G5 C6 G5 A5 F5 D5 B4 | C5 . G4 . C5 . C6 .`,
  friend: `mp E4' G4' C5' C5' D5' B4' G4 - | E4 - E4' . E4 - . . | E4' G4' C5' C5' D5' B4' G4 - | G4 - C5' . B4 - . . |
           F4' A4' D5' D5' E5' C5' G4 - | B4 - D4' . B4 - . . | C5' E5' G5' E5' F5' D5' B4' G4' | E4 - E4' . E4' . . .`,
};

/** Plates slide off the table. Everybody holds still, looks round, and starts again. */
const crash = {
  bars: 4,
  clarinet: `f . | . . . . F4/G4' . F4/G4' . |
             mf G4' A4' B4' C5' < D5' E5' F5' D5' | f E5' . C5' . G4' . G4' .`,
  xylophone: `f C7 B6 A6 G6 F6 E6 D6 C6 | B5 . G5 . . . . . | . . . . . . . . | mp E6 . C6 . G5 . G5 .`,
  tuba: 'mf C2 . . . . . . . | G1 . G1 . . . . . | G1 . . . B1 . D2 . | C2 . G1 . G1 . A1 B1',
  accordion: ". | . | . | mf . C4+E4+G4' . C4+E4+G4' . B3+F4+G4' . B3+F4+G4'",
  spoons: 'mf s s s s s s s s | s . s . . . . . | . . . . p s s s s | mp s . s s s . s s',
  block: 'mp . | . . . . b . b . | . | .',
};

export const ingame3 = tune({
  tempo: 120,
  beats: 4,
  band: {
    clarinet: { program: 71, level: -3, room: 0.25, hold: 0.9, loose: 8 },
    friend: { program: 71, level: -2, room: 0.25, hold: 0.9 },
    xylophone: { program: 13, level: 0, room: 0.3 },
    tuba: { program: 58, level: -6, room: 0.2, hold: 0.6, loose: 12 },
    accordion: { program: 21, level: -4, room: 0.2 },
    spoons: { program: 0, kit: { s: 85 }, level: -6, room: 0.2 },
    block: { program: 0, kit: { b: 76 }, level: -5, room: 0.3 },
  },
  form: [polka, monster, feast, crash],
});
