/** Zuli in her cape, as she greets on the title and peeps round the instructions. */
import { pose, type Rig } from '../craft/rig';
import { caped } from '../rigs/baby/front/joints';
import { lowerBody, standing } from '../rigs/baby/front/rest';

const hero = {
  ...caped,
  collar: { ...caped.collar, part: 'Symbol46copy3', synched: 0, at: [-2.3, 21, 1, 0.941, 0, 0, 1.2, -0.1, -17.2] },
} satisfies Rig;
const tied = ['collar', 'rightTie', 'leftTie', 'knot'] as const;

/** She sways, waves and laughs. */
export const bodyBabysomemove1wel = pose(hero, {
  bounds: standing,
  order: [
    ...['cape', ...lowerBody, 'leftArm', 'rightArm', 'dress', ...tied, 'head', 'mouth', 'eyes'],
    ...['rightForearm', 'rightHand', 'leftForearm', 'leftHand'],
  ],
  change: {
    leftArm: { part: 'babyhand02copy2', at: [-31.4, 47.2, 0.999, 0.999, 0, 125.9, -49.8, 9.8, -27.9] },
    leftForearm: { at: [-80.7, 34.6, 1, 1, 0, 170, -10, -0.1, -26.7] },
    leftHand: { still: 14, at: [-81.9, -12.4, 1, 1, 136.8, 0, 0, 6.2, -14.3] },
    mouth: { still: { 0: 1, 12: 7, 24: 1 } },
  },
  beat: [12, 24],
  peak: {
    // No wider than her wrist
    leftHand: { x: -90.8, y: -22.6, r: 108.6, sx: 1.08, sy: 1.23 },
    leftForearm: { x: -65.6, y: 13.5, kx: 136.7, ky: -43.3 },
    rightHand: { x: 67.4, y: 119, r: -15.3 },
    rightForearm: { x: 57.1, sy: 1.12, kx: -18.7, ky: 161.3 },
    eyes: { x: 16.6, y: -58.5, r: 7.2 },
    mouth: { x: 3.9, y: -7.1, r: 7.2 },
    head: { x: 15.5, y: -83.5, r: 7.2 },
    knot: { x: 2.9, y: 47, r: 2.5, sx: 1.03 },
    leftTie: { x: -0.1, y: 46.7, r: 2.5, sx: 1.03, sy: 0.92 },
    rightTie: { x: 4.8, y: 46.8, r: 0, kx: -2.6, ky: -2.3, sx: 1.03 },
    collar: { x: 2.9, y: 19, r: 2.5, ky: 0, sx: 1.03 },
    dress: { x: 3.3, y: 61.5, r: 2.5, sx: 1.02 },
    rightArm: { x: 41.5, y: 32.6, kx: -10.4, ky: -7.2 },
    leftArm: { x: -29.7, y: 38.1, kx: 139.4, ky: -36.3 },
    body: { x: -1.5, y: 38.5, sx: 1.22, sy: 1.06, kx: 1.7, ky: 2.5 },
  },
});

/** She stands behind the panel of the instructions, which is a layer of hers: her head and cape lie over it. */
export const bodyBabyinstruction = pose(hero, {
  bounds: [-122.8, -448.9, 1327.8, 713.5],
  order: [
    ...['shadow', 'cape', 'leftLeg', 'leftFoot', 'rightLeg', 'rightFoot', 'leftArm', 'rightArm', 'body', 'dress'],
    ...['leftForearm', 'rightForearm', 'rightHand', 'leftHand', ...tied, 'panel', 'head', 'mouth', 'eyes'],
  ],
  change: {
    shadow: { part: '_51', at: [-72.5, 208.7, 0.581, 0.894] },
    cape: { at: { x: 7.8, y: 23.7 } },
    leftLeg: { at: [-18.7, 162.4] },
    leftFoot: { at: [-30.5, 207.5, 1.254, 1.254, 18.1] },
    rightLeg: { at: [37.3, 162.4, 1, 1.001, 0, 1.4, -175.8] },
    rightFoot: { at: [48, 207.1, 1.255, 1.255, 0, -16.7, 163.3] },
    leftArm: { at: [-26.4, 26, 0.999, 1.078, 0, 18.1, 13.8, 9.7, -27.9] },
    rightArm: { at: [44.2, 32.2, 0.998, 1.032, 0, -21.6, -18.3, -8, -25.9] },
    body: { part: 'c_bodycopy2', at: { x: 3.4, y: 37.1 } },
    dress: { at: [6.1, 60.6, 0.99, 0.99, 0, -0.3] },
    leftForearm: { at: [-55.5, 71.8, 1, 1, 6.8, 0, 0, 0.1, -26.7] },
    rightForearm: { at: [67.8, 78.6, 0.933, 0.962, 0, -125, -131, 0, -26.8] },
    rightHand: { still: 3, at: [99.2, 50.2, 1, 1, -162.3, 0, 0, 6.3, -14.3] },
    leftHand: { at: [-52.8, 119.6, 1, 1, 0, 0.3, -179.7, 6.2, -14.3] },
    collar: { at: { x: 6.2, y: 16.7 } },
    rightTie: { at: { x: 9.3, y: 45.4 } },
    leftTie: { at: { x: 4.5, y: 45.5 } },
    knot: { at: { x: 7.4, y: 45.6 } },
    panel: { part: '_465', at: [62, -448.9, 1.937, 1.834] },
    head: { at: { x: 8.5, y: -85.8 } },
    mouth: { part: 'Babymouth01copy', still: 7, at: { x: 6.6, y: -8.5 } },
    eyes: { at: { x: 12.8, y: -61.1 } },
  },
});
