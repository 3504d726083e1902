/** Shadows: one soft patch, squeezed to fit whoever stands on it, and two in the crib. */
import { centred, part } from '../craft/symbol';

export const Shadowwalking = centred('_51', 0.528, 0.581); // Zuli, walking
export const shadow000 = centred('_51', 0.611, 0.614); // Bimsy
export const FriendWalkShadow = centred('_51', 0.388, 0.497); // Bimsy, going out by the main door
export const Symbol20 = centred('_51', 0.446, 0.64); // the mother, going out
export const MomShadow = centred('_51', 0.448, 0.664); // the mother, coming in

export const Symbol11shadow = part('_156', [-127, -167.7, 0.922, 0.922]); // Zuli in her crib
export const Symbol144 = part('_137', [107.9, -82.6, 0.646, 0.646, 0, 0, 180], [-107.8, -82.6, 215.8, 165.4]); // the crib's own
