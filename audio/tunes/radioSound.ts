import { over } from '../band/chords';
import { filtered, highPass, lowPass } from '../band/filter';
import { tune } from '../band/tune';
import { type Sound, ticksPerSecond } from '../sound';
import { peak } from '../studio/loudness';

/**
 * What the small radio plays: silly, catchy, and on top of level 2's tune, so it too does without F and B. The children
 * step on tick 3 of each pass of 23 ticks, which is two beats.
 */
const chords = 'C | Am7 | C | Gsus2 | Am7 | C | Gsus2 | C';

const song = tune({
  tempo: 3600 / 23,
  beats: 4,
  wait: 3 / ticksPerSecond,
  lufs: -19,
  band: {
    lead: { program: 80, level: -4, room: 0.05, hold: 0.8, loose: 2 },
    echo: { program: 80, level: -8, room: 0.05, hold: 0.5, loose: 2 },
    bass: { program: 38, level: 0, room: 0, hold: 0.6, loose: 2 },
    drums: { program: 25, kit: { k: 36, s: 38, h: 42, o: 46 }, level: -6, room: 0.05, loose: 2 },
    claps: { program: 25, kit: { c: 39 }, level: -6, room: 0.1, loose: 4 },
  },
  form: [
    {
      bars: 8,
      lead: `f E5 . E5 G5 . A5 G5 . | E5 D5 C5 . D5 . . . | E5 . E5 G5 . A5 C6 . | A5 G5 E5 . G5 . . . |
             C6 . C6 A5 . G5 E5 . | G5 . G5 E5 . D5 C5 . | D5 D5 E5 E5 G5 G5 A5 . | C6 . G5 . C6' . . .`,
      echo: `mf . . . . . . . . | . . . . . . G5 A5 | . . . . . . . . | . . . . . D5 E5 G5 |
             ${over('Am7 | C | Gsus2', '1 2 3 4 3 2 3 4', 'C5')} | . . . . . C5 D5 E5`,
      bass: over(chords, 'f R . R V . R V .', 'G2'),
      drums: 'mf k h s h k k s h | % | % | k h s h k s s o | k h s h k k s h | % | % | k h s h k s s s',
      claps: `f . c . c${' | %'.repeat(7)}`,
    },
  ],
});

/** The radio's speaker is no bigger than a biscuit, and turned up too far. */
export const radio = {
  ...song,
  render: async () => {
    const clean = await song.render();
    const loudest = peak([clean]);
    const overdriven = clean.map((sample) => Math.tanh((3 * sample) / loudest));
    return filtered(overdriven, highPass(300), highPass(300), lowPass(3600), lowPass(3600));
  },
} satisfies Sound;
