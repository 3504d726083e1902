/** The dustbin: its lid on, then open. */
import { clip, type Layer } from '../../craft/symbol';
import { comesToRest, goes } from './comes-to-rest';

export const dustbin = clip({
  frames: 2,
  bounds: [-33.1, -44, 79.8, 85.5],
  stops: true,
  whole: true,
  layers: [
    { part: '_51', at: [-26.4, 16.8, 0.306, 0.476] },
    { part: 'Symbol32', at: [0, 0, 1, 1, 0, 0, 0, 33.1, 41.5] },
    { part: 'lidOn', name: 'shut', at: [0, -27.8], on: 0 },
    { part: 'lidUp', name: 'open', at: [0, -27.8], on: 1 },
  ],
  scripts: { 0: goes('open', 'shut'), 1: goes('shut', 'open') },
});

/** The lid on its hinge at the viewer's right, tipped up by so many degrees. */
const tipped = (degrees: number): Layer[] => [{ part: 'Symbol31', at: [32, 0, 1, 1, degrees, 0, 0, 65, 19] }];
export const lidOn = comesToRest(
  [-33.2, -16.2, 67.2, 32.8],
  [{ part: 'Symbol31', at: [0, 0, 1, 1, 0, 0, 0, 33.2, 16.2] }],
  ...[52, 24].map(tipped),
);

/** Wide open, and so many degrees further. */
const upright = (degrees: number): Layer[] => [{ part: 'uprightLid', at: [32, 0, 1, 1, degrees, 0, 0, 32, 0] }];
export const lidUp = comesToRest([15, -64.2, 34.4, 67.8], upright(0), tipped(26), tipped(58), upright(9), upright(4));
export const uprightLid = clip({
  bounds: [15, -64.2, 34.4, 67.8],
  layers: [{ part: 'Symbol31copy', at: [15, -64.2, 1, 1, 0, -90, 90] }],
});
