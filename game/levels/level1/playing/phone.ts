/** Zuli calls Bimsy: she dials, talks, listens and hangs up. */
import { passes } from '../../../library/passes';
import { copy, type Key, type Placement, sheet } from '../../../library/symbol';
import { Eyefrontblink, Eyefrontblinkpaper } from '../../../rigs/baby/front/eyes';
import { lowerBody, rest } from '../../../rigs/baby/front/rest';
import { pose, type Rig } from '../../../rigs/rig';
import { act, type Change, type Pose } from './acting';
import { head } from './floor';
import { think } from './thought';

/** Her hand as she hangs up and as she dials: hanging, and round the handset. */
export const c_fingercopy4 = sheet(23, [-13.7, -15.5, 27.4, 31.3], {
  0: ['_18', [-12.9, -15, 0.297, 0.297]],
  4: ['_47', [-15, -14.5, 0.274, 0.274]],
});
export const c_fingercopy3 = copy(c_fingercopy4);
export const Eyefrontblinkcopy4 = copy(Eyefrontblink);
export const Eyefrontblinkpapercopy7 = copy(Eyefrontblinkpaper);

// Her left hand carries the phone: `palm` from below while she dials, `leftHand` round the handset.
const order = [
  ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'head', 'mouth', 'eyes'],
  ...['rightForearm', 'leftForearm', 'palm', 'phone', 'rightHand', 'handset', 'leftHand'],
];

const onKeys: Placement = [25, 86, 1, 1, 0, 109, -71, 6.3, -14.2];
const elbowOut: Placement = [72.1, 76.2, 1, 1, 0, 70, -110, -0.1, -26.7];
const keyed: Key = { x: 27, y: 76, kx: 104.3, ky: -75.7 };
const elbowUp: Key = { x: 72.4, y: 77.7, kx: 83, ky: -97 };

const atTummy: Placement = [1.2, 80.5, 0.528, 0.528, 0, 178.3, -1.7];
const lifted: Key = { x: -3.3, y: 41.1, kx: 167.1, ky: -12.9 };
const atMouth: Placement = [-13.3, 35.8, 0.528, 0.528, 0, -35.9, 144.1];
const atEar: Placement = [-70, 4, 0.528, 0.528, 0, -90.6, 89.4];

const dialling: Pose = { ...head(-0.5, -0.8, -81.5), leftArm: { kx: 15.1, ky: 10.9, x: -37.7, y: 29 } };
const pressing: Pose = { ...dialling, ...head(-0.3, -0.5, -81.5) };
const listening = head(-7.5, -13.5, -76.6);
const upright: Pose = {
  ...head(-7.5, -13.5, -78.6),
  body: { sy: 1.06, y: 40.3 },
  dress: { sy: 1, y: 63.5 },
  leftArm: { y: 28.2 },
  rightArm: { y: 34.5 },
};

const once = (synched: number) => ({ synched, once: true });

