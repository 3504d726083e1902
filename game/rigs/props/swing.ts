/** The swing, with and without Bimsy. */
import { placed } from '../../../stage';
import { type Course, clip, holder, type Key, type Placement } from '../../craft/symbol';
import type { Clip } from '../../game';

/** Ropes, seat and Bimsy while the swing hangs still. */
const farRope: Placement = [-49.3, -54.8, 1, 1.053, 0, 0.9, 0, 2.8, -36.6];
const seat: Placement = [-11.3, 4.8];
const rider: Placement = [-1.9, -3.9, 0.775, 0.775, 16.7];
const nearRope: Placement = [61.4, -45.6, 1, 1.013, 0, 9.1, 0, 9.8, -49.2];

export const babyswing_02copy = clip({
  bounds: [-77.3, -62.3, 144, 131.3],
  layers: [
    { part: 'swing9', at: farRope },
    { part: 'swing_001', at: seat },
    { part: 'swing4', at: nearRope },
  ],
});

/** Out and up, ever slower, and back. */
const out = (from: Placement, there: Key): Course => ({
  0: { ...placed(from), ease: 'inOut' },
  14: { ...there, ease: 'inOut' },
  26: 'rest',
});

/** What Bimsy wants to do on the swing as soon as it is back. */
const next = new WeakMap<Clip, string>();
/** While it is still, she does it at once. */
export function afterSwinging(swing: Clip | undefined, label: string): void {
  if (swing?.currentLabel === 'swingplay') next.set(swing, label);
  else swing?.gotoAndStop(label);
}

/** Bimsy swings, with a sound each time. */
export const babyswing_01 = clip({
  frames: 27,
  bounds: [-79.1, -115.3, 147.3, 207.1],
  layers: [
    { part: 'swing9', at: out(farRope, { sy: 0.84, kx: -15.8 }) },
    { part: 'swing_001', at: out(seat, { x: 9.8, y: -17.1, sy: 1.07, kx: -3.3 }) },
    { part: 'friendswings', at: out(rider, { x: 19.5, y: -25, r: 21.9 }) },
    { part: 'swing4', at: out(nearRope, { x: 61.6, sy: 0.71, r: -10.2, kx: 0 }) },
  ],
  scripts: {
    0: ({ game }) => game.startSound('swingSND'),
    26: ({ self, game }) => {
      game.endSound('swingSND');
      const swing = self.parent as Clip;
      const label = next.get(swing);
      if (!label) return;
      next.delete(swing);
      swing.gotoAndStop(label);
    },
  },
});

/** The same in the stand's own coordinates. */
const inStand = ([x, y, ...lie]: Placement): Placement => [x + 3.8, y - 25.4, ...lie];
const sitting = [2, 6] as const;

/** Empty, swinging, and Bimsy's moods while she waits on it. */
export const swing1 = holder({
  bounds: [-143.5, -103.8, 241.2, 217.6],
  at: inStand(rider),
  poses: [
    ['blank'],
    ['swingplay'],
    ['normal', 'friendnormalswing'],
    ['tense', 'friendwatchtenseswing'],
    ['sobbing', 'friendsobbingswing'],
    ['watch', 'friendnormalwatchswing'],
    ['lookzuli', 'friendnormalswinglookzuli'],
  ],
  behind: [
    { part: '_161', at: [-143.5, 9.4, 0.849, 0.849] },
    { part: 'swing12', at: [24.2, -22.9] },
    { part: 'swing11', at: [-60.6, -75.3, 1, 1, 0, 0, 0, 16.5, 28.5] },
    { part: 'babyswing_02copy', at: inStand([0, 0]), on: 0 },
    { part: 'babyswing_01', at: inStand([0, 0]), on: 1 },
    { part: 'swing9', at: inStand(farRope), on: sitting },
    { part: 'swing_001', at: inStand(seat), on: sitting },
  ],
  front: [
    { part: 'swing4', at: inStand(nearRope), on: sitting },
    { part: 'swing3', at: [80.5, -58.6, 1, 1, 0, 0, 0, 14.6, 28.5] },
    { part: 'swing2', at: [-11, 21.2] },
  ],
});
