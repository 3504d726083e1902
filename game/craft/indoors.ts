/** Doorways: whoever goes through one vanishes behind its frame. */
import type { Layer } from './symbol';

const farAway = 3000;

/**
 * The outline for layers with `inside: 'indoors'`: all that lies on this side of the frame's edge, however far off, since
 * the player may bring somebody from anywhere. The room lies left of the edge, or else right of it.
 */
export function indoors(edge: number, room: 'left' | 'right' = 'left'): Layer {
  const end = room === 'left' ? -farAway : farAway;
  return { mask: 'indoors', shape: { path: `M${end}-${farAway}H${edge}V${farAway}H${end}Z` } };
}
