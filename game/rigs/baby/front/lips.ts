/** Zuli's lips while `talkSound` plays: each of its syllables takes 11 ticks, the first five of them silent. */
import { clip } from '../../../craft/symbol';

const syllable = 11;
const bounds = [-29.9, -13.1, 53.5, 25.1] as const;

/** She chatters with a laugh. Begins with the sound. */
export const chattering = clip({
  frames: syllable,
  bounds,
  layers: [{ part: 'Babymouth01', still: { 0: 1, 5: 7 } }],
});

/** She talks with smaller lips. Begins with the sound. */
export const talking = clip({
  frames: syllable,
  bounds,
  layers: [{ part: 'Babymouth01', still: { 0: 1, 5: 3 } }],
});

/** On the phone she does the same. Begins four ticks after the sound. */
export const phoning = clip({
  frames: syllable,
  bounds,
  layers: [{ part: 'Babymouth01', still: { 0: 1, 1: 3, 7: 1 } }],
});
