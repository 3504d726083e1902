/** Bimsy as the player carries her: she dangles her legs, toes down. */
import { skeleton } from '../../../craft/bones';
import { copy } from '../../../craft/symbol';
import { ownDress } from './own-dress';
import { rest, standing } from './rest';

const dangles = skeleton(rest, {
  leftShin: { joint: [-17, 94], parts: ['leftShin'] },
  leftShoe: { joint: [-18.5, 119], parts: ['leftShoe'], on: 'leftShin' },
  rightShin: { joint: [14, 94], parts: ['rightShin'] },
  rightShoe: { joint: [15.5, 119], parts: ['rightShoe'], on: 'rightShin' },
});

/** How far her shins swing forward. Her knees are a little bent. */
const legs = (left: number, right: number) => ({
  leftShin: { r: left, sy: 0.8 },
  leftShoe: -30 - left / 2,
  rightShin: { r: right, sy: 0.8 },
  rightShoe: -30 - right / 2,
});
const carried = {
  bounds: standing,
  whole: true,
  beats: [
    [0, legs(0, 0)],
    [10, legs(14, -12)],
    [21, legs(0, 0)],
    [31, legs(-12, 14)],
    [43, legs(0, 0)],
  ],
} as const;

/** In her everyday dress, in her own, and in the one with the ketchup: that one to the shelf, in level 4 to the bathroom. */
export const friendnormallfcopy = dangles(carried);
export const friendnormalhintcopy = dangles({ ...carried, change: ownDress });
export const friendhntcopy = dangles({ ...carried, change: { dress: { part: 'friendbodycopy2' } } });
export const friendhntcopy2 = copy(friendhntcopy);
