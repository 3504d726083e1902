/** Zuli in her crib: asleep, and awake while she waits for somebody to come. */
import type { Rig } from '../../../craft/rig';
import { asleep, awake, breath, lies } from './rest';

export const letters = { letters: { part: 'zzzzzzzz', at: [88, -12, 1, 1, 4] } } satisfies Rig;
export const bodyBabysleepstep1 = lies({ ...asleep, ...letters }, breath);

export const bodyBabysleepstep4 = lies(awake, breath);

const unhappy = (eyes: string) =>
  lies({ ...awake, mouth: { ...awake.mouth, still: 0 }, eyes: { ...awake.eyes, part: eyes } }, breath);
export const bodyBabysleeptense = unhappy('Babyst4tense');
export const bodyBabysleepsobbing = unhappy('Babycrysobing');
