/** Pieces of Zuli's face that only some moods show. */
import { centred } from './symbol';

export const nose01copy = centred('_23', 0.3); // laughing
export const Symbol115 = centred('_45', 0.279); // white of the crying eye
export const Symbol109 = centred('_40', 0.318); // lid of the crying eye
