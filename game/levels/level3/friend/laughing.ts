/** Bimsy laughs at the ketchup along with Zuli, and later at Zuli, whom she has frightened: that goes too far. */
import { atPass } from '../../../craft/passes';
import { laughing } from '../../../rigs/friend/side/moods';
import { stained } from './moods';

export const friendlaugh = {
  ...laughing(stained),
  scripts: atPass('girlLaughCount', 4, 12, ({ game }) => {
    if (!game.isShout) return;
    game.isShout = false;
    game.showTalkHint('shout');
    game.currentBaby?.gotoAndStop('shout');
  }),
};
