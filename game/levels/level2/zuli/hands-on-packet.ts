/** Zuli's hands when her packet of chips moves: they go with it, dip into it, or hold it out. */
import { matrixOf } from '../../../../stage';
import { eachFrame } from '../../../craft/places';
import type { Side } from '../../../craft/reach';
import type { Course } from '../../../craft/symbol';
import { bones } from '../../../rigs/baby/front/joints';
import { rest } from '../../../rigs/baby/front/rest';
import { withChips } from './packet';

const { leftArm, rightArm, leftForearm, rightForearm, leftHand, rightHand } = rest;
/** With arms that go where her hands are told to. */
export const free = {
  ...withChips,
  ...{ leftArm, rightArm, leftForearm, rightForearm, leftHand },
  rightHand: { ...rightHand, still: withChips.rightHand.still },
} as const;

/** Where it is, and how it is turned. */
type Held = Record<'x' | 'y' | 'r', number>;

/** Her wrists as seen from the packet's middle: at both its sides, and when one hand alone holds it from the left. */
export const grips = {
  left: { x: -46, y: -6, r: -36.4 },
  right: { x: 46, y: -8, r: 35 },
  alone: { x: -37.9, y: -1.6, r: -46 },
} as const;

/** A hand that hangs, as seen from a packet that lies there. */
export function hanging(side: Side, { x, y, r }: Held): Held {
  const [left, top] = bones[`${side}Hand`].joint;
  const seen = matrixOf([x, y, 1, 1, r]).applyInverse({ x: left, y: top });
  return { x: seen.x, y: seen.y, r: -r };
}

/** The way of a wrist that goes and turns like this as seen from the packet, which itself moves. */
export function atPacket(wrist: Course, packet: Course, frames: number): Course {
  const lies = eachFrame(packet, frames);
  const way = eachFrame(wrist, frames).map(({ x, y, r }, frame) => {
    const lie = lies[frame];
    const point = matrixOf([lie.x, lie.y, 1, 1, lie.r]).apply({ x, y });
    return { x: point.x, y: point.y, r: r + lie.r };
  });
  return { ...way };
}
