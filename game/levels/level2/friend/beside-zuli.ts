/** Bimsy inside Zuli's clips, where the two have to do with each other: she takes chips, and pokes soap bubbles. */
import { skeleton, withMore } from '../../../craft/bones';
import { clip } from '../../../craft/symbol';
import { bends } from '../../../rigs/friend/side/arms';
import { bimsyLooks } from '../../../rigs/friend/side/eyes';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { headOverArm, joints, legs, moody, standing, stands } from '../../../rigs/friend/side/rest';

/** She looks down into the packet while her eyes are shut, and up again as she chews. */
export const bimsyLooksAtChips = bimsyLooks(63, [
  [0, 'friendgirleyes', { synched: 0 }],
  [9, 'friendgirleyesdown', { 9: { synched: 9 }, 20: { still: 0 }, 44: { synched: 0 } }],
  [52, 'friendgirleyes', { 52: { synched: 9 }, 62: { still: 0 } }],
]);

/** The same arm behind the packet and before her face, and legs that lean. */
const eater = { ...moody, eatingForearm: moody.leftForearm, eatingHand: moody.leftHand };
const eats = skeleton(eater, {
  ...withMore(joints, { leftForearm: ['eatingForearm'], leftHand: ['eatingHand'] }),
  legs: { joint: [-2, 119], parts: ['leftThigh', 'leftShin', 'rightThigh', 'rightShin'] },
});
const [behind, before] = [
  [
    [0, 31],
    [52, 62],
  ],
  [32, 51],
] as const;

const { leftArm, leftForearm } = bends('left', { 0: 0, 6: 1, 58: 0 });

const aiming = { body: { x: 4 }, legs: 4, leftForearm: { r: 75, sy: 0.6 }, leftHand: -60, rightArm: -10 };
const inPacket = {
  ...{ body: { x: 4, r: -4 }, head: { r: -4, y: 4 }, legs: 4 },
  ...{ leftForearm: { r: 31, sy: 0.9 }, leftHand: -20, rightArm: -12 },
};
const gotSome = {
  ...{ body: { x: 3, r: -1 }, head: { r: -2, y: 1 }, legs: 4 },
  ...{ leftForearm: { r: 110, sy: 0.8 }, leftHand: 0, rightArm: -10 },
};
const munching = {
  ...{ body: { x: 2, r: 1 }, head: { r: 0, y: 4 }, legs: 2 },
  ...{ leftForearm: { r: 202, sy: 0.95 }, leftHand: 0, rightArm: 5 },
};

export const bimsyTakesChips = eats({
  bounds: standing,
  order: [
    ...[...legs, 'hip', 'backHair', 'leftArm', 'packetBack', 'leftForearm', 'leftHand', 'packet', 'dress'],
    ...[...headOverArm, 'eatingForearm', 'eatingHand'],
  ],
  change: {
    ...ownDress,
    packetBack: { part: 'chipscopy2', at: [-65.2, 43.1, 0.625, 0.625, 11.2], on: [0, 31] },
    packet: { part: 'chipscopy', at: [-65.2, 43, 0.625, 0.625, 11.1], on: [0, 31] },
    leftArm,
    leftForearm: { ...leftForearm, on: behind },
    leftHand: { part: 'bimsyHand', on: behind, still: { 0: 0, 20: 4, 52: 0 } },
    eatingForearm: { ...leftForearm, on: before },
    eatingHand: { part: 'bimsyHand', on: before, still: { 0: 3, 44: 5 } },
    eyes: { part: 'bimsyLooksAtChips', synched: 0 },
    // It shuts on each crunch of `eatSound`.
    mouth: { still: { 0: 0, 35: 3, 44: 0, 48: 1, 54: 0, 58: 1, 62: 0 } },
  },
  beats: [
    [0, {}],
    [9, aiming],
    [20, inPacket],
    [31, gotSome],
    [41, munching],
    [44, munching],
    [52, { body: { r: -1 }, head: { r: -3, y: 3 }, leftForearm: 120 }],
    [62, {}],
  ],
});
/** Zuli's clip draws everything larger. */
export const bimsywithchips = clip({
  frames: 63,
  bounds: [-129.3, -238.1, 277.7, 445.4],
  layers: [{ part: 'bimsyTakesChips', synched: 0, at: [10, 0.8, 1.5205, 1.5205] }],
});

/** Her finger waits beside her cheek until a bubble is near enough. */
const waiting = { body: { r: 1, y: -1 }, head: 2.7, leftArm: 2, leftForearm: { r: 134, sy: 0.78 }, leftHand: 10 };

export const friendpokingbubble = stands({
  bounds: standing,
  order: [...legs, 'hip', 'backHair', 'leftArm', 'dress', ...headOverArm, 'leftForearm', 'leftHand'],
  change: {
    mouth: { still: 3 },
    ...bends('left', { 0: 0, 22: 1, 70: 0 }),
    leftHand: { part: 'bimsyHand', still: { 0: 0, 28: 6, 65: 0 } },
  },
  beats: [
    [0, {}],
    [9, { body: { y: -1 }, head: 2 }],
    [18, {}, 'in'],
    [27, { body: { y: 1.5, sy: 0.97 }, head: -2.2, leftForearm: { r: 50, sy: 0.9 } }, 'out'],
    [37, { leftArm: 4, leftForearm: { r: 112, sy: 0.85 } }],
    [45, waiting],
    [47, waiting, 'in'],
    [50, { body: { r: -2, y: -1 }, head: -3, leftArm: 2, leftForearm: { r: 120, sy: 0.95 } }, 'out'],
    [55, { leftArm: 2, leftForearm: { r: 114, sy: 0.9 } }],
    [65, { body: { y: 1.5, sy: 0.97 }, head: -2.2, leftForearm: { r: 50, sy: 0.9 } }],
    [74, {}],
    [75, {}],
  ],
});
