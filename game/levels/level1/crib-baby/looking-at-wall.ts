/** Her spectacles are back on the table. Zuli notices the empty wall above her crib. */
import { act, type Pose } from '../../../craft/acting';
import { once } from '../../../craft/symbol';
import { head, seated, sitting } from './sitting';

const ducked = {
  ...head(2.7, 5.1, -72),
  leftArm: { sy: 0.99, y: 31.8 },
  rightArm: { sy: 0.99, y: 38 },
  body: { sx: 1.18, sy: 1.05, y: 43 },
  dress: { sy: 0.98, y: 65.5 },
  leftForearm: { y: 72.1 },
  rightForearm: { y: 72.4 },
  leftHand: { y: 118.2 },
  rightHand: { y: 113.1 },
} satisfies Pose;

const turned = {
  ...head(-6.2, -10.1, -80.9),
  leftArm: { kx: 12.1, ky: 7.8, x: -35.4, y: 28.5 },
  leftForearm: { r: -6, x: -59.9, y: 72.7 },
  rightForearm: { kx: -18.2, ky: 161.8, x: 60.1, y: 74.1 },
  leftHand: { kx: -20.1, ky: 159.9, x: -48.2 },
  rightHand: { r: -18.2, x: 66.9, y: 115.3 },
} satisfies Pose;

/** Where she looks changes while her eyes are shut. */
const eyes = [
  {
    play: { 0: once(2), 44: once(9) },
    on: [
      [0, 7],
      [44, 54],
    ],
  },
  { part: 'Eyefrontblinkback', play: { 8: { synched: 0 }, 20: { still: 0 }, 35: { synched: 3 } }, on: [8, 43] },
] as const;

export const bodyBabylooksatwall = act(sitting, {
  bounds: seated,
  change: { mouth: { still: { 0: 1, 8: 7, 54: 1 } }, eyes: { turns: eyes } },
  beats: [
    [0, {}, 'in'],
    [8, ducked, 'out'],
    [20, turned],
    [35, turned],
    [44, ducked, 'out'],
    [54, {}],
  ],
  scripts: {
    54: ({ self, game }) => {
      self.stop();
      game.showHintH('h_zuli1');
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});
