/** Zuli discovers the ketchup on her dress. Until somebody opens the bathroom, she stands there and worries. */
import { skeleton } from '../../../craft/bones';
import { reaching } from '../../../craft/reach';
import { pose, type Rig } from '../../../craft/rig';
import { once } from '../../../craft/symbol';
import { bones } from '../../../rigs/baby/front/joints';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';
import { rest, standing } from '../../../rigs/baby/front/rest';
import { bothEyes } from '../../../rigs/baby/looks';

const stained = { ...rest, dress: { ...rest.dress, part: 'swimdress01copy2' } } satisfies Rig;

export const bodyBabynormalcopy = pose(stained, calm);
export const bodyBabywatchtensecopy = pose(stained, tense);
export const bodyBabysobbingsuace = pose(stained, sobbing);

const moves = skeleton(stained, bones);
const reach = reaching(bones);

export const eyesOnTheStain = bothEyes(59, [
  [0, 'Eyefrontblink', once(1)],
  [8, 'dismayedEyes', { 8: once(10), 19: { still: 0 }, 39: once(2) }],
  [48, 'Eyefrontblink', { 48: once(9), 58: { still: 1 } }],
]);

const bends = {
  body: { y: 3, sy: 0.97 },
  head: { r: 2.7, y: 5 },
  ...reach('left', [-70, 116], 8),
  ...reach('right', [68, 112], 8),
};
/** Look at that! */
const spreads = (raised: number) => ({
  body: { y: -1, sy: 1.01 },
  head: { r: -1.5, y: 6 },
  ...reach('left', [-106, 88 - raised], 22, 60),
  ...reach('right', [104, 84 - raised], 22, -50),
});

export const bodyBabylookingather = moves({
  bounds: standing,
  change: { eyes: { part: 'eyesOnTheStain', synched: 0 }, mouth: { still: { 0: 1, 8: 5 } } },
  beats: [
    [0, {}],
    [8, bends],
    [19, spreads(0)],
    [28, spreads(4)],
    [38, spreads(0)],
    [48, bends],
    [58, {}],
  ],
  scripts: {
    19: ({ game }) => game.startSound('shockSND'),
    58: ({ self, game }) => {
      self.stop();
      game.endSound('shockSND');
      game.currentBaby?.gotoAndStop('afraid');
    },
  },
});

/** A frightened breath. */
export const bodyBabyfrightened = moves({
  bounds: standing,
  change: { mouth: { still: 5 } },
  beats: [
    [0, {}],
    [10, { body: { y: -2, sy: 1.03 }, leftArm: { y: -3 }, rightArm: { y: -3 } }],
    [21, {}],
  ],
  scripts: {
    21: ({ self, game }) => {
      self.stop();
      game.showHintH('h_door');
      game.startSound('tenseSND');
      game.currentBaby?.gotoAndStop('Exptensesauce');
    },
  },
});
