/** Bimsy's single pictures, ready to be placed. */
import { centred, part } from '../craft/symbol';

/** Her eyeball from the front, from the side, and as pictures of her show it. */
export const BimsyEyeBall2 = part('_221', [7.2, -6.8, 0.12, 0.117, 0, 0, 180]);
export const EyeBallBaby2 = centred('_221', 0.157);
export const girliball = part('_221', [-10.5, -10.9, 0.171, 0.171]);

/** The brow and the bow of both drawings. */
export const Baby2Eyebro = centred('_220', 0.277);
export const Bow = part('_216', [-31.9, -25.9, 0.635, 0.635]);

/** From the front: the hair behind her head, nappy and thigh. */
export const bimsyhair = part('_218', [-54.9, -94.3, 0.732, 0.693, 0, 17.5, 15.4]);
export const bimsynappy = centred('_315', 0.658);
export const bimsyleg2 = part('_307', [-14, -18.1, 0.382, 0.382]);

/** The tie of her long cloth: two hanging ends and their knot. */
export const apron1 = part('_323', [-3.4, -10.4, 0.148, 0.148]);
export const apron2 = part('_324', [-4.3, -10.4, 0.139, 0.139]);
export const apron3 = part('_325', [-4.7, -3.5, 0.209, 0.209]);

/** A plain pocket that hides the one with the phone while she is offered the chocolate. */
export const bimsydresscopy2 = part('Symbol1', [-21.4, 36.4, 1, 1, 0, 0, 180], [-41.4, 19, 40.8, 34]);

/** Her shadow on the sofa as she jumps. */
export const BabyJumpingShadow = centred('_51', 0.371, 0.451);

/** From the side: back hair, face and hip. */
export const friendhairb = part('_218', [-66.9, -89.6, 0.699, 0.699, 10]);
export const friendface = part('_219', [-47.5, -68.2, 0.64, 0.64, 9.5]);
export const friendhip = part('_233', [-29.1, -17, 0.762, 0.762]);

/** Thighs, the lower leg that serves both, and the shoes, which hang from the ankle. */
export const friendleg = part('_234', [-16.3, -23, 0.417, 0.417]);
export const friendleg2 = part('_235', [-14.8, -18.6, 0.4, 0.4]);
export const friendleg3 = part('_236', [-10.7, -17.8, 0.335, 0.335]);
export const friendshose = part('_237', [-16.6, -5.5, 0.329, 0.329]);
export const friendshose1 = part('_238', [-14.9, -6, 0.322, 0.322]);

/** The same shoes while she walks. */
export const friendshoseinleg = centred('_348', 0.252, 0.252, 0, 0, 180);
export const friendshose1leg = centred('_349', 0.252, 0.252, 0, 0, 180);

/** Forearms: hanging and raised. */
export const friendhand1 = part('_229', [13.2, -25.5, 0.492, 0.492, 0, -8.2, 171.8], [-19.9, -25.5, 39.7, 50.1]);
export const friendhand1copy2 = centred('_284', 0.259);

export const Symbol1 = part('_226', [-20.8, -17.3, 0.303, 0.305, 0, -10.5, 2.7]); // dress pocket
export const Symbol69 = part('_327_', [-13, -5, 0.27, 0.171, 0, -19.5, -12.2]); // one dot of the dotted cloth
export const Symbol56 = part('_393', [-0.2, -0.8, 0.608, 0.608]); // monster mask
