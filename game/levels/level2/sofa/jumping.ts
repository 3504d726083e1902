/** Zuli jumps on the sofa, in step with Bimsy, and claps in the air. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { think } from '../../../craft/scene';
import type { Scripts } from '../../../craft/symbol';
import type { Clip, Game } from '../../../game';
import { bones, forearms } from '../../../rigs/baby/front/joints';
import { nose, palms, rest } from '../../../rigs/baby/front/rest';

/** Her hands are before her chest: how high her forearms point, and how far they reach. */
const raised = (up: number, sy: number) => forearms(up, up - 4, sy);

/** As she lands from a jump: her weight presses her together. */
export const landed = { body: { y: 5, sy: 0.96 }, head: { r: -5.8, x: 1, y: 1.6 }, ...raised(86, 0.86) };

const { mouth, eyes, leftHand, rightHand, ...others } = rest;
const jumper = {
  shadow: { part: 'JumpingShadow', at: [11.7, 235.3] },
  ...{ ...others, nose, mouth, eyes, ...palms },
} as const;
const jumps = skeleton(jumper, withMore(bones, { head: ['nose'] }));

const aloft = {
  body: { y: -37, sy: 1.03 },
  head: 1.6,
  ...raised(104, 1.15),
  leftLeg: { r: 6, y: -33 },
  leftFoot: { r: -26, y: 4 },
  rightLeg: { r: -6, y: -33 },
  rightFoot: { r: 26, y: 4 },
};

const last = 16;
const fourTimes = passes('jumpCount', 4, last, ({ game }) => {
  game.endSound('jumpSND');
  // Both bubbles hang from the upper edge of the stage and show the same idea.
  think(game, 'bubbleF', 'h_think', { x: 455, y: 60, scaleX: 1, scaleY: -1 });
  think(game, 'bubbleH', 'h_think', { x: 300, y: 60, scaleY: -1 });
  game.currentGirl?.gotoAndStop('normal');
  game.currentBaby?.gotoAndStop('think');
});

/** Bimsy has been jumping for a while. Zuli joins in wherever she is, and both land together. */
const inStep: Scripts = {
  ...fourTimes,
  0: (on) => {
    fourTimes[0](on);
    if (on.game.jumpCount === 1) on.self.gotoAndPlay(bimsysFrame(on.game));
  },
};
const bimsysFrame = ({ currentGirl }: Game): number =>
  (currentGirl?.children as Clip[] | undefined)?.find(({ symbolName }) => symbolName === 'bimsyfrontjumping')
    ?.currentFrame ?? 0;

export const bodyBabyjumping = jumps({
  bounds: [-143.2, -179.3, 259.8, 429.4],
  change: { mouth: { still: 7 }, shadow: { at: { 7: { sx: 0.75, sy: 0.76 }, 15: 'rest' } } },
  beats: [
    [0, landed, 'out'],
    [7, aloft, 'in'],
    [15, landed],
    [last, landed],
  ],
  scripts: inStep,
});
