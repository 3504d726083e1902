/** Bimsy in her own dress has made the crib, and laughs. Then Zuli thinks of the toy that is left. */
import { passes } from '../../../craft/passes';
import { looksForToy } from '../../props/toys';
import { laughing } from './moods';
import { ownDress } from './standing';

export const friendhappy = {
  ...laughing(ownDress),
  scripts: passes('laughCount', 4, 12, ({ game }) => {
    looksForToy(game);
    game.currentGirl?.gotoAndStop('normal');
  }),
};
