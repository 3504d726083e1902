/** The end of the story: Mom is back, and Zuli has fallen asleep in her arms. Both breathe, each at her own pace. */
import { pose, type Rig } from '../craft/rig';
import { held, holding, rocking } from '../rigs/mother/holding';

/** Her bag still hangs from her arm. */
const { legs, hair, rightArm, dress, neck, ...others } = holding;
const withBag = {
  ...{ legs, hair, rightArm, dress, neck },
  bag: { part: 'bagmom', at: [-75.5, -72.7, 2.353, 2.403, 0, -7.8, 7.4] },
  ...others,
} satisfies Rig;

export const momholdzuliyouwin = pose(withBag, {
  frames: 24,
  bounds: [-153, -310.6, 287.4, 623.3],
  change: { zuli: { part: 'normalholdby04bwin' } },
  beat: [11, 23],
  peak: { ...rocking, bag: { y: -73.9 } },
});

export const normalholdby04bwin = pose(held, {
  frames: 28,
  bounds: [-176.1, -183.5, 291.5, 419.4],
  change: {
    hair: { part: 'bhair01copy' },
    rightEye: { part: 'Eyeblink0centercopy', still: 47 },
    leftEye: { part: 'Eyebkink0centercopy', still: 47 },
    // Beside her head, so that none crosses her face
    letters: { at: [92, -92, 1.5, 1.5, 4] },
  },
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
