/** Bimsy has been given chips: she chews, and tells Zuli what fun it is. */
import { skeleton } from '../../../craft/bones';
import { bends } from '../../../rigs/friend/side/arms';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { joints, leftArm, legs, moody, standing, stands } from '../../../rigs/friend/side/rest';

const order = [
  ...[...legs, 'hip', ...leftArm, 'backHair', 'dress', 'rightArm', 'face', 'mouth', 'eyes', 'frontHair'],
  ...['rightForearm', 'rightHand'],
];

export const friendnormalchipseat = stands({
  bounds: standing,
  order,
  change: { ...ownDress, mouth: { still: { 0: 0, 5: 1, 11: 0, 16: 1, 22: 0 } } },
  beats: [
    [0, {}],
    [5, { head: { r: -2, y: 2 } }],
    [11, { body: { y: -1.5 }, head: 3, leftArm: 3, rightArm: -3 }],
    [16, { head: { r: 1, y: 2 } }],
    [22, {}],
  ],
  scripts: {
    22: ({ self, game }) => {
      self.stop();
      game.showTalkHint('fundiag', { x: 634, y: 140 });
      game.currentBaby?.gotoAndStop('lookbimsy');
      game.currentGirl?.gotoAndStop('talk');
    },
  },
});

/** She leans over to Zuli, who is at the viewer's left. */
const leaning = { body: { r: -1.5, x: -1 }, head: { r: -6.7, x: -2, y: 2 }, leftForearm: 86 };
/** And tells it with her whole arm. */
const telling = { head: 8.2, leftArm: 4, leftForearm: 132, rightArm: -8, rightForearm: -4.5 };
const word = { ...telling, body: { y: -1 }, head: 5, leftForearm: 118, leftHand: -10 };

export const friendnormalsomefun = stands({
  bounds: standing,
  order: ['backHair', ...order.filter((part) => part !== 'backHair')],
  change: {
    ...ownDress,
    ...bends('left', { 0: 0, 4: 1, 89: 0 }),
    leftHand: { part: 'bimsyHand', still: { 0: 0, 5: 13, 88: 0 } },
    mouth: {
      still: {
        ...{ 0: 0, 9: 3, 18: 0 },
        ...{ 23: 2, 30: 0, 37: 2, 44: 0, 51: 2, 58: 0, 65: 2, 72: 0 },
        ...{ 82: 3, 93: 0 },
      },
    },
  },
  beats: [
    [0, {}],
    [9, leaning],
    [18, telling],
    [26, word],
    [33, telling],
    [40, word],
    [47, telling],
    [54, word],
    [61, telling],
    [68, word],
    [75, telling],
    [82, leaning],
    [93, {}],
  ],
  scripts: {
    82: ({ game }) => game.hideTalkHint(),
    93: ({ self, game }) => {
      self.stop();
      game.startSound('yesSND');
      game.currentBaby?.gotoAndStop('sayyes');
      game.currentGirl?.gotoAndStop('sayyes');
    },
  },
});

/** Her eyes and mouth go down further than her head. */
const nods = skeleton(moody, { ...joints, features: { joint: [-9, -45], parts: ['mouth', 'eyes'], on: 'head' } });
const nodding = { head: { r: -1, y: 3 }, features: { y: 4 } };

/** Yes, they will play, both of them. */
export const friendnormalsayyes = nods({
  bounds: standing,
  order,
  change: { ...ownDress, mouth: { still: { 0: 1, 20: 0 } } },
  beats: [
    [0, {}],
    [5, nodding],
    [10, { head: { y: -1 }, features: { y: -2 } }],
    [15, nodding],
    [20, {}],
    [40, { body: { y: -1.5 }, head: 1.5 }],
    [60, {}],
  ],
});
