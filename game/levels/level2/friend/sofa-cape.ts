/** Bimsy ties the dotted sheet round her neck. */
import { act } from '../../../craft/acting';
import { swinging } from '../../../rigs/friend/front/arms';
import { caped, head, standing } from '../../../rigs/friend/front/rest';
import { capeTied } from '../capes';

const { leftForearm, rightForearm, leftHand, rightHand, ...others } = caped;

/** Her fists hold the ends of the sheet before her chest and pull, first one, then the other. */
const left = swinging('left', 26, {
  0: [[-26.5, -12], 'inOut'],
  5: [[-26.5, -13, 45, -128], 'inOut'],
  9: [[-26.5, -13, 40, -110], 'inOut'],
  13: [[-26.5, -13, 45, -128], 'inOut'],
  18: [[-26.5, -13, 45, -128], 'inOut'],
  25: [[-26.5, -12]],
});
const right = swinging('right', 26, {
  0: [[28.1, -12.6], 'inOut'],
  5: [[28.1, -13.6, -45, 128], 'inOut'],
  9: [[28.1, -13.6, -45, 128], 'inOut'],
  14: [[28.1, -13.6, -40, 110], 'inOut'],
  18: [[28.1, -13.6, -45, 128], 'inOut'],
  25: [[28.1, -12.6]],
});
const gripping = { 0: 0, 3: 2, 20: 0 };
const loose = { sx: 1, sy: 1, r: 0 };

export const bimsyfrontblanket = act(
  { ...others, leftForearm, rightForearm, leftHand, rightHand },
  {
    bounds: standing,
    change: {
      ...left,
      ...right,
      leftHand: { ...left.leftHand, still: gripping },
      rightHand: { ...right.rightHand, still: gripping },
      // She looks down at the knot, and ahead again after a blink.
      eyes: {
        turns: [
          { part: 'bimsyeyeDOWN', on: [0, 17], play: { 0: { still: 0 }, 9: { synched: 0 } } },
          { part: 'bimsyeye', on: [18, 25], synched: 8 },
        ],
      },
    },
    beats: [
      // The sheet unfolds behind her.
      [0, { cape: { sy: 0.4 }, knot: { y: 0.9 }, leftTie: loose, rightTie: loose, collar: { sy: 1 } }, 'inOut'],
      [9, { ...head(-4.7, 0.7, -10.9), knot: { y: 1.3 }, rightTie: loose, collar: { sy: 1.03 } }, 'inOut'],
      [18, head(-3.5, 0.6, -12.5), 'inOut'],
      [25, {}],
    ],
    scripts: { 25: capeTied('currentGirl') },
  },
);
