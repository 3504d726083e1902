/** A hand at her chin, Zuli thinks about what to do at the wall: to draw. */
import { passes } from '../../../craft/passes';
import { thinks } from '../../../rigs/baby/quarter/chin';
import { rest } from '../../../rigs/baby/quarter/rest';

export const bodyBaby34think = thinks(rest, 4 * 19, {
  frames: 20,
  scripts: passes('thinkCount', 4, 19, ({ game }) => {
    game.resetHintH();
    game.showHintH('h_crayon');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
