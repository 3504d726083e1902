/** Bimsy in her cape, as she waves on the title and stands beside the instructions. */
import { pose, type Rig } from '../craft/rig';
import { type Course, clip, type Key } from '../craft/symbol';

export const bimsydress = clip({
  bounds: [-42.2, -46.8, 86.3, 111.5],
  layers: [
    { part: '_228', at: [-22.6, -46.8, 0.574, 0.576, 10.7] },
    { part: '_306', at: [-42.2, -33.7, 0.505, 0.505] },
    { part: 'Symbol1', at: [-20.9, 36.4, 1, 1, 0, 0, 180] },
    { part: 'Symbol1', at: [23.5, 36.4] },
  ],
});

const rest = {
  shadow: { part: '_51', at: [-26.2, 113.4, 0.356, 0.449] },
  cape: { part: 'apron6', still: 0, at: [1.2, -8.7, 1, 0.972, 0, 0, 0, 0, -61.1] },
  rightThigh: { part: 'bimsyleg2', at: [31.7, 60.4, 1, 1, 0, 0, 0, 13, -18.2] },
  leftThigh: { part: 'bimsyleg2', at: [-27.9, 60.8, 1, 1, 0, 0, 180, 12.4, -17.8] },
  leftLeg: { part: 'bimsyleg', still: 0, at: [-26.1, 87, 1, 1, 0, 0, 180, 9.8, -21.2] },
  rightLeg: { part: 'bimsyleg', still: 0, at: [29.4, 87.6, 1, 1, 0, 0, 0, 9.8, -20.6] },
  nappy: { part: 'bimsynappy', at: [1.7, 54.8] },
  hair: { part: 'bimsyhair', at: [0, -71.3] },
  leftArm: { part: 'bimsyarm01', still: 0, at: [-26.5, -12, 1, 1, 0, 0, 180, -3.8, -14.1] },
  leftForearm: { part: 'bimsyhand', still: 0, at: [-39.1, 7.5, 1, 1, 0, 0, 180, -3.5, -20.2] },
  leftHand: { part: 'bimsyplam', still: 0, at: [-57.1, 46.1, 1, 1, 0, 0, 180, 7.5, -9.1] },
  rightArm: { part: 'bimsyarm01copy2', still: 0, at: [23.3, -8.9, 1, 1, -51.6, 0, 0, -3.7, -14.1] },
  dress: { part: 'bimsydress', at: [0.4, 17.5] },
  collar: { part: 'apron5', at: [1.2, -17.3, 1, 1.131, 0, 0, 0, 1.2, -10.2] },
  rightTie: { part: 'apron2', at: [2.7, 2.8, 1.25, 1.559, 4.2, 0, 0, -2.5, -8.8] },
  leftTie: { part: 'apron1', at: [0.5, 2.7, 1.235, 1.812, 0, 0, 0, 1.3, -8.6] },
  knot: { part: 'apron3', at: [1.1, 2.5] },
  head: { part: 'bimsyhead', at: [0.6, -15, 1, 1, 0, 0, 0, 0, 52.4] },
  lips: { part: 'bimsylips', still: 0, at: [0.9, -32.9] },
  eyes: { part: 'bimsyeye', at: [1.2, -63.8] },
  rightForearm: { part: 'bimsyhand', still: 2, at: [51.9, 3.2, 1, 1, 0, -174.5, 5.5, -3.5, -20.2] },
  rightHand: { part: 'bimsyplam', still: 3, at: [71.6, -29.7, 1, 1, 0, -150.3, 29.7, 7.5, -9.1] },
} satisfies Rig;

/** She dips, rises into a wave, holds it and comes back. What names no wave is at rest again by then. */
const moves = (dip: Key, wave?: Key): { at: Course } => ({
  at: wave ? { 7: dip, 16: wave, 25: {}, 32: 'rest' } : { 7: dip, 16: 'rest' },
});

const collar = moves({ y: -15.1, sx: 1.02, sy: 1.15 });

export const bimsyfrontsomezxzxz = pose(rest, {
  frames: 33,
  bounds: [-100.5, -165.6, 209.4, 301.5],
  order: Object.keys(rest).flatMap((name) => (name === 'collar' ? ['collar', 'flutteringCollar'] : name)),
  change: {
    hair: moves({ x: -1.1, y: -65.5, r: -1.2 }, { x: 5, y: -70.9, r: 5.7 }),
    head: moves({ x: 0.7, y: -9.2, r: -1.2 }, { x: 0, y: -14.9, r: 5.7 }),
    lips: moves({ x: 0.6, y: -27.1, r: -1.2 }, { x: 2, y: -32.6, r: 5.7 }),
    eyes: moves({ x: 0.2, y: -58, r: -1.2 }, { x: 5.4, y: -63.4, r: 5.7 }),

    leftArm: moves({ y: -9.2, sy: 0.97 }),
    leftForearm: moves(
      { x: -39, y: 9, sy: 0.97, kx: 7.8, ky: 187.8 },
      { x: -39.5, y: 7.1, sy: 1, kx: -6.7, ky: 173.3 },
    ),
    leftHand: moves(
      { x: -61.8, y: 43.7, sy: 0.97, kx: 5.2, ky: 185.4 },
      { x: -52.9, y: 47.6, sy: 1, kx: -6.7, ky: 173.3 },
    ),
    rightArm: moves({ x: 22.3, y: -6.2 }, { x: 19.3, y: -8.8, r: -74.3 }),
    rightForearm: moves({ x: 50.9, y: 5.9 }, { x: 48.7, y: -7.5, sy: 1.12, kx: -160.1, ky: 21.2 }),
    rightHand: moves({ x: 70.6, y: -27 }, { x: 77.1, y: -38.2, sx: 1.03, sy: 1.1, kx: -138.1, ky: 47.7 }),

    dress: moves({ x: 0.9, y: 19.8, sx: 1.01, sy: 0.98 }, { x: 0.9, y: 17.5, sx: 1, sy: 1 }),
    knot: moves({ y: 5, sx: 1.02, sy: 1.02 }),
    leftTie: moves({ y: 5.4, sx: 1.26, sy: 1.8 }),
    rightTie: moves({ x: 2.8, y: 5.7, sx: 1.27, sy: 1.55, r: 0, kx: 4.2, ky: 3.9 }),
    // The wind of her wave lifts the collar and lets it go.
    collar: {
      ...collar,
      on: [
        [0, 6],
        [32, 32],
      ],
    },
    flutteringCollar: {
      part: 'apron5copy',
      at: { 0: rest.collar.at, ...collar.at },
      on: [7, 31],
      play: { 7: { synched: 0 }, 16: { still: 9 }, 25: { synched: 9 } },
    },
  },
});

/** She holds her hand up. */
export const bimsyfrontsomezxzxzcopy = pose(rest, {
  frames: 1,
  bounds: [-100.5, -165.6, 209.4, 305.2],
  change: { dress: { at: { x: 0.9 } }, shadow: { at: [-41.8, 117.8, 0.385, 0.435] } },
});
