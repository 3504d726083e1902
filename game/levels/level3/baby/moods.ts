/** Zuli's calm self after she has spilt the ketchup, and her moods with flour on her face, until somebody wipes it. */
import { skeleton } from '../../../craft/bones';
import { type Difference, pose, type Rig, together } from '../../../craft/rig';
import { type Key, once } from '../../../craft/symbol';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { calm, idle, sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { standing } from '../../../rigs/baby/quarter/rest';
import { stained } from '../../../rigs/baby/quarter/stained';
import { unlessItRings } from '../ringing';

export const bodyBaby34normalketchup = pose(stained, idle);
export const bodyBaby34normalcopy2 = unlessItRings(24, standing, 'bodyBaby34normalketchup', 'zuliHearsRinging');

const white = { ...stained, flour: { part: 'flour11', at: [-10.7, -58] } } satisfies Rig;

/** The flour goes wherever her face does. */
const headWithFlour = together(white, ['face', 'flour']);
const onFace = ({ r = 0, x = 0, y = 0 }: Key) => ({ flour: headWithFlour(r, x, y).flour });
const floury = (mood: Difference & { peak: { face: Key }; stance?: { face: Key } }) =>
  pose(white, {
    ...mood,
    stance: mood.stance && { ...mood.stance, ...onFace(mood.stance.face) },
    peak: { ...mood.peak, ...onFace(mood.peak.face) },
  });

export const bodyBaby34normalflour = floury(calm);
export const bodyBaby34tense_flour = floury(tense);
export const bodyBaby34sobingflour = floury(sobbing);

/** It comes down on her: she loses her spoon, squeezes her eyes shut and throws up her hands. */
const flinches = skeleton(white, { ...bones, flour: { joint: [-10.7, -58], parts: ['flour'], on: 'head' } });
const eyes = { 0: { still: 0 }, 6: once(0), 14: { still: 9 }, 22: { still: 5 }, 24: { still: 0 } };
export const bodyBaby34normalflourani = flinches({
  bounds: standing,
  change: { mouth: { still: { 0: 0, 8: 6, 20: 0 } }, leftEye: { play: eyes }, rightEye: { play: eyes } },
  beats: [
    [0, reach('left', [-100, 2], 78)],
    [6, { head: { r: 2, x: -2, y: -4 }, leftArm: { y: -2.5 }, rightArm: { y: -2.5 } }],
    [
      14,
      {
        body: { y: 4 },
        head: { r: -4, x: -5, y: 13 },
        leftArm: { r: 12, y: -4 },
        leftForearm: 53,
        rightArm: { r: -12, y: -4 },
        rightForearm: -43,
      },
    ],
    [24, {}],
  ],
  scripts: {
    24: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('Expnormalflour');
    },
  },
});
