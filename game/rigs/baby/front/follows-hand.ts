/** What follows a hand from frame to frame, so that a clip only says where the hand goes: its arm, and a thing in it. */
import type { PointData } from 'pixi.js';
import { placed } from '../../../../stage';
import { between, eachFrame, type Lie, matrixAt, turned, within } from '../../../craft/places';
import type { Course } from '../../../craft/symbol';
import { rest } from './rest';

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
export function armFollows(
  side: Side,
  wrist: Course,
  frames: number,
  shoulders?: Course,
): Record<string, { at: Course }> {
  const places = follow(side, wrist, frames, shoulders);
  return Object.fromEntries(arms[side].parts.map((name, i) => [name, { at: { ...places.map((arm) => arm[i]) } }]));
}

/** A thing in that hand. Its own course says how it turns. */
export function thingFollows(side: Side, wrist: Course, thing: Course, frames: number): Course {
  const things = eachFrame(thing, frames);
  const fingers = follow(side, wrist, frames).map(([, , hand]) => matrixAt(hand).apply(grip));
  return { ...things.map((lie, frame) => ({ ...lie, x: fingers[frame].x, y: fingers[frame].y })) };
}

type Arm = readonly [upper: Lie, fore: Lie, hand: Lie];

function follow(side: Side, wrist: Course, frames: number, shoulders: Course = { 0: {} }): Arm[] {
  const turns = Object.values(wrist).some((key) => 'r' in Object(key));
  const moved = eachFrame(shoulders, frames);
  const way = eachFrame(wrist, frames).map(({ x, y, r }, i) => ({ x: x - moved[i].x, y: y - moved[i].y, r }));
  const raised = calmed(way.map((point) => raise(side, point)));
  return way.map(({ x, y, r }, i) => {
    const [upper, fore, hand] = reach(side, { x, y }, raised[i], turns ? r : undefined);
    const back = (lie: Lie): Lie => ({ ...lie, x: lie.x + moved[i].x, y: lie.y + moved[i].y });
    return [back(upper), back(fore), back(hand)];
  });
}

const atRest = (side: Side) => arms[side].parts.map((name) => placed(rest[name].at));
const from = (a: PointData, b: PointData) => between([a.x, a.y], [b.x, b.y]);

/** By how many degrees the upper arm is raised. The elbow stays low and outside. */
function raise(side: Side, wrist: PointData): number {
  const [shoulder, elbow, hand] = atRest(side);
  const [upper, fore, way] = [from(shoulder, elbow), from(elbow, hand), from(shoulder, wrist)];
  const span = Math.min(way.length, upper.length + fore.length);
  const corner = Math.acos((upper.length ** 2 + span ** 2 - fore.length ** 2) / (2 * upper.length * span));
  const [lift] = [corner, -corner]
    .map((bend) => within(way.angle + (bend * 180) / Math.PI - upper.angle, -180) * arms[side].outwards)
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
function reach(side: Side, wrist: PointData, raised: number, turn?: number): Arm {
  const [shoulder, elbow, hand] = atRest(side);
  const [x, y] = turned([elbow.x, elbow.y], [shoulder.x, shoulder.y], raised);
  const [fore, way] = [from(elbow, hand), from({ x, y }, wrist)];
  const swing = way.angle - fore.angle;
  return [
    swung(shoulder, raised),
    { ...swung(elbow, swing), x, y, sy: way.length / fore.length },
    { ...swung(hand, turn === undefined ? swing : turn - hand.kx), ...wrist },
  ];
}

const swung = (lie: Lie, by: number): Lie => ({ ...lie, kx: lie.kx + by, ky: lie.ky + by });
