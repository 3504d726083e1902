/** Zuli blows soap bubbles, pass after pass. */
import { type Beat, skeleton, withMore } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { clip, type Scripts } from '../../../craft/symbol';
import { ahead, down, eachEye } from '../../../rigs/baby/looks';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';
import { afterSwinging } from '../../../rigs/props/swing';
import { withTube } from './tube';

/** Where the wand lies in her fist while her arm hangs, and the tube in her other hand. */
const grip = [33.3, 129.9] as const;
const tubeAt = [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, -10.2, -10.9] as const;

const { leftArm, leftForearm, rightArm, rightForearm, rightHand, face, mouth, hair, leftEye, rightEye } = byRadio;
const { leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot, body, dress } = byRadio;
export const blower = {
  ...{ leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot },
  ...{ leftArm, body, dress, leftForearm, rightArm, face, mouth, hair, leftEye, rightEye },
  // Behind the tube, so that she can dip it.
  wand: { part: 'stick', at: [...grip, 1.9, 1.35, 180, 0, 0, 0, 11.8] },
  tubeWithWand: { ...withTube.leftHand, at: tubeAt },
  tube: { part: 'bpaw', still: 21, at: tubeAt },
  ...{ rightForearm, rightHand },
  fist: { part: 'bpaw', still: 2, at: [43.5, 114.3, 1.2, 1.2, 0, 0, 180, -5, -8.5] },
} as const;
export const joints = {
  ...withMore(bones, { rightHand: ['fist'] }),
  leftHand: { ...bones.leftHand, parts: ['tubeWithWand', 'tube'] },
  wand: { joint: grip, parts: ['wand'], on: 'rightHand' },
} as const;
const blows = skeleton(blower, joints);
type Moves = Beat<keyof typeof bones | 'wand'>;

/** Her near hand holds the wand at a place. Its ring points down, or is turned from there. */
export function wand([x, y]: readonly [number, number], ring: number, hand: number) {
  const [cos, sin] = [Math.cos((hand * Math.PI) / 180), Math.sin((hand * Math.PI) / 180)];
  const [across, down] = grip.map((place, i) => place - bones.rightHand.joint[i]);
  return {
    ...reach('right', [x - across * cos + down * sin, y - across * sin - down * cos], 0, hand),
    wand: ring - hand,
  };
}

const holdsTube = reach('left', [-54, 110], 14, -80);
export const dipped = { ...holdsTube, ...wand([-29.7, 57.5], 0, 70) };
const lifted = { ...holdsTube, ...wand([-32, 36], 50, 80) };
const atMouth = { ...holdsTube, ...wand([-10, 26], 130, 95) };
export const bowed = { head: { r: -3, y: 3 } };

/** On these frames her hand takes the wand out of the tube for the first time, and has it at her mouth. */
const takes = 5;
export const first = 10;

/** She takes a breath, blows, looks after her bubbles and dips the wand again. */
export const blow = (start: number): Moves[] => [
  start ? [start + 4, { ...lifted, head: { r: -1, y: 1 } }] : [takes, { ...dipped, ...bowed }],
  [start ? start + 8 : first, { ...atMouth, head: { r: 3, x: 2, y: -2 }, body: { y: -2 } }],
  [start + 13, { ...atMouth, head: { r: -5, x: -5, y: 2 } }],
  [start + 19, { ...atMouth, head: { r: 1, x: 2 } }],
  [start + 33, { ...atMouth, head: { r: 3, x: 2 } }],
  [start + 41, { ...lifted, head: { r: 2 } }],
  [start + 49, { ...dipped, ...bowed }],
];

/** From when on she has the wand in her hand. */
export const withWand = (from: number, last: number) => {
  const before = from ? ([0, from - 1] as const) : [];
  const then = [from, last] as const;
  return {
    ...{ tubeWithWand: { on: before }, rightHand: { on: before } },
    ...{ tube: { on: then }, fist: { on: then }, wand: { on: then } },
  };
};

export const sounds: Scripts = {
  8: ({ game }) => game.startSound('bubbleSND'),
  41: ({ game }) => game.endSound('bubbleSND'),
};

/** A pass when she plays alone. */
const short = 55;
export const [leftEyeAtBubbles, rightEyeAtBubbles] = eachEye(short, [
  [0, down, { still: 0 }],
  [8, ahead],
  [50, down, { still: 0 }],
]);

export const bodyBaby34normalbubble = blows({
  bounds: standing,
  frames: short + 1,
  from: short,
  change: {
    ...withWand(takes, 2 * short),
    leftEye: { part: 'leftEyeAtBubbles' },
    rightEye: { part: 'rightEyeAtBubbles' },
    mouth: { still: { 0: 0, [takes]: 5, [first]: 6, 41: 5, [short + 8]: 6, [short + 41]: 5 } },
  },
  beats: [
    [0, holdsTube],
    ...blow(0),
    [short, { ...dipped, ...bowed }],
    ...blow(short),
    [2 * short, { ...dipped, ...bowed }],
  ],
  scripts: {
    ...atPass('bubbleCount', 2, short, ({ game }) => afterSwinging(game.currentStep?.part('swing'), 'lookzuli')),
    ...sounds,
    // They fly on while she dips the wand for the next ones, and when Bimsy joins her.
    [first]: ({ game }) => game.currentBaby?.part('bubbles').gotoAndPlay(1),
  },
});

/** As Bimsy thinks of her. In the room the bubbles fly by themselves; here they leave the ring on frame 8 of each pass. */
export const zuliWithBubbles = clip({
  frames: short,
  bounds: [-261.4, -284.5, 386.5, 529.9],
  layers: [
    { part: 'bodyBaby34normalbubble loop' },
    { part: 'bubbleanimation', at: [-38, 2, 2.35, 2.35, 0, 0, 180], synched: short - 8 },
  ],
});
