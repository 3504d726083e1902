/** Bimsy hears the alarm clock, and then from Zuli that Mom will be back soon. */
import { inside } from '../../../craft/reach';
import { once } from '../../../craft/symbol';
import { elbows } from '../../../rigs/friend/side/arms';
import { bimsyLooks } from '../../../rigs/friend/side/eyes';
import { headOverArm, leftArm, legs, reach, standing, stands } from '../../../rigs/friend/side/rest';
import { rings } from '../ringing';
import { stained } from './moods';

/** She looks where it comes from, a moment after Zuli. */
export const bimsysEyesOnClock = bimsyLooks(rings + 1, [
  [0, 'friendgirleyes', once(0)],
  [11, 'friendgirleyeszulicopy', once(11)],
]);
export const bimsyHearsRinging = stands({
  bounds: standing,
  order: [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm],
  change: {
    ...stained,
    mouth: { still: { 0: 0, 9: 2, 47: 4 } },
    eyes: { part: 'bimsysEyesOnClock', synched: 0 },
  },
  beats: [
    [0, {}],
    [4, {}],
    [10, { body: { y: -4 }, head: { r: -2, y: -3 }, leftArm: 10, rightArm: -10 }],
    [18, { head: -6, leftArm: 3, rightArm: -3 }],
    [46, { head: { r: -7, y: -1 }, leftArm: 3, rightArm: -3 }],
    [rings, {}],
  ],
});

/** Her palms on her cheeks. */
const dismayed = (head: number, breath = 0) => ({
  ...inside(reach('left', [-42, -24 - breath], 40, 165)),
  ...inside(reach('right', [36, -22 - breath], 40, -165)),
  body: { y: -breath },
  head: { r: head, y: 2 },
});
/** She sees that there is a lot to do. */
const agrees = (nod: number) => ({ head: { r: -nod, y: 2 + nod } });

const hand = { part: 'bimsyHand', still: { 0: 0, 8: 13, 180: 0 } };
const [hears, told, last] = [8, 163, 287];
export const bimsyHearsClock = stands({
  bounds: standing,
  order: [
    ...[...legs, 'hip', 'leftArm', 'backHair', 'dress', 'rightArm', 'face', 'mouth', 'eyes', 'frontHair'],
    ...['leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
  ],
  change: {
    ...stained,
    ...elbows({ 0: 0, 7: 1, 182: 0 }),
    leftHand: hand,
    rightHand: hand,
    mouth: { still: 4 },
    eyes: { part: 'friendgirleyeswatchtense' },
  },
  beats: [
    [0, {}],
    [hears, { body: { y: 3, sy: 0.97 }, head: { r: -2, y: 4 } }],
    [18, dismayed(4, 3)],
    [40, dismayed(-2)],
    [64, dismayed(3, 1.5)],
    [90, dismayed(-3)],
    [116, dismayed(2, 1.5)],
    [142, dismayed(-2)],
    [told, dismayed(0, 1.5)],
    [188, agrees(0)],
    [200, agrees(4)],
    [212, agrees(0)],
    [224, agrees(4)],
    [238, agrees(0)],
    [262, agrees(1)],
    [last, {}],
  ],
});
