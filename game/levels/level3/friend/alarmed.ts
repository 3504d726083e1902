/** The clock has rung, and Zuli has told Bimsy that Mom will be back soon. */
import { inside } from '../../../craft/reach';
import { elbows } from '../../../rigs/friend/side/arms';
import { legs, reach, standing, stands } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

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
    mouth: { still: { 0: 0, 5: 4 } },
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
