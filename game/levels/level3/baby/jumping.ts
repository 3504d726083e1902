/** Zuli jumps with a spoon for what stands in the cupboard, until all of it comes down. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes, twice } from '../../../craft/passes';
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
  emptyHand: stained.leftHand,
} as const;
const jumps = skeleton(withSpoon, withMore(bones, { leftHand: ['emptyHand'] }));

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

/** The clip has two jumps and plays twice. At first she takes the spoon from the player. */
const [taken, pass] = [7, 51];
const leaps = (start: number) =>
  [
    [start + 8, crouched, 'out'],
    [start + 18, aloft, 'in'],
    [start + 25, ready],
    [start + 33, crouched, 'out'],
    [start + 44, aloft, 'in'],
    [start + pass, ready],
  ] as const;

/** A box on the shelf tips, as often as the spoon knocks against it. At last it rocks on, until it falls. */
const tips = (x: number, y: number, turn: number): Course => ({
  0: [x, y, 1.536, 1.536],
  ...twice(pass, {
    11: { ease: 'out' },
    18: { y: y - 11, r: turn, ease: 'in' },
    25: 'rest',
    37: { ease: 'out' },
    42: { y: y - 11, r: turn, ease: 'in' },
    49: 'rest',
  }),
  [pass + 46]: { x: x - 5, y: y - 2, r: -0.8 * turn },
  [pass + 49]: { x: x + 4, y: y - 2, r: 0.7 * turn, ease: 'in' },
  [2 * pass + 1]: 'rest',
});
const onShelf = [0, 2 * pass] as const;

/** She shuts her eyes as she pushes off. */
const eyes = { ...twice(pass, { 0: once(0), 8: once(7), 25: once(0), 33: once(7) }), [2 * pass]: 'free' } as const;

export const bodyBaby34jumping = jumps({
  frames: pass + 2,
  from: 2 * pass + 1,
  bounds: [-143.3, -295.9, 268.5, 541.3],
  order: [
    ...['board', 'cookies', 'flourBox'],
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...['leftArm', 'leftForearm', 'leftHand', 'emptyHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'hair', 'leftEye', 'rightEye', 'given'],
  ],
  change: {
    board: { part: '_388', at: [-116, -220, 0.511, 0.511], on: onShelf },
    cookies: { part: 'cookiebox', at: tips(-30.7, -254.7, 7.2), on: onShelf },
    flourBox: { part: 'flourbox', at: tips(-71.5, -252.9, 9.7), on: onShelf },
    given: {
      part: '_384',
      at: {
        0: [-20, 100, 0.6, 0.6, 0, 0, 0, 56.5, 167],
        3: { x: -30, y: 50, r: 80 },
        5: { x: -55, y: 15, r: 125 },
        [taken]: { x: -125, y: -62, sx: 0.56, sy: 0.56, r: 153 },
      },
      on: [0, taken - 1],
    },
    leftHand: { on: [taken, 2 * pass + 2] },
    emptyHand: { role: 'leftHand', on: [0, taken - 1] },
    mouth: { still: twice(pass, { 0: 0, 8: 1, 25: 0, 33: 1, 50: 0 }) },
    leftEye: { part: 'Eyebkink001up', play: eyes },
    rightEye: { part: 'Eyeblink002up', play: eyes },
  },
  beats: [[0, {}], ...leaps(0), ...leaps(pass), [2 * pass + 1, ready], [2 * pass + 2, ready]],
  scripts: {
    ...passes('jumpCount', 2, pass, ({ self }) => self.play()),
    8: ({ game }) => game.startSound('jumpSND', true),
    25: ({ game }) => game.endSound('jumpSND'),
    33: ({ game }) => game.startSound('jumpSND', true),
    50: ({ game }) => game.endSound('jumpSND'),
    [pass + 1]: ({ self, game }) => {
      self.stop();
      show(game, 'flour');
      game.currentStep?.part('flour').gotoAndStop(1);
    },
  },
});
