/** Zuli claps four times, until a car drives past: her mother is coming. */
import { passes } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { zuliClaps } from '../../../rigs/baby/front/joy';

export const bodyBabyclaping = clip({
  ...zuliClaps,
  scripts: passes('clapCount', 4, 10, ({ game }) => {
    game.endSound('clapSND');
    game.startSound('carSND');
    game.currentStep?.part('car').gotoAndPlay(1);
    game.showTalkHint('momcome');
    game.currentBaby?.gotoAndStop('lookatwindow');
  }),
});
