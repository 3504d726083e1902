/** What the nursery alone has: a sheet of paper and the mother's bag, both to be taken, and the drawer table. */
import { clip, type Layer } from '../../library/symbol';

/** Takes taps wherever the thing lies or has lain. */
const room = (path: string): Layer => ({ shape: { path, fill: '#000', alpha: 0.004 } });

export const Symbol25 = clip({
  frames: 2,
  bounds: [-2.4, -18.6, 61.3, 108.4],
  stops: true,
  whole: true,
  layers: [
    { part: '_149', at: [-1.9, -18.6, 0.621, 0.578, 0, 0, 8.9], on: 0 },
    room('M-2.3-1.7 54-8.1 58.9 74.4 2.8 80.9Z'),
  ],
});

export const bag = clip({
  frames: 2,
  bounds: [-24.2, -29, 50.6, 57.6],
  stops: true,
  whole: true,
  layers: [{ part: '_127', at: [-24.2, -28.3, 0.346, 0.346], on: 0 }, room('M-23.6-28.9H26.3V28H-23.6Z')],
});

/** Shut, and open with the storybook in the drawer. */
export const table_stp1 = clip({
  frames: 3,
  bounds: [-76.9, -87.3, 154.1, 173.6],
  stops: true,
  whole: true,
  layers: [{ part: 'table', still: { 0: 0, 2: 2 } }],
});
