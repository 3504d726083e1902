/** The page before each of the first four levels: what happens in it, and a button to begin. */
import { clip, type Layer } from '../../craft/symbol';
import { linkBar } from '../link-bar';
import { nursery } from './nursery';
import { stories } from './stories';

/** The third level plays in the kitchen. */
const [inNursery, inKitchen] = [
  [
    [0, 1],
    [3, 3],
  ],
  2,
] as const;

export const LevelInstruction = clip({
  frames: 4,
  bounds: [-33.9, -17.9, 854.2, 530.1],
  layers: [
    { part: 'welcomebg', at: [-8, -4.8, 1.02, 1.02], on: inNursery },
    ...nursery.map((layer): Layer => ({ ...layer, on: inNursery })),
    { part: 'BGUI2', at: [-16.1, -9.6, 1.04, 1.04], on: inKitchen },
    { shape: { path: 'M-33.8-17.8H820.3V512.2H-33.8Z', fill: '#000', alpha: 0.247 } },
    { part: '_465', at: [106.3, 78.1, 1.012, 0.966] },
    ...stories,
    { name: 'BtnStart', part: 'Symbol29copy', at: [753.5, 433.4] },
    ...linkBar,
  ],
});
