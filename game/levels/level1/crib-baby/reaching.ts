/** Arms that follow the hands, so that a clip only says where a hand goes. */

import { placed } from '../../../../stage/course';
import { type Ease, eased } from '../../../../stage/ease';
import type { Course, Key } from '../../../library/symbol';
import { sitting } from './sitting';

/** Where a wrist is on a frame, by how many degrees it is bent, and how its way to the next place eases. */
export type Way = Readonly<Record<number, readonly [x: number, y: number, bend?: number, ease?: Ease]>>;

/** Upper arm, forearm and hand. A forearm may pass in front of the body, turning from the least angle on. */
const arms = {
  left: { parts: ['leftArm', 'leftForearm', 'leftHand'], outwards: 1, least: -270 },
  right: { parts: ['rightArm', 'rightForearm', 'rightHand'], outwards: -1, least: -90 },
} as const;
type Side = keyof typeof arms;

/** Degrees by which an upper arm swings towards the other; farther in, its elbow would come out of the dress. */
const inmost = 12;

/** The arm's parts on each frame. */
export function reaching(side: Side, way: Way): Record<string, { at: Course }> {
  const poses = places(way).map((place) => reach(side, place));
  return Object.fromEntries(arms[side].parts.map((name, i) => [name, { at: { ...poses.map((pose) => pose[i]) } }]));
}

function places(way: Way): (readonly [x: number, y: number, bend: number])[] {
  const keys = Object.entries(way).map(([frame, [x, y, bend = 0, ease]]) => ({ frame: +frame, x, y, bend, ease }));
  return Array.from({ length: keys[keys.length - 1].frame + 1 }, (_, frame) => {
    const next = keys.find((key) => key.frame >= frame) ?? keys[0];
    const last = keys[Math.max(0, keys.indexOf(next) - 1)];
    const t = next === last ? 0 : eased(last.ease, (frame - last.frame) / (next.frame - last.frame));
    const between = (from: number, to: number) => from + (to - from) * t;
    return [between(last.x, next.x), between(last.y, next.y), between(last.bend, next.bend)];
  });
}

function reach(side: Side, [x, y, bend]: readonly [number, number, number]): Key[] {
  const { parts, outwards, least } = arms[side];
  const rest = parts.map((name) => placed(sitting[name].at));
  const [shoulder, elbow, hand] = rest;
  const [upper, fore] = [distance(shoulder, elbow), distance(elbow, hand)];
  const span = Math.min(distance(shoulder, { x, y }), upper + fore);
  const corner = degrees(Math.acos((upper ** 2 + span ** 2 - fore ** 2) / (2 * upper * span)));
  const [lift] = [corner, -corner]
    .map((turn) => within(-180, direction(shoulder, { x, y }) + turn - direction(shoulder, elbow)))
    .sort((a, b) => Math.abs(a) - Math.abs(b));
  const upperTurn = outwards * Math.max(-inmost, outwards * lift);
  const bent = onwards(shoulder, direction(shoulder, elbow) + upperTurn, upper);
  const foreTurn = within(least, direction(bent, { x, y }) - direction(elbow, hand));
  const turned = ({ r, kx, ky, ...others }: Required<Omit<Key, 'ease' | 'alpha'>>, by: number): Key => ({ ...others, r: 0, kx: r + kx + by, ky: r + ky + by });
  return [
    turned(shoulder, upperTurn),
    { ...turned(elbow, foreTurn), ...bent, sy: distance(bent, { x, y }) / fore },
    { ...turned(hand, foreTurn + bend), x, y },
  ];
}

interface Point {
  x: number;
  y: number;
}
const degrees = (radians: number) => (radians * 180) / Math.PI;
const distance = (a: Point, b: Point) => Math.hypot(b.x - a.x, b.y - a.y);
const direction = (from: Point, to: Point) => degrees(Math.atan2(to.y - from.y, to.x - from.x));
const onwards = ({ x, y }: Point, angle: number, length: number): Point => ({
  x: x + length * Math.cos((angle * Math.PI) / 180),
  y: y + length * Math.sin((angle * Math.PI) / 180),
});
/** The same direction as an angle of the turn that starts at the least one. */
const within = (least: number, angle: number) => ((((angle - least) % 360) + 360) % 360) + least;
