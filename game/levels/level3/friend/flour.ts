/** Flour comes down on Bimsy, and stays on her face until somebody wipes it. */
import { clip, once } from '../../../craft/symbol';
import { elbows } from '../../../rigs/friend/side/arms';
import { breathing, sobbing, worrying } from '../../../rigs/friend/side/moods';
import { headOverArm, leftArm, legs, reach, standing, stands } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

/** It lies on her hair too. */
export const flouryHair = clip({
  bounds: [-50, -39.8, 100.2, 98.2],
  layers: [{ part: 'friendhairf' }, { part: 'flour11', at: [3, 25, 0.6, 0.62, 0, 0, 180] }],
});
const white = { ...stained, frontHair: { part: 'flouryHair' } };

export const friendnormalcopy3 = breathing(white);
export const friendwatchtensecopy3 = worrying(white);
export const friendsobbingcopy2 = sobbing(white);

/** She looks up, and then it hits her: she ducks, her eyes shut and her hands up. */
export const friendnormalani = stands({
  bounds: standing,
  order: [...legs, 'hip', 'backHair', ...leftArm, 'dress', ...headOverArm],
  change: {
    ...white,
    ...elbows({ 0: 0, 7: 1, 23: 0 }),
    mouth: { still: { 0: 0, 10: 4, 20: 0 } },
    eyes: { play: { 0: { still: 0 }, 6: once(0), 14: { still: 8 }, 24: { still: 0 } } },
  },
  beats: [
    [0, {}],
    [6, { body: { y: -2, sy: 1.03 }, head: { r: 2, y: -2 } }, 'in'],
    [
      14,
      {
        ...{ body: { y: 3, sy: 0.94 }, head: { r: -5, y: 12 } },
        ...{ ...reach('left', [-62, -14], 40, 160), ...reach('right', [58, -14], 40, -160) },
      },
    ],
    [
      18,
      {
        body: { y: 2, sy: 0.96 },
        head: { r: 2, y: 9 },
        ...reach('left', [-62, -10], 38, 150),
        ...reach('right', [58, -10], 38, -150),
      },
    ],
    [24, {}],
  ],
  scripts: {
    24: ({ self, game }) => {
      self.stop();
      game.currentGirl?.gotoAndStop('Expnormalflour');
    },
  },
});
