/** The level-complete panel: it drops in over a scene that grows dark. */
import { pose } from '../craft/rig';
import { clip } from '../craft/symbol';
import { rest, standing } from '../rigs/baby/front/rest';

/** It waits above the stage. */
export const Levelup = clip({
  bounds: [-12, -449.8, 824, 937.1],
  layers: [
    { name: 'alphaPatch', part: 'Symbol121', at: [400, 240.1], alpha: 0 },
    { name: 'mc', part: 'Symbolmug001', at: [397.7, -489.8, 0.8, 0.8] },
  ],
});

export const Symbolmug001 = clip({
  bounds: [-219, 50, 437, 542.1],
  layers: [
    { part: 'fsdfsdf', at: [-219, 100.2, 0.899, 0.899] },
    {
      mask: 'window',
      shape: { path: 'M-182.3 325.7A182 181.5 0 1 1 181.7 325.7 182 181.5 0 1 1-182.3 325.7Z' },
    },
    { part: 'bodyBabyhappycopy', inside: 'window', at: [1.7, 381.2, 1.145, 1.145] },
    { name: 'BtnNext', part: 'Next', at: [121, 473.6] },
    { name: 'BtnReplay', part: 'Reply', at: [-1.4, 537.5] },
    { name: 'BtnHome', part: 'Home', at: [-121.6, 473.6] },
    { name: 'lockMC', part: 'MC_Lock_Next', at: [153.6, 441.9, 1.294, 1.294] },
    // On the frame, or the head of the Zuli in the scene would show between the two.
    { part: 'rtyrt', at: [-160.9, 50, 0.427, 0.427] },
  ],
});

/** The padlock on the way to the next level. */
export const MC_Lock_Next = clip({
  frames: 2,
  bounds: [-14, -17.2, 28, 34.5],
  labels: { lock: 0, unlock: 1 },
  stops: true,
  layers: [{ part: 'Symbol19copy4', on: 0 }],
});

/** Zuli laughs at the player. She only blinks. */
export const bodyBabyhappycopy = pose(rest, {
  bounds: standing,
  change: { mouth: { still: 7 }, eyes: { part: 'Babyst4happycopy' } },
});
