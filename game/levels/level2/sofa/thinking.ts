/** Zuli thinks, a finger at her chin, and so does Bimsy: they might fly! For that they need what lies in the crib. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import type { Rig } from '../../../craft/rig';
import type { Game } from '../../../game';
import { bones } from '../../../rigs/baby/front/joints';
import { rest, standing } from '../../../rigs/baby/front/rest';

/** Her hands as she claps, each drawn from its own side. */
export const palms = {
  rightHand: { part: 'c_finger', still: 1, at: [55.3, 112.9, 1, 1, 29, 0, 0, 6.2, -14.3] },
  leftHand: { part: 'c_finger', still: 5, at: [-57, 118.1, 1, 1, -106, 0, 0, 6.3, -14.3] },
} satisfies Rig;

/** They are before her chest: how high her forearms point, and how far they reach. */
export const raised = (up: number, sy: number) => ({ leftForearm: { r: -up, sy }, rightForearm: { r: up - 4, sy } });

/** As she lands from a jump: her weight presses her together. */
export const landed = { body: { y: 5, sy: 0.96 }, head: { r: -5.8, x: 1, y: 1.6 }, ...raised(86, 0.86) };

/** Both bubbles hang from the upper edge of the stage and show the same idea. */
export function thinkTogether({ currentStep }: Game): void {
  const places = { bubbleF: { scaleX: 1, x: 455 }, bubbleH: { x: 300 } };
  for (const [name, place] of Object.entries(places)) {
    const bubble = currentStep?.part(name);
    if (!bubble) return;
    Object.assign(bubble, place, { scaleY: -1, y: 60, visible: true });
    bubble.gotoAndPlay(1);
    bubble.part('hint').gotoAndStop('h_think');
  }
}

// The hand that comes from clapping puts out a finger. On its way down, each is drawn as it hangs.
const thinker = { ...rest, rightPalm: palms.rightHand, leftPalm: palms.leftHand } satisfies Rig;
const thinks = skeleton(thinker, {
  ...bones,
  leftHand: { ...bones.leftHand, parts: ['leftHand', 'leftPalm'] },
  rightHand: { ...bones.rightHand, parts: ['rightHand', 'rightPalm'] },
});

const atChin = (turned = 0) => ({
  leftArm: { r: -8, sy: 1.08 },
  leftForearm: { r: -148 - turned, sy: 0.95 },
  leftHand: 81 + 2 * turned,
});

export const bodyBabythink1syep2 = thinks({
  frames: 25,
  from: 10,
  bounds: [-143.2, -179.3, 259.8, 429.4],
  change: {
    leftPalm: { still: { 0: 5, 6: 9 } },
    leftHand: { on: [] },
    rightPalm: { on: [0, 5] },
    rightHand: { on: [6, 96] },
  },
  beats: [
    [0, landed],
    [10, atChin()],
    [30, { body: { y: -1 }, head: -2, ...atChin(6) }],
    [50, { head: 4, ...atChin() }],
    [72, { body: { y: -1 }, head: -1, ...atChin(6) }],
    [96, atChin()],
  ],
  scripts: passes('thinkCount', 4, 24, ({ game }) => {
    game.showHintH('h_blanket');
    game.showHintF('h_sheet');
    game.currentBaby?.gotoAndStop('lookcrib');
  }),
});

/** Her hand sinks from her chin. She looks at the crib, and at the player: that is where it is! */
export const bodyBabynormallookcrib = thinks({
  frames: 25,
  from: 14,
  bounds: standing,
  change: {
    eyes: { part: 'eyesOnTheCrib' },
    leftPalm: { still: 9, on: [0, 7] },
    leftHand: { on: [8, 114] },
    rightPalm: { on: [] },
  },
  beats: [
    [0, atChin()],
    [14, {}],
    [38, { body: { y: -1.2 }, head: -2.7 }],
    [66, {}],
    [90, { body: { y: -1.2 }, head: 2.2 }],
    [114, {}],
  ],
});
