/** What the hands of a sad child do. They hang when her mood begins and when it ends, so that none jumps into the next. */
import { type Lie, placed } from '../../stage';
import { turned, within } from './places';
import type { Difference, Rig } from './rig';
import type { Course, Layer, Placement } from './symbol';

/** What arms do that hang at rest, such as fists that rub eyes. A hand that lies elsewhere holds something, and stays. */
export interface Gesture {
  /** Forearms and hands as they hang. Unless all of them are free, nothing of the gesture happens; else they come to the front. */
  hanging: Rig;
  change: NonNullable<Difference['change']>;
  peak: NonNullable<Difference['peak']>;
}

/** The difference with a gesture, if its hands are free. */
export function gesturing(rig: Rig, difference: Difference, { hanging, change: moves, peak }: Gesture): Difference {
  const { change = {}, order = Object.keys({ ...rig, ...change }) } = difference;
  const isFree = ([name, hand]: [string, Layer]) => rig[name] === hand && !change[name] && order.includes(name);
  if (!Object.entries(hanging).every(isFree)) return difference;
  const moved = Object.entries(moves).map(([name, move]) => [name, { ...change[name], ...move }]);
  return {
    ...difference,
    change: { ...change, ...Object.fromEntries(moved) },
    peak: { ...difference.peak, ...peak },
    order: [...order.filter((name) => !(name in hanging)), ...Object.keys(hanging)],
  };
}

/** Zuli's mood changes every hundred ticks. Meanwhile her hands begin to rise, are up, begin to sink and hang again. */
const [rise, up, sink, hang] = [14, 28, 87, 99];
const down: Layer['on'] = [
  [0, rise],
  [hang, hang],
];

type Parts = Readonly<Record<string, Layer>>;
/** Upper arm, forearm and hand. */
type Arm = readonly [Lie, Lie, Lie];

/**
 * A whole mood in which these hands come and go. First all lies in the given order, and they hang as in the rig; then they
 * come to the front and up to where they are `raised`, and move on as in `busy`.
 */
export function comeAndGo(
  rig: Rig,
  order: readonly string[],
  hands: readonly string[],
  raised: Parts,
  busy: Parts,
): Layer[] {
  const courses: Record<string, Course> = {};
  for (const side of ['left', 'right'] as const) {
    const names = [`${side}Arm`, `${side}Forearm`, `${side}Hand`];
    if (!hands.includes(names[2])) continue;
    const [from, to] = [rig, raised].map(
      (parts) => names.map((name) => placed(parts[name].at as Placement)) as unknown as Arm,
    );
    const ways = [...spell(rise, up), ...spell(hang, sink)].map(
      ([frame, way]) => [frame, lifted(side, from, to, way)] as const,
    );
    for (const [i, name] of names.entries()) {
      const meanwhile = Object.entries(busy[name].at as Course).filter(([frame]) => +frame > up && +frame < sink);
      courses[name] = Object.fromEntries([...ways.map(([frame, arm]) => [frame, arm[i]]), ...meanwhile]);
    }
  }
  const moving = (name: string): Layer => ({ ...busy[name], at: courses[name] ?? busy[name].at });
  return [
    ...order.map((name) => (hands.includes(name) ? { ...rig[name], role: name, on: down } : moving(name))),
    ...hands.map((name) => ({ ...moving(name), on: [rise + 1, hang - 1] as const })),
  ];
}

/** Each frame from one to another, be it backwards, with the part of the way that is done by then. */
function spell(from: number, to: number): (readonly [frame: number, way: number])[] {
  const length = Math.abs(to - from);
  return Array.from({ length: length + 1 }, (_, i) => {
    const way = i / length;
    return [from + Math.sign(to - from) * i, way * way * (3 - 2 * way)];
  });
}

/** An arm on its way up, before her body. No joint opens, and halfway the forearm points at the viewer. */
function lifted(side: 'left' | 'right', hanging: Arm, raised: Arm, way: number): Arm {
  const short = 1 - 1.8 * way * (1 - way);
  /** The next limb below one that is on its way. It bends within the turn that starts at `least`, and is so far away. */
  const next = (above: Lie, i: 1 | 2, least: number, far: number): Lie => {
    const [from, to] = [hanging, raised].map((arm) => seenFrom(arm[i - 1], arm[i]));
    const [x, y] = turned([far * mix(from.x, to.x, way), far * mix(from.y, to.y, way)], [0, 0], turnOf(above));
    const turn = turnOf(above) + to.turn - (1 - way) * within(to.turn - from.turn, least);
    const { sx, sy } = mixed(hanging[i], raised[i], way);
    return { ...raised[i], x: above.x + x, y: above.y + y, sx, sy, r: raised[i].r + turn - turnOf(raised[i]) };
  };
  const arm = mixed(hanging[0], raised[0], way);
  const forearm = next(arm, 1, side === 'left' ? -270 : -90, 1);
  const hand = next(forearm, 2, -180, short);
  return [arm, { ...forearm, sy: short * forearm.sy }, hand];
}

const turnOf = ({ r, kx }: Lie) => r + kx;

/** Where a limb begins and how far it is turned, for the one from which it hangs. */
function seenFrom(above: Lie, limb: Lie) {
  const [x, y] = turned([limb.x - above.x, limb.y - above.y], [0, 0], -turnOf(above));
  return { x, y, turn: turnOf(limb) - turnOf(above) };
}

const mix = (from: number, to: number, way: number) => from + (to - from) * way;
const mixed = (from: Lie, to: Lie, way: number): Lie => {
  const numbers = Object.keys(from) as (keyof Lie)[];
  return Object.fromEntries(numbers.map((number) => [number, mix(from[number], to[number], way)])) as unknown as Lie;
};
