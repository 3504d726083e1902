/** Zuli eats her burger. The table hides her up to her chest, so she holds it at her chin, also while she waits. */
import { skeleton } from '../../../craft/bones';
import { twice } from '../../../craft/passes';
import { clip, once, type Placement } from '../../../craft/symbol';
import { ahead, eachEye } from '../../../rigs/baby/looks';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { behindHands, bones, raisedForearm, reach } from '../../../rigs/baby/quarter/joints';
import { sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { rest, standing } from '../../../rigs/baby/quarter/rest';

/** Her hands from the sides that show when she holds something up. The burger lies in the one at the viewer's right. */
export const withBurger = {
  ...rest,
  leftForearm: raisedForearm,
  leftHand: { ...rest.leftHand, still: 5, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, -4, -6] },
  rightHand: { ...rest.rightHand, still: 16, at: [43.5, 114.3, 1.2, 1.2, 0, 90, -90, -6, -9] },
  burger: { part: 'burgercopy', at: [7, 97, 1.5, 1.5] },
} as const;
export const bonesWithBurger = { ...bones, burger: { joint: [7, 97], parts: ['burger'], on: 'rightHand' } } as const;
const holds = skeleton(withBurger, bonesWithBurger);
const order = [...behindHands, 'leftForearm', 'rightForearm', 'leftHand', 'burger', 'rightHand'];

/** Both hands at her chin, or as much higher and farther to the viewer's right. */
const hands = (up = 0, right = 0, turn = 0) => ({
  ...reach('left', [-42 + right, 34 - up], 20, -65),
  ...reach('right', [28 + right, 34 - up], 10, turn),
});

export const atChin = hands(-3);
export const bodyBaby34normalburger = holds({
  bounds: standing,
  order,
  beats: [
    [0, atChin],
    [22, { ...atChin, body: { y: -1.5 }, head: 2 }],
    [48, { ...atChin, head: 3.5 }],
    [72, { ...atChin, body: { y: -1.5 }, head: 1 }],
    [96, atChin],
  ],
});

/** Away from her mouth, which shows how she feels. */
const worried = (turn: number, breath: number) => ({
  ...hands(1, 36, 8),
  body: { y: -breath },
  head: { r: turn, x: 12, y: 7 },
});
export const bodyBaby34tenseburger = holds({
  from: 14,
  bounds: standing,
  order,
  change: tense.change,
  beats: [
    [0, atChin],
    [14, worried(-5, 0)],
    [28, worried(-3, 1.5)],
    [44, worried(-6, 0)],
    [70, worried(-7, 1.5)],
    [104, worried(-5, 0)],
  ],
});

/** She sobs, and rubs an eye with the fist that is free. */
const rubbing = (turn: number, heave: number) => ({
  ...reach('right', [60, 33], 10, 8),
  ...reach('left', [-76 + turn / 3, 12 - turn / 3], 28, 180 + turn),
  body: { y: -heave },
  head: { r: -3, x: 7, y: 4 - heave / 3 },
});
/** Both hands are on the burger as her mood changes, and bring it back to her chin before the next one. */
const holding = (heave: number) => ({ ...rubbing(0, heave), ...reach('left', [-6, 33 - heave], 20, 220) });
const broughtBack = { ...atChin, ...reach('left', [-42, 37], 20, 115) };
export const bodyBaby34sobingburger = holds({
  from: 99,
  bounds: standing,
  order,
  change: {
    ...sobbing.change,
    leftHand: { part: 'c_finger', still: 3, at: [-62.2, 109.4, 1, 1, 0, 25, -155, 6.3, -14.3] },
  },
  beats: [
    [0, holding(0)],
    [6, holding(3)],
    [13, holding(0)],
    [26, rubbing(0, 0)],
    [33, rubbing(14, 3)],
    [40, rubbing(0, 0)],
    [46, rubbing(12, 3)],
    [53, rubbing(0, 0)],
    [59, rubbing(12, 3)],
    [66, rubbing(0, 0)],
    [76, rubbing(4, 0.5)],
    [87, holding(0)],
    [99, broughtBack],
    [100, broughtBack],
  ],
});

/** Her hands come up from behind the table and take it from the player. It is whole until her first bite. */
const [taken, bitten] = [5, 11];
export const burgerInHands = clip({
  frames: bitten - taken + 1,
  bounds: [-20.3, -14.3, 40.6, 28.5],
  stops: bitten - taken,
  layers: [
    { part: 'burger', still: 0, on: [0, bitten - taken - 1] },
    { part: 'burgercopy', on: bitten - taken },
  ],
});

/** She looks down at it, and her lids follow. */
const onBurger = (side: typeof left, x: number, y: number) => {
  const { open } = side.lids;
  const lids = { ...side.lids, open: { ...open, at: open.at.map(([x, y]): Placement => [x, y + 4, 1, 0.84]) } };
  return eye({ ...side, lids }, { ball: { x, y } });
};
export const leftEyeOnBurger = onBurger(left, 2.5, 12);
export const rightEyeOnBurger = onBurger(right, 8, 13.5);

const mouthful = 45;
/** Until she bites. */
export const [leftEyeBites, rightEyeBites] = eachEye(mouthful, [
  [0, ['leftEyeOnBurger', 'rightEyeOnBurger'], once(1)],
  [7, ahead, once(7)],
]);

const bite = { ...hands(10, -12, -6), head: { r: -4, y: 3 } };
/** With small movements of her mouth and nods of her head. */
const chews = (nod: number) => ({ ...atChin, mouth: { sx: 0.68, sy: 0.85 }, head: { r: nod, y: nod } });
const bites = (start: number) =>
  [
    [start + 9, bite],
    [start + bitten, { ...bite, mouth: { sx: 0.8 } }],
    [start + 20, chews(0)],
    [start + 25, chews(2)],
    [start + 30, chews(0)],
    [start + 35, chews(2)],
    [start + 40, chews(0)],
  ] as const;
export const bodyBaby34burgereating = holds({
  frames: mouthful,
  from: mouthful,
  bounds: standing,
  order: [...order.slice(0, -1), 'given', 'rightHand'],
  change: {
    given: { part: 'burger', still: 0, at: { 0: [44, 8, 1.5, 1.5], [taken]: { x: 10, y: 13 } }, on: [0, taken - 1] },
    burger: { part: 'burgerInHands', on: [taken, 2 * mouthful] },
    mouth: { still: twice(mouthful, { 0: 5, 11: 0, 16: 1, 20: 0, 25: 1, 30: 0, 35: 1, 40: 0, 44: 1 }) },
    leftEye: { part: 'leftEyeBites', synched: 0 },
    rightEye: { part: 'rightEyeBites', synched: 0 },
  },
  beats: [
    [0, {}, 'out'],
    [taken, hands(0, 16, 4)],
    ...bites(0),
    [mouthful, atChin],
    ...bites(mouthful),
    [2 * mouthful, atChin],
  ],
  scripts: {
    20: ({ game }) => game.startSound('eatSND', true),
    44: ({ game }) => game.endSound('eatSND'),
  },
});
