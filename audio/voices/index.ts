import { bimsyVoices } from './bimsy';
import { zuliVoices } from './zuli';

/** Everything the children say, by the name it is played under. */
export const voices = { ...zuliVoices, ...bimsyVoices };
