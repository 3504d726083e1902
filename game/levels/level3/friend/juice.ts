/** Bimsy drinks her juice and puts the box back. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { drops } from '../../../craft/scene';
import { bends } from '../../../rigs/friend/side/arms';
import { headOverArm, joints, legs, moody, reach, standing } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

/** The end of the straw is in her mouth, the box between herself and Zuli. */
const drinks = skeleton(
  { ...moody, juice: { part: 'jucecopy', at: [-11, -29, 0.9, 0.9, 43, 0, 180, -15.8, -34.3] } },
  {
    ...joints,
    head: { ...joints.head, parts: ['backHair', 'face', 'eyes', 'frontHair'] },
    mouth: { joint: [-8.4, -29.4], parts: ['mouth'], on: 'head' },
    juice: { joint: [-11, -29], parts: ['juice'], on: 'head' },
  },
);
const look = {
  bounds: standing,
  order: [...[...legs, 'hip', 'backHair', 'leftArm', 'dress', ...headOverArm], 'juice', 'leftForearm', 'leftHand'],
  change: { ...stained, ...bends('left', 1), leftHand: { part: 'bimsyHand', still: 5 } },
};

const between = { ...reach('left', [-55, 3], 12, 150), head: 5, mouth: { sx: 0.6, sy: 1.1 } };
const sips = { ...reach('left', [-55, 0], 12, 150), body: { y: -1.5 }, head: 8, mouth: { sx: 0.45, sy: 1.2 } };

/** Upright before her, where the player lets go of it and where she puts it back. */
const upright = { r: -43, x: -40, y: -18 };
const puts = { ...reach('left', [-82, 7], 40, 160), head: 1, juice: upright };
const sip = 19;
export const frienddrinkjuice = drinks({
  ...look,
  frames: sip + 1,
  from: sip,
  beats: [
    // Her hand comes up from behind the table.
    [0, { juice: upright }, 'out'],
    [6, puts],
    [11, between],
    [14, sips],
    [sip, between],
    [sip + 9, sips],
    [2 * sip, between],
  ],
  scripts: passes('juiceCount', 6, sip, ({ game }) => {
    game.endSound('girlDrinkSND');
    game.currentGirl?.gotoAndStop('endjuice');
  }),
});

export const frienddrinkjuicedes = drinks({
  ...look,
  bounds: [-91.6, -161.7, 192.3, 297.3],
  change: {
    ...look.change,
    ...bends('left', { 0: 1, 15: 0 }),
    leftHand: { part: 'bimsyHand', still: { 0: 5, 12: 0 } },
    juice: { on: [0, 8] },
  },
  beats: [
    [0, between],
    [9, puts],
    [19, {}],
  ],
  scripts: {
    // Over the edge of the table, back to where the player took it
    9: ({ game }) => {
      game.currentStep?.part('juice').gotoAndStop(0);
      drops(game, 'juice', { from: { x: 459, y: 281, scaleX: 0.69, scaleY: 0.69 }, over: 286, up: 67, down: 300 });
    },
    19: ({ self, game }) => {
      self.stop();
      game.currentGirl?.gotoAndStop('normalsauce');
    },
  },
});
