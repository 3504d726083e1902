/** Both paper planes have flown, and Zuli laughs. */
import { passes } from '../../../craft/passes';
import { movesInSpecs, seated } from './sitting';

export const bodyBabynormalspecslaugh = movesInSpecs({
  bounds: seated,
  change: { mouth: { still: 7 }, eyes: { part: 'laughingEyes' } },
  beats: [
    [0, {}],
    [7, { body: { y: -1.5, sy: 1.01 }, head: 2.7 }],
    [15, {}],
  ],
  scripts: passes('laughCount', 4, 15, ({ game }) => {
    game.endSound('laughSND');
    game.showHintH('h_specs1');
    game.currentBaby?.gotoAndStop('Expnormalpaper');
  }),
});
