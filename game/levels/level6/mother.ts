/** Mom is home. She longs for her little girl, holds her, talks to her softly and is happy. */
import { passes } from '../../craft/passes';
import { holder, type Layer, type Placement } from '../../craft/symbol';
import { motherEyes } from '../../rigs/mother/eyes';
import { breathesInArms, rocking, rocksWithBag } from '../../rigs/mother/holding';
import { movesWithBag, uprightWithBag } from '../../rigs/mother/standing';

export const mc_mom_step04b = holder({
  bounds: [-119.8, -241.6, 303.6, 624.6],
  at: [0, 0],
  behind: [
    { part: '_51', at: [-32.8, 349.8, 0.448, 0.664], on: [0, 3] },
    // Hearts rise from the two as she speaks: they tell what she says.
    { part: 'steadyHearts', at: [92, -112, 0.8, 0.8, 0, 0, 180], on: [0, 1] },
    { part: 'steadyHearts', at: [-62, -110, 0.8, 0.8], on: 1 },
  ],
  poses: [['withzuli'], ['happy'], ['normal', 'longsForZuli'], ['tense', 'momcometense'], ['coming'], ['blank']],
  front: [
    { part: 'momholdzulicopy', at: [33.1, 69.9], on: 0 },
    { part: 'momholdzulist6', at: [33.1, 69.9], on: 1 },
    { part: 'come', at: [-12.9, 74.4], on: 4 },
  ],
});

/** She could worry too, but nobody makes her wait for that long. */
export const momcometense = movesWithBag({
  bounds: uprightWithBag,
  change: { mouth: { still: 6 }, eyes: { part: 'mom_eye_01sad' } },
  beats: [
    [0, {}],
    [11, { body: { y: -1 }, head: -1.4, rightArm: 2 }],
    [23, {}],
  ],
});
const worriedBrow = (at: Placement, ...[half, low, shut]: readonly number[]): Layer => ({
  part: 'MomEyebrow2',
  jumps: true,
  at: { 0: at, 3: { y: half }, 4: { y: low }, 6: { y: shut }, 10: 'rest' },
});
export const mom_eye_01sad = motherEyes({
  bounds: [-49.7, -24.4, 99.4, 45.8],
  brows: [
    worriedBrow([-25.6, -15.1], -14.3, -13.3, -12.5),
    worriedBrow([32.3, -14, 0.809, 0.979, 0, 5.3, -178.1, -0.5, -0.6], -13.2, -12.2, -11.4),
  ],
});

export const normalholdby04b = breathesInArms({ bounds: [-176.2, -183.6, 325, 419.5] });

/** She looks down at Zuli. */
export const mom_eye_01copy = motherEyes({ left: [-23.1, 10.7], right: [33, 11.7] });

const bounds = [-152.9, -311.5, 303.6, 624.2] as const;
const tender = { zuli: { part: 'normalholdby04b' }, eyes: { part: 'mom_eye_01copy' } };

export const momholdzulicopy = rocksWithBag({
  bounds,
  beats: [...rocking, [115, rocking[1][1]]],
  from: 23,
  change: { ...tender, mouth: { still: { 0: 0, 5: 4, 11: 0, 17: 4, 23: 0 } } },
  scripts: passes('talkCount', 6, 23, ({ game }) => {
    game.hideTalkHint();
    game.isHappy = true;
    game.currentStep?.part('mom').gotoAndStop('happy');
  }),
});

/** She lays her cheek on Zuli's hair and shuts her eyes. */
export const momholdzulist6 = rocksWithBag({
  bounds,
  change: {
    ...tender,
    mouth: { still: 1 },
    eyes: { part: 'mom_eye_01copy', play: { 0: { synched: 0 }, 7: { still: 7 } } },
  },
  beats: [
    [0, {}],
    [14, { head: 12 }],
    [37, { body: { r: 1.6, y: -2 }, head: 13 }],
    [60, { body: { r: -1.6, y: -2 }, head: 11 }],
    [83, { head: 12 }],
  ],
  from: 14,
});
