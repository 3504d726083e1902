/** What Bimsy thinks of at the meal. */
import { clip } from '../../craft/symbol';
import { cloud, inCloud, thoughtBubble, thoughts, upright } from '../../craft/thoughts';
import { standing } from '../../rigs/friend/side/rest';
import { underCupboard, wiping } from './zuli-thinks';

export const hintanimationthinkingbimsy3 = thoughtBubble(
  'hint01thinkingbimsy03',
  'actHintF',
  0.257,
  [-50.4, -39.8, 52.7, 42.6],
);

export const hint01thinkingbimsy03 = thoughts({
  frames: 8,
  labels: { blank: 0, h_fries: 1, h_juice: 2, h_mask: 3, h_bimsy: 4, h_rub: 5, sayok: 6, h_sauce: 7 },
  layers: [
    ...cloud([4, 5]),
    { part: 'boxOfFries', still: 0, at: [0, -12, 1.3, 1.3, 0, 0, 0, 0, 4], on: 1 },
    { part: '_394', at: [0, -11, 0.56, 0.56, 0, 0, 0, 45.5, 80], on: 2 },
    { part: 'Symbol56', at: [0, -11, 0.5, 0.5, 0, 0, 0, 51, 77], on: 3 },
    ...underCupboard({ part: 'friendhntcopy', at: [42, 22, 0.62, 0.62], on: 4 }, -98),
    inCloud({ part: 'Symbol107', at: [2, 38, 0.84, 0.84], on: 5 }),
    wiping(5),
    upright('Ok!', 6),
    { part: '_419', at: [0, -11, 0.66, 0.66, 0, 0, 0, 28, 66], on: 7 },
  ],
});

/** Bimsy, white with flour. */
export const Symbol107 = clip({
  bounds: standing,
  layers: [{ part: 'friendhntcopy' }, { name: 'dirty', part: 'flour11', at: [-8, -52, 0.6, 0.62] }],
});
