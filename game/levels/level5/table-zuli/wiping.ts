/** Zuli wipes the stain off the table and claps her hands. */
import { drops, show } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { goesBack, leansOn, tidying, wrists } from './tidying';

/** Beside the glass it slides along with the strokes of the other one. */
const besideGlass = { x: 104, y: 112, r: -20, ease: 'inOut' } as const;
const right = leansOn('right', 53, {
  14: besideGlass,
  21: besideGlass,
  34: { ...besideGlass, x: 112 },
  45: besideGlass,
});

/** Done! The cloth flies over the fruit and comes down folded. */
const tossed = 58;

export const bodyBabycleanthetable = tidying({
  last: 65,
  leans: [
    [0, [0, 0], 'inOut'],
    [7, [0, -4], 'inOut'],
    [21, [-4, 8], 'inOut'],
    [34, [26, 8], 'inOut'],
    [45, [-4, 8], 'inOut'],
    [55, [26, 8], 'inOut'],
    [62, [0, 0]],
    [65, [0, 0]],
  ],
  left: {
    wrist: {
      0: { x: -28.7, y: 82, r: 0, ease: 'inOut' },
      7: { x: -25.4, y: 70, ease: 'inOut' },
      11: { x: -30, y: 96.5, ease: 'inOut' },
      21: { x: -57, y: 112, ease: 'inOut' },
      34: { x: 12, y: 118, ease: 'inOut' },
      45: { x: -57, y: 112, ease: 'inOut' },
      55: { x: 12, y: 118, ease: 'inOut' },
      ...goesBack('left', 53),
      65: wrists.left.clapping,
    },
    still: { 0: 20, 10: 21, 56: 20, [tossed]: 0 },
    over: [0, 57],
  },
  right: { ...right, wrist: { ...right.wrist, 53: besideGlass, 65: wrists.right.clapping } },
  eyes: [
    { play: { 0: { still: 0 }, 7: once(5) }, on: [0, 8] },
    { part: 'Eyefrontblinkpaper', play: { 9: once(9), 21: { still: 0 }, 45: once(0) }, on: [9, 54] },
    { play: once(8), on: [55, 65] },
  ],
  stain: { 9: { alpha: 1 }, 55: { alpha: 0 } },
  scripts: {
    21: ({ game }) => game.startSound('wallCleanSND', true),
    56: ({ game }) => game.endSound('wallCleanSND'),
    [tossed]: ({ game }) => {
      game.currentStep?.part('cloth').gotoAndStop(0);
      drops(game, 'cloth', { from: { x: 512, y: 298, scaleX: 0.5, scaleY: 0.4 }, over: 288, up: 60, down: 200 });
    },
    65: ({ self, game }) => {
      self.stop();
      show(game, 'table1');
      game.startSound('clapSND');
      game.currentBaby?.gotoAndStop('clap');
    },
  },
});
