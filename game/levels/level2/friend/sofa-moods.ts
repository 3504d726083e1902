/** Bimsy's moods while she waits on the sofa, first without and then with the sheet that she wears as a cape. */
import { pose } from '../../../craft/rig';
import { caped, head, rest, standing } from '../../../rigs/friend/front/rest';

const breath = {
  ...head(-1.2, 0.7, -16.2),
  dress: { sx: 1.01, y: 17.3 },
  leftArm: { y: -12.6 },
  rightArm: { y: -13.2 },
  leftForearm: { r: -0.9, y: 6.9 },
  rightForearm: { r: 0.7, y: 6.4 },
  leftHand: { r: -3.4, x: -56.4, y: 45.8 },
  rightHand: { r: 3.9, x: 58.2, y: 45.1 },
};
const calm = { frames: 25, bounds: standing, beat: [12, 24], peak: breath };
export const bimsyfrontnormal = pose(rest, calm);
export const bimsyfrontWatch = pose(rest, { ...calm, change: { eyes: { part: 'bimsyeyeWatch' } } });
export const bimsyfrontnormallookcrib = pose(rest, { ...calm, change: { eyes: { part: 'bimsyeyelookdown' } } });

const tense = { ...calm, change: { eyes: { part: 'bimsyeyetense' }, lips: { still: 2 } } };
export const bimsyfrontTense = pose(rest, tense);

const sobbing = {
  frames: 20,
  bounds: standing,
  change: { eyes: { part: 'bimsyeyeSobbing' }, lips: { still: 2 } },
  beat: [9, 19],
  peak: {
    ...head(-3, 0.7, -16.1),
    lips: { r: -3, sx: 1.03, sy: 0.85, x: -0.4, y: -34.6 },
    dress: { sx: 1.02, sy: 1.01, y: 16.8 },
    leftArm: { y: -13.3 },
    rightArm: { y: -13.9 },
    leftForearm: { r: -0.9, y: 6.2 },
    rightForearm: { r: 0.7, y: 5.7 },
    leftHand: { r: -3.4, x: -56.4, y: 45.1 },
    rightHand: { r: 3.9, x: 58.2, y: 44.4 },
  },
};
export const bimsyfrontSobbing = pose(rest, sobbing);

/** She laughs and throws her head to the other side. */
export const bimsyfrontHappy = pose(rest, {
  frames: 13,
  bounds: standing,
  beat: [6, 12],
  peak: {
    ...head(5, 0.6, -16.2),
    dress: { sy: 1.01, y: 16.9 },
    leftArm: { r: 1.2, y: -13.2 },
    rightArm: { r: -1.2, y: -13.8 },
    leftForearm: { r: 1.2, x: -39.5, y: 6 },
    rightForearm: { r: -1.2, x: 41.1, y: 5.5 },
    leftHand: { r: 1.2, x: -58.2, y: 44.3 },
    rightHand: { r: -1.2, x: 59.9, y: 44.9 },
  },
});

/** Her hands meet before her chest. */
const { leftForearm, rightForearm, leftHand, rightHand, ...others } = rest;
export const bimsyfrontclap = pose(
  { ...others, leftForearm, rightForearm, leftHand, rightHand },
  {
    frames: 12,
    bounds: standing,
    change: {
      leftArm: { still: 1 },
      rightArm: { still: 1, at: { r: -1.7 } },
      leftForearm: { still: 1, at: [-38.3, 24.7, 1, 1, 0, -165, 15, -3.5, -20.2] },
      rightForearm: { still: 1, at: [42.4, 26.7, 1, 1, 149, 0, 0, -3.5, -20.2] },
      leftHand: { still: 1, at: [-22.1, -11.7, 1, 1, -179, 0, 0, 7.5, -9.1] },
      rightHand: { still: 2, at: [16.8, -2.7, 1, 1.006, 0, 172.7, -13.4, 7.3, -9.1] },
    },
    beat: [5, 11],
    peak: {
      ...head(-4.2, 0.6, -16.9),
      dress: { sy: 1.01, y: 16.7 },
      leftArm: { r: -2, y: -13.3 },
      rightArm: { r: 1.2, y: -13.8 },
      leftForearm: { sy: 1.02, kx: -139.8, ky: 39, x: -39.1, y: 23.6 },
      rightForearm: { r: 139.2, x: 42.7, y: 25.6 },
      leftHand: { r: -126.8, x: -8.5, y: -2.7 },
      rightHand: { kx: 157.2, ky: -22.8, x: 12.5, y: 0.8 },
    },
  },
);

/** The sheet rises and sinks with her breath. */
const clothes = (sobbing = 0) => ({
  knot: { sx: 1.02, sy: 1.02, y: 2.4 - sobbing },
  leftTie: { sx: 1.26, sy: 1.85, y: 2.6 - sobbing },
  rightTie: { sx: 1.27, sy: 1.59, r: 4.1, x: 2.8, y: 2.8 - 0.8 * sobbing },
  collar: { sx: 1.02, sy: 1.15, y: -17.7 - sobbing },
});
export const bimsyfrontnormalapron = pose(caped, { ...calm, peak: { ...calm.peak, ...clothes() } });
export const bimsyfrontTenseapron = pose(caped, { ...tense, peak: { ...tense.peak, ...clothes() } });
export const bimsyfrontSobbingapron = pose(caped, { ...sobbing, peak: { ...sobbing.peak, ...clothes(0.5) } });
