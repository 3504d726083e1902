/** The mother's mouth, face, left hand and legs. */
import { clip, copy, part, sheet } from '../../craft/symbol';

/** Her mouth while she holds Zuli. */
export const mouthmcopy2 = sheet(5, [-21.7, -5.2, 46.2, 21.4], {
  0: ['_96', [-21.4, -5.2, 0.528, 0.528]], // smiling
  1: ['_460', [-21.8, -5.2, 0.354, 0.354]], // happy
  4: ['_461', [-14.9, -8, 0.289, 0.289]], // talking, in turns with 0
});

/** Her mouth as she stands. */
export const mouthmcopy = sheet(7, [-22.1, -5.3, 46.4, 21.4], {
  0: ['_125', [-21.4, -5, 0.272, 0.272, -0.4]], // smiling
  1: ['_126', [-21.9, -5, 0.324, 0.324]], // talking, in turns with 0
  5: ['_120', [-22.4, -6.2, 0.466, 0.466, -1.7]], // laughing
  6: ['_462', [-14.1, -8.8, 0.243, 0.243]], // worried
});

export const motherfacecopy2 = clip({
  bounds: [-76.1, -97.6, 157.5, 167],
  layers: [
    { part: '_95', at: [-72.5, -72, 0.664, 0.664] },
    { part: '_91', at: [-76.1, -96, 0.493, 0.493] },
    { part: '_92', at: [-58.7, -89.9, 0.481, 0.481, 0.2] },
    { part: 'Symbol1v', at: [32.9, -75.5, 1, 0.774, 0, -9.9, 0, 12.6, 8.5] },
    { part: '_93', at: [-54.3, -97.6, 0.487, 0.487] },
  ],
});
export const motherfacecopy = copy(motherfacecopy2);

/** Left hand as she stands. */
export const mh2copy2 = sheet(6, [-7.4, -19.2, 21.8, 49], { 3: ['_111', [-7.4, -19.2, 0.335, 0.335]] });

/** Lower leg at the viewer's left. */
export const mom_leg_02 = part('_113', [-37.5, -98.3, 0.535, 0.535, 0, 2.2], [-45.4, -98.3, 83.3, 205.8]);

/** Both legs as she holds Zuli. */
export const legttrr = clip({
  bounds: [-52, -168.8, 109.5, 338.2],
  layers: [
    { part: 'mom_leg_04', at: [33.7, -163.2, 0.795, 0.795, 0, 0, 0, 21.7, -111.7] },
    { part: 'mom_leg_03', at: [-36, -167.4, 0.795, 0.795, 0, 0, 0, -20.6, -114] },
    { part: 'mom_leg_01', at: [22.8, -1.1, 0.795, 0.795, 0, 0, 0, 0, -100.8] },
    { part: 'mom_leg_02', at: [-13.9, -1.1, 0.795, 0.795, 0, 0, 0, -0.1, -107] },
  ],
});
