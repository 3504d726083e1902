/** Bimsy by the radio: she looks at it, dances, and talks Zuli into jumping on the sofa. */
import { skeleton } from '../../../craft/bones';
import { atPass, passes } from '../../../craft/passes';
import { elbows } from '../../../rigs/friend/side/arms';
import { sideEyes } from '../../../rigs/friend/side/eyes';
import { headOverArm, joints, leftArm, legs, moody, standing, stands } from '../../../rigs/friend/side/rest';

/** Down at the radio and back, by small jumps. */
export const bimsyLooksAtRadio = sideEyes({
  frames: 48,
  blink: 6,
  glance: { 0: [0, 0], 9: [5, 1.5], 36: [2.5, 0.8], 39: [0, 0] },
});

/** She ducks before each turn of her head. */
const ducked = { body: { y: 1.2, sy: 0.98 }, head: { r: -1.3, y: 1.5 }, leftArm: 3, rightArm: 5, rightForearm: 4 };
const looking = { body: { r: -1.8 }, head: { r: 1, x: -4 }, leftArm: 9, leftForearm: 4, rightArm: -9 };

export const friendlookatmusicsystem = stands({
  bounds: standing,
  order: [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm],
  change: { eyes: { part: 'bimsyLooksAtRadio', synched: 0 }, mouth: { still: { 0: 0, 15: 3, 39: 0 } } },
  beats: [
    [0, {}],
    [7, ducked],
    [15, looking],
    [24, { ...looking, body: { r: -1.8, y: -1.5 }, head: { r: 3.5, x: -4 } }],
    [32, looking],
    [39, ducked],
    [47, {}],
  ],
  scripts: {
    47: ({ self, game }) => {
      self.stop();
      game.showHintF('h_radio', { x: 440, y: 170 });
      game.currentGirl?.gotoAndStop('normal');
    },
  },
});

/** Her soles stay on the rug: her legs lean from the ankles. */
const dances = skeleton(moody, {
  ...joints,
  leftLeg: { joint: [-18, 119], parts: ['leftThigh', 'leftShin'] },
  leftShoe: { joint: [-18, 126], parts: ['leftShoe'] },
  rightLeg: { joint: [15, 119], parts: ['rightThigh', 'rightShin'] },
  rightShoe: { joint: [15, 126], parts: ['rightShoe'] },
});

/** On each beat of the radio she bends her knees and sways to one side, her arms in the air. */
const oneWay = {
  body: { r: 2.5, x: -5, y: 3 },
  head: 4,
  ...{ leftLeg: { r: -6, sy: 0.95 }, rightLeg: { r: -6, sy: 0.93 }, rightShoe: -9 },
  ...{ leftArm: 14, leftForearm: 126, leftHand: 12, rightArm: -8, rightForearm: -100, rightHand: 12 },
};
const otherWay = {
  body: { r: -3, x: 7, y: 3 },
  head: -5.5,
  ...{ leftLeg: { r: 9.9, sy: 0.93 }, rightLeg: { r: 9.9, sy: 0.95 }, leftShoe: 9 },
  ...{ leftArm: 8, leftForearm: 94, leftHand: -12, rightArm: -24, rightForearm: -124, rightHand: -12 },
};
const between = {
  ...{ body: { y: -2 }, head: { y: -1 } },
  ...{ leftArm: 10, leftForearm: 118, rightArm: -10, rightForearm: -118 },
};

/** A pass lasts for two beats. */
const pass = 23;
const swaying = (start: number) =>
  [
    [start, otherWay, 'in'],
    [start + 6, between, 'out'],
    [start + 11, oneWay, 'in'],
    [start + 17, between, 'out'],
  ] as const;

/** Her arms go up in the first pass. */
export const frienddancing = dances({
  frames: pass + 1,
  from: pass,
  bounds: standing,
  change: { mouth: { still: 3 }, ...elbows({ 0: 0, 5: 1 }) },
  beats: [[0, {}], ...swaying(12), [35, otherWay, 'in'], [41, between, 'out'], [46, oneWay]],
  scripts: atPass('danceCount', 2, pass, ({ game }) => game.currentBaby?.gotoAndStop('lookatfriend')),
});

/** She has just swayed the other way when she begins to talk, and lowers her arms in the last of these passes. */
const talks = [0, 1, 2, 3, 4, 5].map((nth) => nth * pass);
const end = talks.length * pass;
const talking = talks.flatMap((start) => [
  [start, 3],
  [start + 5, 0],
  [start + 11, 3],
  [start + 17, 0],
]);

export const friendsayletsdanceonsofa = dances({
  frames: pass + 1,
  from: end - 1,
  bounds: [-87, -143, 162.8, 280.1],
  change: { mouth: { still: Object.fromEntries(talking) }, ...elbows({ 0: 1, [end - 6]: 0 }) },
  beats: [...talks.flatMap(swaying).slice(0, -2), [end, {}]],
  scripts: passes('talkCount', talks.length, pass, ({ game }) => {
    game.hideTalkHint();
    game.showHintF('h_bimsy');
    game.currentGirl?.gotoAndStop('normal');
  }),
});
