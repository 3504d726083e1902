/** Zuli thinks as she stands or sits, a finger at her chin. */
import { type Act, skeleton, withMore } from '../../../craft/bones';
import type { Rig } from '../../../craft/rig';
import type { GameSymbol } from '../../../craft/symbol';
import { ponders } from '../pondering';
import { upperBones } from './joints';

const joints = withMore(upperBones, { leftHand: ['finger'] });
const finger = { part: 'c_finger', still: 9, at: [-57, 118.1, 1, 1, -106, 0, 0, 6.3, -14.3] } as const;

/** Her hand is there, or a little away. */
export const atChin = (away = 0) => ({
  leftArm: { r: -8, sy: 1.08 },
  leftForearm: { r: -148 - 6 * away, sy: 0.95 },
  leftHand: 81 + 12 * away,
});
const taps = (away: number) => ({ ...atChin(away), body: { y: -away }, head: 3 * away });

type Figure = Rig & Readonly<Record<(typeof upperBones)[keyof typeof upperBones]['parts'][number], Rig[string]>>;
interface Thinking extends Omit<Act<string>, 'beats'> {
  /** Her hand is at her chin when she begins. */
  already?: boolean;
}

/** The figure with another drawing of her hand, its finger out: `finger`. */
export const withFinger = (figure: Figure) => skeleton({ ...figure, finger }, joints);

/** For so many ticks, from the moment she comes into view. */
export function thinks(figure: Figure, ticks: number, { already, ...clip }: Thinking): GameSymbol {
  const { change, ...pondering } = ponders({ ticks, taps, already });
  return withFinger(figure)({
    ...clip,
    ...pondering,
    change: { ...change, eyes: { part: 'Eyefrontblinkback' }, mouth: { still: 8 }, ...clip.change },
  });
}
