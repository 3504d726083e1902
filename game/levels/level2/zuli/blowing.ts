/** Zuli blows soap bubbles, first by herself and then for Bimsy, who pokes them. */
import { type Beat, skeleton } from '../../../craft/bones';
import { atPass, passes } from '../../../craft/passes';
import type { Scripts } from '../../../craft/symbol';
import { leftEyeLooks, rightEyeLooks } from '../../../rigs/baby/looks';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';
import { withTube } from './tube';

/** Where the wand lies in her fist while her arm hangs, and the tube in her other hand. */
const grip = [33.3, 129.9] as const;
const tubeAt = [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, -10.2, -10.9] as const;

const { leftArm, leftForearm, rightArm, rightForearm, rightHand, face, mouth, hair, leftEye, rightEye } = byRadio;
const { leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot, body, dress } = byRadio;
const blower = {
  ...{ leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot },
  ...{ leftArm, body, dress, leftForearm, rightArm, face, mouth, hair, leftEye, rightEye },
  // Behind the tube, so that she can dip it.
  wand: { part: 'stick', at: [...grip, 1.9, 1.35, 180, 0, 0, 0, 11.8] },
  tubeWithWand: { ...withTube.leftHand, at: tubeAt },
  tube: { part: 'bpaw', still: 21, at: tubeAt },
  ...{ rightForearm, rightHand },
  fist: { part: 'bpaw', still: 2, at: [43.5, 114.3, 1.2, 1.2, 0, 0, 180, -5, -8.5] },
} as const;
const joints = {
  ...bones,
  leftHand: { ...bones.leftHand, parts: ['tubeWithWand', 'tube'] },
  rightHand: { ...bones.rightHand, parts: ['rightHand', 'fist'] },
  wand: { joint: grip, parts: ['wand'], on: 'rightHand' },
} as const;
const blows = skeleton(blower, joints);
type Moves = Beat<keyof typeof bones | 'wand'>;

/** Her near hand holds the wand at a place. Its ring points down, or is turned from there. */
function wand([x, y]: readonly [number, number], ring: number, hand: number) {
  const [cos, sin] = [Math.cos((hand * Math.PI) / 180), Math.sin((hand * Math.PI) / 180)];
  const [across, down] = grip.map((place, i) => place - bones.rightHand.joint[i]);
  return {
    ...reach('right', [x - across * cos + down * sin, y - across * sin - down * cos], 0, hand),
    wand: ring - hand,
  };
}

const holdsTube = reach('left', [-54, 110], 14, -80);
const dipped = { ...holdsTube, ...wand([-29.7, 57.5], 0, 70) };
const lifted = { ...holdsTube, ...wand([-32, 36], 50, 80) };
const atMouth = { ...holdsTube, ...wand([-10, 26], 130, 95) };
const bowed = { head: { r: -3, y: 3 } };

/** On this frame her hand takes the wand out of the tube for the first time. */
const takes = 5;

/** She takes a breath, blows, looks after her bubbles and dips the wand again. */
const blow = (start: number): Moves[] => [
  start ? [start + 4, { ...lifted, head: { r: -1, y: 1 } }] : [takes, { ...dipped, ...bowed }],
  [start + (start ? 8 : takes + 5), { ...atMouth, head: { r: 3, x: 2, y: -2 }, body: { y: -2 } }],
  [start + 13, { ...atMouth, head: { r: -5, x: -5, y: 2 } }],
  [start + 19, { ...atMouth, head: { r: 1, x: 2 } }],
  [start + 33, { ...atMouth, head: { r: 3, x: 2 } }],
  [start + 41, { ...lifted, head: { r: 2 } }],
  [start + 49, { ...dipped, ...bowed }],
];

const withWand = (last: number) =>
  ({
    tubeWithWand: { on: [0, takes - 1] },
    tube: { on: [takes, last] },
    rightHand: { on: [0, takes - 1] },
    fist: { on: [takes, last] },
    wand: { on: [takes, last] },
  }) as const;

/** They come out of the ring, and fly on while she dips the wand for the next ones. */
const bubbles = { part: 'bubbleanimation', at: [-38, 2, 2.35, 2.35, 0, 0, 180] } as const;
const sounds: Scripts = {
  8: ({ game }) => game.startSound('bubbleSND'),
  41: ({ game }) => game.endSound('bubbleSND'),
};

/** A pass when she plays alone. */
const short = 55;
export const leftEyeAtBubbles = leftEyeLooks(short, [
  [0, 'Eyebkink0down', { still: 0 }],
  [8, 'Eyebkink001'],
  [50, 'Eyebkink0down', { still: 0 }],
]);
export const rightEyeAtBubbles = rightEyeLooks(short, [
  [0, 'Eyeblink0down', { still: 0 }],
  [8, 'Eyeblink002'],
  [50, 'Eyeblink0down', { still: 0 }],
]);

