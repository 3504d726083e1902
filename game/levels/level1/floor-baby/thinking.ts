/** A hand at her chin, Zuli thinks about what else to do: to call Bimsy. */
import { passes } from '../../../library/passes';
import { head, rest, standing } from '../../../rigs/baby/front/rest';
import { pose } from '../../../rigs/rig';

export const bodyBabythink1 = pose(rest, {
  frames: 14,
  bounds: standing,
  change: {
    leftArm: { at: [-36.2, 27.9, 0.999, 1.125, 0, 8.1, 3.9, 9.7, -27.9] },
    leftForearm: { at: [-58.7, 94.2, 1, 1.172, 0, -169.7, 7.9, -0.1, -26.7] },
    leftHand: { still: 9, at: [-41.9, 39.5, 1, 1, -174.7, 0, 0, 6.3, -14.2] },
  },
  beat: [6, 13],
  peak: {
    ...head(2.7, 5.1, -81.3),
    body: { sx: 1.18, sy: 1.06, y: 41.1 },
    dress: { y: 63.9 },
    leftForearm: { kx: -186.1, ky: -8.5, x: -56.7, y: 93.7 },
    leftHand: { r: -216.3, x: -57.1, y: 38.7 },
    rightArm: { y: 36.1 },
    rightForearm: { y: 70.9 },
    rightHand: { y: 112.2 },
  },
  scripts: passes('thinkCount', 7, 13, ({ game }) => {
    game.hideTalkHint();
    game.showHintH('h_phone');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
