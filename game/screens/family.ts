/** The end of the story: Mom is back, and Zuli has fallen asleep in her arms. Both breathe, each at her own pace. */
import { placed } from '../../stage/course';
import { clip, type Layer, type Placement } from '../library/symbol';

interface Breathing extends Layer {
  at: Placement;
  /** How far each breath takes it from there. */
  by?: Partial<ReturnType<typeof placed>>;
}

export const momholdzuliyouwin = clip({
  frames: 24,
  bounds: [-153, -310.6, 287.4, 623.3],
  layers: breathing(11, 23, [
    { part: 'legttrr', at: [-28.6, 143.3] },
    {
      part: 'mom_hair_01',
      still: 10,
      at: [-42.3, -136.9, 0.883, 0.896, 0, -9.8, -10.5, 1.7, 87.2],
      by: { x: 0.5, kx: -1.5, ky: -1.4, ry: 0.1 },
    },
    { part: 'mh6copy2', at: [-4.8, -134.9, 1.059, 1.067, 0, 25, 26.4, -21.4, -28.9] },
    { part: 'mh7copy2', at: [-42, -76.2, 1.201, 1.052, 0, -2.5, 0.8], by: { y: -1.1, sy: 0.008 } },
    { part: 'mom_neck01', at: [-58.3, -138.8, 1, 1, -3.7, 0, 0, -14.6, 8.3], by: { y: -1.6 } },
    { part: 'bagmom', at: [-75.5, -72.7, 2.353, 2.403, 0, -7.8, 7.4], by: { y: -1.2 } },
    { part: 'mh5copy', at: [-97.5, -134.2, 1.093, 1.111, 0, -49.1, -53.3, 26.8, -28.3], by: { y: -0.6 } },
    { part: 'normalholdby04bwin', at: [42.3, -141.6, 0.662, 0.662, 10.8, 0, 0, -0.1, -0.2], by: { y: -0.6 } },
    {
      part: 'motherfacecopy2',
      at: [-45.5, -157.7, 0.883, 0.896, 0, -9.8, -10.5, 2.2, 63.7],
      by: { kx: -1.5, ky: -1.4, ry: 0.1 },
    },
    { part: 'mom_eye_01', at: [-47.1, -223.6, 0.926, 0.926, -9], by: { x: -1.7, r: -1.4 } },
    { part: 'mouthmcopy2', still: 0, at: [-39, -180.9, 0.807, 0.807, -7], by: { x: -0.6, y: -0.2, r: -1.5 } },
    { part: 'handcopy', at: [67.2, -62.8, 1.375, 1.277, 0, 37.4, 37.1, 9.5, -20.4], by: { y: -0.6 } },
    { part: 'mh1copy', still: 0, at: [-87.4, -44.9, 1.187, 0.88, 0, 86.8, 86.3, 2.1, 36.3], by: { y: -0.6 } },
    { part: 'mh2copy3', still: 0, at: [-26.2, -44.2, 1.342, 1.021, 78.9, 0, 0, -1.7, 27.8], by: { y: -0.7 } },
  ]),
});

export const normalholdby04bwin = clip({
  frames: 28,
  bounds: [-176.1, -183.5, 291.5, 419.4],
  layers: breathing(13, 27, [
    { part: 'B_leg1copy', still: 0, at: [-17.3, 93.2, 1.198, 1.173, 0, -34.5, -40.4, 23.3, -22.6] },
    { part: 'B_leg2copy', still: 0, at: [-70.1, 164.5, 1.023, 1.024, 0, -44.9, -46.3, -9.6, -28.4] },
    { part: 'babylegL', still: 3, at: [-41.3, 204.5, 1.217, 1.219, 0, -19.3, -16.1] },
    { part: 'B_leg2copy', still: 0, at: [-31.9, 158.3, 1.04, 1.042, 0, -33.4, -34.8, -9.3, -28.7] },
    { part: 'babylegL', still: 4, at: [-10.9, 204.7, 1.315, 1.315, -7.8] },
    { part: 'barm', still: 4, at: [-36.6, 30.7, 0.942, 1.228, 0, 14.9, 9.3, 0.1, -25.5], by: { x: -0.2, y: -1 } },
    { part: 'bclbodycopy', at: [14.9, 129.1, 1.191, 1.184, 0, -13.7, -176.7, -1.6, 57.1] },
    {
      part: 'Baby34Dresscopy',
      at: [1.6, 111.4, 1.56, 1.512, 0, 1.3, 0.8],
      by: { x: -0.3, y: -0.5, sx: 0.01, sy: 0.018 },
    },
    { part: 'barm', still: 4, at: [37.6, 27.5, 1.082, 1.229, 0, 12.9, -167.1, 0.1, -26.8], by: { x: -0.2, y: -1.1 } },
    { part: 'baby_face', at: [-24.1, -55.8, 1.56, 1.52, -9.7], by: { x: -1.8, y: -0.6, r: -0.9 } },
    {
      part: 'leaps34',
      still: 0,
      at: [-29.1, 10.4, 1.336, 1.173, 0, 5.7, -176.2],
      by: { x: -0.5, y: -0.6, kx: -1.1, ky: -1 },
    },
    {
      part: 'bhair01copy',
      at: [-32.8, -80.5, 1.082, 0.938, 0, -19.5, 161, 0.2, 0.1],
      by: { x: -2.3, y: -0.5, kx: -0.8, ky: -0.8 },
    },
    { part: 'bhand', still: 0, at: [-60.1, 77.4, 0.994, 0.973, 0, -29.7, -30.5, -1.9, -25.5], by: { x: -0.1, y: -1 } },
    {
      part: 'Eyeblink0centercopy',
      still: 47,
      at: [-1.3, -37.9, 1.043, 1.017, 0, -9.3, 170.7],
      by: { x: -1.5, y: -1.2, kx: -1, ky: -1 },
    },
    { part: 'bpaw', still: 0, at: [-42.8, 112.4, 1.143, 1.143, -20.4, 0, 0, -10.2, -10.9], by: { x: -0.1, y: -1.1 } },
    {
      part: 'Eyebkink0centercopy',
      still: 47,
      at: [-74.5, -21.3, 0.907, 0.967, 0, -20.3, -17.5],
      by: { x: -1.2, y: 0.2, kx: -1, ky: -0.8 },
    },
    { part: 'bhand', still: 3, at: [35.1, 82.2, 1, 1.066, 0, 45.2, -134.8, -0.1, -25.2], by: { x: -0.1, y: -1.2 } },
    { part: 'bpaw', still: 0, at: [0.7, 118.5, 1.162, 1.01, 0, 41.5, -144, -8.9, -6.8], by: { x: -0.1, y: -1.1 } },
    { part: 'zzzzzzzz', at: [92, -92, 1.5, 1.5, 4] }, // beside her head, so that none crosses her face
  ]),
});

/** In until one frame, out until another. */
function breathing(full: number, done: number, parts: readonly Breathing[]): Layer[] {
  return parts.map(({ by = {}, at, ...layer }) => {
    const rest = placed(at);
    const risen = Object.entries(by).map(([number, way]) => [number, rest[number as keyof typeof rest] + way]);
    return { ...layer, at: { 0: at, [full]: Object.fromEntries(risen), [done]: 'rest' } };
  });
}
