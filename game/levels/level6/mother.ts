/** Mom is home. She longs for her little girl, holds her, talks to her softly and is happy. */
import { passes } from '../../craft/passes';
import { holder } from '../../craft/symbol';
import { motherEyes } from '../../rigs/mother/eyes';
import { breathesInArms, rocksWithBag } from '../../rigs/mother/holding';

/** Nobody makes her wait so long that she worries: 'tense' stays empty. */
export const mc_mom_step04b = holder({
  bounds: [-119.8, -241.6, 291.9, 624.6],
  at: [0, 0],
  behind: [
    { part: '_51', at: [-32.8, 349.8, 0.448, 0.664], on: [0, 3] },
    // In the end hearts rise from behind her shoulder.
    { part: 'Heart01', at: [-40, -95, 0.8, 0.8], on: 1 },
  ],
  poses: [['withzuli'], ['happy'], ['normal', 'momcomenormalwithbag'], ['tense'], ['coming'], ['blank']],
  front: [
    { part: 'momholdzulicopy', at: [33.1, 69.9], on: 0 },
    { part: 'momholdzulist6', at: [33.1, 69.9], on: 1 },
    { part: 'come', at: [-12.9, 74.4], on: 4 },
  ],
});

export const normalholdby04b = breathesInArms({ bounds: [-176.2, -183.6, 309.3, 419.6] });

/** She looks down at Zuli. */
export const mom_eye_01copy = motherEyes({ left: [-23.1, 10.7], right: [33, 11.7] });

const bounds = [-152.9, -311.5, 291.8, 624.2] as const;
const tender = { zuli: { part: 'normalholdby04b' }, eyes: { part: 'mom_eye_01copy' } };

export const momholdzulicopy = rocksWithBag({
  bounds,
  change: { ...tender, mouth: { still: { 0: 0, 5: 4, 11: 0, 17: 4, 23: 0 } } },
  scripts: passes('talkCount', 6, 23, ({ game }) => {
    game.hideTalkHint();
    game.isHappy = true;
    game.currentStep?.part('mom').gotoAndStop('happy');
  }),
});

export const momholdzulist6 = rocksWithBag({ bounds, change: { ...tender, mouth: { still: 1 } } });
