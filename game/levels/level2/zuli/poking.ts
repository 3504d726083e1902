/** Zuli goes on blowing soap bubbles, now for Bimsy, who pokes them. In the end she throws her toy to the floor. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { show } from '../../../craft/scene';
import { ahead, aside, down, eachEye } from '../../../rigs/baby/looks';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { reach } from '../../../rigs/baby/quarter/joints';
import { blow, blower, bowed, dipped, first, joints, sounds, wand, withWand } from './blowing';

/** She has time to watch her. */
const pass = 74;
const end = 2 * pass;
const throws = end - 21;
const lands = end - 4;

export const [leftEyeAtBimsy, rightEyeAtBimsy] = eachEye(pass, [
  [0, down, { still: 0 }],
  [8, ahead],
  [42, aside],
]);

const cheers = { head: { r: 5, x: 2, y: -2 }, body: { y: -2 } };
const flings = { ...reach('left', [-62, 84], 14, -80), ...wand([-37.7, 31.5], 0, 70) };

/** Then both her hands are empty. */
const pokes = skeleton({ ...blower, leftHand: byRadio.leftHand }, withMore(joints, { leftHand: ['leftHand'] }));

export const bodyBaby34normalcopy3 = pokes({
  bounds: [-151.5, -213.7, 519, 464.9],
  frames: pass + 1,
  // Then she stands still.
  from: end - 1,
  change: {
    ...withWand(0, throws - 1),
    leftHand: { on: [throws, end] },
    rightHand: { on: [throws, end] },
    leftEye: { part: 'leftEyeAtBimsy' },
    rightEye: { part: 'rightEyeAtBimsy' },
    mouth: { still: { 0: 5, [first]: 6, 41: 5, [pass + 8]: 6, [pass + 41]: 5 } },
    bimsyShadow: { part: '_51', at: [168.7, 212.6, 0.609, 0.773] },
    bimsy: {
      part: 'friendpokingbubble',
      at: [222.8, 32.2, 1.59, 1.567],
      play: { 0: { synched: 0 }, [pass]: { synched: 0 } },
    },
    thrownTube: {
      part: 'bubble',
      on: [throws, end],
      at: {
        [throws]: { x: -38.4, y: 71.3, sx: 1.95, sy: 1.49, kx: 0, ky: 180, ease: 'out' },
        [throws + 4]: { x: -62, y: 52, sx: 2.1, sy: 1.8, kx: -50, ky: 130, ease: 'in' },
        [lands]: { x: -102.1, y: 469.7, sx: 2.653, sy: 2.653, kx: -90, ky: 90, ease: 'out' },
        [lands + 2]: { y: 458, ease: 'in' },
        [end]: { y: 469.7 },
      },
    },
    thrownWand: {
      part: 'stick',
      on: [throws, end],
      at: {
        [throws]: { x: -37.7, y: 47.4, sx: 1.9, sy: 1.35, kx: -180, ky: 0, ease: 'out' },
        [throws + 4]: { x: -54, y: 20, sx: 2.1, sy: 1.6, kx: -215, ky: -35, ease: 'in' },
        [lands]: { x: -102.1, y: 443.6, sx: 2.653, sy: 2.653, kx: -95, ky: 85, ease: 'out' },
        [lands + 2]: { y: 434, ease: 'in' },
        [end]: { y: 443.6 },
      },
    },
    bubbles: {
      part: 'bubbleanimation',
      at: [-38, 2, 2.35, 2.35, 0, 0, 180],
      on: [
        [first, 64],
        [pass + 8, pass + 62],
      ],
      play: { [first]: { synched: 0 }, [pass + 8]: { synched: 0 } },
    },
  },
  beats: [
    [0, { ...dipped, ...bowed }],
    ...blow(0),
    [56, { ...dipped, ...cheers }],
    [64, { ...dipped, head: 3 }],
    [pass, { ...dipped, ...bowed }],
    ...blow(pass),
    [throws, { ...flings, ...cheers }],
    [end - 9, { head: 4 }],
    [end, {}],
  ],
  scripts: {
    ...passes('bubbleCount', 2, pass, ({ game }) => {
      show(game, 'toy3');
      game.currentStep?.part('drawer').gotoAndStop(3);
      game.startSound('laughSND');
      game.startSound('girlLaughSND');
      game.currentGirl?.gotoAndStop('laugh');
      game.currentBaby?.gotoAndStop('laugh');
    }),
    ...sounds,
    50: ({ game }) => game.startSound('pokeSND'),
    55: ({ game }) => game.endSound('pokeSND'),
  },
});
