/** Bimsy answers her phone: she has to go home. Then she puts it back into her pocket. */
import { bends } from '../../../rigs/friend/side/arms';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { reach, stands } from '../../../rigs/friend/side/rest';
import { atPocket, before, heldUp, withPhone } from './phone';

const [picksUp, hangsUp, pockets, end] = [10, 70, 76, 82];

const beforeChin = { ...before([10, 6], 14, 120), head: { r: -2, y: 2 } };
const besideChin = { ...before([19, -2], 22, 195), head: -5 };
const atEar = { ...before([26, -17], 30, 190), head: -8.2 };
/** Her other hand has a say too. */
const tells = (up: number) => ({
  ...atEar,
  body: { r: 1 - 2 * up, y: -1.5 * up },
  ...reach('left', [-56 - 7 * up, 34 - 12 * up], 8, 40 + 30 * up),
});

export const friendnormalcopy7 = stands({
  ...withPhone,
  change: {
    ...ownDress,
    ...bends('right', { 0: 1, 79: 0 }),
    ...bends('left', { 0: 0, 22: 1, 58: 0 }),
    dress: { part: 'bimsysPocket', still: { 0: 1, [pockets]: 0 } },
    rightHand: { part: 'phoneHand', still: { 0: 1, [picksUp]: 2, [hangsUp]: 1, [pockets]: 0 } },
    leftHand: { part: 'bimsyHand', still: { 0: 0, 24: 13, 57: 0 } },
    mouth: {
      still: { 0: 0, ...{ 19: 3, 25: 0, 31: 3, 36: 0, 40: 3, 44: 0, 48: 3, 53: 0, 58: 3, 63: 0 } },
    },
  },
  beats: [
    [0, heldUp],
    [picksUp - 1, beforeChin, 'in'],
    [14, besideChin, 'out'],
    [19, atEar],
    [27, tells(1)],
    [36, tells(0)],
    [44, tells(1)],
    [52, tells(0)],
    [60, atEar, 'in'],
    [65, besideChin, 'out'],
    [hangsUp, beforeChin],
    [pockets, atPocket],
    [end, {}],
  ],
  scripts: {
    [end]: ({ self, game }) => {
      self.stop();
      game.showTalkHint('byediag', { x: 397.6, y: 195.95 });
      game.currentGirl?.gotoAndStop('bye');
    },
  },
});
