/** Flour on a face, which grows thinner with each move of the cloth. */
import { clip, type Script } from '../../craft/symbol';
import { flour11 } from '../../library/kitchen-parts';

const wipedWhile = (isHers: (game: Parameters<Script>[0]['game']) => boolean) => {
  // By the sixtieth move it is gone.
  const thins: Script = ({ self, game }) => {
    self.alpha = isHers(game) ? 1 - game.moveTimer / 70 : 1;
  };
  return clip({ frames: 2, bounds: flour11.bounds, layers: flour11.layers, scripts: { 0: thins, 1: thins } });
};
/** She is wiped first. */
export const flourOnZuli = wipedWhile(() => true);
export const flourOnBimsy = wipedWhile(({ nextActionF }) => nextActionF === 'h_rub');
