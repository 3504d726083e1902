/** Bimsy claps five times, seen from the side. Her arms go up before the first clap and down after the last one. */
import { passes } from '../../../craft/passes';
import type { Difference } from '../../../craft/rig';
import type { Scripts } from '../../../craft/symbol';
import { elbows } from './arms';
import { ownDress } from './own-dress';
import { legs, standing, stands } from './rest';

/** Her forearms point at the viewer a little. */
const arms = (arm: number, forearm: number, hand: number) => ({
  ...{ leftArm: arm, leftForearm: { r: -forearm, sy: 0.72 }, leftHand: -hand },
  ...{ rightArm: -arm, rightForearm: { r: forearm, sy: 0.72 }, rightHand: hand },
});
const apart = arms(10, 162, 12);
const together = { body: { r: 0.7, y: -1.1 }, head: 6.7, ...arms(2, 122, -6) };

const flat = { part: 'bimsyHand', still: { 0: 0, 4: 2, 52: 0 } };

/** Whatever differs is told by the names of her rig. */
export const clapping = (change: Difference['change'], scripts?: Scripts) =>
  stands({
    frames: 12,
    bounds: standing,
    order: [
      ...[...legs, 'hip', 'leftArm', 'backHair', 'dress', 'rightArm', 'face', 'mouth', 'eyes', 'frontHair'],
      ...['leftForearm', 'rightForearm', 'leftHand', 'rightHand'],
    ],
    change: {
      ...elbows({ 0: 0, 3: 1, 53: 0 }),
      mouth: { still: 1 },
      leftHand: flat,
      rightHand: flat,
      ...change,
    },
    beats: [
      [0, {}],
      [6, together],
      [11, apart],
      [17, together],
      [22, apart],
      [28, together],
      [33, apart],
      [39, together],
      [44, apart],
      [50, together],
      [55, {}],
    ],
    scripts,
  });

/** She does so in level 4 alone: then she wants to go to the crib. Her thought bubble opens at this place. */
const clapsForCrib = (x: number, y: number): Scripts =>
  passes('clapCount', 5, 11, ({ game }) => {
    game.endSound('clapSND');
    game.showHintF('h_crib', { x, y });
    game.currentGirl?.gotoAndStop('normal');
  });

export const friendclap = clapping(ownDress, clapsForCrib(580, 270));
/** At the dustbin, once both paper planes are in it. */
export const friendclaplf = clapping({}, clapsForCrib(610, 250));
