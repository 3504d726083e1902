/** Zuli sweeps the floor by the window and laughs. Then a sign leads on. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { drops } from '../../../craft/scene';
import { type Course, clip } from '../../../craft/symbol';
import { atSides, bones } from '../../../rigs/baby/front/joints';
import { zuliLaughs } from '../../../rigs/baby/front/joy';
import { rest } from '../../../rigs/baby/front/rest';
import { order, sweeper, withBroom } from './broom';

const { broom } = withBroom;
const sweeps = skeleton(
  { ...rest, broom, rightHand: { ...rest.rightHand, still: withBroom.rightHand.still } },
  { ...bones, broom: { joint: [broom.at[0], broom.at[1]], parts: ['broom'] } },
);

/** Her hands on the stick as she stands upright, and as she leans over it. */
const left = { upright: { x: -16.6, y: 107.3, r: -33.7 }, leaning: { x: -31.7, y: 101.8, r: -52.7 } };
const right = { upright: { x: 37.1, y: 47.6, r: 125.8 }, leaning: { x: 33.7, y: 47.6, r: 132.8 } };
const leaning = { body: { r: -5, x: -3 }, head: -3, broom: { r: 11.4, x: -5.6 } };

/** She leans over the broom, draws it to her and lets it go back. */
const strokes = (hand: typeof left): Course => ({
  0: { ...hand.leaning, ease: 'inOut' },
  8: { ...hand.upright, ease: 'inOut' },
  17: hand.leaning,
});
export const bodyBabycleaningflour = sweeps({
  bounds: [-159.8, -196.2, 258.5, 493.4],
  order,
  wrists: { left: strokes(left), right: strokes(right) },
  change: { eyes: { part: 'Eyefrontblinkpaper' } },
  beats: [
    [0, leaning],
    [8, {}],
    [17, leaning],
    [23, leaning],
  ],
});

/** Her hands on the stick, and at her sides. */
const holding = { left: left.upright, right: right.upright };
const hanging = { left: { ...atSides.left, r: 0 }, right: { ...atSides.right, r: 0 } };

/** How long it takes her to grasp the broom, and to let go of it. */
const grasp = 8;
const hands = (from: typeof hanging, to: typeof hanging) => ({
  left: { 0: { ...from.left, ease: 'inOut' }, [grasp]: to.left } as const,
  right: { 0: { ...from.right, ease: 'inOut' }, [grasp]: to.right } as const,
});

export const takesBroom = sweeps({
  bounds: sweeper,
  order,
  wrists: hands(hanging, holding),
  beats: [
    [0, { broom: { r: 8, x: 16, y: 8 } }, 'out'],
    [grasp, {}],
  ],
});

/** Swept! The broom goes down behind the table. */
export const putsBroomDown = clip({
  ...sweeps({
    bounds: sweeper,
    order,
    wrists: hands(holding, hanging),
    beats: [
      [0, {}],
      [grasp, { broom: { r: -5.5, y: 227 } }],
    ],
  }),
  stops: grasp,
});

/** When she stands upright for the last time. */
const upright = 80;
/** After the first stroke she takes a step to the right, and back before the last. */
const steps: Course = {
  0: [26.3, -48.5, 1, 1, 0, 0, 0, 0, -0.3],
  17: { ease: 'inOut' },
  25: { x: 68.6 },
  65: { ease: 'inOut' },
  73: { x: 26.3 },
};
export const cleaning = clip({
  frames: 89,
  bounds: [-105, -232.9, 261, 489.4],
  layers: [
    { part: 'takesBroom', synched: 0, at: steps, on: [0, grasp - 1] },
    { part: 'bodyBabycleaningflour', synched: grasp, at: steps, on: [grasp, upright - 1] },
    { part: 'putsBroomDown', synched: 0, at: steps, on: [upright, 88] },
  ],
  scripts: {
    88: ({ self, game }) => {
      self.stop();
      game.endSound('broomSND');
      game.currentStep?.part('broom').gotoAndStop(0);
      drops(game, 'broom', { from: { x: 470, y: 420 }, over: 236, up: 260, down: 120 });
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    },
  },
});

export const bodyBabylaughstep4a = clip({
  ...zuliLaughs,
  scripts: passes('laughCount', 4, 10, ({ game }) => {
    game.endSound('laughSND');
    game.currentStep?.part('hintArrow').gotoAndPlay(1);
    game.currentBaby?.gotoAndStop('normal');
  }),
});
