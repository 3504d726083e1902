/** Her spectacles are back on the table. Zuli notices the empty wall above her crib. */
import { once } from '../../../craft/symbol';
import { moves, seated } from './sitting';

const ducked = { body: { y: 1.6, sy: 0.99 }, head: { r: 2.7, y: 7 } };
const turned = { head: { r: -6.2, x: 1.5 }, leftArm: -6, rightForearm: -18 };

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

export const bodyBabylooksatwall = moves({
  bounds: seated,
  change: { mouth: { still: { 0: 1, 8: 7, 54: 1 } }, eyes: { turns: eyes } },
  beats: [
    [0, {}],
    [8, ducked],
    [20, turned],
    [35, turned],
    [44, ducked],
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
