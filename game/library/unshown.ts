/** Nothing in the game shows these any more. They stay because others know them by these names. */
import { centred, clip, copy, sheet } from '../craft/symbol';
import { EyeBack1, EyeBack2, EyeBack3 } from '../rigs/baby/front/eyes';
import { Tween2 } from '../rigs/baby/front/gazes';
import { c_finger } from '../rigs/baby/front/hands';
import { EyeBall, Eyebrow } from './baby-parts';
import { mobilecopy, mobilecopy2 } from './prop-parts';

// Zuli's eyes and hands, and her phone
export const EyeBack1copy4 = copy(EyeBack1);
export const EyeBack2copy4 = copy(EyeBack2);
export const EyeBack3copy4 = copy(EyeBack3);
export const EyeBallcopy4 = copy(EyeBall);
export const Eyebrowcopy4 = copy(Eyebrow);
export const Tween3 = copy(Tween2);
export const Tween19 = copy(Tween2);
export const c_fingercopy3 = copy(c_finger);
export const c_fingercopy4 = copy(c_finger);
export const mobilecopy_1 = copy(mobilecopy);
export const mobilecopy2_1 = copy(mobilecopy2);

// Bimsy's arms
export const girlhandcopy = centred('_273', 0.37);
export const friendhand1copy = centred('_344', 0.378);
export const friendhandcopy = clip({
  bounds: [-12.6, -16.6, 31.2, 34.1],
  layers: [
    { part: '_272', at: [-12.2, -14.6, 0.25, 0.25] },
    { part: '_230', at: [-12.6, -16.6, 0.398, 0.398] },
  ],
});
const sleeve = ['_230', [-13.7, -15.1, 0.409, 0.37, 0, -4.6, -1.8]] as const;
export const bimsyarm01copy = sheet(2, [-13.7, -15.9, 31, 39.5], {
  0: [['_308', [-6, -6, 0.249, 0.249]], sleeve],
  1: [['_308', [-9.2, -9.2, 0.249, 0.249]], sleeve],
});

/** A faint dot on the mother's dress. */
export const Tween14 = clip({
  bounds: [-1, -1.1, 2.1, 2.3],
  layers: [{ shape: { path: 'M-.5-.6 .6.7', stroke: '#000099', width: 1, alpha: 0.4 } }],
});
/** It has nothing to show. */
export const Instructionsbg = clip({ bounds: null, layers: [] });
