/** Both paper planes have flown, and Zuli laughs. */
import { act } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { head, seated, withSpecs } from './sitting';

export const bodyBabynormalspecslaugh = act(withSpecs, {
  bounds: seated,
  change: { mouth: { still: 7 }, eyes: { part: 'laughingEyes' } },
  beats: [
    [0, {}],
    [
      7,
      {
        ...head(2.7, 5.1, -81.3),
        leftArm: { y: 28.4 },
        rightArm: { y: 34.8 },
        body: { sx: 1.18, sy: 1.06, y: 41.1 },
        dress: { sy: 1, y: 62.9 },
        leftForearm: { y: 69.4 },
        rightForearm: { y: 69.7 },
        leftHand: { y: 116.1 },
        rightHand: { y: 110.9 },
      },
    ],
    [15, {}],
  ],
  scripts: passes('laughCount', 4, 15, ({ game }) => {
    game.endSound('laughSND');
    game.showHintH('h_specs1');
    game.currentBaby?.gotoAndStop('Expnormalpaper');
  }),
});