export const bodyBaby34normalbubble = blows({
  bounds: standing,
  frames: short + 1,
  from: short,
  change: {
    ...withWand(2 * short),
    leftEye: { part: 'leftEyeAtBubbles' },
    rightEye: { part: 'rightEyeAtBubbles' },
    mouth: { still: { 0: 0, [takes]: 5, 8: 6, 41: 5, [short + 8]: 6, [short + 41]: 5 } },
    bubbles: { ...bubbles, on: [8, 2 * short], play: { 8: { synched: 0 }, [short + 8]: { synched: 0 } } },
  },
  beats: [
    [0, holdsTube],
    ...blow(0),
    [short, { ...dipped, ...bowed }],
    ...blow(short),
    [2 * short, { ...dipped, ...bowed }],
  ],
  scripts: {
    ...atPass('bubbleCount', 2, short, ({ game }) => {
      game.endSound('swingSND');
      game.currentStep?.part('swing').gotoAndStop('lookzuli');
    }),
    ...sounds,
  },
});

/** A pass when Bimsy pokes them. Zuli watches her, and in the end throws her toy to the floor. */
const long = 74;
const end = 2 * long;
const throws = end - 21;
const lands = end - 4;

export const leftEyeAtBimsy = leftEyeLooks(long, [
  [0, 'Eyebkink0down', { still: 0 }],
  [8, 'Eyebkink001'],
  [42, 'Eyebkink0center'],
]);
export const rightEyeAtBimsy = rightEyeLooks(long, [
  [0, 'Eyeblink0down', { still: 0 }],
  [8, 'Eyeblink002'],
  [42, 'Eyeblink0center'],
]);

const cheers = { head: { r: 5, x: 2, y: -2 }, body: { y: -2 } };
const flings = { ...reach('left', [-62, 84], 14, -80), ...wand([-37.7, 31.5], 0, 70) };

/** Then both her hands are empty. */
const pokes = skeleton(
  { ...blower, leftHand: byRadio.leftHand },
  { ...joints, leftHand: { ...joints.leftHand, parts: [...joints.leftHand.parts, 'leftHand'] } },
);

export const bodyBaby34normalcopy3 = pokes({
  bounds: [-143.3, -213.7, 510.9, 464.9],
  frames: long + 1,
  // Then she stands still.
  from: end - 1,
  change: {
    ...withWand(throws - 1),
    leftHand: { on: [throws, end] },
    rightHand: {
      on: [
        [0, takes - 1],
        [throws, end],
      ],
    },
    leftEye: { part: 'leftEyeAtBimsy' },
    rightEye: { part: 'rightEyeAtBimsy' },
    mouth: { still: { 0: 0, [takes]: 5, 8: 6, 41: 5, [long + 8]: 6, [long + 41]: 5 } },
    bimsyShadow: { part: '_51', at: [168.7, 212.6, 0.609, 0.773] },
    bimsy: {
      part: 'friendpokingbubble',
      at: [222.8, 32.2, 1.59, 1.567],
      play: { 0: { synched: 0 }, [long]: { synched: 0 } },
    },
    thrownTube: {
      part: 'bubble',
      on: [throws, end],
      at: {
        [throws]: { x: -38.4, y: 71.3, sx: 1.95, sy: 1.49, kx: 0, ky: 180, ease: 'out' },
        [throws + 4]: { x: -62, y: 52, sx: 2.1, sy: 1.8, kx: -50, ky: 130, ease: 'in' },
        [lands]: { x: -102.1, y: 469.7, sx: 2.653, sy: 2.653, kx: -90, ky: 90, ease: 'out' },
        [lands + 2]: { y: 458, ease: 'in' },
        [end]: { y: 469.7 },
      },
    },
    thrownWand: {
      part: 'stick',
      on: [throws, end],
      at: {
        [throws]: { x: -37.7, y: 47.4, sx: 1.9, sy: 1.35, kx: -180, ky: 0, ease: 'out' },
        [throws + 4]: { x: -54, y: 20, sx: 2.1, sy: 1.6, kx: -20, ky: 160, ease: 'in' },
        [lands]: { x: -102.1, y: 443.6, sx: 2.653, sy: 2.653, kx: 265, ky: 445, ease: 'out' },
        [lands + 2]: { y: 434, ease: 'in' },
        [end]: { y: 443.6 },
      },
    },
    bubbles: {
      ...bubbles,
      on: [
        [8, 62],
        [long + 8, long + 62],
      ],
      play: { 8: { synched: 0 }, [long + 8]: { synched: 0 } },
    },
  },
  beats: [
    [0, holdsTube],
    ...blow(0),
    [56, { ...dipped, ...cheers }],
    [64, { ...dipped, head: 3 }],
    [long, { ...dipped, ...bowed }],
    ...blow(long),
    [throws, { ...flings, ...cheers }],
    [end - 9, { head: 4 }],
    [end, {}],
  ],
  scripts: {
    ...passes('bubbleCount', 2, long, ({ game }) => {
      const room = game.currentStep;
      if (room) room.part('toy3').visible = true;
      room?.part('drawer').gotoAndStop(3);
      game.startSound('laughSND');
      game.startSound('girlLaughSND');
      game.currentGirl?.gotoAndStop('laugh');
      game.currentBaby?.gotoAndStop('laugh');
    }),
    ...sounds,
    50: ({ game }) => game.startSound('pokeSND'),
    55: ({ game }) => game.endSound('pokeSND'),
  },
});
