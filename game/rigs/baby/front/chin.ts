/** Zuli lifts a hand to her chin, thinks for a while and lets it down again. */
import { onWrist, type Passes, throughPasses } from '../../../craft/arms';
import { clip, type GameSymbol, type Placement, type Rect } from '../../../craft/symbol';
import { rest } from './rest';

interface Raised {
  /** Upside down: on its way there it points at the viewer. */
  forearm: Placement;
  hand: readonly [x: number, y: number, turned: number];
}

interface Thinking extends Passes {
  bounds: Rect;
  base: Raised;
  peak: Raised;
  /** Her hand is there when she begins. */
  already?: boolean;
}

/** Her forearm and hand in a clip that repeats while she thinks. */
export function armAtChin({ bounds, base, peak, already, ...passes }: Thinking): GameSymbol {
  const { times, half, length } = passes;
  const last = times * length;
  const { leftForearm, leftHand } = rest;
  const forearm = throughPasses(passes, {
    from: already ? base.forearm : leftForearm.at,
    base: base.forearm,
    peak: peak.forearm,
    to: leftForearm.at,
  });
  /** Each of her two hands is drawn from its own side. */
  const hand = (side: number) => {
    const hanging: Placement = [-57, 118.1, side, 1, -14.1, 0, 0, 6.2, -14.3];
    const raised = ({ hand: [x, y, r] }: Raised): Placement => [x, y, side, 1, r, 0, 0, 6.3, -14.2];
    const from = already ? raised(base) : hanging;
    return onWrist(
      throughPasses(passes, { from, base: raised(base), peak: raised(peak), to: hanging }),
      forearm,
      last + 1,
    );
  };
  // Half-way she puts out a finger.
  const up = already ? 0 : Math.ceil((half + 1) / 2);
  const down = last - Math.floor((length - half) / 2);
  const hanging = [
    [0, up - 1],
    [down, last],
  ] as const;
  return clip({
    frames: last + 1,
    bounds,
    layers: [
      { ...leftForearm, at: forearm },
      { ...leftHand, at: hand(-1), on: hanging },
      { ...leftHand, still: 9, at: hand(1), on: [up, down - 1] },
    ],
  });
}