/** She presses a key, lifts the phone and turns it to her ear while she blinks. */
export const bodyBabyphone = act(rest, {
  bounds: [-132.4, -185.5, 261, 435.6],
  order,
  change: {
    eyes: {
      turns: [
        { part: 'Eyefrontblinkpaper', on: [0, 17], play: { 0: { still: 1 }, 8: once(0) } },
        { on: [18, 35], play: { 18: once(9), 25: { still: 0 }, 35: 'free' } },
      ],
    },
    rightForearm: {
      at: {
        0: elbowOut,
        4: elbowUp,
        8: 'rest',
        14: { x: 68.2, y: 71.2, kx: 34.9, ky: -145.1 },
        18: { x: 61.7, y: 69.6, kx: 0, ky: -180 },
        25: {},
        35: { y: 71.6 },
      },
    },
    rightHand: {
      still: { 0: 9, 9: 0 },
      at: {
        0: onKeys,
        4: keyed,
        8: 'rest',
        9: [26.6, 86, 1, 1, 47.2, 0, 0, 6.3, -14.2],
        14: { x: 36.8, y: 100.1, r: 25.8 },
        18: { x: 55.3, y: 110.9, r: 0 },
        25: {},
        35: { y: 112.9 },
      },
    },
    leftForearm: {
      at: {
        0: [-71.8, 73.9, 1, 1, -61.2, 0, 0, -0.1, -26.7],
        8: {},
        18: { x: -73, y: 76.4, r: -95.9 },
        19: { x: -69.9, y: 83, r: 0, kx: -145, ky: 35, ease: 'out' },
        21: { x: -65.9, y: 82.9, kx: -175.5, ky: 4.5 },
        25: { x: -61.1, y: 80.7, kx: -199.6, ky: -19.6 },
        35: { x: -62.6, y: 82.5 },
      },
    },
    palm: {
      part: 'c_fingercopy3',
      still: 0,
      on: [0, 18],
      at: { 0: [-29.1, 87.4, 1, 1, 0, -55.8, 124.2, 6.2, -14.3], 8: {}, 18: { x: -30.2, y: 63, kx: -90.5, ky: 89.5 } },
    },
    phone: { part: 'mobilecopy2', on: [0, 18], at: { 0: atTummy, 4: { kx: 178.4, ky: -1.6 }, 8: 'rest', 18: lifted } },
    handset: { part: 'mobilecopy', on: [19, 35], at: { 0: atMouth, 19: { ease: 'out' }, 25: atEar, 35: atEar } },
    leftHand: {
      part: 'c_fingercopy3',
      still: 4,
      on: [19, 35],
      at: {
        0: [-40, 53.7, 1, 1, -171.6, 0, 0, 6.2, -14.3],
        19: { ease: 'out' },
        23: { x: -61.2, y: 35.4, r: -220.1 },
        25: { x: -67.9, y: 33.8, r: -226.2 },
        35: { x: -69.4, y: 35.6 },
      },
    },
  },
  beats: [
    [0, dialling],
    [4, pressing],
    [8, dialling],
    [18, dialling, 'out'],
    [25, upright],
    [35, listening],
  ],
  scripts: {
    27: ({ game }) => game.showTalkHint('talkbimsy'),
    31: ({ game }) => game.startSound('talkSND', true),
    35: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('talking');
    },
  },
});

/** She stands with the handset at her ear. */
const onThePhone = {
  head: { at: listening.head },
  mouth: { at: listening.mouth },
  eyes: { at: listening.eyes },
  leftForearm: { at: [-62.6, 82.5, 1, 1, 0, 160.4, -19.6, -0.1, -26.7] },
  handset: { part: 'mobilecopy', at: atEar },
  leftHand: { still: 4, at: [-69.4, 35.6, 1, 1, 133.8, 0, 0, 6.2, -14.3] },
} satisfies Record<string, Change>;
const calling = {
  bounds: [-147.6, -191.4, 258.8, 441.5],
  order: order.filter((name) => !['palm', 'phone'].includes(name)),
} as const;

/** Three times the same, until all is said. */
export const bodyBabyphonetalkingloop = pose(rest, {
  ...calling,
  frames: 54,
  change: { ...onThePhone, mouth: { ...onThePhone.mouth, part: 'phoning', still: undefined } },
  scripts: passes('talkCount', 3, 53, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    think(game, 'friend');
    game.currentBaby?.gotoAndStop('listening');
  }),
});

/** Bimsy answers, and Zuli nods. */
export const bodyBabyphonetalkinglooplisd = pose(rest, {
  ...calling,
  frames: 49,
  change: onThePhone,
  beat: [12, 24, 36, 48],
  peak: {
    ...head(-7.5, -13.5, -78.6),
    dress: { sy: 1, y: 63.3 },
    leftArm: { y: 28.2 },
    rightArm: { y: 34.5 },
    leftForearm: { y: 80.5 },
    rightForearm: { y: 69.6 },
    rightHand: { y: 110.9 },
    handset: { y: 2 },
    leftHand: { y: 33.6 },
  },
  scripts: passes('listenCount', 4, 48, ({ game }) => {
    const bubble = game.currentStep?.part('bubbleH');
    if (bubble) bubble.visible = false;
    game.currentBaby?.gotoAndStop('phoneend');
  }),
});

