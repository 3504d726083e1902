import { tune } from '../band/tune';

/**
 * Well done! A beat lasts 4 ticks, so the run keeps step with the falling panel: the chord sounds on tick 17, where it
 * hangs lowest, and the small echo on tick 30, where it comes to rest.
 */
const run = 'f G4 C5 E5 G5';

export const levelUp = tune({
  tempo: 450,
  beats: 4,
  seconds: 3,
  wait: 0,
  band: {
    bells: { program: 10, level: 0, room: 0.45, hold: 1.5, loose: 0 },
    trumpet: { program: 56, level: -10, room: 0.4, hold: 0.9, loose: 0 },
    harp: { program: 46, level: -8, room: 0.45, hold: 3, strum: 14, loose: 0 },
    cymbal: { program: 0, kit: { x: 49 }, level: -7, room: 0.3, loose: 0 },
  },
  form: [
    {
      bars: 4,
      bells: `${run} | . C6+E6+G6 - - - - - - - - - - - - G6+C7 - | - | -`,
      trumpet: `${run} | . C5+E5+G5+C6 - - - - - - - - - - - . . . | . | .`,
      harp: `${run} | . C3+G3+C4+E4+G4+C5 - - - - - - - - - - - - E5+G5+C6 - | - | -`,
      cymbal: '. | . mf x - - - - - - - - - - - - - - | - | -',
    },
  ],
});
