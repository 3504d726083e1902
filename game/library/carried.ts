/**
 * What the player carries: every picture hangs from the pointer at its symbol's origin, unless the scene names another point.
 * Bubbles show some of them too.
 */
import { centred, clip, copy, hung, part } from '../craft/symbol';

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

export const Symbol105 = part('_430', [-34.1, -39.6, 0.443, 0.443]); // cloth
export const Symbol105copy = hung('_430', 54, 77, 0.443); // cloth in the hand that shows how to rub

// Props and figures that are clips themselves. A prop rests on its first frame, as it stood in its place.

/** The mother's bag. */
export const Symbol86copy = part('bag', [-1.2, 0.4, 1.17, 1.17], [-29.5, -33.5, 59.2, 67.4]);
/** Two sheets of paper and a magazine. */
export const Symbol127 = part(
  'Symbol25',
  [-1.4, -0.1, 1.006, 1.077, 0, 9.7, 1.2, 26.8, 35.4],
  [-38.9, -58, 77.8, 116.3],
);
export const Symbol128 = copy(Symbol127);
export const Symbol129 = part('STORYBOOK1', [-1.9, -0.3, 0.595, 0.607, 0, -27.1], [-39.6, -18.5, 79.7, 37]);

/** The first and the second toy, in level 2 and in level 4. */
export const Symbol134 = part('toy11', [-0.4, 0.1, 1.257, 1.257, -1.5, 0, 0, -0.3], [-25.5, -26.4, 51.1, 53]);
export const Symbol101 = part('toy11', [-8.4, 0, 1.257, 1.257, -1.5, 0, 0, -0.3], [-33.5, -26.5, 51.1, 53]);
export const Symbol133 = part('toy', [0.1, -0.1, 1.4, 1.4, -2.2, 0, 0, 0, 0.1], [-24.5, -24.5, 49.2, 49.1]);
export const Symbol100 = part('toy', [-6.2, 6.8, 1.4, 1.4, -2.2, 0, 0, 0, 0.1], [-30.8, -17.6, 49.2, 49.1]);

/** The tube of soapy water with its stick. */
export const Symbol135 = clip({
  bounds: [-16.3, -27.7, 32.6, 55.5],
  layers: [
    { part: 'bubble', at: [6, 0, 1.522, 1.522, 0.2] },
    { part: 'stick', at: [-13, -1, 1.522, 1.522, 0, -179.2, 0.8] },
  ],
});
export const Symbol99 = copy(Symbol135);

/** The blanket and the bed sheet, held near their upper edge. */
export const Symbol92 = part('blanket11', [-2, -32.8, 0.696, 0.666, 0, 4.5, 0, -8.3, -70.2], [-42, -38.8, 81.8, 97.2]);
export const Symbol93 = part('Symbol70', [-2, -36.6, 0.696, 0.666, 0, 4.5, 0, -8.3, -70.2], [-42, -42.6, 81.8, 97.2]);

/** Cloth, broom and one French fry. */
export const Symbol102 = part('Symbol68', [0, 6.7], [-33.9, -40.6, 67.9, 93.4]);
export const Symbol106 = part('Broom', [0, 0], [-65, -123.6, 130.5, 247.6]);
export const Symbol140 = part('fries1', [-0.6, 0.4, 0.149, 0.194, 0, -4.5, 168, 11.1, 122.2], [-4, -25, 8.1, 50.1]);

/** The mother with her bag, and Zuli from the front. */
export const hintmom = part('momcomenormalwithbagcopy', [0, 0], [-109.2, -232.3, 190.3, 615.1]);
export const Mc_Babystandingstep01mouseo = part(
  'bodyBabynormalcopy4',
  [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
  [-133.8, -239.9, 261.2, 434.8],
);

/** Zuli's cat on the wall, where she drew it. */
export const Mc_Babystandingstep03 = part(
  'bodyBaby34drawcatfacecopy',
  [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
  [-143.6, -86.6, 82.5, 117.7],
);

/** Bimsy as she walks in at the door, and as she arrives. */
export const come_1 = part('friendnormalcoming', [0, 0.6], [-91.6, -156.4, 182.4, 289.2]);
export const comecopy = copy(come_1);

/** What lies below all of them while they hover. */
export const hoverShadow = clip({
  bounds: [-50, -14, 100, 28],
  layers: [
    {
      shape: {
        path: 'M-50 0A50 50 0 1 0 50 0A50 50 0 1 0-50 0Z',
        at: [[0, 0, 1, 0.28]],
        fill: {
          centre: [0, 0],
          radius: 50,
          stops: [
            [0, '#4A3226', 0.36],
            [0.5, '#4A3226', 0.2],
            [1, '#4A3226', 0],
          ],
        },
      },
    },
  ],
});
