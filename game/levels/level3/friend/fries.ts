/** Bimsy has a fry, and then ketchup to go with it. The table hides her up to her chest, so she holds both up. */
import { twice } from '../../../craft/passes';
import { inside } from '../../../craft/reach';
import { elbows } from '../../../rigs/friend/side/arms';
import { leftArm, legs, reach, standing } from '../../../rigs/friend/side/rest';
import { snacks } from './fry';

export const order = [
  ...[...legs, 'hip', 'backHair', ...leftArm, 'dress', 'rightArm', 'face', 'mouth', 'eyes', 'frontHair'],
  ...['rightForearm', 'fry', 'rightHand'],
];

/** Her fry is below her mouth, or as much higher and farther to the viewer's right. */
const fry = (up = 0, right = 0, turn = 150) => inside(reach('right', [8 + right, -12 - up], 10, turn));
export const atChin = fry();

/** Behind the box of fries. */
const inBox = inside(reach('right', [16, 9], 10, 70));

const withFry = { ...elbows(1), rightHand: { part: 'bimsyHand', still: 5 } };

/** Her hand comes up from behind the table and takes it from the player. */
const taken = 7;
export const friendnormalwthfries = snacks({
  from: 29,
  bounds: standing,
  order: [...order, 'given'],
  change: {
    ...withFry,
    fry: { on: [taken, 125] },
    given: {
      part: 'fries1',
      // Past her chin, not across her mouth
      at: { 0: [-32, 1, 0.26, 0.28, 50, 0, 0, 13, 123.2], [taken]: [-12, -14, 0.19, 0.155, 75, 0, 0, 13, 123.2] },
      on: [0, taken - 1],
    },
  },
  beats: [
    [0, {}],
    [3, inBox],
    [taken, atChin],
    [29, { ...fry(1), body: { y: -1.5 }, head: 1.5 }],
    [53, { ...atChin, head: 3 }],
    [77, { ...fry(1), body: { y: -1.5 }, head: -1.5 }],
    [101, atChin],
    [125, { ...fry(1), body: { y: -1.5 }, head: 1.5 }],
  ],
});

/** Nobody brings the ketchup. She lets the fry sink, and her head too. */
const worried = (head: number, breath = 0) => ({
  ...fry(breath - 6, 16, 140),
  body: { y: -breath },
  head: { r: head, y: 5 },
});
export const friendtensewthfries = snacks({
  from: 12,
  bounds: standing,
  order,
  change: { ...withFry, mouth: { still: 4 }, eyes: { part: 'friendgirleyeswatchtense' } },
  beats: [
    [0, atChin],
    [12, worried(-5)],
    [32, worried(-2, 1.5)],
    [54, worried(-6)],
    [74, worried(-3, 1.5)],
    [99, worried(-5)],
  ],
});

/** She sobs, and rubs an eye with the fist that is free. */
const rubbing = (turn: number, heave = 0) => ({
  ...worried(turn / 3 - 3, heave),
  ...inside(reach('left', [-42 + turn / 3, -44 - turn / 3], 60, 170 + turn)),
});
/** Her fist comes from below the table, and is back there before her mood changes. */
const sinking = { ...worried(-5), ...inside(reach('left', [-20, 9], 10, -70)) };
export const friendsobbingwthfries = snacks({
  from: 89,
  bounds: [-90.8, -146, 171.4, 281.6],
  order: [...order.filter((part) => !['leftForearm', 'leftHand'].includes(part)), 'leftForearm', 'leftHand'],
  change: {
    ...withFry,
    leftHand: { part: 'bimsyHand', still: 5 },
    mouth: { still: 4 },
    eyes: { part: 'friendgirleyessobbing' },
  },
  beats: [
    [0, worried(-5)],
    [5, sinking],
    [16, rubbing(0)],
    [21, rubbing(9, 3)],
    [26, rubbing(-3)],
    [31, rubbing(9, 3)],
    [36, rubbing(-3)],
    [50, rubbing(3, 1)],
    [57, rubbing(-3)],
    [63, rubbing(9, 3)],
    [72, rubbing(0)],
    [81, sinking],
    [89, atChin],
    [90, atChin],
  ],
});

/** In her other hand she has the ketchup, between herself and Zuli. */
export const withKetchup = {
  ...withFry,
  leftHand: { part: 'bimsyHand', still: 7, at: [-38.6, 56.7, 0.931, 0.931] },
} as const;
export const ketchup = reach('left', [-78, -12], 50, 120);
/** It leans over to her fry, which comes to meet it. */
const squirts = { ...reach('left', [-76, -10], 50, 160), ...fry(-6, -16, 140), head: { r: -2, y: 2 } };

const pass = 60;
/** A drop flies from the bottle to the fry; two bites make a fry, and the next one comes out of the box before her. */
const [flies, lands, bites, eaten, next] = [14, 18, 24, 39, 48];
const eats = (start: number) =>
  [
    [start + flies, squirts],
    [start + lands, squirts],
    [start + bites, { ...ketchup, ...fry(9, 8, 165), head: { r: -2, y: 4 } }],
    [start + 31, { ...ketchup, ...atChin, head: 2 }],
    [start + eaten, { ...ketchup, ...fry(10, 3, 165), head: { r: -1, y: 3 } }],
    [start + next, { ...ketchup, ...inBox, head: { r: 1, y: 1 } }],
    [start + pass, { ...ketchup, ...atChin }],
  ] as const;

const drop = { x: -68, y: -36 };
export const friendFrenchfries = snacks({
  frames: pass,
  from: pass,
  bounds: standing,
  order: [...order, 'given', 'drop'],
  change: {
    ...withKetchup,
    leftHand: { ...withKetchup.leftHand, still: { 0: 5, [taken]: 7 } },
    given: {
      part: '_363',
      at: { 0: [-34, -6, 0.4, 0.4, 0, 0, 0, 34.5, 82], [taken]: { x: -95, y: -14, sx: 0.33, sy: 0.33 } },
      on: [0, taken - 1],
    },
    drop: {
      shape: { path: 'M-3 0A3 3 0 1 1 3 0 3 3 0 1 1-3 0Z', fill: '#F0433A', stroke: '#B0242A', width: 1 },
      at: twice(pass, { [flies]: drop, [lands]: { x: -34, y: -10 } }),
      on: [
        [flies, lands - 1],
        [pass + flies, pass + lands - 1],
      ],
    },
    fry: {
      still: twice(pass, { 0: 0, [lands]: 1, [bites]: 2, [next]: 0 }),
      on: [
        [0, eaten - 1],
        [next, pass + eaten - 1],
        [pass + next, 2 * pass],
      ],
    },
    mouth: {
      still: twice(pass, { 0: 0, 20: 3, [bites + 1]: 0, 29: 1, 33: 0, [eaten - 2]: 1, 43: 0, 50: 1, 55: 0 }),
    },
  },
  beats: [[0, atChin], [taken, { ...ketchup, ...atChin }], ...eats(0), ...eats(pass)],
  scripts: {
    0: ({ game }) => game.friesCount++,
    // Zuli isn't heard to eat until her next bite. After the second pass she would like some ketchup too.
    [pass - 1]: ({ game }) => {
      game.endSound('eatSND');
      if (game.friesCount !== 2) return;
      game.showHintH('h_sauce');
      game.currentBaby?.gotoAndStop('Expnormalburger');
    },
  },
});
