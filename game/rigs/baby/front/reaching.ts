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
  shoulders: Course = { 0: {} },
): Record<string, { at: Course }> {
  const turns = Object.values(wrist).some((key) => 'r' in Object(key));
  const moved = eachFrame(shoulders, frames);
  const places = eachFrame(wrist, frames).map((point, frame) => {
    const { x, y } = moved[frame];
    const arm = reach(side, { x: point.x - x, y: point.y - y }, turns ? point.r : undefined);
    return arm.map((place) => ({ ...place, x: place.x + x, y: place.y + y }));
  });
  return Object.fromEntries(arms[side].parts.map((name, i) => [name, { at: { ...places.map((arm) => arm[i]) } }]));
}

/** A thing in that hand. Its own course says how it turns. */
export function carried(side: Side, wrist: Course, thing: Course, frames: number): Course {
  const things = eachFrame(thing, frames);
  const fingers = eachFrame(wrist, frames).map((point) => {
    const { x, y, sx, sy, r, kx, ky, rx, ry } = reach(side, point)[2];
    return matrixOf([x, y, sx, sy, r, kx, ky, rx, ry]).apply(grip);
  });
  return { ...things.map((place, frame) => ({ ...place, x: fingers[frame].x, y: fingers[frame].y })) };
}

/** The elbow stays low and outside; where that leaves the forearm too long or too short, it is drawn to length. */
function reach(side: Side, { x, y }: Point, turn?: number): readonly [Place, Place, Place] {
  const { parts, outwards } = arms[side];
  const [shoulder, elbow, hand] = parts.map((name) => placed(rest[name].at));
  const [upper, fore] = [distance(shoulder, elbow), distance(elbow, hand)];
  const span = Math.min(distance(shoulder, { x, y }), upper + fore);
  const corner = Math.acos((upper ** 2 + span ** 2 - fore ** 2) / (2 * upper * span)) / degree;
  const hanging = direction(shoulder, elbow);
  const [lift] = [corner, -corner]
    .map((bend) => halfTurn(direction(shoulder, { x, y }) + bend - hanging) * outwards)
    .sort((a, b) => Math.abs(a) - Math.abs(b));
  const raised = Math.abs(lift) > highest ? 0 : Math.max(-inmost, lift) * outwards;
  const angle = (hanging + raised) * degree;
  const bent = { x: shoulder.x + upper * Math.cos(angle), y: shoulder.y + upper * Math.sin(angle) };
  const swung = direction(bent, { x, y }) - direction(elbow, hand);
  return [
    turned(shoulder, raised),
    { ...turned(elbow, swung), ...bent, sy: distance(bent, { x, y }) / fore },
    { ...turned(hand, turn === undefined ? swung : turn - hand.kx), x, y },
  ];
}

const degree = Math.PI / 180;
const distance = (a: Point, b: Point) => Math.hypot(b.x - a.x, b.y - a.y);
const direction = (a: Point, b: Point) => Math.atan2(b.y - a.y, b.x - a.x) / degree;
/** The same angle, told by the shorter way round. */
const halfTurn = (angle: number) => (((angle % 360) + 540) % 360) - 180;
const turned = (place: Place, by: number): Place => ({ ...place, kx: place.kx + by, ky: place.ky + by });
