/**
 * Bimsy's usual moods as the levels vary them: her near arm hangs a little lower, and she wears another dress. Whatever
 * differs is told by the names of her rig.
 */
import type { GameSymbol, Key, Layer } from '../../../craft/symbol';
import { friendnormallf, friendnormalwatchlf, friendsobbingcopy } from './poses';
import { headOverArm, leftArm, legs, rest } from './rest';

type Change = Readonly<Record<string, Partial<Layer>>>;

const calm = Object.keys(rest);
const moody = [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm];

export const breathing = (change: Change) =>
  varied(friendnormallf, calm, { ...nearArm(9, 19, { sy: 0.99, y: 29.9 }, { sy: 0.99, y: 59.2 }), ...change });
export const watching = (change: Change) =>
  varied(friendnormalwatchlf, moody, { ...nearArm(12, 24, { y: 30.1 }, { y: 59 }), ...change });
export const sobbing = (change: Change) => varied(friendsobbingcopy, moody, change);

const nearArm = (peak: number, last: number, forearm: Key, hand: Key): Change => ({
  rightForearm: { at: { 0: [39.4, 30.6, 0.98, 0.98], [peak]: forearm, [last]: 'rest' } },
  rightHand: { at: { 0: [46.1, 59.5, 0.98, 0.98], [peak]: hand, [last]: 'rest' } },
});

/** A pose whose layers, named from back to front, are partly drawn otherwise. */
const varied = ({ layers, ...pose }: GameSymbol, names: readonly string[], change: Change): GameSymbol => ({
  ...pose,
  layers: layers.map((layer, i) => ({ ...layer, ...change[names[i]] })),
});
