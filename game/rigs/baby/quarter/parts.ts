/** What Zuli is made of in the three-quarter view. Poses pick a frame of each sheet. */
import { clip, type GameSymbol, sheet } from '../../../craft/symbol';

/** Her face with its nose, but without hair, eyes and mouth. */
export const baby_face = clip({
  bounds: [-59.1, -63.3, 117.3, 126.6],
  layers: [
    { part: '_54', at: [-59.1, -63.3, 0.581, 0.581] },
    { part: '_55', at: [-20.1, 27, 0.402, 0.402] },
  ],
});

export const leaps34 = sheet(7, [-12.8, -9.6, 30.5, 22.5], {
  0: ['_64', [-12.8, -9.6, 0.332, 0.332]], // smiling
  1: ['_79', [-21.4, -12.4, 0.458, 0.458]], // laughing
  2: ['_77', [-12.8, -6.5, 0.208, 0.208]], // crying
  3: ['_80', [-10.8, -4.7, 0.26, 0.26]], // sad
  4: ['_341', [-10.9, -6.2, 0.336, 0.336]], // scolding, biting
  5: ['_81', [-24, -14, 0.457, 0.457]], // wide open with joy
  6: ['_340', [-10, -6.6, 0.209, 0.209]], // blowing
});

/** A bunch of hair and the band round its root. */
export const hair_bow = clip({
  bounds: [-25.6, -35.9, 50.1, 70.1],
  layers: [
    { part: '_52', at: [-24, -35.9, 0.441, 0.441] },
    { part: 'hairpin001', at: [-15.2, 5.8, 0.773, 0.773, 63.9] },
  ],
});

/** Her hair, with one bunch behind it and one in front. */
const hair = (picture: string, height: number, ...at: [x: number, y: number, scale: number]): GameSymbol => ({
  bounds: [-124.9, -96.3, 246.2, height],
  layers: [
    { part: 'hair_bow', at: [75.3, -55.5, 1.095, 1.098, 0, 116.4, -66.1, 0.3, -0.1] },
    { part: picture, at: [at[0], at[1], at[2], at[2]] },
    { part: 'hair_bow', at: [-91.7, -25.1, 1.243, 1.211, 0, -3.9, 176.7, 0.1, -0.1] },
  ],
});
export const bhair01copy = hair('_53', 178.5, -89.6, -79.1, 0.63);
export const bhair03 = hair('_116', 179.8, -91.1, -77.8, 0.627);

/** Upper arm: hanging, reaching forward, raised. The first frames show its sleeve alone. */
const skin = ['_70', [-11.8, -26, 0.525, 0.525]] as const;
const sleeve = ['_73', [-12.4, -26.4, 0.445, 0.445]] as const;
export const barm = sheet(7, [-12.4, -26.4, 24, 29.8], {
  0: sleeve,
  1: sleeve,
  2: sleeve,
  3: sleeve,
  4: [skin, sleeve],
  5: [skin, ['_72', [-12.5, -27.2, 0.438, 0.438]]],
  6: [skin, ['_71', [-12.5, -28, 0.441, 0.441]]],
});

export const bhand = sheet(5, [-11.6, -26.6, 21.2, 49.8], {
  0: ['_68', [-11.6, -26.6, 0.332, 0.332]], // far forearm
  1: ['_82', [-10.6, -25.1, 0.329, 0.329]], // far forearm, bent in
  3: ['_67', [-10.7, -25, 0.334, 0.334]], // near forearm
  4: ['_68', [-10.5, -24.9, 0.332, 0.332]], // far forearm, with a crayon
});

export const babylegL = sheet(8, [-5.4, -6.8, 30.9, 29.5], {
  3: ['_76', [-5.4, -6.8, 0.266, 0.266]], // far foot
  4: ['_75', [-5.7, -8.7, 0.355, 0.355]], // near foot
});

/** Her dress after the accident with the ketchup. */
export const Baby34Dresscopy2 = clip({
  bounds: [-35.9, -59.3, 66.4, 100.9],
  layers: [{ part: 'Baby34Dress' }, { part: '_364', at: [-30.2, -45.9, 0.42, 0.42] }],
});
