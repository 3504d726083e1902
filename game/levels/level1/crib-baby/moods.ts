/** Zuli's moods while she sits in her crib. */
import { type Difference, pose } from '../../../craft/rig';
import { copy, type GameSymbol, type Rect } from '../../../craft/symbol';
import { nose01copy } from '../../../library/baby-parts';
import { zuliClaps } from '../../../rigs/baby/front/joy';
import * as standing from '../../../rigs/baby/front/poses';
import { seated, sitting } from './sitting';

/** As when she stands; only her breath is slower. */
const seatedMood = <Mood extends Difference>(mood: Mood, half = 12) => ({
  ...mood,
  bounds: seated,
  frames: 2 * half + 1,
  beat: [half, 2 * half],
});

export const calm = seatedMood(standing.calm);
export const bodyBabynormalstep04 = pose(sitting, calm);

export const bodyBabyhappysitcopy = pose(sitting, seatedMood(standing.watching));

export const worried = seatedMood(standing.tense);
export const bodyBabywatchtensesitcopy2 = pose(sitting, worried);

export const sobbing = seatedMood(standing.sobbing, 9);
export const bodyBabysobbingsitcopy = pose(sitting, sobbing);

/** Her nose when she laughs. */
export const nose01 = copy(nose01copy);

/** What she wears in bed, in place of what she wears by day. */
const nightwear: Readonly<Record<string, string>> = {
  babyhand02copy: 'babyhand02a',
  Babyhand01copy: 'Babyhand01a',
  swimdress01: 'sleepingdress02',
  nose01copy: 'nose01',
};

export const bodyBabycrysitcopy = sitsLike(standing.bodyBabycry);
export const bodyBabyclapping = sitsLike(zuliClaps);

/** From the waist up she does the same as when she stands. */
function sitsLike({ frames, bounds, layers }: GameSymbol): GameSymbol {
  const { hem, leftThigh, leftShin, rightThigh, rightShin, rightFoot, leftFoot } = sitting;
  const [x, y, width] = bounds as Rect;
  return {
    frames,
    bounds: [x, y, width, 424.6],
    layers: [
      ...[hem, leftThigh, leftShin, rightThigh, rightShin, rightFoot],
      ...layers.flatMap((layer) => {
        const part = layer.part as string;
        if (part === 'legfull01' || part === 'B_leg3') return [];
        const worn = { ...layer, part: nightwear[part] ?? part };
        return part === 'swimdress01' ? [worn, leftFoot] : [worn];
      }),
    ],
  };
}
