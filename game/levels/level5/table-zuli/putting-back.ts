/** Zuli puts the ketchup and the glass back on the table. */
import { show } from '../../../craft/scene';
import { once, type Script } from '../../../craft/symbol';
import type { Wish } from '../../../words';
import { goesBack, leansOn, tidying } from './tidying';

/** What she puts down appears in its place as she lets go of it. */
const letsGo =
  (place: string): Script =>
  ({ game }) =>
    show(game, place);

/** The scene's own table takes over again. */
const done =
  (next: Wish<'baby'>): Script =>
  ({ self, game }) => {
    self.stop();
    show(game, 'table1', 'patch');
    game.showHintH(next);
    game.currentBaby?.gotoAndStop('normal');
  };

export const bodyBabyPickonketchup = tidying({
  last: 30,
  leans: [
    [0, [0, 0], 'inOut'],
    [7, [-2, -4], 'inOut'],
    [20, [-14, 8]],
    [22, [-14, 8], 'inOut'],
    [30, [0, 0]],
  ],
  left: {
    wrist: {
      0: { x: -46, y: 84, r: -64, ease: 'inOut' },
      7: { x: -52, y: 70, r: -70, ease: 'inOut' },
      20: { x: -75.6, y: 110.8, r: -48.2 },
      21: {},
      22: { r: 54, ease: 'inOut' },
      ...goesBack('left', 22),
    },
    still: { 0: 17, 22: 0 },
    over: [0, 26],
  },
  right: leansOn('right', 22),
  eyes: [
    { play: { 0: { still: 0 }, 7: once(5) }, on: [0, 8] },
    { part: 'Eyefrontblinkpapercopy', play: { 9: once(9), 21: { still: 0 }, 25: once(5) }, on: [9, 30] },
  ],
  scripts: { 22: letsGo('rightketchup'), 30: done('h_glass') },
});

export const bodyBabyPickwaterglass = tidying({
  last: 27,
  leans: [
    [0, [0, 0], 'inOut'],
    [7, [2, -4], 'inOut'],
    [19, [22, 10]],
    [20, [22, 10], 'inOut'],
    [27, [0, 0]],
  ],
  left: leansOn('left', 19),
  right: {
    wrist: {
      0: { x: 32.2, y: 89.8, r: 56.5, ease: 'inOut' },
      7: { x: 40, y: 80, r: 56.5, ease: 'inOut' },
      19: { x: 90, y: 152, r: 58.8 },
      20: { r: 30, ease: 'inOut' },
      ...goesBack('right', 19),
    },
    still: { 0: 18, 10: 19, 20: 0 },
    over: [0, 23],
  },
  eyes: [
    { play: { 0: { still: 0 }, 7: once(5) }, on: [0, 8] },
    { part: 'eyesAfterThrow', play: { 9: once(17), 11: { still: 0 }, 20: once(11) }, on: [9, 26] },
    { on: 27 },
  ],
  scripts: { 20: letsGo('rightglass'), 27: done('h_cloth') },
});
