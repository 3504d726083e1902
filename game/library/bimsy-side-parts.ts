/** Bimsy's single pictures from the side: hair, face, arms, legs and shoes; her pocket, dots and mask. */
import { atCorner, centred, hung, part } from './symbol';

export const friendhairb = centred('_218', 0.699, 0.699, 10); // back hair
export const friendface = hung('_219', 49, 50, 0.64, 0.64, 9.5);
export const friendhip = centred('_233', 0.762);

// Thighs, the lower leg that serves both, and the shoes, which hang from the ankle.
export const friendleg = hung('_234', 52, 61, 0.417);
export const friendleg2 = hung('_235', 54, 52, 0.4);
export const friendleg3 = hung('_236', 46, 51, 0.335);
export const friendshose = hung('_237', 64, 27, 0.329);
export const friendshose1 = hung('_238', 56, 29, 0.322);

// The same shoes while she walks, seen from the side.
export const friendshoseinleg = centred('_348', 0.252, 0.252, 0, 0, 180);
export const friendshose1leg = centred('_349', 0.252, 0.252, 0, 0, 180);

// Forearms: hanging, bent and raised.
export const friendhand1 = part('_229', [13.2, -25.5, 0.492, 0.492, 0, -8.2, 171.8], [-19.9, -25.5, 39.7, 50.1]);
export const friendhand1copy = centred('_344', 0.378);
export const friendhand1copy2 = centred('_284', 0.259);

export const Symbol1 = centred('_226', 0.303, 0.305, 0, -10.5, 2.7); // dress pocket
export const Symbol69 = centred('_327_', 0.27, 0.171, 0, -19.5, -12.2); // one dot of the dotted cloth
export const Symbol56 = atCorner('_393', 0.608); // monster mask
