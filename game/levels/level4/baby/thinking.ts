/** A hand at her chin, Zuli thinks aloud about what comes next: the kitchen. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { speaks } from '../../../rigs/baby/lips';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';

const { hair, leftEye, rightEye, ...others } = byRadio;
const thinker = {
  ...others,
  atChin: { part: 'bpaw', still: 17, at: [-62.2, 109.4, 1.2, 1.2, 117, 0, 0, -13, -8] },
  ...{ hair, leftEye, rightEye },
} as const;
const thinks = skeleton(thinker, {
  ...bones,
  leftHand: { ...bones.leftHand, parts: ['leftHand', 'atChin'] },
});

/** Her finger taps her chin as her head sways. */
const ponders = (sway: number) => ({
  ...reach('left', [-56 - 2 * sway, 36 - sway], 16, 177 - 24 * sway),
  head: { r: 3 + 2 * sway, x: 3 + 2 * sway, y: -sway },
});

/** She talks from this frame on, three times over, and has said it all after so many ticks. */
const [talks, again] = [28, 76];
const said = talks + 3 * (again - talks);
const sways = Array.from({ length: 17 }, (_, i) => [9 + Math.round(9.6 * i), ponders((i + 1) % 2)] as const);

export const bodyBaby34thinkcopy = thinks({
  frames: again + 1,
  bounds: standing,
  change: {
    leftHand: {
      on: [
        [0, 4],
        [said - 4, said],
      ],
    },
    atChin: { on: [5, said - 5] },
    mouth: { still: { 0: 0, ...speaks(talks - 1, 13, 0, 4) } },
    leftEye: { part: 'leftEyeOnIdea' },
    rightEye: { part: 'rightEyeOnIdea' },
  },
  beats: [[0, {}], ...sways, [said, {}]],
  scripts: {
    [talks - 1]: ({ game }) => game.startSound('talkSND', true),
    ...passes(
      'talkCount',
      3,
      again,
      ({ game }) => {
        game.endSound('talkSND');
        game.hideTalkHint();
        game.currentStep?.part('hintArrow').gotoAndPlay(1);
        game.currentBaby?.gotoAndStop('normal');
      },
      talks,
    ),
  },
});
