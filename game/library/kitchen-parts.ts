/** The kitchen, its dishes and its spills in single pictures. */
import { atCorner, centred, hung, part } from './symbol';

export const Symbol9 = part('Bitmap20', [-42.8, -1.9], [-42.8, -1.9, 868, 532]); // backdrop
// View from the window, at the meal and at the clean-up
export const Symbol5 = part('_428', [5.1, -9.2, 1.17, 0.775], [5.1, -9.2, 215.3, 301.6]);
export const Symbol26 = part('_428', [-73.3, -178.8, 1.17, 0.87], [-73.3, -178.8, 215.3, 338.5]);
export const Symbol29 = atCorner('_423', 0.826, 0.838); // tall cupboard
export const Symbol24 = centred('Bitmap14', 0.5); // ringing alarm clock

export const pineapple = hung('_411', 59, 50, 0.55);
export const Symbol142 = centred('_358', 0.257); // burger
export const Symbol141 = centred('_359', 0.257); // bitten, with ketchup
export const spoon11 = atCorner('_384', 0.838);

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