/** She takes the handset down, presses a key, and the phone is back on its table. */
export const bodyBabyputthemobile = act(rest, {
  bounds: calling.bounds,
  order,
  change: {
    eyes: {
      turns: [
        { part: 'Eyefrontblinkcopy4', on: [0, 20], play: { 0: 'free', 5: { still: 0 }, 12: once(9) } },
        { part: 'Eyefrontblinkpapercopy7', on: [21, 31], play: { 21: { still: 1 }, 23: once(6), 31: { still: 1 } } },
      ],
    },
    rightForearm: {
      at: {
        0: rest.rightForearm.at,
        5: { y: 69.6 },
        12: {},
        16: { x: 66, y: 71.2, kx: 34.9, ky: 214.9 },
        21: [72.1, 76.2, 1, 1, 0, 70, 250, -0.1, -26.7],
        26: { x: 72.4, y: 77.7, kx: 83, ky: 263 },
        31: { x: 72.1, y: 76.2, kx: 70, ky: 250 },
      },
    },
    rightHand: {
      still: { 0: 0, 21: 9 },
      at: {
        0: rest.rightHand.at,
        5: { y: 110.9 },
        12: {},
        16: { x: 34.7, y: 96.8, r: 25.8 },
        20: { x: 26.6, y: 86, r: 47.2 },
        21: onKeys,
        26: keyed,
        31: onKeys,
      },
    },
    leftForearm: {
      at: {
        0: [-62.6, 82.5, 1, 1, 0, 160.4, -19.6, -0.1, -26.7],
        5: { y: 80.5 },
        11: { x: -70.4, y: 83.8, kx: 215, ky: 35 },
        12: [-73, 77.2, 1, 1, -95.9, 0, 0, -0.1, -26.7],
        16: { x: -73.6, y: 76.1, r: -80.7 },
        20: { x: -72.7, y: 74.9, r: -65.2 },
        21: { x: -72, y: 74.4, r: -61.2 },
        31: { x: -72.5, y: 73.9 },
      },
    },
    palm: {
      part: 'c_fingercopy4',
      still: 0,
      on: [12, 31],
      at: {
        0: [-30.4, 62.3, 1, 1, 0, -90.5, 89.5, 6.2, -14.3],
        12: {},
        21: { x: -29.1, y: 88.5, kx: -55.8, ky: 124.2 },
        26: { x: -27.8, y: 87.6 },
        31: { y: 87.9 },
      },
    },
    phone: {
      part: 'mobilecopy2_1',
      on: [12, 31],
      at: { 0: atTummy, 12: lifted, 21: 'rest', 26: { kx: 178.4, ky: -1.6 }, 31: 'rest' },
    },
    handset: { part: 'mobilecopy_1', on: [0, 11], at: { 0: atEar, 5: { y: 2 }, 11: atMouth } },
    leftHand: {
      part: 'c_fingercopy4',
      still: 4,
      on: [0, 11],
      at: { 0: [-69.4, 35.6, 1, 1, 133.8, 0, 0, 6.2, -14.3], 5: { y: 33.6 }, 11: { x: -40.5, y: 54.4, r: 188.4 } },
    },
  },
  beats: [
    [0, listening],
    [5, upright],
    [12, dialling],
    [21, dialling],
    [26, pressing],
    [31, dialling],
  ],
  scripts: {
    31: ({ self, game }) => {
      self.stop();
      const phone = game.currentStep?.part('phone');
      phone?.gotoAndStop(0);
      if (phone) Object.assign(phone, { visible: true, mouseEnabled: false });
      game.startSound('laughSND', true);
      game.isHappy = true;
      game.currentBaby?.gotoAndStop('happy');
    },
  },
});
