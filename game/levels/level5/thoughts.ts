/** What Zuli thinks of at the clean-up. */
import { cloud, inCloud, thoughtBubble, thoughts, upright } from '../../craft/thoughts';

export const hintanimationthinkingzuliste04a = thoughtBubble(
  'hint01thinkingzulis04a',
  'actHintH',
  0.197,
  [-38.6, -30.4, 40.5, 32.8],
);

export const hint01thinkingzulis04a = thoughts({
  frames: 7,
  labels: { blank: 0, h_sauce: 1, h_glass: 2, h_cloth: 3, diag: 4, h_broom: 5, h_zuli: 6 },
  layers: [
    ...cloud(6),
    { part: '_419', at: [0, -11, 0.66, 0.66, 0, 0, 0, 28, 66], on: 1 },
    { part: 'Symbol2', at: [0, -11, 2.5, 2.5], on: 2 },
    { part: 'cloth', still: 0, at: [0, -12, 1.2, 1.2], on: 3 },
    // Nobody asks for her words.
    upright('Mom is\nnearly home,\nquickly!', 4),
    { part: 'Broom', still: 0, at: [0, -11, 0.5, 0.5, 25.5], on: 5 },
    inCloud({ part: 'bodyBabynormalcopy4', at: [4, 10, 0.397, 0.397], on: 6 }),
  ],
});
