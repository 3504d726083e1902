/** Zuli puts her toys back into the drawer: the star, the ball, and the tube of soapy water with its wand. */
import { skeleton, withMore } from '../../../craft/bones';
import type { Rig } from '../../../craft/rig';
import { show } from '../../../craft/scene';
import { once, type Script } from '../../../craft/symbol';
import type { Game } from '../../../game';
import { ahead, down, eachEye } from '../../../rigs/baby/looks';
import { ball, bends, drawerFront, inHand, radio, star, tube, tubeAt } from '../../../rigs/baby/quarter/at-drawer';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';

const { leftArm, leftForearm, leftHand, ...others } = byRadio;
const joints = withMore(bones, { leftHand: ['held'] });

/** With a toy in her hand. */
const tidies = (held: Rig[string]) =>
  skeleton({ radio, leftArm, leftForearm, held, leftHand, drawerFront, ...others }, joints);
const bounds = [-254.4, -185.2, 379.5, 480] as const;

/** She looks into the drawer, and up again while her eyes are shut. */
export const [leftEyeOnDrawer, rightEyeOnDrawer] = eachEye(29, [
  [0, down, { 0: { still: 0 }, 9: once(0) }],
  [17, ahead, once(8)],
]);
const pleased = {
  leftEye: { part: 'leftEyeOnDrawer', synched: 0 },
  rightEye: { part: 'rightEyeOnDrawer', synched: 0 },
  mouth: { still: { 0: 5, 17: 0 } },
};

type Toy = 'toy11' | 'toy22' | 'toy33';
function lies({ currentStep }: Game, toy: Toy): void {
  const drawer = currentStep?.part('drawer');
  drawer?.gotoAndStop(1);
  if (drawer) drawer.part('toys').part(toy).visible = true;
}
const done =
  (toy: Toy): Script =>
  ({ self, game }) => {
    self.stop();
    show(game, 'radio');
    lies(game, toy);
    game.busy = false;
    game.checkComplete();
  };

export const bodyBaby34placetoys = tidies({ part: 'toy11', at: inHand(star) })({
  bounds,
  change: { ...pleased, held: { on: [0, 6] } },
  beats: [
    [0, {}, 'out'],
    [7, bends(-19, -8, 28, star.wrist)],
    [12, bends(-17, -8, 25, [-82, 156])],
    [23, {}],
  ],
  scripts: { 7: ({ game }) => lies(game, 'toy11'), 23: done('toy11') },
});

/** The ball comes to rest between the others. */
export const bodyBaby34placetoys1 = tidies({ part: 'toy', at: inHand(ball) })({
  bounds,
  change: { ...pleased, held: { on: [0, 8] } },
  beats: [
    [0, {}],
    [9, bends(-20, -9, 28, ball.wrist, 20)],
    [14, bends(-18, -8, 25, [-116, 146], 20)],
    [27, {}],
    [28, {}],
  ],
  scripts: { 9: ({ game }) => lies(game, 'toy22'), 28: done('toy22') },
});

/** From when on the tube lies in the drawer, with its wand beside it. */
const laid = 14;
const wandComesOut = Object.fromEntries([0, 1, 2, 3, 4, 5, 6, 7].map((frame) => [laid - 8 + frame, frame]));

export const bodyBaby34placetoys2 = tidies({ part: 'tubeInHand', at: tubeAt })({
  bounds,
  change: {
    ...pleased,
    held: { role: 'leftHand', still: wandComesOut, on: [0, laid - 1] },
    leftHand: { on: [laid, 23] },
  },
  beats: [
    [0, reach('left', [-84, 112], 40, -20)],
    [6, bends(-7, -4, 8, [-104, 126], 36, -18)],
    [laid, bends(-24, -11, 28, tube.wrist, 0, -18)],
    [23, {}],
  ],
  scripts: { [laid]: ({ game }) => lies(game, 'toy33'), 23: done('toy33') },
});
