/** Zuli and Bimsy each get a cape, in either order. */
import type { Placement, Script } from '../../craft/symbol';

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

/** Part of a cape comes to its full size from one frame to another, having been so many times as wide and high. */
export const growing = (
  [x, y, sx = 1, sy = 1, ...lie]: Placement,
  [wide, high]: readonly [number, number],
  from: number,
  to: number,
) => ({ at: { 0: [x, y, sx * wide, sy * high, ...lie], [from]: { ease: 'inOut' }, [to]: { sx, sy } } as const });
