/** Bimsy's phone in her hand: how it rings, and how she holds it. */
import { skeleton, withMore } from '../../../craft/bones';
import { clip, type Layer, type Shape, sheet } from '../../../craft/symbol';
import { dress } from '../../../rigs/friend/side/parts';
import { headOverArm, joints, leftArm, legs, moody, reach, standing } from '../../../rigs/friend/side/rest';

/** Both pockets are empty. */
export const friendbodynoph = dress('Symbol1', 'Symbol1');
/** With the phone in its pocket, and without. */
export const bimsysPocket = sheet(2, [-44.4, -47.2, 89, 111.8], {
  0: ['friendbodycopy3', [0, 0]],
  1: ['friendbodynoph', [0, 0]],
});

/** The ticks of a round, and those on which its two peals of six notes begin. Then one hears nothing for a second. */
export const round = 60;
const peals = [0, 16];
/** On these ticks of each peal, and for so long. */
const during = (starts: readonly number[], ticks: number): Layer['on'] =>
  peals.flatMap((peal) => starts.map((start) => [peal + start, peal + start + ticks - 1] as const));

/** Arcs on both sides, so far from the middle. */
function arcs(far: number): Shape[] {
  const [x, y] = [0.8 * far, 0.6 * far];
  const path = `M${x}-${y}A${far} ${far} 0 0 1 ${x} ${y}M-${x} ${y}A${far} ${far} 0 0 1-${x}-${y}`;
  return [
    { path, stroke: '#C8741A', width: 16 },
    { path, stroke: '#FFE566', width: 10 },
  ];
}

const shaking = peals.flatMap((peal) => [
  ...[2, 4, 6, 8, 10, 12].map((tick) => [peal + tick, { r: tick % 4 ? 10 : -10, sx: 1.2, sy: 1.2 }] as const),
  [peal + 14, 'rest'] as const,
  [peal + 16, 'rest'] as const,
]);
export const ringingPhone = clip({
  frames: round,
  bounds: [-59.8, -42.3, 119.7, 81.5],
  layers: [
    { shape: arcs(52), on: during([0], 14) },
    { shape: arcs(75), on: during([2, 6, 10], 2) },
    { part: 'mobilecopy2', at: { 0: [0, 0], ...Object.fromEntries(shaking) } },
  ],
});

/** Notes fly up past her head, on both sides. */
const flying = (note: string, size: number, side: number, start: number): Layer => ({
  part: note,
  on: [start, start + 30],
  at: {
    [start]: { x: 20 * side, sx: 0.4 * size, sy: 0.4 * size, ease: 'out' },
    [start + 10]: { x: 60 * side, y: -18, sx: size, sy: size, r: 14 * side, ease: 'inOut' },
    [start + 20]: { x: 70 * side, y: -54, r: -10 * side, ease: 'in' },
    [start + 25]: { x: 68 * side, y: -74, alpha: 1 },
    [start + 30]: { x: 70 * side, y: -92, r: 6 * side, alpha: 0 },
  },
});
export const ringtone = clip({
  frames: round,
  bounds: null,
  layers: peals.flatMap((peal) => [flying('s1', 2, -1, peal + 1), flying('s2', 2.8, 1, peal + 7)]),
});

/** These take the place of her empty hand. */
const inPalm = [-0.8, 12.1, 0.48, 0.48, 0, 56.5, -123.5] as const;
export const handWithRingingPhone = clip({
  frames: round,
  bounds: [-32.3, -22.2, 63.1, 68.7],
  layers: [
    // Upright, as she holds the phone up.
    { part: 'ringtone', synched: 0, at: [-0.8, 12.1, 1, 1, -111.5] },
    { part: 'ringingPhone', synched: 0, at: inPalm },
    { part: 'bimsyHand', still: 0 },
  ],
});
/** It has stopped ringing; and its handset, as she talks. */
export const handWithPhone = clip({
  frames: 2,
  bounds: [-21.9, -13.4, 47.8, 49.2],
  layers: [
    { part: 'mobilecopy2', at: inPalm, on: 0 },
    { part: 'mobilecopy', at: [-0.7, 10.6, 0.35, 0.35, -100], on: 1 },
    { part: 'bimsyHand', still: { 0: 0, 1: 5 } },
  ],
});

/** Her clips in which her right hand takes the phone out of its pocket, or puts it back. */
export const phones = skeleton(
  { ...moody, phoneHand: moody.rightHand },
  withMore(joints, { rightHand: ['phoneHand'] }),
);
export const withPhone = {
  bounds: standing,
  order: [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm, 'phoneHand'],
};

/** Her right hand comes to a place before her. On its way from one to another it stays in front of her. */
export function before(...[place, lift, turn]: [place: readonly [x: number, y: number], lift: number, turn: number]) {
  const { rightForearm, rightHand, ...arm } = reach('right', place, lift, turn);
  const r = (rightForearm.r + 360) % 360;
  return {
    ...arm,
    rightForearm: { ...rightForearm, r },
    rightHand: { ...rightHand, r: rightHand.r + rightForearm.r - r },
  };
}
export const heldUp = before([12.8, 15.4], 14, 111.5);
export const atPocket = { ...before([-14, 24], -32, 40), head: { r: -4, y: 3 } };
