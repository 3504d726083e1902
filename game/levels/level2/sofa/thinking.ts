/** Zuli thinks, a finger at her chin, and so does Bimsy: they might fly! For that they need what lies in the crib. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import type { Rig } from '../../../craft/rig';
import { atChin } from '../../../rigs/baby/front/chin';
import { bones } from '../../../rigs/baby/front/joints';
import { palms, rest, standing } from '../../../rigs/baby/front/rest';
import { landed } from './jumping';

// The hand that comes from clapping puts out a finger. On its way down, each is drawn as it hangs.
const thinker = { ...rest, rightPalm: palms.rightHand, leftPalm: palms.leftHand } satisfies Rig;
const thinks = skeleton(thinker, withMore(bones, { leftHand: ['leftPalm'], rightHand: ['rightPalm'] }));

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
    [30, { body: { y: -1 }, head: -2, ...atChin(1) }],
    [50, { head: 4, ...atChin() }],
    [72, { body: { y: -1 }, head: -1, ...atChin(1) }],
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
