/** The mother's hair, neck, legs and eyebrows, ready to be placed. */
import { centred, clip, hung, part } from './symbol';

/** Hair. Its frames are all alike; poses pick the eleventh. */
export const mom_hair_01 = clip({ ...centred('_94', 0.691), frames: 16 });
export const mom_neck01 = hung('_97', 60, 55, 0.334);
export const Symbol1v = part('_90', [1, -6.5, 0.556, 0.556, 0.3]); // lock of hair beside her cheek

export const mom_leg_01 = hung('_113', 48, 49, 0.543, 0.507, 0, 2.2); // lower leg
export const mom_leg_03 = centred('_114', 0.661); // thigh
export const mom_leg_04 = part('_114', [36.9, -114, 0.651, 0.661, 0, 2.1, -177], [-51.7, -118.2, 88.6, 236]); // the other

export const MomEyebrow = centred('_98', 0.369);
export const MomEyebrow2 = centred('_463', 0.212); // sad

/** A faint dot on her dress. */
export const Tween14 = clip({
  bounds: [-1, -1.1, 2.1, 2.3],
  layers: [{ shape: { path: 'M-.5-.6 .6.7', stroke: '#000099', width: 1, alpha: 0.4 } }],
});
