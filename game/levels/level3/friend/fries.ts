/** Bimsy has a fry, and then ketchup to go with it. The table hides her up to her chest, so she holds both up. */
import { skeleton } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { elbows } from '../../../rigs/friend/side/arms';
import { joints, leftArm, legs, moody, reach, standing, stands } from '../../../rigs/friend/side/rest';

export const order = [
  ...[...legs, 'hip', 'backHair', ...leftArm, 'dress', 'rightArm', 'face', 'mouth', 'eyes', 'frontHair'],
  ...['rightForearm', 'rightHand'],
];

/** Her fry is below her mouth, or as much higher and farther to the viewer's right. */
const fry = (up = 0, right = 0, turn = 150) => reach('right', [8 + right, -12 - up], 10, turn);
export const atChin = fry();

/** Behind the box of fries. */
const inBox = reach('right', [16, 9], 10, 70);

const withFry = { ...elbows(1), rightHand: { part: 'bimsyHand', still: 8 } };

export const friendnormalwthfries = stands({
  frames: 20,
  from: 7,
  bounds: standing,
  order,
  change: withFry,
  beats: [
    [0, inBox],
    [7, atChin],
    [29, { ...fry(1), body: { y: -1.5 }, head: 1.5 }],
    [53, { ...atChin, head: 3 }],
    [77, { ...fry(1), body: { y: -1.5 }, head: -1.5 }],
    [103, atChin],
  ],
});

const bowed = [-90.8, -146, 171.4, 281.6] as const;
/** Nobody brings the ketchup. She lets the fry sink, and her head too. */
const worried = (head: number, breath = 0) => ({
  ...fry(breath - 6, 16, 140),
  body: { y: -breath },
  head: { r: head, y: 5 },
});
export const friendtensewthfries = stands({
  frames: 20,
  bounds: bowed,
  order,
  change: { ...withFry, mouth: { still: 4 }, eyes: { part: 'friendgirleyeswatchtense' } },
  beats: [
    [0, worried(-5)],
    [22, worried(-2, 1.5)],
    [44, worried(-6)],
    [64, worried(-3, 1.5)],
    [89, worried(-5)],
  ],
});

/** She sobs, and rubs an eye with the fist that is free. */
const rubbing = (turn: number, heave = 0) => ({
  ...worried(turn / 3 - 3, heave),
  ...reach('left', [-42 + turn / 3, -44 - turn / 3], 60, 170 + turn),
});
/** Her fist is below the table as her mood changes. */
const sinking = { ...worried(-5), ...reach('left', [-20, 9], 10, 70) };
export const friendsobbingwthfries = stands({
  frames: 20,
  bounds: bowed,
  order: [...order.filter((part) => !['leftForearm', 'leftHand'].includes(part)), 'leftForearm', 'leftHand'],
  change: {
    ...withFry,
    leftHand: { part: 'bimsyHand', still: 5 },
    mouth: { still: 4 },
    eyes: { part: 'friendgirleyessobbing' },
  },
  beats: [
    [0, sinking],
    [9, rubbing(0)],
    [15, rubbing(9, 3)],
    [22, rubbing(-3)],
    [28, rubbing(9, 3)],
    [35, rubbing(-3)],
    [51, rubbing(3, 1)],
    [58, rubbing(-3)],
    [64, rubbing(9, 3)],
    [80, rubbing(0)],
    [89, sinking],
  ],
});

/** In her other hand she has the ketchup, between herself and Zuli. */
export const withKetchup = {
  ...withFry,
  leftHand: { part: 'bimsyHand', still: 7, at: [-38.6, 56.7, 0.931, 0.931] },
} as const;
export const ketchup = reach('left', [-78, -12], 50, 120);
const pass = 59;
/** Two bites make a fry, and the next one comes out of the box before her. */
const eats = (start: number) =>
  [
    [start, { ...ketchup, ...atChin }],
    [start + 9, { ...ketchup, ...fry(9, 8, 165), head: { r: -2, y: 4 } }],
    [start + 21, { ...ketchup, ...atChin, head: 2 }],
    [start + 33, { ...ketchup, ...fry(10, 3, 165), head: { r: -1, y: 3 } }],
    [start + 47, { ...ketchup, ...inBox, head: { r: 1, y: 1 } }],
  ] as const;
const twice = (picks: Record<number, number>) => ({
  ...picks,
  ...Object.fromEntries(Object.entries(picks).map(([frame, pick]) => [Number(frame) + pass, pick])),
});

/** On the end of a fry, until she bites it off. */
export const ketchupOnFry = clip({
  bounds: [11.8, 1.5, 8.9, 7.3],
  layers: [
    {
      shape: {
        path: 'M-5.2-2.6C-3-4.8 3-4.6 4.6-2.6 6.4-.4 5.4 3.4 2.6 4.2-.4 5 -4.6 4.4-5.8 2-6.6 .4-6.2-1.6-5.2-2.6Z',
        fill: '#F0433A',
        stroke: '#B0242A',
        width: 1,
      },
      at: [16.4, 5.2, 0.72, 0.72, 14],
    },
  ],
});
const dips = skeleton(
  { ...moody, dip: { part: 'ketchupOnFry', at: moody.rightHand.at } },
  { ...joints, rightHand: { ...joints.rightHand, parts: ['rightHand', 'dip'] } },
);

export const friendFrenchfries = dips({
  frames: pass + 1,
  from: pass,
  bounds: standing,
  order: [...order, 'dip'],
  change: {
    ...withKetchup,
    dip: {
      on: [
        [3, 8],
        [51, pass + 8],
        [pass + 51, 2 * pass],
      ],
    },
    rightHand: { part: 'bimsyHand', still: twice({ 0: 8, 9: 9, 35: 5, 47: 8 }) },
    mouth: { still: twice({ 0: 0, 4: 3, 11: 0, 21: 1, 27: 0, 33: 1, 40: 0, 47: 1, 53: 0 }) },
  },
  beats: [[0, atChin], ...eats(0).slice(1), ...eats(pass), [2 * pass, { ...ketchup, ...atChin }]],
  // Zuli would like some ketchup too.
  scripts: atPass('friesCount', 2, pass, ({ game }) => {
    game.endSound('eatSND');
    game.showHintH('h_sauce');
    game.currentBaby?.gotoAndStop('Expnormalburger');
  }),
});
