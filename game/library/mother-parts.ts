/** The mother's single pictures, ready to be placed. */
import { centred, clip, hung, part, sheet } from '../craft/symbol';

/** Eyeball, and brows, calm and sad. */
export const EyeBallMom = centred('_103', 0.229);
export const MomEyebrow = centred('_98', 0.369);
export const MomEyebrow2 = centred('_463', 0.212);

/** Body and dress. */
export const mh7copy2 = part('_104', [-88.8, -93.1, 0.829, 0.831]);

/** Right arm: upper arm, forearm, and the hand as she stands and as she holds the baby. */
export const mh6copy2 = centred('_112', 0.456);
export const mh1 = sheet(2, [-11.8, -40.3, 23.6, 80.6], { 0: ['_121', [-11.8, -40.3, 0.38, 0.38]] });
export const hand_1 = sheet(6, [-12, -22.3, 23.9, 44.5], { 0: ['_124', [-12, -22.3, 0.42, 0.42]] });
export const handcopy = part('_115', [-32.5, -5.3, 0.365, 0.365, -38.4]);

/** Left arm: upper arm as she stands and as she holds the baby, forearm, and the hand under the baby. */
export const mh5 = sheet(2, [-31.2, -31.8, 62.3, 63.6], { 0: ['_123', [-31.2, -31.8, 0.424, 0.424]] });
export const mh5copy = centred('_108', 0.454);
export const mh1copy = sheet(2, [-12.4, -40, 24.8, 80], { 0: ['_109', [-12.4, -40, 0.552, 0.552]] });
export const mh2copy3 = { ...part('_111', [-7.2, -19.1, 0.335, 0.335]), frames: 6 };

export const bagmom = part('_127', [-24.2, -28.3, 0.346, 0.346]);

/** Hair. Its frames are all alike; poses pick the eleventh. */
export const mom_hair_01 = clip({ ...centred('_94', 0.691), frames: 16 });
export const mom_neck01 = hung('_97', 60, 55, 0.334);
export const Symbol1v = part('_90', [1, -6.5, 0.556, 0.556, 0.3]); // lock of hair beside her cheek

export const mom_leg_01 = part('_113', [-32.9, -94.7, 0.543, 0.507, 0, 2.2]); // lower leg
export const mom_leg_03 = part('_114', [-40.8, -115.7, 0.661, 0.661]); // thigh
export const mom_leg_04 = part('_114', [36.9, -114, 0.651, 0.661, 0, 2.1, -177], [-51.7, -118.2, 88.6, 236]); // the other
