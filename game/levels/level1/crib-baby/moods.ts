/** Zuli's moods while she sits in her crib. */
import { act, once, type Pose } from '../../../craft/acting';
import { copy, type GameSymbol, type Rect } from '../../../craft/symbol';
import { nose01copy } from '../../../library/baby-parts';
import { bodyBabyclaping } from '../../../rigs/baby/front/joy';
import { bodyBabycry } from '../../../rigs/baby/front/poses';
import { head, inhaled, seated, sitting, swaying } from './sitting';

export const calm = { bounds: seated, beats: swaying(12, { ...inhaled, ...head(2.7, 5.1, -81.3) }) };
export const bodyBabynormalstep04 = act(sitting, calm);

/** Her whole upper body rises and sinks. */
const upright = {
  ...head(0, 0, -82.7),
  leftArm: { y: 29.3 },
  rightArm: { y: 35.6 },
  body: { sy: 1.06, y: 40 },
  dress: { sy: 1, y: 63.2 },
  leftForearm: { y: 70.9 },
  rightForearm: { y: 70.9 },
  leftHand: { y: 117.2 },
  rightHand: { y: 112.1 },
} satisfies Pose;

/** She waits for her wish in good spirits, and glances about. */
export const bodyBabyhappysitcopy = act(sitting, {
  bounds: seated,
  change: { mouth: { still: 7 }, eyes: { part: 'Babyst4happy' } },
  beats: swaying(12, upright),
});

/** Nobody has come yet: she begins to worry. */
export const worried = {
  bounds: seated,
  change: { mouth: { still: 0 }, eyes: { part: 'Babyst4tense' } },
  beats: swaying(12, { ...upright, leftForearm: { y: 70.6 }, rightForearm: { y: 70.6 } }),
};
export const bodyBabywatchtensesitcopy2 = act(sitting, worried);

/** She sobs: her shoulders heave, and her mouth trembles. */
export const sobbing = {
  bounds: seated,
  change: {
    mouth: { still: 0, at: [-1.9, -2.5, 1.014, 1.036] },
    eyes: { part: 'Babycrysobing', play: { 0: once(0), 9: { still: 0 } } },
  },
  beats: swaying(9, {
    ...head(0, -2.1, -86.3),
    mouth: { sy: 0.87, x: -4, y: -10.7 },
    leftArm: { y: 28.1 },
    rightArm: { y: 34.4 },
    body: { sy: 1.06, y: 38.8 },
    dress: { sy: 1, y: 62 },
    leftForearm: { y: 69.5 },
    rightForearm: { y: 69.5 },
    leftHand: { y: 116 },
    rightHand: { y: 110.8 },
  }),
} as const;
export const bodyBabysobbingsitcopy = act(sitting, sobbing);

/** Her nose when she laughs. */
export const nose01 = copy(nose01copy);

/** What she wears in bed, in place of what she wears by day. */
const nightwear: Readonly<Record<string, string>> = {
  babyhand02copy: 'babyhand02a',
  Babyhand01copy: 'Babyhand01a',
  swimdress01: 'sleepingdress02',
  nose01copy: 'nose01',
};

export const bodyBabycrysitcopy = sitsLike(bodyBabycry);
export const bodyBabyclapping = sitsLike(bodyBabyclaping);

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
