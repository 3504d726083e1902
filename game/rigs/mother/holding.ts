/** The mother holds Zuli, who has fallen asleep in her arms. Left and right are the viewer's. */
import { skeleton } from '../../craft/bones';
import { type Difference, pose, type Rig } from '../../craft/rig';
import { copy, type Layer } from '../../craft/symbol';

/** Zuli in the three-quarter view, without a blink. */
export const held = {
  leftThigh: { part: 'B_leg1copy', still: 0, at: [-17.3, 93.2, 1.198, 1.173, 0, -34.5, -40.4, 23.3, -22.6] },
  leftShin: { part: 'B_leg2copy', still: 0, at: [-70.1, 164.5, 1.023, 1.024, 0, -44.9, -46.3, -9.6, -28.4] },
  leftFoot: { part: 'B_leg3', still: 0, at: [-40, 209, 0.86, 0.86, -34] },
  rightShin: { part: 'B_leg2copy', still: 0, at: [-31.9, 158.3, 1.04, 1.042, 0, -33.4, -34.8, -9.3, -28.7] },
  rightFoot: { part: 'B_leg3', still: 0, at: [-9, 210.5, 0.9, 0.9, -30] },
  leftArm: { part: 'barm', still: 4, at: [-36.6, 30.7, 0.942, 1.228, 0, 14.9, 9.3, 0.1, -25.5] },
  body: { part: 'bclbodycopy', at: [14.9, 129.1, 1.191, 1.184, 0, -13.7, -176.7, -1.6, 57.1] },
  dress: { part: 'Baby34Dresscopy', at: [1.6, 111.4, 1.56, 1.512, 0, 1.3, 0.8] },
  rightArm: { part: 'barm', still: 4, at: [37.6, 27.5, 1.082, 1.229, 0, 12.9, -167.1, 0.1, -26.8] },
  face: { part: 'baby_face', at: [-24.1, -55.8, 1.56, 1.52, -9.7] },
  mouth: { part: 'leaps34', still: 0, at: [-29.1, 10.4, 1.336, 1.173, 0, 5.7, -176.2] },
  hair: { part: 'bhair03', at: [-32.8, -80.5, 1.082, 0.938, 0, -19.5, 161, 0.2, 0.1] },
  leftForearm: { part: 'bhand', still: 0, at: [-60.1, 77.4, 0.994, 0.973, 0, -29.7, -30.5, -1.9, -25.5] },
  rightEye: { part: 'Eyeblink002', still: 8, at: [-1.3, -37.9, 1.043, 1.017, 0, -9.3, 170.7] },
  leftHand: { part: 'bpaw', still: 0, at: [-42.8, 112.4, 1.143, 1.143, -20.4, 0, 0, -10.2, -10.9] },
  leftEye: { part: 'Eyebkink001', still: 8, at: [-74.5, -21.3, 0.907, 0.967, 0, -20.3, -17.5] },
  rightForearm: { part: 'bhand', still: 3, at: [35.1, 82.2, 1, 1.066, 0, 45.2, -134.8, -0.1, -25.2] },
  rightHand: { part: 'bpaw', still: 0, at: [0.7, 118.5, 1.162, 1.01, 0, 41.5, -144, -8.9, -6.8] },
  letters: { part: 'zzzzzzzz', at: [130, -62, 2.2, 2.2, 0, 0, 180] },
} satisfies Rig;

export const normalholdbymom = pose(held, { bounds: [-176.2, -183.6, 325, 419.5], whole: true });
/** As the player carries her to the crib, and from it to her mother. */
export const normalholdbymomcopy = copy(normalholdbymom);
export const normalholdbymomcopy2 = copy(normalholdbymom);

