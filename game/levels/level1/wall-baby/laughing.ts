/** Zuli laughs five times about the cat that she has drawn, then turns to the room. */
import { passes } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { zuliLaughsAside } from '../../../rigs/baby/quarter/joy';

export const bodyBaby34laugh = clip({
  ...zuliLaughsAside,
  scripts: passes('laughCount', 5, 12, ({ game }) => {
    game.endSound('laughSND');
    game.currentBaby?.gotoAndStop('lookcenter');
  }),
});
