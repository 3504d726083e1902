/** Where Zuli stands as she tidies up: each of her poses by its label. */
import { onHerFeet } from '../../../rigs/baby/front/holder';
import { atRadio } from '../../../rigs/baby/quarter/by-radio';
import { atWall, everydayMoods } from '../../../rigs/baby/quarter/holders';
import { place } from '../../../rigs/props/hit-area';

/** In the middle of the room, with ketchup on her dress. */
export const Mc_Babystandingstep04 = onHerFeet({
  poses: [
    [],
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalsauce', 'bodyBabynormalcopy'],
    ['Exptensesauce', 'bodyBabywatchtensecopy'],
    ['Expsobbingsauce', 'bodyBabysobbingsuace'],
    ['lookfloor', 'bodyBabylookingather'],
    ['afraid', 'bodyBabyfrightened'],
    ['blank'],
  ],
  front: [{ ...place('zulihit', [-2.6, -14.8, 0.8, 1.4]), on: [0, 13] }],
});

/** At the door of the bathroom. As she walks through it, she brings a shadow of her own. */
export const Mc_Babystandingstep04A = atWall({
  poses: [
    ...everydayMoods,
    ['coming', 'zulicoming'],
    ['lookwall', 'bodyBaby34lookingatthedrawing'],
    // These three, too.
    ['Expnormalcloth', 'bodyBaby34normalcloth'],
    ['Exptensecloth', 'bodyBaby34tense_cloth'],
    ['Expsobbingcloth', 'bodyBaby34sobingcloth'],
    ['blank'],
    ['going', 'zuligoingcopy'],
    [undefined, 'zuligoingcopy'],
  ],
  shadow: [
    [0, 7],
    [9, 12],
  ],
  front: [
    {
      name: 'bzulihit',
      part: 'hit',
      // On her way through the door it stands in the doorway.
      at: { 0: [-2.6, -14.8, 0.7, 1.4], 14: { x: 262, sx: 0.77 } },
      jumps: true,
      on: [
        [0, 12],
        [14, 15],
      ],
    },
  ],
});

/** At the cat on the wall. */
export const Mc_Babystandingstep04b = atWall({
  poses: [...everydayMoods, ['clean', 'bodyBaby34rubbingwall'], ['blank']],
  shadow: [[0, 8]],
  front: [place('wzulihit', [-2.6, -14.8, 0.7, 1.4])],
});

/** By the radio and the drawer. */
export const Mc_Babystandingstep021 = atRadio({
  hit: 'rzulihit',
  poses: [
    ['toy1', 'bodyBaby34placetoys'],
    ['toy2', 'bodyBaby34placetoys1'],
    ['toy3', 'bodyBaby34placetoys2'],
    ['lookbimsy', 'bodyBaby34lookbimsy'],
    ['bye', 'bodyBaby34saysbye'],
    ['think', 'bodyBaby34thinkcopy'],
    ['blank'],
  ],
});
