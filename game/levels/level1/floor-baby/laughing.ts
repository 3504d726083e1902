/** Zuli laughs four times, then has an idea: to call Bimsy. */
import { passes } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { zuliLaughs } from '../../../rigs/baby/front/joy';

export const bodyBabylaugh = clip({
  ...zuliLaughs,
  scripts: passes('laughCount', 4, 10, ({ game }) => {
    game.endSound('laughSND');
    game.showTalkHint('callbimsy');
    game.currentBaby?.gotoAndStop('think');
  }),
});
