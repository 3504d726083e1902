/** Music: Zuli switches the radio on, watches how Bimsy dances, and joins in. */
import { skeleton } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { type Layer, once, type Scripts } from '../../../craft/symbol';
import { ahead, aside, down, eachEye } from '../../../rigs/baby/looks';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';

const moves = skeleton(byRadio, bones);

/** Her hand comes up to the red button and presses it. */
const leans = { head: { r: -5, x: -6, y: 1 }, body: { r: -3 } };
const aims = { ...leans, ...reach('left', [-94, 24], 30, 100, -3) };
const presses = { ...leans, ...reach('left', [-100, 20], 32, 104, -3) };

/** Until the music plays. Her eyes turn while they are shut. */
export const [leftEyeOnRadio, rightEyeOnRadio] = eachEye(45, [
  [0, ahead, once(3)],
  [4, down, { 4: once(7), 14: { still: 0 }, 31: once(0) }],
  [38, ahead, once(7)],
]);

export const bodyBaby34onmusicsystem = moves({
  bounds: standing,
  change: {
    leftEye: { part: 'leftEyeOnRadio', synched: 0 },
    rightEye: { part: 'rightEyeOnRadio', synched: 0 },
  },
  beats: [
    [0, {}],
    [9, { head: -2, body: { y: 2, sy: 0.98 }, ...reach('left', [-86, 84], 16, 40) }],
    [19, aims],
    [25, aims],
    [29, presses],
    [33, aims],
    [44, {}],
  ],
  scripts: {
    30: ({ game }) => {
      game.startSound('radioSND', true);
      game.currentStep?.part('radio').gotoAndStop(1);
    },
    44: ({ self, game }) => {
      self.stop();
      game.currentGirl?.gotoAndStop('dancing');
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});

/** Her eyes turn to Bimsy and back while they are shut. */
export const [leftEyeTurnsToBimsy, rightEyeTurnsToBimsy] = eachEye(60, [
  [0, ahead, once(3)],
  [7, aside, { 7: once(7), 17: { still: 0 }, 39: once(0) }],
  [48, ahead, once(9)],
]);

const ducked = { body: { y: 2, sy: 0.97 }, head: { r: -1, y: 2 }, rightForearm: 10 };
const watches = { body: { r: -2 }, head: { r: -4, x: -6 }, rightArm: -6, rightForearm: -26, rightHand: -10 };

export const bodyBaby34willlookathercopy = moves({
  bounds: standing,
  change: {
    leftEye: { part: 'leftEyeTurnsToBimsy', synched: 0 },
    rightEye: { part: 'rightEyeTurnsToBimsy', synched: 0 },
    mouth: { still: { 0: 0, 17: 1, 48: 0 } },
  },
  beats: [
    [0, {}],
    [7, ducked],
    [17, watches],
    [28, { ...watches, body: { r: -2, y: -1.5 }, head: { r: -2, x: -6 } }],
    [39, watches],
    [48, ducked],
    [59, {}],
  ],
  scripts: {
    59: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('dancing');
    },
  },
});

/** She sways towards Bimsy and lifts one foot, then towards the radio and lifts the other. */
const toBimsy = {
  ...{ body: { r: 7, x: 6, y: 3 }, head: { r: -13 } },
  ...{ leftLeg: { r: -10, sy: 0.86 }, leftShin: { r: -6, sy: 0.8 }, leftFoot: 20, rightLeg: 3, rightFoot: -3 },
  ...reach('left', [-98, 30], 44, 150, 7),
  ...reach('right', [98, 50], 36, -110, 7),
};
const toRadio = {
  ...{ body: { r: -7, x: -6, y: 3 }, head: { r: 12 } },
  ...{ rightLeg: { r: 10, sy: 0.86 }, rightShin: { r: 6, sy: 0.8 }, rightFoot: -20, leftLeg: -3, leftFoot: 3 },
  ...reach('left', [-104, 56], 36, 110, -7),
  ...reach('right', [92, 16], 44, -150, -7),
};
const between = {
  all: { y: -5 },
  ...reach('left', [-100, 40], 40, 135),
  ...reach('right', [96, 32], 40, -135),
};

/** As long as two beats of the music. Her arms go up first. */
const pass = 23;
const dances = (mouth: Layer['still'], scripts?: Scripts) =>
  moves({
    bounds: standing,
    frames: pass + 1,
    from: 10,
    change: { mouth: { still: mouth }, rightHand: { still: { 0: 0, 5: 8 } } },
    beats: [
      [0, {}],
      [10, toBimsy, 'in'],
      [16, between, 'out'],
      [22, toRadio, 'in'],
      [28, between, 'out'],
      [10 + pass, toBimsy],
    ],
    scripts,
  });

export const bodyBaby34dancing = dances(
  5,
  atPass('danceCount1', 3, pass, ({ game }) => {
    game.showTalkHint('dancediag', { x: 360, y: 150, scaleX: -1 });
    game.currentGirl?.gotoAndStop('sofatalk');
  }),
);

/** The same while she talks; nobody asks for it at present. */
export const bodyBaby34letsdanceonsofa = dances({ 0: 0, 5: 5, 11: 0, 17: 5, 23: 0, 28: 5 });

/** Her arms come down as Bimsy is carried off to the sofa: she wants to go there, too. */
export const zuliStopsDancing = moves({
  bounds: [-143.3, -185.2, 275.3, 430.6],
  change: { mouth: { still: { 0: 5, 8: 0 } }, rightHand: { still: { 0: 8, 8: 0 } } },
  beats: [
    [0, { ...between, all: 0 }],
    [13, {}],
  ],
  scripts: {
    13: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});
