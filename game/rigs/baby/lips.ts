/** Zuli's lips while `talkSound` plays: each of its syllables takes 11 ticks, the first five of them silent. */
import { clip, type Rect } from '../../craft/symbol';

const syllable = 11;
const silent = 5;

/** The mouths that a clip shows in which the sound starts on that frame. */
export const speaks = (from: number, syllables: number, shut: number, open: number): Record<number, number> =>
  Object.fromEntries(
    Array.from({ length: syllables }, (_, i) => from + i * syllable).flatMap((start) => [
      [start + silent, open],
      [start + syllable, shut],
    ]),
  );

/** From the front her lips are clips of their own, which run on however often she repeats herself. */
const lips = (shut: number, open: number, bounds: Rect) =>
  clip({ frames: syllable, bounds, layers: [{ part: 'Babymouth01', still: { 0: shut, [silent]: open } }] });
const smiling = [-29.9, -13.1, 53.5, 25.1] as const;

/** These three begin with the sound. */
export const talking = lips(1, 3, smiling);
export const chattering = lips(1, 7, smiling);
export const alarmed = lips(8, 6, [-19.8, -12.7, 39.9, 25.5]);

/** On the phone they begin four ticks after it. */
export const phoning = clip({
  frames: syllable,
  bounds: smiling,
  layers: [{ part: 'Babymouth01', still: { 0: 1, 1: 3, 7: 1 } }],
});
