/** Bimsy's phone rings, and she has to go home. Zuli watches her and waves goodbye. */
import { skeleton, withMore } from '../../../craft/bones';
import { once } from '../../../craft/symbol';
import { ahead, aside, eachEye } from '../../../rigs/baby/looks';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { claps, hands, together } from '../../../rigs/baby/quarter/clapping';
import { bones, raisedForearm, reach } from '../../../rigs/baby/quarter/joints';

/** Her head turns to Bimsy while her eyes are shut, and stays there. */
const last = 111;
export const [leftEyeFindsBimsy, rightEyeFindsBimsy] = eachEye(last + 1, [
  [0, ahead, once(3)],
  [7, aside, { 7: once(10), 17: 'free' }],
]);

const watches = { body: { r: -2 }, head: { r: -5, x: -8, y: 2 }, rightArm: -6, rightForearm: -20, rightHand: -10 };

/** Her hands are still before her after the last clap. */
export const bodyBaby34lookbimsy = claps({
  frames: 59,
  from: 17,
  bounds: [-131.8, -190.8, 265.5, 436.2],
  change: {
    ...hands([0, 11], [12, last]),
    leftEye: { part: 'leftEyeFindsBimsy', synched: 0 },
    rightEye: { part: 'rightEyeFindsBimsy', synched: 0 },
    mouth: { still: { 0: 5, 4: 0 } },
  },
  beats: [
    [0, together],
    [4, { ...together, head: { r: 1, y: 2 } }],
    [17, watches],
    [40, { ...watches, body: { r: -2, y: -1.5 }, head: { r: -3.5, x: -8, y: 2 } }],
    [64, watches],
    [88, { ...watches, body: { r: -2, y: -1.5 }, head: { r: -6, x: -9, y: 2 } }],
    [last, watches],
  ],
  scripts: { 58: ({ self }) => self.stop() },
});

/** Her arm is behind her, as always. */
const { leftArm, leftForearm, leftHand, ...others } = byRadio;
const waver = {
  ...{ leftArm, leftForearm, leftHand, raisedForearm },
  raisedHand: { part: 'bpaw', still: 8, at: [-62.2, 109.4, 1.1, 1.1, 30, 0, 0, 0, -10] },
  ...others,
} as const;
const waves = skeleton(waver, withMore(bones, { leftForearm: ['raisedForearm'], leftHand: ['raisedHand'] }));

export const [leftEyeSaysBye, rightEyeSaysBye] = eachEye(41, [
  [0, aside, { 0: { still: 0 }, 23: once(0) }],
  [33, ahead, once(10)],
]);

/** Her hand waves to and fro. */
const up = (to: number) => ({
  ...{ body: { r: -3 }, head: { r: -6 + to / 10, x: -8, y: 2 }, rightArm: -6, rightForearm: -20 },
  ...reach('left', [-130 + to / 3, -6], 60, 150 + to, -3),
});
const hanging = [
  [0, 7],
  [33, 40],
] as const;

export const bodyBaby34saysbye = waves({
  bounds: [-174.4, -191.3, 271.3, 436.7],
  change: {
    leftForearm: { on: hanging },
    leftHand: { on: hanging },
    raisedForearm: { on: [8, 32] },
    raisedHand: { on: [8, 32] },
    leftEye: { part: 'leftEyeSaysBye', synched: 0 },
    rightEye: { part: 'rightEyeSaysBye', synched: 0 },
    mouth: { still: { 0: 0, 10: 1, 33: 0 } },
  },
  beats: [
    [0, watches],
    [5, { ...watches, body: { r: -2, y: 2, sy: 0.98 }, ...reach('left', [-88, 96], 16) }],
    [13, up(-22)],
    [17, up(22)],
    [21, up(-22)],
    [25, up(22)],
    [29, up(-10)],
    [36, { ...reach('left', [-74, 106], 8), body: { y: 1 } }],
    [40, {}],
  ],
  scripts: {
    12: ({ game }) => game.startSound('byeSND'),
    40: ({ self, game }) => {
      self.stop();
      game.endSound('byeSND');
      game.showHintF('h_door1', { scaleX: -0.902, x: 350, y: 210 });
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});
