/** Zuli as the player carries her: she dangles her legs, toes down. */
import { type Difference, pose } from '../../../craft/rig';
import { copy } from '../../../craft/symbol';
import { rest, standing } from './rest';

const carried = {
  bounds: standing,
  whole: true,
  stance: {
    leftLeg: { kx: 13, x: -27, y: 172 },
    leftFoot: { x: -50, y: 221, r: -30 },
    rightLeg: { kx: 0, x: 27, y: 172 },
    rightFoot: { x: 36, y: 221, kx: 34, ky: 214 },
  },
  pace: [10, 21, 31, 43],
  peak: {
    leftLeg: { kx: 0 },
    leftFoot: { x: -36, r: -36 },
    rightLeg: { kx: -13 },
    rightFoot: { x: 50, kx: 30, ky: 210 },
  },
} satisfies Difference;

export const bodyBabynormalcopy4 = pose(rest, carried);
/** To the music and to the sofa, and to the toys. */
export const bodyBabyhintcopy = copy(bodyBabynormalcopy4);
export const bodyBabyhint99copy2 = copy(bodyBabynormalcopy4);
/** At bedtime to her crib. */
export const bodyBabynormalcopy5 = pose(rest, { ...carried, change: { eyes: { part: 'drowsyEyes' } } });

/** To the bathroom, with ketchup on her dress. */
export const bodyBabyhint99copy3 = pose(rest, { ...carried, change: { dress: { part: 'swimdress01copy2' } } });
