/** Zuli's hands when her packet of chips moves: they go with it, dip into it, or hold it out. */
import { matrixOf, placed } from '../../../../stage';
import { eachFrame } from '../../../craft/places';
import type { Course } from '../../../craft/symbol';
import { armFollows } from '../../../rigs/baby/front/follows-hand';
import { rest } from '../../../rigs/baby/front/rest';

type Side = 'left' | 'right';
/** Where it is, and how it is turned. */
type Held = Record<'x' | 'y' | 'r', number>;

/** Her wrists as seen from the packet's middle: at both its sides, and when one hand alone holds it from the left. */
export const grips = {
  left: { x: -46, y: -6, r: -50.5 },
  right: { x: 46, y: -8, r: 35 },
  alone: { x: -37.9, y: -1.6, r: -46 },
} as const;

/** A hand that hangs, as seen from a packet that lies there. */
export function hanging(side: Side, { x, y, r }: Held): Held {
  const hand = placed(rest[`${side}Hand`].at);
  const seen = matrixOf([x, y, 1, 1, r]).applyInverse(hand);
  return { x: seen.x, y: seen.y, r: hand.kx - r };
}

/** An arm whose wrist goes this way and turns like this as seen from the packet, which itself moves. */
export function atPacket(side: Side, wrist: Course, packet: Course, frames: number) {
  const lies = eachFrame(packet, frames);
  const way = eachFrame(wrist, frames).map(({ x, y, r }, frame) => {
    const lie = lies[frame];
    const point = matrixOf([lie.x, lie.y, 1, 1, lie.r]).apply({ x, y });
    return { x: point.x, y: point.y, r: r + lie.r };
  });
  return armFollows(side, { ...way }, frames);
}
