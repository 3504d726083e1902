/** Bimsy's hand from the side, empty and with all that she holds. */
import { type Placement, sheet } from '../../../craft/symbol';

const hanging = ['_232', [8.4, -13.4, 0.375, 0.375, 0, -6.2, 173.8]] as const;
const gripping = ['_283', [-5, -9.8, 0.21, 0.21]] as const;
/** The ketchup bottle between her palm and her thumb. */
const ketchup = (bottle: Placement) =>
  [
    ['_366', [-7.1, -11.8, 0.188, 0.188]],
    ['_363', bottle],
    ['_367', [-7, -9.4, 0.23, 0.23]],
  ] as const;

export const friendpam = sheet(14, [-10.6, -13.4, 21.5, 24.8], {
  0: hanging,
  1: hanging, // as she dances
  2: ['_271', [-4.8, -10.8, 0.196, 0.196]], // clapping
  5: gripping,
  6: ['_345', [-7.1, -11.3, 0.259, 0.259]], // pointing
  12: ['_366', [8.7, -15.2, 0.184, 0.184, 0, -21.6, 158.4]], // at the edge of a sheet
  13: ['_366', [-6.1, -13.2, 0.184, 0.184, 22.4]], // waving

  // two chips
  3: [
    ['chip1', [9.3, 6.1, 0.188, 0.188, -70, 0, 0, 31.9, 19.9]],
    ['chip', [6.2, 7.1, 0.188, 0.188, -41.8, 0, 0, 34.5, 22.2]],
    ['_283', [-4.8, -9.7, 0.21, 0.21]],
  ],
  4: [
    ['chip1', [-3.1, 4.8, 0.188, 0.188, -57, 0, 0, 31.9, 19.9]],
    ['chip', [-6.4, 5.1, 0.188, 0.188, -28.7, 0, 0, 34.6, 22.3]],
    ['_282', [-8.6, -10.4, 0.143, 0.143]],
  ],
  // a French fry, whole and bitten off
  8: [['fries1', [8.9, 7.1, 0.149, 0.115, 0, -65.6, 106.9, 13, 123.2]], gripping],
  9: [['_369', [-4.3, -1.2, 0.112, 0.112]], gripping],
  // the ketchup, upright and squeezed out
  7: ketchup([-12.2, 32.1, 0.361, 0.295, 0, -126.2, -120.2]),
  10: ketchup([-12.6, 27.8, 0.288, 0.288, -125.3]),
  // the monster mask, whose stick she holds
  11: [
    ['Symbol56', [-12.1, 40.6, 0.271, 0.538, -159, 0, 0, 50.4, 77.2]],
    ['_232', [8.4, -12.5, 0.375, 0.375, 0, -6.2, 173.8]],
  ],
});
