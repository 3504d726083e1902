/** Zuli calls Bimsy: she dials, talks and listens. */
import { passes } from '../../../craft/passes';
import { think } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { bothEyes } from '../../../rigs/baby/looks';
import { calls, lifted, listens, nods, offKeys, onKeys, order } from './phone';

/** Her hands have taken the phone from the player, she has pressed a key, and then turned the phone to her ear. */
const [taken, pressed, turned] = [5, 10, 19];

export const eyesOnKeys = bothEyes(36, [
  [0, 'Eyefrontblinkpaper', { 0: { still: 1 }, 8: once(0) }],
  [18, 'Eyefrontblink', { 18: once(9), 25: { still: 0 } }],
]);

export const bodyBabyphone = calls({
  bounds: [-132.4, -185.5, 261, 435.6],
  order,
  change: {
    eyes: { part: 'eyesOnKeys', synched: 0 },
    finger: { on: [taken - 2, pressed - 1] },
    rightHand: {
      on: [
        [0, taken - 3],
        [pressed, 35],
      ],
    },
    leftHand: { on: [0, turned - 1] },
    phone: { on: [0, turned - 1] },
    grip: { on: [turned, 35] },
    handset: { on: [turned, 35] },
  },
  beats: [
    [0, { phone: { x: 34, y: -74, sx: 1.6, sy: 1.6 } }, 'out'],
    [taken, offKeys],
    [pressed - 1, onKeys],
    [18, lifted],
    [25, nods],
    [35, listens],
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

const bounds = [-147.6, -191.4, 258.8, 441.5] as const;
const atEar = { finger: { on: [] }, leftHand: { on: [] }, phone: { on: [] } };

/** Her free hand talks along. */
const explains = (out: number) => ({ rightForearm: -out, rightHand: -out / 3 });

/** Three times the same, until all is said. */
export const bodyBabyphonetalkingloop = calls({
  bounds,
  order,
  change: { ...atEar, mouth: { part: 'phoning', still: undefined }, rightHand: { still: { 0: 0, 3: 2, 34: 0 } } },
  beats: [
    [0, listens],
    [7, { ...nods, ...explains(62) }],
    [13, { ...listens, ...explains(46) }],
    [19, { ...nods, ...explains(66) }],
    [26, { ...listens, ...explains(50) }],
    [38, nods],
    [53, listens],
  ],
  scripts: passes('talkCount', 3, 53, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    think(game, 'bubbleH', 'friend');
    game.currentBaby?.gotoAndStop('listening');
  }),
});

/** Bimsy answers. Zuli looks up at the thought of her, and nods. The longer she listens, the happier she gets. */
export const bodyBabyphonetalkinglooplisd = calls({
  frames: 49,
  bounds,
  order,
  change: { ...atEar, eyes: { part: 'Eyefrontblinkback' }, mouth: { still: { 0: 1, 52: 7, 84: 1, 112: 7 } } },
  beats: [
    ...[0, 48, 96, 144].flatMap(
      (from) =>
        [
          [from, listens],
          [from + 7, nods],
          [from + 14, listens],
          [from + 22, nods],
        ] as const,
    ),
    [192, listens],
  ],
  scripts: passes('listenCount', 4, 48, ({ game }) => {
    game.resetHintH();
    game.currentBaby?.gotoAndStop('phoneend');
  }),
});
