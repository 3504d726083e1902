/** The stage's root, pointers, thought bubbles, the balloon's box and ornaments of the screens. */
import { centred, clip, part } from '../craft/symbol';

/** The root of everything on the stage. It draws nothing: the controller puts screens and scenes on it. */
export const tumblewick = clip({ bounds: null, layers: [] });

/** The tapping hand: hand, finger, and the two rings that spread from its tip. */
export const mc_hand = part('_0127', [-27.9, -24.7, 0.5, 0.5]);
export const mc_finger = part('_0128', [-18.6, -17.2, 0.5, 0.5]);
export const mc_wave_handcursor = part('_0130', [-11.2, -11.4, 0.5, 0.5]);
export const mc_wave_2_handcursor = part('_0129', [-10.9, -11, 0.5, 0.5]);

/** The hand that follows the mouse. */
export const handcursorcopy = part('Bitmap6_hand', [-32.6, -30, 0.214, 0.214]);

/** The cloud of every thought bubble. */
export const hintshapecopy = part('_259', [-101.3, -81.3, 0.691, 0.691]);
/** The cloth that goes round and round in it. */
export const handcursorforanimation = part('Symbol105copy', [4.1, 3.5, 0.385, 0.385, -60.7], [-27, -20.6, 44.4, 40.6]);

/** The arrow to the kitchen, and the fish on the arrows that lead on. */
export const batharrowkitchen = part('Bitmap9', [-64.1, -193.6, 0.5, 0.5]);
export const fish = centred('_432', 0.5);

/** Full screen on and off, the padlock of the next level, the star of the title. */
export const Symbol21_1 = centred('Bitmap32', 0.5);
export const Symbol22_1 = centred('Bitmap61', 0.5);
export const Symbol19copy4 = centred('MC_Lock', 0.5);
export const starring = part('Bitmap2copy', [-49, -49]);

/** The veil behind the level-complete panel covers the stage with some room to spare. */
export const Symbol121 = clip({
  bounds: [-412, -247.2, 824, 494.4],
  layers: [{ shape: { path: 'M-412-247.2H412V247.2H-412Z', fill: '#000000' } }],
});

/** The box of the captions. */
export const textbox = part('_263', [-100.9, -59.4, 0.56, 0.633], [-100.9, -59.4, 200.6, 107]);
