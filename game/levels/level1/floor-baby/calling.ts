/** Zuli calls Bimsy: she dials, talks and listens. */
import { act, type Change } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { pose, type Rig, shifted, together } from '../../../craft/rig';
import { think } from '../../../craft/scene';
import { clip, once, type Placement } from '../../../craft/symbol';
import { head, rest } from '../../../rigs/baby/front/rest';
import { body, forearm, hand, handset, phone, withHandset, withPhone } from './phone';

/** She presses a key, lifts the phone and turns it to her ear while she blinks. */
export const bodyBabyphone = act(rest, {
  bounds: [-132.4, -185.5, 261, 435.6],
  order: withPhone,
  change: {
    eyes: {
      turns: [
        { part: 'Eyefrontblinkpaper', on: [0, 17], play: { 0: { still: 1 }, 8: once(0) } },
        { on: [18, 35], play: { 18: once(9), 25: { still: 0 }, 35: 'free' } },
      ],
    },
    rightForearm: {
      at: {
        0: forearm.onKeys,
        4: forearm.offKeys,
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
        0: hand.onKeys,
        4: hand.offKeys,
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
    phone: { part: 'mobilecopy2', on: [0, 18], at: { 0: phone.atTummy, 4: phone.tipped, 8: 'rest', 18: phone.lifted } },
    handset: {
      part: 'mobilecopy',
      on: [19, 35],
      at: { 0: handset.atMouth, 19: { ease: 'out' }, 25: { x: -70, y: 2, kx: -90.6, ky: 89.4 }, 35: { y: 4 } },
    },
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
    [0, body.onKeys],
    [4, body.offKeys],
    [8, body.onKeys],
    [18, body.onKeys, 'out'],
    [25, body.upright],
    [35, body.listening],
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
  head: { at: body.listening.head },
  mouth: { at: body.listening.mouth },
  eyes: { at: body.listening.eyes },
  leftForearm: { at: forearm.atEar },
  handset: { part: 'mobilecopy', at: handset.atEar },
  leftHand: { still: 4, at: hand.atEar },
} satisfies Record<string, Change>;
const bounds = [-147.6, -191.4, 258.8, 441.5] as const;

/** She nods, and the handset at her ear with her. */
const listeningHead = { ...rest.head, at: shifted(rest.head.at, body.listening.head) as Placement };
const { handset: atEar, leftHand } = onThePhone;
const headset = together({ head: listeningHead, handset: atEar, leftHand } satisfies Rig, [
  'head',
  'handset',
  'leftHand',
]);
const nod = {
  ...head(-3.5, -9.5, -73),
  ...headset(-3.5, -9.5, -73),
  body: { sy: 1.06, y: 40.3 },
  dress: { sy: 1, y: 63.3 },
  leftArm: { y: 28.2 },
  rightArm: { y: 34.5 },
  leftForearm: { y: 81 },
};

/** Three times the same, until all is said. Her free hand talks along. */
export const bodyBabyphonetalkingloop = pose(rest, {
  bounds,
  order: withHandset,
  frames: 54,
  change: {
    ...onThePhone,
    mouth: { ...onThePhone.mouth, part: 'phoning', still: undefined },
    rightForearm: {
      at: {
        6: { x: 63.5, y: 71, kx: -62, ky: 118 },
        11: { kx: -48, ky: 132 },
        16: { kx: -66, ky: 114 },
        21: { kx: -48, ky: 132 },
        26: { kx: -62, ky: 118 },
        36: 'rest',
      },
    },
    rightHand: {
      still: { 0: 0, 3: 2, 32: 0 },
      at: {
        6: { x: 97.5, y: 96, r: -82 },
        11: { x: 90.5, y: 104, r: -60 },
        16: { x: 99, y: 93, r: -90 },
        21: { x: 90.5, y: 104, r: -60 },
        26: { x: 97.5, y: 96, r: -82 },
        36: 'rest',
      },
    },
  },
  beat: [9, 18, 27, 36, 45, 53],
  peak: nod,
  scripts: passes('talkCount', 3, 53, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    think(game, 'bubbleH', 'friend');
    game.currentBaby?.gotoAndStop('listening');
  }),
});

/** The longer she listens, the happier she gets. Her lips run on through all passes. */
const listens = { times: 4, length: 48 };
export const gladLips = clip({
  frames: listens.times * listens.length + 1,
  bounds: [-29.9, -13.1, 53.5, 25.1],
  layers: [{ part: 'Babymouth01', still: { 0: 1, 52: 7, 84: 1, 112: 7 } }],
});

/** Bimsy answers. Zuli looks up at the thought of her, and nods. */
export const bodyBabyphonetalkinglooplisd = pose(rest, {
  bounds,
  order: withHandset,
  frames: listens.length + 1,
  change: {
    ...onThePhone,
    eyes: { ...onThePhone.eyes, part: 'Eyefrontblinkback' },
    mouth: { ...onThePhone.mouth, part: 'gladLips', still: undefined },
  },
  beat: [7, 14, 22, listens.length],
  peak: { ...nod, rightForearm: { y: 69.6 }, rightHand: { y: 110.9 } },
  scripts: passes('listenCount', listens.times, listens.length, ({ game }) => {
    const bubble = game.currentStep?.part('bubbleH');
    if (bubble) bubble.visible = false;
    game.currentBaby?.gotoAndStop('phoneend');
  }),
});
