/** The monkey has come out of the clock: Zuli claps along with it, throws her arms up and talks about it. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { once } from '../../../craft/symbol';
import { bones, forearms } from '../../../rigs/baby/front/joints';
import { palms, rest } from '../../../rigs/baby/front/rest';
import { bothEyes } from '../../../rigs/baby/looks';

/** She looks up at the clock, and later at the player. */
export const eyesOnClock = bothEyes(102, [
  [0, 'Eyefrontblink', once(1)],
  [9, 'Eyefrontblinkback', { 9: once(10), 19: { still: 1 }, 34: once(1), 83: once(1) }],
  [92, 'Eyefrontblink', once(9)],
]);

/** On her way up to the clock and back she ducks a little. */
const ducked = { body: { y: 2, sy: 0.99 }, head: { r: 3, y: 1 } };
const lookingUp = { body: { r: -1, sy: 1.02 }, head: -6 };
const apart = { ...lookingUp, ...forearms(130, 128) };
const together = { body: -1, head: -3, ...forearms(104, 100, 1.2) };
/** It takes ten ticks, a beat of the monkey's tune. */
const clap = (from: number) =>
  [
    [from, apart],
    [from + 5, together],
  ] as const;
const cheering = (up: number) => ({ body: { r: -1, sy: 1.04 }, head: -9, ...forearms(up) });

/** Each hand is drawn in two ways: clapping, and hanging or spread. */
const clapper = { ...rest, leftPalm: palms.leftHand, rightPalm: palms.rightHand } as const;
const claps = skeleton(clapper, withMore(bones, { leftHand: ['leftPalm'], rightHand: ['rightPalm'] }));
const clapping = {
  on: [
    [14, 60],
    [80, 87],
  ],
} as const;
const free = {
  still: { 0: 0, 61: 2 },
  on: [
    [0, 13],
    [61, 79],
    [88, 101],
  ],
} as const;

export const bodyBabylookclock = claps({
  bounds: [-131.3, -184.7, 261, 434.8],
  change: {
    eyes: { part: 'eyesOnClock', synched: 0 },
    mouth: {
      turns: [
        {
          on: [
            [0, 18],
            [83, 101],
          ],
          still: 7,
        },
        { part: 'chattering', still: undefined, on: [19, 82] },
      ],
    },
    leftPalm: clapping,
    rightPalm: clapping,
    leftHand: free,
    rightHand: free,
  },
  beats: [
    [0, {}],
    [9, { ...ducked, ...forearms(13) }],
    ...[20, 30, 40, 50].flatMap(clap),
    [60, apart],
    [66, cheering(192)],
    [70, cheering(210)],
    [74, cheering(192)],
    [82, apart],
    [92, { ...ducked, ...forearms(200) }],
    [101, forearms(217)],
  ],
  labels: { continuetalk: 20 },
  scripts: {
    19: ({ game }) => game.startSound('talkSND', true),
    ...passes('talkCount', 6, 82, ({ self }) => self.play(), 20),
    83: ({ game }) => {
      game.endSound('talkSND');
      game.hideTalkHint();
    },
    101: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('dance');
    },
  },
});
