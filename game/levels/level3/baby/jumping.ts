/** Zuli jumps with a spoon for what stands in the cupboard, until all of it comes down. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { show } from '../../../craft/scene';
import { type Course, once } from '../../../craft/symbol';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { stained } from '../../../rigs/baby/quarter/stained';

/** She looks up, and her eyes sink with the lids. */
export const Eyebkink001up = eye(left, {
  eyeball: 'iball3_4',
  ball: { 0: [5.7, -7, 1.02, 1.02], 4: { x: 3.4, y: 6.2 }, 10: 'rest' },
});
export const Eyeblink002up = eye(right, {
  eyeball: 'iball3_4',
  ball: { 0: [8, -3.4, 0.981, 1, 0, 13.7, -168.7, -0.3, 0.1], 4: { x: 5.5, y: 6.7 }, 10: 'rest' },
});

const withSpoon = {
  ...stained,
  leftArm: { ...stained.leftArm, still: 6 },
  leftHand: { ...stained.leftHand, still: 26, at: [-62.2, 109.4, 1.144, 1.144, 0, 98, -82, -10.2, -10.9] },
} as const;
const jumps = skeleton(withSpoon, bones);

const ready = reach('left', [-100, 2], 78, 0);
const crouched = {
  ...reach('left', [-96, 14], 70, -8),
  body: { y: 5, sy: 0.97 },
  head: { r: -5, y: 8 },
  rightArm: -8,
  rightForearm: -10,
};
/** Her spoon touches the boxes. */
const aloft = {
  ...reach('left', [-88, -38], 100, 8),
  all: { y: -55 },
  body: { r: 2, sy: 1.03 },
  head: { r: 10, y: -2 },
  rightArm: -40,
  rightForearm: -30,
  leftShin: 18,
  leftFoot: 14,
  rightFoot: 12,
};

/** A box on the shelf tips, as often as the spoon knocks against it. */
const tips = (x: number, y: number, turn: number): Course => ({
  0: [x, y, 1.536, 1.536],
  11: { ease: 'out' },
  18: { y: y - 11, r: turn, ease: 'in' },
  25: 'rest',
  37: { ease: 'out' },
  42: { y: y - 11, r: turn, ease: 'in' },
  49: 'rest',
});
const onShelf = [0, 51] as const;

/** She shuts her eyes as she pushes off. */
const eyes = {
  0: once(0),
  8: once(7),
  25: once(0),
  33: once(7),
  51: 'free',
} as const;

export const bodyBaby34jumping = jumps({
  bounds: [-178.1, -295.9, 303.2, 541.3],
  order: [
    ...['board', 'cookies', 'flour'],
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...['leftArm', 'leftForearm', 'leftHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'hair', 'leftEye', 'rightEye'],
  ],
  change: {
    board: { part: '_388', at: [-116, -220, 0.511, 0.511], on: onShelf },
    cookies: { part: 'cookiebox', at: tips(-30.7, -254.7, 7.2), on: onShelf },
    flour: { part: 'flourbox', at: tips(-71.5, -252.9, 9.7), on: onShelf },
    mouth: { still: { 0: 0, 8: 1, 25: 0, 33: 1, 51: 0 } },
    leftEye: { part: 'Eyebkink001up', play: eyes },
    rightEye: { part: 'Eyeblink002up', play: eyes },
  },
  beats: [
    [0, ready],
    [8, crouched, 'out'],
    [18, aloft, 'in'],
    [25, ready],
    [33, crouched, 'out'],
    [44, aloft, 'in'],
    [51, ready],
    [52, ready],
  ],
  scripts: {
    ...passes('jumpCount', 2, 51, ({ self }) => self.play()),
    8: ({ game }) => game.startSound('jumpSND', true),
    25: ({ game }) => game.endSound('jumpSND'),
    33: ({ game }) => game.startSound('jumpSND', true),
    50: ({ game }) => game.endSound('jumpSND'),
    52: ({ self, game }) => {
      self.stop();
      show(game, 'flour');
      game.currentStep?.part('flour').gotoAndStop(1);
    },
  },
});
