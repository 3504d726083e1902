/** The nursery in single pictures: furniture, window, doors, dustbin and cribs. */
import { atCorner, centred, part } from '../craft/symbol';

export const table1 = atCorner('_166', 0.59); // side table
export const Symbol40 = part('_193', [0.1, -0.3, 0.762, 0.762]); // rug
export const sofa01 = part('_186', [0.1, 4.7, 0.542, 0.542]);
export const pot_01 = part('_214', [-12.4, -20.9, 0.312, 0.312]);
// Pictures on the wall, left and right of the window
export const Symbol7 = atCorner('_215', 0.552);
export const Symbol7copy = atCorner('_253', 0.525);

// Window
export const Symbol54 = part('_258', [-0.7, 2.3, 0.559, 0.559]); // view
export const Symbol43 = part('_256', [-1.4, -0.5, 0.63, 0.63]); // frame
export const Symbol4 = part('_257', [0.1, 0.6, 0.547, 0.547]); // curtain

// Main door
export const Symbol41 = part('_183', [-0.5, -0.7, 0.76, 0.76]); // closed
export const Symbol42 = atCorner('_184', 0.762); // open

// Dustbin
export const Symbol32 = atCorner('_251', 0.506);
export const Symbol31 = atCorner('_249', 0.513); // closed lid
export const Symbol31copy = part('_250', [-0.5, -0.9, 0.53, 0.564, 0, -90, 90], [-0.5, -0.9, 67.8, 34.4]); // open lid

// Cribs
export const Symbol123 = centred('_131', 0.699, 0.696); // mattress
export const Symbol19 = part('_131', [-3.7, -1, 0.699, 0.699]); // mattress of the first level
export const Symbol13 = part('_106', [0.8, 1.7, 0.695, 0.684]); // front rail
export const pillow = part('_130', [-49.4, -35.1, 0.489, 0.489]);
export const Symbol21 = part('_136', [-58.8, -17, 0.468, 0.468]); // print of the blanket

// Slat and its top, corner post and its top, bottom board: each hangs from its top left corner.
export const crib01 = part('_105', [-0.2, 0.2, 0.466, 0.442]);
export const crib08 = part('_133', [0, -0.4, 0.272, 0.272]);
export const crib02 = part('_135', [-0.1, -1, 0.63, 0.63]);
export const crib07 = part('_129', [0.2, -0.6, 0.434, 0.399]);
export const crib03 = part('_134', [0.8, 0.8, 0.6, 0.6]);
export const blanket11 = part('_350', [-55.5, -79.3, 0.605, 0.605]); // hanging from a hand
