/** What Zuli wears: dresses, which hang from her chest, and the cape with its knot. */
import { centred, hung, part } from './symbol';

export const swimdress01 = hung('_15', 49, 27, 0.76, 0.754); // by day
export const swimdress01copy = hung('_297', 50, 29, 0.589, 0.578); // on the sofa
export const sleepingdress02 = hung('_128', 49, 27, 0.574, 0.569); // awake in the crib
export const sleepingdress21 = hung('_139', 49, 27, 0.634); // asleep
export const swimdress03 = hung('_157', 50, 52, 0.418); // inner skirt of the nightdress

export const Symbol46 = centred('_289', 0.497); // cape
export const Symbol39 = centred('_288', 0.199); // knot
// Both loose ends of the knot
export const Symbol45 = centred('_290', 0.402);
export const Symbol44 = part('_290', [5.3, -18, 0.334, 0.334, 0, 0, 180], [-5.4, -18, 10.7, 36.1]);
