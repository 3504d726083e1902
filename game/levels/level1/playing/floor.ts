/** What Zuli's clips on the floor share. */
import { rest } from '../../../rigs/baby/front/rest';
import { together } from './acting';

/** Her head turned by an angle and moved to a place, with all that lies on it. */
export const head = together(rest, ['head', 'mouth', 'eyes']);
