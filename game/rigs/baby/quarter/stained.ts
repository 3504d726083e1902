/** Zuli's moods after she has spilt the ketchup, at the table and by the shelf. */
import { pose } from '../../../craft/rig';
import { copy } from '../../../craft/symbol';
import { crying, sobbing, tense, watching } from './poses';
import { rest } from './rest';

export const stained = { ...rest, dress: { ...rest.dress, part: 'Baby34Dresscopy2' } };

export const bodyBaby34watchcopy2 = pose(stained, watching);
export const bodyBaby34saucewatch = copy(bodyBaby34watchcopy2);

export const bodyBaby34tensesauce = pose(stained, tense);
export const bodyBaby34tense_copy2 = copy(bodyBaby34tensesauce);

export const bodyBaby34sobingsauce = pose(stained, sobbing);
export const bodyBaby34sobingcopy2 = copy(bodyBaby34sobingsauce);

export const bodyBaby34saucecry = pose(stained, crying);
export const bodyBaby34crycopy2 = copy(bodyBaby34saucecry);
