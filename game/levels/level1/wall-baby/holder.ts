/** Zuli at the wall: each of her poses by its label. */
import { atWall, everydayMoods } from '../../../rigs/baby/quarter/holders';
import { place } from '../../../rigs/props/hit-area';

// Here she never cries.
const [normal, , , ...moods] = everydayMoods;

export const Mc_Babystandingstep03_1 = atWall({
  poses: [
    normal,
    ['cry'],
    ['laugh', 'bodyBaby34laugh'],
    ...moods,
    ['lookcrayon', 'bodyBaby34lookatcrayons'],
    ['think', 'bodyBaby34think'],
    [undefined, 'bodyBaby34normalwithcrayons'],
    ['tense watch', 'bodyBaby34tense_crayons'],
    [undefined, 'bodyBaby34sobingcrayons'],
    ['painting', 'bodyBaby34drawcatface'],
    ['lookcenter', 'bodyBaby34lookatcenter'],
    ['blank'],
  ],
  shadow: [0, 14],
  front: [place('szulihit', [-3.8, -27.3, 0.668, 1.372])],
});
