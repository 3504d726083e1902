/** Bimsy drops a paper plane into the dustbin. After the second one she claps. */
import { skeleton } from '../../../craft/bones';
import { show } from '../../../craft/scene';
import { copy, type Layer, type Placement, type Script } from '../../../craft/symbol';
import { bends } from '../../../rigs/friend/side/arms';
import { headOverArm, joints, leftArm, legs, moody, reach } from '../../../rigs/friend/side/rest';
import { getsThere } from '../../../rigs/props/comes-to-rest';

/** Held by its tip. */
const inHand: Placement = [-48, 60, 0.763, 0.611, 0, 0, 180, 18.2, 19];
/** When she lets go of it, and when nothing more of it is seen. */
const [drops, gone] = [11, 17];
/** Where her wrist is then. */
const [x, y] = [-80, 8];

const tidies = skeleton(
  { ...moody, plane: { part: 'Symbol30copy', still: 0, at: inHand } },
  { ...joints, plane: { joint: [-48, 60], parts: ['plane'], on: 'leftHand' } },
);

/** Above the front rim of the open dustbin: below it the plane is inside. */
const overRim: Layer = {
  mask: 'overRim',
  shape: { path: 'M-126-60H-20V66.4H-56.8C-56.8 73-69.5 78-85.2 78-100.9 78-113.6 73-113.6 66.4H-126Z' },
  on: [drops, gone],
};

const done: Script = ({ self, game }) => {
  self.stop();
  show(game, 'dustbin');
  if (game.dropplaneCount < 2) {
    game.showHintF('h_plane');
    game.currentGirl?.gotoAndStop('normal');
    return;
  }
  game.currentStep?.part('dustbin').gotoAndStop(0);
  game.startSound('drawerSND');
  game.startSound('clapSND', true);
  game.currentGirl?.gotoAndStop('clap');
};

export const frienddropin1 = tidies({
  bounds: [-128.7, -156.9, 219.6, 292.5],
  order: [
    ...['dustbin', ...legs, 'hip', 'overRim', 'fallingPlane', 'plane', ...leftArm, 'backHair', 'dress'],
    ...headOverArm,
  ],
  change: {
    dustbin: { name: 'dustbin', part: 'dustbin', still: 1, at: [-84.5, 90.6, 0.911, 0.911, 0, 0, 180] },
    overRim,
    plane: { on: [0, drops - 1] },
    fallingPlane: {
      part: 'Symbol30copy',
      still: 0,
      inside: 'overRim',
      on: [drops, gone],
      at: { 0: inHand, [drops]: { x: x - 1, y: y + 12, ease: 'in' }, [gone]: { y: 95 } },
    },
    ...bends('left', { 0: 0, 3: 1, 26: 0 }),
    eyes: { part: 'bimsyWatchesHand', synched: 0 },
    leftHand: { part: 'bimsyHand', still: { 0: 5, [drops]: 0 } },
  },
  beats: [
    [0, {}],
    [7, { head: -2, ...reach('left', [x, y - 8], 40, 0), rightArm: 4 }],
    [11, { body: { r: -1 }, head: { r: -4, y: 2 }, ...reach('left', [x, y], 40, 0, -1), rightArm: 8 }],
    [16, { head: -3, ...reach('left', [x - 2, y - 8], 44, 40), rightArm: 6 }],
    [27, {}],
    [30, {}],
  ],
  scripts: {
    // For the second plane it is still open.
    0: ({ self, game }) => {
      if (!game.dropplaneCount) getsThere(self.part('dustbin').part('open'));
    },
    30: done,
  },
});
export const frienddropin = copy(frienddropin1);
