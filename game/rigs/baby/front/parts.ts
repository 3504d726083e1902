/** What Zuli is made of, seen from the front. Poses pick a frame of each sheet. */
import { clip, sheet } from '../../../craft/symbol';

/** Everything of the head but eyes, nose and mouth. All poses pick frame 6. */
export const Babyface1 = sheet(8, [-136, -106.8, 270.3, 217.7], {
  6: [
    ['_4', [-95.3, -90, 0.723, 0.723]],
    ['_3', [-97, -91.7, 0.664, 0.664]],
    ['hairshape01', [-99.5, -61.4, 0.916, 0.982, 0, -68.2, 114.8, -0.1, -0.3]],
    ['hairpin01', [-85.1, -53.1, 0.926, 0.933, 0, -51.4, 131.2]],
    ['hairshape01', [97.8, -61.4, 0.916, 0.982, 0, 68.2, 65.2, -0.1, -0.3]],
    ['hairpin01', [82.4, -53.9, 0.926, 0.933, 0, 51.4, 48.8]],
  ],
});

export const Babymouth01 = sheet(15, [-22.2, -12.2, 46.3, 19.4], {
  0: ['_24', [-22.2, -12.2, 0.299, 0.299]], // sad
  1: ['_5', [-29.9, -13.1, 0.418, 0.418]], // smiling
  3: ['_50', [-27.5, -12.7, 0.385, 0.385]], // talking, in turns with 1
  4: ['_19', [-23, -12.6, 0.398, 0.398]], // crying
  5: ['_439', [-23.1, -11.2, 0.201, 0.201]], // frightened
  6: ['_458', [-19.4, -11.9, 0.278, 0.278]], // calling
  7: ['_22', [-42.4, -18.4, 0.611, 0.611]], // laughing
  8: ['_141', [-19.8, -12.7, 0.425, 0.425]], // a little open
  9: ['_274', [-29.5, -13, 0.292, 0.292]], // biting
});

/** Yawning. */
export const Babymouth01copy1 = sheet(15, [-30.7, -20.9, 56.4, 45], { 0: ['_141', [-30.7, -20.9, 0.6, 0.75]] });

/** Forearm; raised when she cries. */
export const hand = sheet(7, [-12.9, -25.8, 25.4, 52.6], {
  1: ['_17', [-12.8, -27.2, 0.447, 0.447]],
  4: ['_21', [-14, -28, 0.41, 0.41]],
});

/** Upper arm at the viewer's left, with its sleeve. */
export const babyhand02copy = clip({
  bounds: [-12.8, -24.7, 28.9, 56.5],
  layers: [
    { part: '_13', at: [-12.8, -23.4, 0.336, 0.336] },
    { part: '_14', at: [-10.2, -24.7, 0.346, 0.346] },
  ],
});

/** The same arm under the cape. */
export const babyhand02copy2 = clip({
  bounds: [-12.8, -29.5, 33.1, 61.1],
  layers: [
    { part: '_13', at: [-12.8, -23.5, 0.336, 0.336] },
    { part: '_296', at: [-9.8, -29.5, 0.32, 0.32] },
  ],
});

/** Upper arm at the viewer's right. */
export const Babyhand01copy = clip({
  bounds: [-13.8, -30.4, 26.4, 61],
  layers: [
    { part: '_13', at: [12.6, -30.4, 0.328, 0.363, 0, 0.8, 176.6] },
    { part: '_16', at: [-13.8, -29.8, 0.338, 0.338] },
  ],
});

/** Both upper arms in her nightdress. */
export const babyhand02a = clip({
  bounds: [-12.8, -24.3, 27.2, 56.1],
  layers: [
    { part: '_13', at: [-12.8, -23.4, 0.336, 0.336] },
    { part: '_16', at: [14.4, -24.3, 0.348, 0.344, 0, 1, 178.8] },
  ],
});

export const Babyhand01a = clip({
  bounds: [-14.2, -30.1, 27.1, 60.7],
  layers: [
    { part: '_13', at: [12.9, -30.1, 0.328, 0.363, 0, 1.5, 177.3] },
    { part: '_16', at: [-13.4, -29.6, 0.338, 0.338] },
  ],
});

export const legfull01 = clip({
  bounds: [-43, -61.5, 80.6, 124],
  layers: [
    { part: 'B_leg1copy', still: 0, at: [1.1, -61, 1.165, 1.14, 0, -42.3, -48.2, 23.3, -22.6] },
    { part: 'B_leg2copy', still: 0, at: [-10.7, -4.6, 1.053, 1.055, 0, -8.7, -10.2, -9.4, -28.4] },
  ],
});

export const B_leg3 = sheet(5, [-23.5, -13.5, 50.7, 32.5], {
  0: ['_140', [-22.9, -13.2, 0.31, 0.31]], // lying
  1: ['_11', [-5.8, -8, 0.209, 0.209]], // standing
  2: ['_142', [-10.4, -41.9, 0.378, 0.378]], // sitting, the sole in sight
});

/** Her dress after the accident with the ketchup. */
export const swimdress01copy2 = clip({
  bounds: [-51.9, -42.8, 106.4, 156.9],
  layers: [{ part: 'swimdress01' }, { part: '_364', at: [-26, -14, 0.5, 0.5] }],
});
