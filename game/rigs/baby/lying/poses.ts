/** Zuli in her crib: asleep, and awake while she waits for somebody to come. */
import type { Gesture } from '../../../craft/gestures';
import { pose } from '../../../craft/rig';
import { breath, lies, sleeps } from './joints';
import { awake, head, lying } from './rest';

const { leftForearm, leftHand, rightForearm, rightHand } = awake;

/** Her fists at her eyes. Her elbows lie beside her. */
const rubbing: Gesture = {
  hanging: { leftForearm, leftHand, rightForearm, rightHand },
  change: {
    leftArm: { at: [-18, 75, 0.771, 0.73, 0, 48, 43.7, 9.7, -27.8] },
    rightArm: { at: [33, 79, 0.77, 0.73, 0, -48.6, -45.3, -8, -25.9] },
    leftForearm: { at: [-48, 101, 0.772, 0.93, 207, 0, 0, -0.2, -26.7] },
    rightForearm: { at: [64, 101, 0.772, 0.93, -207, 0, 180, 0, -26.8] },
    leftHand: { still: 3, at: [-32, 60, 0.772, 0.772, 0, 205, 25, 6, -14.1] },
    rightHand: { still: 3, at: [48, 60, 0.772, 0.772, -205, 0, 0, 6, -14] },
  },
  peak: {
    leftForearm: { r: 210 },
    rightForearm: { r: -210 },
    leftHand: { x: -28.5, y: 58, kx: 219, ky: 39 },
    rightHand: { x: 44.5, y: 58, r: -219 },
  },
};

/** The letters rise beside her. */
export const withLetters = {
  bounds: [-89.8, -83.1, 225.2, 313.4],
  change: { letters: { part: 'zzzzzzzz', at: [104, -14, 2, 2, 4] } },
} as const;
export const bodyBabysleepstep1 = sleeps({ ...withLetters, beats: breath });

export const bodyBabysleepstep4 = lies({ bounds: lying, beats: breath });
export const bodyBabydrowsy = lies({ bounds: lying, change: { eyes: { part: 'drowsyEyes' } }, beats: breath });

/** The top of a breath, also while she cries. */
const inhaled = {
  ...{ body: { y: 81.2, sy: 0.82 }, dress: { y: 99.2, sy: 0.77 } },
  ...{ leftArm: { y: 72.6 }, rightArm: { y: 77.7 }, leftForearm: { y: 104 }, rightForearm: { y: 104.9 } },
};

/** Nobody has come yet: she begins to worry, and turns her head. */
export const bodyBabysleeptense = pose(awake, {
  bounds: lying,
  stance: head(-8, 11, 2.6),
  change: { mouth: { still: 0, at: { sx: 0.98, sy: 0.98 } }, eyes: { part: 'Babyst4tense' } },
  pace: [7, 14, 36, 48, 60, 74, 86, 99],
  peak: { ...inhaled, ...head(-10, 9, 2) },
});

/** She sobs and rubs her eyes. */
export const bodyBabysleepsobbing = pose(awake, {
  bounds: lying,
  stance: head(6, 6, 0.8),
  change: { mouth: { still: 0, at: { sx: 1, sy: 1 } }, eyes: { part: 'Babycrysobing' } },
  gestures: [rubbing],
  pace: [6, 13, 33, 40, 46, 53, 59, 66, 78, 99],
  peak: { ...inhaled, ...head(4, 5, -2.4) },
});
