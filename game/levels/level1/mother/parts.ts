/** The mother's mouth and hand as she stands. */
import { sheet } from '../../../library/symbol';

export const mouthmcopy = sheet(7, [-22.1, -5.3, 46.4, 21.4], {
  0: ['_125', [-21.4, -5, 0.272, 0.272, -0.4]], // smiling
  1: ['_126', [-21.9, -5, 0.324, 0.324]], // talking, in turns with 0
  5: ['_120', [-22.4, -6.2, 0.466, 0.466, -1.7]], // laughing
  6: ['_462', [-14.1, -8.8, 0.243, 0.243]], // worried
});

/** Left hand. */
export const mh2copy2 = sheet(6, [-7.4, -19.2, 21.8, 49], { 3: ['_111', [-7.4, -19.2, 0.335, 0.335]] });
