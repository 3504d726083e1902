/** A hand at her chin, Zuli thinks about what else to do: to call Bimsy. */
import { throughPasses } from '../../../craft/arms';
import { passes } from '../../../craft/passes';
import { pose, type Rig } from '../../../craft/rig';
import { clip, type Placement } from '../../../craft/symbol';
import { armAtChin } from '../../../rigs/baby/front/chin';
import { head, rest, standing } from '../../../rigs/baby/front/rest';

const thinks = { times: 7, half: 6, length: 13 };

const { leftForearm, leftHand, ...others } = rest;

const hanging = rest.leftArm.at;
const lifted: Placement = [-36.2, 27.9, 0.999, 1.125, 0, 8.1, 3.9, 9.7, -27.9];

export const thinkingUpperArm = clip({
  frames: thinks.times * thinks.length + 1,
  bounds: [-75.2, 28.5, 45.5, 59.2],
  layers: [{ ...rest.leftArm, at: throughPasses(thinks, { from: hanging, base: lifted, peak: lifted, to: hanging }) }],
});
export const thinkingArm = armAtChin({
  ...thinks,
  bounds: [-76.6, 71.1, 45.3, 77],
  base: { forearm: [-58.7, 94.2, 1, -1.172, 0, 10.3, 7.9, -0.1, -26.7], hand: [-41.9, 39.5, -174.7] },
  peak: { forearm: [-56.7, 93.7, 1, -1.172, 0, -6.1, -8.5, -0.1, -26.7], hand: [-57.1, 38.7, -216.3] },
});

const thinker = {
  ...others,
  eyes: { ...others.eyes, part: 'Eyefrontblinkback' },
  mouth: { ...others.mouth, still: 8 },
  leftArm: { part: 'thinkingUpperArm', at: [0, 0] },
  arm: { part: 'thinkingArm', at: [0, 0] },
} satisfies Rig;

export const bodyBabythink1 = pose(thinker, {
  frames: thinks.length + 1,
  bounds: standing,
  beat: [thinks.half, thinks.length],
  peak: {
    ...head(2.7, 5.1, -81.3),
    body: { sx: 1.18, sy: 1.06, y: 41.1 },
    dress: { y: 63.9 },
    rightArm: { y: 36.1 },
    rightForearm: { y: 70.9 },
    rightHand: { y: 112.2 },
  },
  scripts: passes('thinkCount', thinks.times, thinks.length, ({ game }) => {
    game.hideTalkHint();
    game.showHintH('h_phone');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
