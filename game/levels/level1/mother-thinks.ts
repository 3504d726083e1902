/** What the mother thinks of in the nursery. */
import { clip } from '../../craft/symbol';
import { cloud, inCloud, lettering, thoughtBubble, thoughts } from '../../craft/thoughts';

export const hintanimationthinkingmom01 = thoughtBubble(
  'hint01thinkingmom01',
  'actHintM',
  0.204,
  [-40, -31.4, 41.9, 33.9],
);

export const hint01thinkingmom01 = thoughts({
  frames: 7,
  labels: { blank: 0, h_zuli: 1, diag: 2, h_bag: 3, h_mom: 4, h_blanket: 5, h_door: 6 },
  layers: [
    ...cloud([
      [1, 1],
      [4, 5],
    ]),
    inCloud({ part: 'Hint', at: [-1, 40, 1.1, 1.1, 0, 0, 0, 0.1], on: 1 }),
    lettering('Zuli sleeps.\nI could go out and do\na bit of shopping\nuntil she wakes.', 2),
    { part: '_127', at: [-32.8, -61.7, 0.521, 0.521], on: 3 },
    inCloud({ part: 'momcomenormalwithbagcopy', at: [3, -0.5, 0.3, 0.3], on: 4 }),
    inCloud({ part: 'tuckedUp', at: [0, 0, 0.47, 0.47, 0, 0, 180, 216, 372], on: 5 }),
    { part: 'Symbol41', at: [7, -16, 0.807, 0.319, 0, 0, 180, 27, 148.2], on: 6 },
  ],
});

/** She holds Zuli, who sleeps; both down to Zuli's feet. */
export const Hint = clip({
  bounds: [-40.7, -90.3, 88, 99.3],
  layers: [
    { mask: 'half', shape: { path: 'M-60-110H60V9H-60Z' } },
    { part: 'momholdzuli', at: [3.6, 0, 0.29, 0.29], inside: 'half' },
  ],
});
