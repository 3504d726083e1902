/** Zuli's moods while she sits in her crib. */
import { pose } from '../../../craft/rig';
import { copy } from '../../../craft/symbol';
import { nose01copy } from '../../../library/baby-parts';
import { clapping } from '../../../rigs/baby/front/joy';
import * as standing from '../../../rigs/baby/front/poses';
import { seated, sitting } from './sitting';

/** As when she stands. */
export const calm = { ...standing.calm, bounds: seated };
export const bodyBabynormalstep04 = pose(sitting, calm);

export const bodyBabyhappysitcopy = pose(sitting, { ...standing.watching, bounds: seated });

export const worried = { ...standing.tense, bounds: seated };
export const bodyBabywatchtensesitcopy2 = pose(sitting, worried);

export const sobbing = { ...standing.sobbing, bounds: seated };
export const bodyBabysobbingsitcopy = pose(sitting, sobbing);

/** Nobody makes her cry or clap here at present. Her parts keep the order in which they lie as she sits. */
const { leftArm, ...crying } = standing.crying.change;
export const bodyBabycrysitcopy = pose(sitting, {
  ...standing.crying,
  bounds: [-132.2, -184.7, 263, 424.6],
  order: undefined,
  // Both arms are the same drawing.
  change: { ...crying, leftArm: { ...leftArm, part: sitting.rightArm.part } },
});

export const nose01 = copy(nose01copy);
export const bodyBabyclapping = pose(sitting, {
  ...clapping,
  bounds: seated,
  order: undefined,
  change: { ...clapping.change, nose: { ...clapping.change.nose, part: 'nose01' } },
});