export const holding = {
  legs: { part: 'legttrr', at: [-28.6, 143.3] },
  hair: { part: 'mom_hair_01', still: 10, at: [-42.3, -136.9, 0.883, 0.896, 0, -9.8, -10.5, 1.7, 87.2] },
  rightArm: { part: 'mh6copy2', at: [-4.8, -134.9, 1.059, 1.067, 0, 25, 26.4, -21.4, -28.9] },
  dress: { part: 'mh7copy2', at: [-42, -76.2, 1.201, 1.052, 0, -2.5, 0.8] },
  neck: { part: 'mom_neck01', at: [-58.3, -138.8, 1, 1, -3.7, 0, 0, -14.6, 8.3] },
  leftArm: { part: 'mh5copy', at: [-97.5, -134.2, 1.093, 1.111, 0, -49.1, -53.3, 26.8, -28.3] },
  zuli: { part: 'normalholdbymom', at: [42.3, -141.6, 0.662, 0.662, 10.8, 0, 0, -0.1, -0.2] },
  rightHand: { part: 'handcopy', at: [67.2, -62.8, 1.375, 1.277, 0, 37.4, 37.1, 9.5, -20.4] },
  leftForearm: { part: 'mh1copy', still: 0, at: [-87.4, -44.9, 1.187, 0.88, 0, 86.8, 86.3, 2.1, 36.3] },
  leftHand: { part: 'mh2copy3', still: 0, at: [-26.2, -44.2, 1.342, 1.021, 78.9, 0, 0, -1.7, 27.8] },
  face: { part: 'motherfacecopy2', at: [-45.5, -157.7, 0.883, 0.896, 0, -9.8, -10.5, 2.2, 63.7] },
  eyes: { part: 'mom_eye_01', at: [-47.1, -223.6, 0.926, 0.926, -9] },
  mouth: { part: 'mouthmcopy2', still: 0, at: [-39, -180.9, 0.807, 0.807, -7] },
} satisfies Rig;

/** She has come home: her bag still hangs from her arm. */
const { legs, hair, rightArm, dress, neck, ...others } = holding;
const holdingWithBag = {
  ...{ legs, hair, rightArm, dress, neck },
  bag: { part: 'bagmom', at: [-75.5, -72.7, 2.353, 2.403, 0, -7.8, 7.4] },
  ...others,
} satisfies Rig;

const arms = ['rightArm', 'rightHand', 'leftArm', 'leftForearm', 'leftHand'] as const;
const joints = {
  body: { joint: [-40, 90], parts: ['dress', 'neck', 'zuli', ...arms] },
  head: { joint: [-50, -150], parts: ['hair', 'face', 'eyes', 'mouth'], on: 'body' },
} as const;

/** She rocks Zuli slowly from side to side, and leans her head on her. */
export const rocking = [
  [0, {}],
  [23, { body: { r: 1.6, y: -2 }, head: 1 }],
  [46, { head: -2 }],
  [69, { body: { r: -1.6, y: -2 }, head: 2 }],
  [92, {}],
] as const;

const rocksWithoutBag = skeleton(holding, joints);
export const momholdzuli = rocksWithoutBag({ bounds: [-152.9, -311.5, 303.6, 624.2], beats: rocking });

const rocks = skeleton(holdingWithBag, { ...joints, bag: { joint: [-60, -130], parts: ['bag'], on: 'body' } });
type Act = Parameters<typeof rocks>[0];
export const rocksWithBag = ({ change = {}, ...clip }: Omit<Act, 'beats'> & Partial<Pick<Act, 'beats'>>) =>
  rocks({ beats: rocking, ...clip, frames: 24, change: { ...change, mouth: speaking(change.mouth) } });

/** While she rocks, the clip begins anew every 23 frames, and so do her lips. */
function speaking(mouth: Partial<Layer> = {}): Partial<Layer> {
  const { still } = mouth;
  if (typeof still !== 'object') return mouth;
  const passes = [0, 23, 46, 69, 92].map((start) =>
    Object.entries(still).map(([frame, lips]) => [start + Number(frame), lips]),
  );
  return { ...mouth, still: Object.fromEntries(passes.flat()) };
}

/** Zuli breathes in her sleep, and her head sinks a little deeper into the arm. */
export const breathesInArms = (clip: Pick<Difference, 'bounds' | 'change'>) =>
  pose(held, {
    ...clip,
    beat: [13, 27],
    peak: {
      dress: { x: 1.3, y: 110.9, sx: 1.57, sy: 1.53 },
      face: { x: -25.9, y: -56.4, r: -10.6 },
      mouth: { x: -29.6, y: 9.8, kx: 4.6, ky: -177.2 },
      hair: { x: -35.1, y: -81, kx: -20.3, ky: 160.2 },
      leftEye: { x: -75.7, y: -21.1, kx: -21.3, ky: -18.3 },
      rightEye: { x: -2.8, y: -39.1, kx: -10.3, ky: 169.7 },
      leftArm: { x: -36.8, y: 29.7 },
      leftForearm: { x: -60.2, y: 76.4 },
      leftHand: { x: -42.9, y: 111.3 },
      rightArm: { x: 37.4, y: 26.4 },
      rightForearm: { x: 35, y: 81 },
      rightHand: { x: 0.6, y: 117.4 },
    },
  });
