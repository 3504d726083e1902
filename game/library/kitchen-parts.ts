/** The kitchen, its food, dishes and spills in single pictures. */
import { atCorner, centred, hung, part } from '../craft/symbol';

export const Symbol9 = part('Bitmap20', [-42.8, -1.9], [-42.8, -1.9, 868, 532]); // backdrop
// View from the window, at the meal and at the clean-up
export const Symbol5 = part('_428', [5.1, -9.2, 1.17, 0.775], [5.1, -9.2, 215.3, 301.6]);
export const Symbol26 = part('_428', [-73.3, -178.8, 1.17, 0.87], [-73.3, -178.8, 215.3, 338.5]);
export const Symbol29 = atCorner('_423', 0.826, 0.838); // tall cupboard
export const Symbol24 = centred('Bitmap14', 0.5); // ringing alarm clock

export const pineapple = hung('_411', 59, 50, 0.55);
export const Symbol142 = centred('_358', 0.257); // burger
export const Symbol141 = centred('_359', 0.257); // bitten, with ketchup
export const spoon11 = part('_384', [0.1, -0.3, 0.838, 0.838]);

// Bottle and glasses
export const Symbol52 = atCorner('_374', 0.156); // surface of the water
export const Symbol49 = atCorner('_417', 0.274); // cap of the bottle
export const WaterFlow = centred('_418', 0.598, 0.485); // poured water

// Spills
export const Symbol78 = centred('_370', 0.441); // water, running out of the glass
export const saucept = centred('_403', 0.246, 0.25); // ketchup at the meal
export const Symbol76 = centred('_403', 0.329, 0.335); // ketchup at the clean-up
export const Symbol61 = centred('_390', 0.632); // cloud of flour
export const Symbol59 = part('_389', [-46.5, -214.7, 1.279, 0.836], [-46.5, -214.7, 87, 423.9]); // falling flour

/** The fruit bowl from back to front. */
export const BowlBack = part('_412', [81.5, -35.6, 1.011, 1.286, 0, 0, 180]);
export const Mc_Banana_1 = centred('Bitmap', 0.458, 0.458, 0.1);
export const grapesbunch = part('grapes', [0, -1.7, 1, 1, 4], [-47.3, -40.3, 91, 82.1]);
export const apple = part('_410', [-0.6, -0.7, 0.838, 0.838]);
export const BawlTop = part('_413', [78.9, -34.3, 0.906, 1.161, 0, 0, 180]);

/** French fries, long and short; like the chips, they hang from their upper end. */
export const fries = part('_397', [0.3, 1.2, 0.627, 0.627]);
export const fries1 = part('_368_', [-8, -6, 0.691, 0.691]);

/** Potato chips, their packet and the strip along its top. */
export const chip = part('_276', [-0.5, -1.8, 0.502, 0.502]);
export const chip1 = part('_275', [-0.9, -1, 0.49, 0.49]);
export const chipscopy = part('_279', [-31.8, -38.8, 0.422, 0.422]);
export const chipscopy2 = part('_278', [-27.8, -43.8, 0.456, 0.456]);

export const chocolat1q = part('_332', [-39, -12.6, 0.581, 0.581]);

/** Burger and juice box as they are held, and ketchup that splashes. */
export const burgercopy = centred('_359', 0.257);
export const jucecopy = part('_392', [21.7, -35.9, 0.4, 0.4, 0, 0, 180]);
export const Ketchupspread = centred('_365', 0.5);

/** The boxes on the shelf, and the flour on a face after they have fallen. */
export const flourbox = centred('_386', 0.333);
export const cookiebox = centred('_387', 0.333);
export const flour11 = centred('_391', 0.6);

/** The shadow under the water bottle. */
export const BottleShadow = part('_402', [-12.9, -3.7, 0.07, 0.055, 0, 0, 0.1]);

/** The cupboard whose door opens in level 3. */
export const Symbol3copy = part('gger', [-143.7, -63.4, 0.588, 0.587]);
