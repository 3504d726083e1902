/** Zuli's single pictures, ready to be placed. */
import { centred, hung, part, sheet } from '../craft/symbol';

/** Eyes from the front: eyeball, brows calm and worried. */
export const EyeBall = centred('_33', 0.147);
export const Eyebrow = centred('_34', 0.169);
export const Eyebro2 = centred('_35', 0.148);

/** Three-quarter view: eyeball and brow of both eyes. */
export const EyeBall2 = centred('_58', 0.279);
export const Eyebrow2 = centred('_60', 0.28);
/** The eyeball of the eyes that look up or at the clock. */
export const iball3_4 = part('_58', [-14.2, -13.2, 0.274, 0.274]);

/** A tear, and a heart that floats up when she laughs. */
export const eyedropshspe01 = part('_36', [-16.6, -10.4, 0.256, 0.256]);
export const Mc_Baloon11 = part('_25', [-63.8, -171.4, 2.818, 2.799, 0, -58.3, 107.4]);

/** A hair bunch and the band round its root, which lies upside down on both drawings of her head. */
export const hairshape01 = part('_2', [-45.7, -20.9, 0.5, 0.5]);
export const hairband3 = part('_1', [-129.1, -59.1, 0.833, 0.833]);
export const hairpin01 = part('hairband3', [-0.3, 2.8, 0.173, 0.182, 0, -178.4, -176.3], [-21.1, -9.4, 43.4, 24.4]);
export const hairpin001 = part('hairband3', [2.2, -3.3, 0.152, 0.159, 0, 171.4, 173.4], [-17.1, -15, 40.2, 23.1]);

/** The mouth on the how-to-play screen, which picks it like a drawing of her mouth sheet. */
export const Babymouth01copy = { ...centred('_467', 0.302), frames: 17 };

/** The body under the dress: from the front, on the how-to-play screen, in the three-quarter view. */
export const c_body = part('_12', [-37.8, -41.4, 0.568, 0.629]);
export const c_bodycopy2 = part('_468', [-37.8, -41.4, 0.684, 0.684]);
export const bclbodycopy = part('_74', [40, -57.6, 0.517, 0.548, 0, -13.8, -176.8]);

/** Thigh and shin of both drawings. */
export const B_leg1copy = sheet(3, [-29.3, -26.8, 49.1, 55.4], { 0: ['_8', [-29.3, -26.8, 0.481, 0.481]] });
export const B_leg2copy = sheet(2, [-19.5, -31.9, 34.8, 66.1], { 0: ['_7', [-19.5, -31.9, 0.429, 0.429]] });

/** Dresses: three-quarter view, carried by her mother, and the hem behind her legs as she sits in the crib. */
export const Baby34Dress = part('_69', [-35.9, -59.3, 0.639, 0.639]);
export const Baby34Dresscopy = part('_117', [-46.3, -59.9, 0.531, 0.531]);
export const gr_nightdress2 = part('_146', [-65.3, -26.5, 0.553, 0.553]);

/** The cape behind her, hanging and blown wide. */
export const BackCloth1 = centred('_291', 0.557);
export const BackCloth3 = centred('_293', 0.553);

/** Her shadow on the sofa and on the floor as she jumps. */
export const JumpingShadow = centred('_51', 0.581);
export const JumpingShadow2 = centred('_298', 0.527);

/** Pieces of her face that only some moods show. */
export const nose01copy = part('_23', [-8.1, -4.8, 0.3, 0.3]); // laughing
export const Symbol115 = centred('_45', 0.279); // white of the crying eye
export const Symbol109 = centred('_40', 0.318); // lid of the crying eye

/** Dresses, which hang from her chest. */
export const swimdress01 = part('_15', [-51.9, -42.8, 0.76, 0.754]); // by day
export const swimdress01copy = hung('_297', 50, 29, 0.589, 0.578); // on the sofa
export const sleepingdress02 = part('_128', [-69.3, -43.1, 0.574, 0.569]); // awake in the crib
export const sleepingdress21 = part('_139', [-76.8, -42.4, 0.634, 0.634]); // asleep
export const swimdress03 = part('_157', [-46.7, -29.2, 0.418, 0.418]); // inner skirt of the nightdress

/** The cape, its knot and both loose ends of that. */
export const Symbol46 = part('_289', [-48.4, -16.8, 0.497, 0.497]);
export const Symbol39 = part('_288', [-7.2, -5.7, 0.199, 0.199]);
export const Symbol45 = part('_290', [-6.3, -21.8, 0.402, 0.402]);
export const Symbol44 = part('_290', [5.3, -18, 0.334, 0.334, 0, 0, 180], [-5.4, -18, 10.7, 36.1]);
