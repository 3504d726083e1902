/** Zuli's eyes in a clip during which they look here and there. */
import { looksAround } from '../../craft/eyes';
import { left, right } from './quarter/eye';

/** From the front, and in the three-quarter view. */
export const bothEyes = looksAround([-48.9, -24.7, 91.4, 47.3]);
export const leftEyeLooks = looksAround(left.bounds);
export const rightEyeLooks = looksAround(right.bounds);
