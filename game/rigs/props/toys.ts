/** The toys from the drawer, lying on the floor: a star, a ball and the tube of soapy water with its stick. */
import type { Layer } from '../../craft/symbol';
import { pickable, tapRoom } from './pickable';

export const Symbol66 = pickable(
  [-28.4, -28.3, 58.4, 58.8],
  [
    { part: 'Bitmap6', at: [-27, -26, 0.5, 0.5], on: 0 },
    { part: 'toy11', at: [0, 0, 1, 1, 128.7], on: 0 },
  ],
);

export const Symbol65 = pickable(
  [-17, -17, 36.5, 37.5],
  [
    { part: 'Bitmap7', at: [-17, -16, 0.5, 0.5], on: 0 },
    { part: 'toy', at: [0, 0, 1, 1, -95.8], on: 0 },
  ],
);

export const Symbol71 = pickable(
  [-30, -16, 60, 32],
  [
    { part: 'Bitmap4', at: [-26, -4, 0.5, 0.5], on: 0 },
    { part: 'Bitmap5', at: [-26, -14, 0.5, 0.5], on: 0 },
    { part: 'bubble', at: [0, 5, 1.522, 1.522, 90], on: 0 },
    { part: 'stick', at: [0, -10, 1.522, 1.522, 95], on: 0 },
    tapRoom('M-30-16H30V16H-30Z'),
  ],
);

/** Where they lie in the room, once they are out of the drawer. */
export const toysOnFloor: readonly Layer[] = [
  { name: 'toy2', part: 'Symbol65', at: [690.3, 408, 0.931, 0.931] },
  { name: 'toy1', part: 'Symbol66', at: [670.7, 364.7, 0.931, 0.931, 0, 0, 0, 0.1, 0.1] },
  { name: 'toy3', part: 'Symbol71', at: [661.6, 445.6, 0.931, 0.931, 0, 0, 0, 0, 0.1] },
];
