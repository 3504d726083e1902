/** Bimsy's arms from the front: turned at the shoulder, bent at the elbow, and never out of joint. */
import { type Change, type Pose, together } from '../../../craft/acting';
import { onWrist } from '../../../craft/arms';
import type { Course, Key } from '../../../craft/symbol';
import { rest } from './rest';

/** Where the shoulder is, how far the whole arm has turned there, and how far the forearm at the elbow. */
type Held = readonly [x: number, y: number, turned?: number, bent?: number];

const arm = (side: 'left' | 'right') => {
  const names = [`${side}Arm`, `${side}Forearm`, `${side}Hand`] as const;
  const [, forearm, hand] = names;
  const whole = together(rest, names);
  const lower = together(rest, [forearm, hand]);
  const held = (...[x, y, turned = 0, bent = 0]: Held): Pose => {
    const straight = whole(turned, x, y);
    const elbow = straight[forearm];
    return { ...straight, ...lower(turned + bent, elbow.x ?? 0, elbow.y ?? 0) };
  };
  return { names, held };
};
const arms = { left: arm('left'), right: arm('right') };

export const leftArm = arms.left.held;
export const rightArm = arms.right.held;

/**
 * An arm that swings far. Between its keyframes, too, the forearm stays on the upper arm and the hand on the forearm.
 */
export function swinging(
  side: 'left' | 'right',
  frames: number,
  ways: Readonly<Record<number, readonly [held: Held, ease?: Key['ease']]>>,
): Record<string, Change & { at: Course }> {
  const { names, held } = arms[side];
  const [upper, forearm, hand] = names.map((name): Course => {
    const [, , sx, sy, r, kx, ky, rx, ry] = rest[name].at;
    const lies = { sx, sy, r, kx, ky, rx, ry };
    return Object.fromEntries(
      Object.entries(ways).map(([frame, [place, ease]]) => [frame, { ...lies, ...held(...place)[name], ease }]),
    );
  });
  const swung = onWrist(forearm, upper, frames);
  const courses = [upper, swung, onWrist(hand, swung, frames)];
  return Object.fromEntries(names.map((name, i) => [name, { at: courses[i] }]));
}
