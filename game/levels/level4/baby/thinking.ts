/** A hand at her chin, Zuli thinks aloud about what comes next: the kitchen. */
import { passes } from '../../../craft/passes';
import { speaks } from '../../../rigs/baby/lips';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { thinks } from '../../../rigs/baby/quarter/chin';

/** She talks from this frame on, three times over. */
const [talks, again] = [28, 76];

export const bodyBaby34thinkcopy = thinks(byRadio, talks + 3 * (again - talks), {
  frames: again + 1,
  change: { mouth: { still: { 0: 0, ...speaks(talks - 1, 13, 0, 4) } } },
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
