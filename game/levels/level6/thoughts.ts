/** What Zuli and her mother think of at bedtime. Their bubbles mirror it. */
import { clip } from '../../craft/symbol';
import { cloud, inCloud, lettering, thoughtBubble, thoughts } from '../../craft/thoughts';

export const hintanimationthinkingzuliste04b = thoughtBubble(
  'hint01thinkingzulis04b',
  'actHintH',
  0.23,
  [-45.1, -35.6, 47.3, 38.3],
);

export const hint01thinkingzulis04b = thoughts({
  frames: 3,
  labels: { blank: 0, h_crib: 1, h_blanket: 2 },
  layers: [
    ...cloud([1, 2]),
    inCloud({ part: 'emptyCrib', at: [0, 0, 0.47, 0.47, 0, 0, 180, 216, 372], on: 1 }),
    inCloud({ part: 'snug', at: [0, 0, 0.6, 0.6, 0, 0, 180, 216, 388], on: 2 }),
  ],
});

/** Snug under her blanket. */
export const snug = clip({
  bounds: [110.4, 260.4, 195.5, 284.1],
  layers: [
    { part: 'pillow', at: [216, 306, 1.7, 1.3] },
    { part: 'bodyBabysleepstep4', at: [211.9, 317.1, 0.683, 0.683] },
    { part: 'blanketUp', at: [219, 464, 1.25, 1.35, 0, 0, 180, -7.1, 0.8] },
  ],
});

export const hintanimationthinkingmom4 = thoughtBubble(
  'hint01thinkingmom04',
  'actHintM',
  0.294,
  [-57.7, -45.6, 60.5, 48.9],
);

export const hint01thinkingmom04 = thoughts({
  frames: 3,
  labels: { blank: 0, h_zuli: 1, diag: 2 },
  layers: [
    ...cloud(1),
    inCloud({ part: 'tuckedUp', at: [0, 0, 0.47, 0.47, 0, 0, 180, 216, 372], on: 1 }),
    // Nobody asks for her words.
    lettering('Good\nnight, Zuli', 2),
  ],
});
