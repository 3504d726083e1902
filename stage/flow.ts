/** Arms and heads flow from one pose of a figure into the next, so that no hand leaps from her eyes to her side in a tick. */
import { Matrix } from 'pixi.js';
import type { Clip } from './clip';
import type { Flows } from './symbol';
import { Way } from './way';

/** Ticks until they are where the new pose has them. */
const duration = 6;
/** A shoulder that is further away has gone elsewhere, or she has turned round: then her arm goes along at once. */
const nearby = 25;
/** The same for a head, which sways more. */
const headNearby = 40;
/** What she has just taken lies this near to her hand, and comes along in it. */
const grip = 36;

/** The parts of a figure by their roles. */
type Figure = ReadonlyMap<string, Clip>;

/** Remembers how a holder draws a figure. What it gives sends arms and head of her next pose on their way from there. */
export function flowFrom(holder: Clip, figure: Figure, { arms, heads }: Flows): (next: Figure) => void {
  const place = placeIn(holder, figure);
  const lastLies = liesOf(figure);
  const lastHeads = headsOf(figure, heads);
  return (next) => {
    const moved = placeIn(holder, next).invert().append(place);
    const last = new Map([...lastLies].map(([role, lie]) => [role, lie.prepend(moved)]));
    const now = liesOf(next);
    for (const [i, to] of headsOf(next, heads).entries()) {
      const from = lastHeads[i]?.prepend(moved);
      if (!from || !to || apart(from, to) > headNearby) continue;
      const back = from.append(to.invert());
      for (const role of heads[i]) {
        const part = next.get(role);
        part?.comeBy(nod(part, back));
      }
    }
    for (const [shoulder, elbow, hand] of arms) {
      // Without its forearm a hand would fly there by itself.
      if (last.has(elbow) !== now.has(elbow) || apart(last.get(shoulder), now.get(shoulder)) > nearby) continue;
      const [from, to] = [last.get(hand), now.get(hand)];
      for (const [role, part] of next) {
        const lie = now.get(role) as Matrix;
        const isTaken = from && to && !last.has(role) && apart(lie, to) < grip;
        const start = isTaken ? lie.clone().translate(from.tx - to.tx, from.ty - to.ty) : last.get(role);
        const isArm = role === shoulder || role === elbow;
        if (start && (isTaken || isArm || role === hand)) part.comeBy(glide(part, start, lie, isArm));
      }
    }
  };
}

/** Where the holder has the pose: not all of them lie alike. */
function placeIn(holder: Clip, figure: Figure): Matrix {
  const place = new Matrix();
  const [part] = figure.values();
  for (let up = part?.parent; up && up !== holder; up = up.parent) {
    up.updateLocalTransform();
    place.prepend(up.localTransform);
  }
  return place;
}

const headsOf = (figure: Figure, heads: Flows['heads']) =>
  heads.map(([head]) => {
    const part = figure.get(head);
    return part && drawnAs(part).clone();
  });

const liesOf = (figure: Figure) => new Map([...figure].map(([role, part]) => [role, lieOf(part)]));

/** How a part is drawn, seen from the joint on which it hangs. */
function lieOf(part: Clip): Matrix {
  const lie = drawnAs(part);
  const { x, y } = lie.apply(part.pivot);
  return new Matrix(lie.a, lie.b, lie.c, lie.d, x, y);
}

function drawnAs(part: Clip): Matrix {
  part.updateLocalTransform();
  return part.localTransform;
}

const apart = (from?: Matrix, to?: Matrix) =>
  from && to ? Math.hypot(from.tx - to.tx, from.ty - to.ty) : Number.POSITIVE_INFINITY;

/** The way of a head out of the last pose, the same for all that is on it: `back` takes it to where the last one was. */
const nod = (part: Clip, { a, b, c, d, tx, ty }: Matrix) =>
  new Way(duration, (left) =>
    new Matrix(1 + left * (a - 1), left * b, left * c, 1 + left * (d - 1), left * tx, left * ty).append(drawnAs(part)),
  );

/** The way of a part of an arm, while the new pose already plays. */
function glide(part: Clip, from: Matrix, to: Matrix, isArm: boolean): Way {
  // What is mirrored now is so at once, or it would shrink to a line on its way.
  const side = Math.sign((from.a * from.d - from.b * from.c) * (to.a * to.d - to.b * to.c));
  const [a, b] = [side * from.a - to.a, side * from.b - to.b];
  const gap = new Matrix(a, b, from.c - to.c, from.d - to.d, from.tx - to.tx, from.ty - to.ty);
  return new Way(duration, (left) => {
    const { a, b, c, d, tx, ty } = lieOf(part);
    const across = axis(a, b, left * gap.a, left * gap.b);
    // Halfway an arm points at the viewer, so that its joints hold. Hands stay as large as they are.
    const along = isArm ? ([c + left * gap.c, d + left * gap.d] as const) : axis(c, d, left * gap.c, left * gap.d);
    const joint = new Matrix(...across, ...along, tx + left * gap.tx, ty + left * gap.ty);
    return joint.append(new Matrix(1, 0, 0, 1, -part.pivot.x, -part.pivot.y));
  });
}

/** Turned towards another direction, but as long as before. */
function axis(x: number, y: number, right: number, down: number): readonly [x: number, y: number] {
  const size = Math.hypot(x, y) / (Math.hypot(x + right, y + down) || 1);
  return [size * (x + right), size * (y + down)];
}
