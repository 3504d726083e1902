/** What lies over a scene: the veil behind the level-complete panel and the box of the captions. */
import { clip, part } from './symbol';

/** Covers the stage with some room to spare. */
export const Symbol121 = clip({
  bounds: [-412, -247.2, 824, 494.4],
  layers: [{ shape: { path: 'M-412-247.2H412V247.2H-412Z', fill: '#000000' } }],
});

export const textbox = part('_263', [-100.9, -59.4, 0.56, 0.633], [-100.9, -59.4, 200.6, 107]);
