/**
 * Bimsy's usual moods as she stands and waits, seen from the side. Levels vary them: she wears another dress, or has
 * something in her hands. Whatever differs is told by the names of her rig.
 */
import type { Difference } from '../../../craft/rig';
import type { Rect } from '../../../craft/symbol';
import { headOverArm, leftArm, legs, stands } from './rest';

type Variations = NonNullable<Difference['change']>;

const bounds: Rect = [-91.5, -157, 182.4, 292.5];
const order = [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm];

/** She breathes, and looks about a little. */
export const breathing = (change: Variations) =>
  stands({
    bounds,
    order,
    change: { mouth: { part: 'bimsysSmile', still: undefined }, ...change },
    beats: [
      [0, {}],
      [22, { body: { y: -1.5 }, head: 1.5, leftArm: 3, rightArm: -3 }],
      [46, { head: 3 }],
      [70, { body: { y: -1.5 }, head: -1.5, leftArm: 3, rightArm: -3 }],
      [96, {}],
    ],
  });

/** She laughs and sways, to each side once while a clip of hers plays twice. */
export const laughing = (change: Variations) =>
  stands({
    frames: 13,
    bounds,
    order,
    change: { mouth: { still: 3 }, ...change },
    beats: [
      [0, {}],
      [6, { body: { r: 2, y: -3 }, head: 4, leftArm: 10, rightArm: -12, rightForearm: -8 }],
      [12, { body: { y: 1 }, head: 1 }],
      [18, { body: { r: -2, y: -3 }, head: -5, leftArm: 12, leftForearm: 8, rightArm: -10 }],
      [24, {}],
    ],
  });

/** She looks out for Zuli, on her toes. */
export const watching = (change: Variations) =>
  stands({
    bounds,
    order,
    change: {
      mouth: { part: 'bimsysOpenSmile', still: undefined },
      eyes: { part: 'friendgirleyeswatch' },
      ...change,
    },
    beats: [
      [0, {}],
      [18, { body: { r: 1, y: -2.5 }, head: 3, leftArm: 4, rightArm: -4 }],
      [38, { head: 1 }],
      [56, { body: { r: -1, y: -2.5 }, head: -3, leftArm: 4, rightArm: -4 }],
      [78, {}],
    ],
  });

const fist = { part: 'bimsyHand', still: 5 };
const fists = { leftHand: fist, rightHand: fist };

type Act = Parameters<typeof stands>[0];

/** How she stands as a sad mood begins and ends: her head has sunk between her shoulders, her hands hang. */
const slumped = { head: { r: -5, y: 5 }, leftArm: { y: -3 }, rightArm: { y: -3 } };

/** What an arm does that holds something, if it doesn't just hang. */
type Holding = Act['beats'][number][1];

/**
 * Sad hands are busy, in front of her; but an arm that holds something goes on holding it. They sink when her mood is about
 * to change, after three seconds.
 */
function grieving(
  change: Variations,
  holding: Holding = {},
  { eyes, frames, beats }: Pick<Act, 'frames' | 'beats'> & { eyes: string },
) {
  const isFree = (part: string) => {
    const [, side] = /^(left|right)(Arm|Forearm|Hand)$/.exec(part) ?? [];
    return !(`${side}Forearm` in change || `${side}Hand` in change);
  };
  const free = <Parts extends object>(parts: Parts): Partial<Parts> =>
    Object.fromEntries(Object.entries(parts).filter(([part]) => isFree(part))) as Partial<Parts>;
  const raised = ['leftForearm', 'leftHand'].filter(isFree);
  return stands({
    frames,
    bounds: [-91, -146.2, 172.7, 281.8],
    order: [...order.filter((part) => !raised.includes(part)), ...raised],
    change: { mouth: { still: 4 }, eyes: { part: eyes }, ...free(fists), ...change },
    beats: beats.map(([frame, pose, ease]) => [frame, { ...free(pose), ...holding }, ease]),
  });
}

/** Nobody has come yet: her head sinks between her shoulders, and she wrings her hands. */
const wringing = (head: number, turn: number) => ({
  head: { r: head, y: 5 },
  leftArm: { r: 8, y: -3 },
  leftForearm: -72 - turn,
  leftHand: -10,
  rightArm: { r: -8, y: -3 },
  rightForearm: 72 + turn,
  rightHand: 10,
});
export const worrying = (change: Variations, holding?: Holding) =>
  grieving(change, holding, {
    eyes: 'friendgirleyeswatchtense',
    beats: [
      [0, slumped],
      [9, wringing(-5, 0)],
      [22, wringing(-3, 6)],
      [38, wringing(-6, 0)],
      [50, wringing(-2, 7)],
      [64, wringing(-3, -2)],
      [80, wringing(-5, 0)],
      [89, slumped],
    ],
  });

/** She sobs with her head bowed, and rubs her eyes with her fists. */
export const rubbing = (head: number, turn: number, heave = 0) => ({
  body: { y: -heave },
  head: { r: head, y: 6 },
  leftArm: { r: 60, y: -3 },
  leftForearm: -242 - turn,
  leftHand: -turn,
  rightArm: { r: -60, y: -3 },
  rightForearm: 226 + turn,
  rightHand: turn,
});
export const sobbing = (change: Variations, holding?: Holding) =>
  grieving(change, holding, {
    eyes: 'friendgirleyessobbing',
    frames: 20,
    beats: [
      [0, slumped],
      [10, rubbing(-4, 0)],
      [16, rubbing(-1, -6, 3)],
      [23, rubbing(-5, 2)],
      [29, rubbing(0, -6, 3)],
      [36, rubbing(-5, 2)],
      [52, rubbing(-3, -2, 1)],
      [58, rubbing(-5, 2)],
      [64, rubbing(0, -6, 3)],
      [70, rubbing(-5, 2)],
      [79, rubbing(-4, 0)],
      [89, slumped],
    ],
  });
