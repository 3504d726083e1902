/** Zuli and Bimsy each get a cape, in either order. */
import type { Script } from '../../craft/symbol';

const tied = 'Expnormalblanket';

/** Ends the clip in which one of them ties hers. Once both have done so, the hand asks Zuli to wriggle. */
export const capeTied =
  (who: 'currentBaby' | 'currentGirl'): Script =>
  ({ self, game }) => {
    self.stop();
    game[who]?.gotoAndStop(tied);
    const both = [game.currentBaby, game.currentGirl];
    if (both.every((child) => child?.currentLabel === tied)) game.invite('wriggle');
  };
