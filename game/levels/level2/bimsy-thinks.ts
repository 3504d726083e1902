/**
 * What Bimsy thinks of while she visits. Her bubble mirrors it by the chips and when she stands under the sheet. From the
 * swing to the radio it shows things as they are; on the sofa it hangs upside down, and so do its pictures.
 */
import { pose } from '../../craft/rig';
import { cloud, inCloud, lettering, thoughtBubble, thoughts } from '../../craft/thoughts';
import { raised } from '../../rigs/friend/front/waving';
import { sheet, underTheSheet } from './sofa/landed';

export const hintanimationthinkingbimsy2 = thoughtBubble(
  'hint01thinkingbimsy02',
  'actHintF',
  0.216,
  [-42.3, -33.4, 44.4, 35.9],
);

export const hint01thinkingbimsy02 = thoughts({
  frames: 13,
  labels: {
    ...{ blank: 0, fdiag1: 1, h_zuli: 2, h_swing: 3, fdiag2: 4, h_bimsy: 5, h_think: 6 },
    ...{ h_sheet: 7, fdiag3: 8, h_remove: 9, sorry: 10, h_radio: 12 },
  },
  layers: [
    ...cloud([
      [2, 2],
      [5, 7],
      [9, 9],
    ]),
    inCloud({ part: 'zuliWithBubbles', at: [-8, 8, 0.4, 0.4, 0, 0, 180], on: 2 }),
    { part: 'swing1', still: 0, at: [10, -16, 0.5, 0.5], on: 3 },
    inCloud({ part: 'bimsyOnSofa', at: [0, -14, 0.58, 0.58, 0, 0, 0, 384, 105], on: 5 }),
    inCloud({ part: 'bimsyFlies', at: [0, -15, 0.35, 0.35, 180, 0, 0, 5, -17], on: 6 }),
    inCloud({ part: 'cribWithSheet', at: [0, -14, 0.46, -0.46, 0, 0, 0, 22, -6], on: 7 }),
    inCloud({ part: 'bimsyUnderTheSheet', at: [0, 11, 0.58, 0.58, 0, 0, 180], on: 9 }),
    { part: 'Symbol113', at: [0, -14, 1.5, 1.5, 0, 0, 180], on: 12 },
    // Nobody asks for her words at present.
    lettering('Time to swing\nnow', 1),
    lettering('I want to dance\nmore', 4),
    lettering("Let's fly", 8),
    lettering('I am sorry', 10),
    lettering('Have some chocolate!', 11),
  ],
});

/** Her cape has flown up and come down over her head. */
export const bimsyUnderTheSheet = pose(raised, {
  bounds: [-100.5, -165.6, 209.4, 247.9],
  order: underTheSheet.filter((name) => !/Leg|Thigh/.test(name)),
  change: {
    cape: { still: 12, at: sheet.back(0) },
    sheet: { part: 'apron6copy', still: 16, at: sheet.front(0) },
  },
});
