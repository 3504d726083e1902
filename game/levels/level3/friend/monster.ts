/** Bimsy finds a monster mask under the table, frightens Zuli with it, and is in high spirits. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { inside } from '../../../craft/reach';
import { elbows } from '../../../rigs/friend/side/arms';
import { joints, legs, moody, reach, standing } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

/** It covers her face. She holds it by its stick. */
const plays = skeleton(
  { ...moody, mask: { part: 'Symbol56', at: [-8, -14, 0.95, 0.95, 0, 0, 180, 51, 125] } },
  { ...joints, mask: { joint: [-8, -14], parts: ['mask'], on: 'head' } },
);
const order = [
  ...[...legs, 'hip', 'backHair', 'leftArm', 'rightArm', 'dress', 'face', 'mouth', 'eyes', 'frontHair'],
  ...['mask', 'leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
];
const hands = { leftHand: { part: 'bimsyHand', still: 13 }, rightHand: { part: 'bimsyHand', still: 5 } };

const masked = inside(reach('right', [-8, 3], 10, 180));
const lurks = { ...masked, ...reach('left', [-64, -16], 50, 150) };
const roars = {
  ...{ ...masked, ...reach('left', [-76, -54], 75, 165) },
  ...{ body: { r: -4, y: -2 }, head: { r: -6.4, x: -4 }, mask: { sx: 1.06, sy: 1.06 } },
};
/** The mask is below the table. So are her hands, and there she reaches for it and lets go of it. */
const unseen = { mask: { y: 115, sx: 0.8, sy: 0.8 } };
const ducks = { ...unseen, ...inside(reach('right', [12, 8], 10, 90)), body: { y: 4 }, head: { y: 7 } };
const look = { bounds: standing, order, change: { ...stained, ...hands, ...elbows(1) } };

export const friendmonster = plays({
  ...look,
  beats: [
    [0, unseen],
    [9, ducks],
    [19, masked],
    [29, roars],
    [39, lurks],
  ],
  scripts: {
    29: ({ game }) => game.startSound('scareSND'),
    39: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('scare');
      game.currentGirl?.gotoAndStop('scare');
    },
  },
});

export const friendscare = plays({
  ...look,
  beats: [
    [0, lurks],
    [10, roars],
    [20, lurks],
  ],
  scripts: passes('scareCount', 4, 20, ({ game }) => game.currentGirl?.gotoAndStop('removemask')),
});

export const friendtakeoutmonstermask = plays({
  ...look,
  change: { ...look.change, mouth: { still: { 0: 0, 9: 3 } } },
  beats: [
    [0, lurks],
    [8, ducks],
    [19, unseen],
  ],
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.startSound('girlLaughSND');
      game.isShout = true;
      game.currentGirl?.gotoAndStop('saucelaugh');
    },
  },
});
