/** A hand at her chin, Zuli thinks about what else to do: to call Bimsy. */
import { passes } from '../../../craft/passes';
import { thinks } from '../../../rigs/baby/front/chin';
import { rest, standing } from '../../../rigs/baby/front/rest';

export const bodyBabythink1 = thinks(rest, 7 * 13, {
  frames: 14,
  bounds: standing,
  scripts: passes('thinkCount', 7, 13, ({ game }) => {
    game.hideTalkHint();
    game.showHintH('h_phone');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
