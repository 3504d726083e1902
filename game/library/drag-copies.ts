/** What the player carries: each picture hangs from the pointer at the symbol's origin. */
import { centred, copy, hung, part } from './symbol';

export const Symbol130 = centred('_246', 0.447); // phone
export const Symbol91copy = centred('_206', 0.231); // spectacles
export const Symbol90 = centred('_88', 0.595, 0.595, 0, 110, -70); // crayon
export const Symbol126 = centred('_248', 0.459); // paper plane from the floor
export const PLANEQ = part('_248', [-36.1, -11, 0.459, 0.459, -5.9], [-36.1, -15.8, 49.5, 36.8]); // held right of its middle

export const Symbol131 = centred('_286', 0.324, 0.339, -0.9); // chips
export const Symbol139 = centred('_358', 0.335); // burger
export const Symbol138 = centred('_394', 0.456); // juice
export const Symbol136 = centred('_384', 0.324, 0.324, 0, -3.6, 176.4); // spoon
export const Symbol137 = centred('_419', 0.524); // ketchup at the meal
export const Symbol6 = copy(Symbol137); // ketchup at the clean-up

export const Symbol105 = hung('_430', 50, 42, 0.443); // cloth
export const Symbol105copy = hung('_430', 54, 77, 0.443); // cloth in the hand that shows how to rub
