/** Zuli's eyes in the three-quarter view, each a symbol of its own. All blink, except when she cries. */
import type { Point } from '../../../craft/places';
import { type Course, clip, type Key, type Layer, type Placement } from '../../../craft/symbol';
import { eye, laughingEye, left, right } from './eye';

/** Straight ahead. */
export const Eyebkink001 = eye(left);
export const Eyeblink002 = eye(right);

/** Down at what her hands do, which is a little to the viewer's left. */
export const Eyebkink0down = eye(left, { ball: { x: -0.6, y: 10.8 } });
export const Eyeblink0down = eye(right, { ball: { x: 11.6, y: 12.4 } });

/** To the viewer's right. */
export const Eyebkink0center = eye(left, { ball: { x: 12.4, y: 7 } });
export const Eyeblink0center = eye(right, { ball: { x: -3.4, y: 7.3 } });

/** Up at the idea over her head. */
export const leftEyeOnIdea = eye(left, { ball: { x: 6.4, y: 3.4 } });
export const rightEyeOnIdea = eye(right, { ball: { x: 3.6, y: 4.4 } });

/** Asleep in her mother's arms: she shows only frame 47, on which both eyes are shut. */
export const Eyebkink0centercopy = eye(left, {
  frames: 75,
  times: [44, 47, 50],
  eyeball: 'iball3_4',
  ball: [8.7, 5.2, 1.02, 1.02],
});
export const Eyeblink0centercopy = clip({
  frames: 75,
  bounds: [-24.9, -38.7, 51.4, 65.6],
  layers: [
    { part: 'EyePatch3423', at: [0.8, 0.2], on: 47 },
    { part: 'Eyebrow2', at: [3.1, -34.6, 0.988, 1], on: 47 },
  ],
});

export const leftEyeLaughing = laughingEye(left, 1.42, [-21.4, -42.5, 44.5, 57.8]);
export const rightEyeLaughing = laughingEye(right, 1.35, [-20.9, -42.5, 42.3, 58.3]);

const to = ([x, y]: Point): Key => ({ x, y });

/** Her eyes sink with the lids. */
const sinkLeft: Course = { 4: { x: 3.7, y: 8.4 }, 6: { x: 3.9, y: 8.6 }, 10: 'rest' };
const sinkRight: Course = { 4: { y: 9.7 }, 10: 'rest' };

/** Then she glances to the viewer's left and to the right, with a stop on the way there and on the way back. */
const glance = (...places: readonly [Point, Point, Point, Point, Point, Point]): Course => {
  const [a, b, c, d, e, f] = places.map(to);
  return { 16: a, 19: b, 29: c, 32: 'rest', 42: d, 46: e, 57: f, 60: 'rest' };
};

/** She waits in good spirits. */
export const Eyebkinkwatch = eye(left, {
  frames: 75,
  ball: { ...sinkLeft, ...glance([-0.4, 6.5], [-3.1, 6.2], [-0.4, 6.5], [8.1, 7.4], [11.7, 7.8], [8.1, 7.4]) },
});
export const Eyeblinkwacth1 = eye(right, {
  frames: 75,
  ball: { ...sinkRight, ...glance([9.6, 8.1], [14.4, 7.9], [9.7, 7.9], [3, 8], [-3, 8], [3, 8.1]) },
});

/** She worries, and glances less far. */
export const Eyebkinkwatchtense = eye(left, {
  frames: 75,
  brow: 'frown',
  ball: { ...sinkLeft, ...glance([0.9, 6.7], [-1.3, 6.4], [0.9, 6.6], [6.3, 7.2], [9.9, 7.6], [6.3, 7.2]) },
  bounds: [-25.8, -39.4, 52.7, 64.3],
});
export const Eyeblinkwacthtense1 = eye(right, {
  frames: 75,
  brow: 'frown',
  ball: { ...sinkRight, ...glance([9, 8.1], [11.8, 7.9], [9.1, 7.9], [3.7, 8], [-1, 8], [4.3, 8.1]) },
});

/** She sobs, and a tear hangs under each eye. */
export const Eyebkinksobbing = eye(left, {
  brow: 'frown',
  ball: sinkLeft,
  front: [{ part: 'sobingdrop', at: [3.9, 22.2] }],
  bounds: [-25.8, -39.4, 52.7, 72.7],
});
export const Eyeblinksobbing1 = eye(right, {
  brow: 'frown',
  ball: sinkRight,
  front: [{ part: 'sobingdrop', at: [4.8, 22.9] }],
  bounds: [-26.6, -42.4, 53.1, 76.4],
});

/** Tears spray from her eyes. */
const browAndSpray = (spray: Placement): Layer[] => [
  { part: 'eyedrops', at: spray },
  { part: '_35', at: [-6.2, -37.4, 0.213, 0.213, 4] },
];
export const Eye02copy = clip({
  bounds: [-57, -36.9, 83.4, 67.4],
  layers: [
    { part: '_356', at: [-25.5, -26.6, 0.39, 0.39] },
    ...browAndSpray([-15.6, 18.3, 0.774, 0.774, 0, 14.5, -165.5]),
  ],
});
export const Eye01copy = clip({
  bounds: [-56.8, -36.9, 83.1, 67.5],
  layers: [
    { part: '_357', at: [-24.9, -26, 0.382, 0.382] },
    ...browAndSpray([-15.6, 17.8, 0.774, 0.774, 0, 20.3, -159.7]),
  ],
});
