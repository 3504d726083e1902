/** Toys, the swing, the clock with its monkey, and what rings and plays, in single pictures. */
import { atCorner, centred, hung, part } from './symbol';

export const toy11 = centred('_195', 0.384); // plush star
export const toy = centred('_194', 0.334); // ball
export const stick = centred('_197', 0.386, 0.386, 0, 0, 180); // of the bubble wand

// The swing: what moves (seat and ropes), then its stand.
export const swing_001 = hung('_165', 49, 49, 0.583);
export const swing4 = centred('_163', 0.583);
export const swing9 = centred('_164', 0.524, 0.524, -1.2);
export const swing2 = centred('_162', 0.758);
export const swing3 = atCorner('_158', 0.635);
export const swing11 = atCorner('_159', 0.643);
export const swing12 = hung('_160', 50, 51, 0.55);

// The wall clock and the toy monkey that shoots out of it.
export const Symbol67 = part('Bitmap10', [0, 35.2, 0.5, 0.5], [0, 35.2, 40, 40]); // clock face
export const Symbol16 = part('_173', [-4.4, 16.3, 0.199, 0.199, -76.5], [-4.4, -6.9, 27.5, 28.5]); // strut of its spring
export const monkey01b = atCorner('_171', 0.425, 0.422); // right arm
export const monkey01c = atCorner('_172', 0.389); // left arm
export const monkey01h = atCorner('_168', 0.59); // feet
export const monkey01n = atCorner('_169', 0.53); // body
export const monkey014 = atCorner('_170', 0.386); // head

export const Symbol122 = centred('rwerer', 0.128, 0.121); // ring wave of the doorbell
export const Symbol113 = centred('_207', 0.411, 0.411, 0, 0, 180); // music system
// Its notes
export const s1 = centred('_209', 0.187, 0.187, 0, 32, -148);
export const s2 = centred('_210', 0.108);

export const zzzzzzz = centred('_118', 0.299); // a letter of sleep
