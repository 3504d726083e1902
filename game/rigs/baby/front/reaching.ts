/** Arms that follow the hands, so that a clip only says where a hand goes. */
import { matrixOf, placed } from '../../../../stage';
import { eachFrame, type Place } from '../../../craft/arms';
import type { Course } from '../../../craft/symbol';
import { rest } from './rest';

type Point = Pick<Place, 'x' | 'y'>;

const arms = {
  left: { parts: ['leftArm', 'leftForearm', 'leftHand'], outwards: 1 },
  right: { parts: ['rightArm', 'rightForearm', 'rightHand'], outwards: -1 },
} as const;
type Side = keyof typeof arms;

/** Degrees by which an upper arm swings towards the other. Farther in, its elbow would come out of the dress. */
const inmost = 12;
/** Degrees by which it is raised. Beyond, the hand is close to the shoulder, and the forearm points at the viewer. */
const highest = 30;

/** Where her fingers close, seen from the hand. */
const grip = { x: -1, y: 8 };

/**
 * Upper arm, forearm and hand while the wrist goes this way, and the shoulders move by as much as their course says. If
 * the wrist's keyframes say how the hand is turned (`r`), it doesn't go with the forearm.
 */
export function reaching(
  side: Side,
  wrist: Course,
  frames: number,
  shoulders?: Course,
): Record<string, { at: Course }> {
  const places = follow(side, wrist, frames, shoulders);
  return Object.fromEntries(arms[side].parts.map((name, i) => [name, { at: { ...places.map((arm) => arm[i]) } }]));
}

/** A thing in that hand. Its own course says how it turns. */
export function carried(side: Side, wrist: Course, thing: Course, frames: number): Course {
  const things = eachFrame(thing, frames);
  const fingers = follow(side, wrist, frames).map(([, , { x, y, sx, sy, r, kx, ky, rx, ry }]) =>
    matrixOf([x, y, sx, sy, r, kx, ky, rx, ry]).apply(grip),
  );
  return { ...things.map((place, frame) => ({ ...place, x: fingers[frame].x, y: fingers[frame].y })) };
}

type Arm = readonly [upper: Place, fore: Place, hand: Place];

function follow(side: Side, wrist: Course, frames: number, shoulders: Course = { 0: {} }): Arm[] {
  const turns = Object.values(wrist).some((key) => 'r' in Object(key));
  const moved = eachFrame(shoulders, frames);
  const way = eachFrame(wrist, frames).map(({ x, y, r }, i) => ({ x: x - moved[i].x, y: y - moved[i].y, r }));
  const raised = calmed(way.map((point) => raise(side, point)));
  return way.map(({ x, y, r }, i) => {
    const [upper, fore, hand] = reach(side, { x, y }, raised[i], turns ? r : undefined);
    const back = (place: Place): Place => ({ ...place, x: place.x + moved[i].x, y: place.y + moved[i].y });
    return [back(upper), back(fore), back(hand)];
  });
}

const atRest = (side: Side) => arms[side].parts.map((name) => placed(rest[name].at));

/** By how many degrees the upper arm is raised. The elbow stays low and outside. */
function raise(side: Side, wrist: Point): number {
  const [shoulder, elbow, hand] = atRest(side);
  const [upper, fore] = [distance(shoulder, elbow), distance(elbow, hand)];
  const span = Math.min(distance(shoulder, wrist), upper + fore);
  const corner = Math.acos((upper ** 2 + span ** 2 - fore ** 2) / (2 * upper * span)) / degree;
  const [lift] = [corner, -corner]
    .map((bend) => halfTurn(direction(shoulder, wrist) + bend - direction(shoulder, elbow)) * arms[side].outwards)
    .sort((a, b) => Math.abs(a) - Math.abs(b));
  return Math.abs(lift) > highest ? 0 : Math.max(-inmost, lift) * arms[side].outwards;
}

/** Nor does it ever jump: each frame takes the mean of those around it. */
const calmed = (angles: readonly number[]): number[] =>
  angles.map((_, i) => {
    const near = [-2, -1, 0, 1, 2].map((step) => angles[Math.min(Math.max(i + step, 0), angles.length - 1)]);
    return near.reduce((sum, angle) => sum + angle) / near.length;
  });

/** Where that leaves the forearm too long or too short, it is drawn to length. */
function reach(side: Side, wrist: Point, raised: number, turn?: number): Arm {
  const [shoulder, elbow, hand] = atRest(side);
  const upper = distance(shoulder, elbow);
  const angle = (direction(shoulder, elbow) + raised) * degree;
  const bent = { x: shoulder.x + upper * Math.cos(angle), y: shoulder.y + upper * Math.sin(angle) };
  const swung = direction(bent, wrist) - direction(elbow, hand);
  return [
    turned(shoulder, raised),
    { ...turned(elbow, swung), ...bent, sy: distance(bent, wrist) / distance(elbow, hand) },
    { ...turned(hand, turn === undefined ? swung : turn - hand.kx), ...wrist },
  ];
}

const degree = Math.PI / 180;
const distance = (a: Point, b: Point) => Math.hypot(b.x - a.x, b.y - a.y);
const direction = (a: Point, b: Point) => Math.atan2(b.y - a.y, b.x - a.x) / degree;
/** The same angle, told by the shorter way round. */
const halfTurn = (angle: number) => (((angle % 360) + 540) % 360) - 180;
const turned = (place: Place, by: number): Place => ({ ...place, kx: place.kx + by, ky: place.ky + by });
