/** Hands of figures that move by their joints: a clip says where a hand goes, and the arm follows. */
import type { Matrix } from 'pixi.js';
import { between, eachFrame, type Point, turned, within } from './places';
import type { Rig } from './rig';
import type { Course } from './symbol';

export type Side = 'left' | 'right';
export type Arms = Readonly<Record<`${Side}${'Arm' | 'Forearm' | 'Hand'}`, { joint: Point }>>;

/** What the bones of an arm do, for a beat of a clip. */
type Reached<S extends Side> = Record<`${S}Arm`, number> &
  Record<`${S}Forearm`, { r: number; sy: number }> &
  Record<`${S}Hand`, { r: number; x: number }>;

const boneOf = <Part extends string>(rig: Rig, part: Part, on: string) => {
  const [x, y] = rig[part].at;
  return { joint: [x, y], parts: [part], on } as const;
};
/** The bones of both arms, where each piece turns about the point by which it is placed. They hang from the body. */
export const armsOf = (rig: Rig) => ({
  leftArm: boneOf(rig, 'leftArm', 'body'),
  leftForearm: boneOf(rig, 'leftForearm', 'leftArm'),
  leftHand: boneOf(rig, 'leftHand', 'leftForearm'),
  rightArm: boneOf(rig, 'rightArm', 'body'),
  rightForearm: boneOf(rig, 'rightForearm', 'rightArm'),
  rightHand: boneOf(rig, 'rightHand', 'rightForearm'),
});

const outwards = { left: 1, right: -1 } as const;

/**
 * Brings a wrist to a place in the figure's own units: the elbow is lifted to the side by some degrees, and the forearm is
 * drawn to length. The hand is turned by `turn`, or goes with the forearm. If the body leans by `lean` degrees meanwhile,
 * both stay as they are told.
 */
export const reaching =
  (bones: Arms & { body: { joint: Point } }) =>
  <S extends Side>(side: S, place: Point, lift = 0, turn?: number, lean = 0): Reached<S> =>
    reach(bones, side, turned(place, bones.body.joint, -lean), lift, turn === undefined ? turn : turn - lean);

/** The same as seen from the shoulders. */
function reach<S extends Side>(bones: Arms, side: S, place: Point, lift: number, turn?: number): Reached<S> {
  const shoulder = bones[`${side}Arm`].joint;
  const elbow = bones[`${side}Forearm`].joint;
  const wrist = bones[`${side}Hand`].joint;
  const out = outwards[side];
  const upper = out * lift;
  const way = between(turned(elbow, shoulder, upper), place);
  const hanging = between(elbow, wrist);
  // An elbow bends outwards by up to 240 degrees, a wrist by half a turn: from pose to pose neither goes round the back.
  const fore = out * within(out * (way.angle - hanging.angle - upper), -120);
  const length = way.length / hanging.length;
  return {
    [`${side}Arm`]: upper,
    [`${side}Forearm`]: { r: fore, sy: length },
    [`${side}Hand`]: {
      r: turn === undefined ? 0 : within(turn - upper - fore, -180),
      // A forearm that hangs aslant is drawn to length along its own middle.
      x: (length - 1) * (wrist[0] - elbow[0]),
    },
  } as Reached<S>;
}

/** Her arm as it reaches for something: it comes up before her, where it would else swing round the outside. */
export const inside = <Arm extends object>(arm: Arm): Arm => swung(arm, 360);
/** Or it swings round the outside, where it would else come up before her. */
export const outside = <Arm extends object>(arm: Arm): Arm => swung(arm, -360);

/** The same pose, but its forearm has come there by turning inwards, or outwards if the turn is negative. */
function swung<Arm extends object>(arm: Arm, inwards: 360 | -360): Arm {
  const [side, round] = 'leftArm' in arm ? ['left', -inwards] : ['right', inwards];
  const { [`${side}Forearm`]: forearm } = arm as unknown as Readonly<Record<string, { r: number }>>;
  return forearm.r * round < 0 ? { ...arm, [`${side}Forearm`]: { ...forearm, r: forearm.r + round } } : arm;
}

/**
 * What the bones of an arm do while its wrist goes its own way and the body moves: frame by frame, where it has taken the
 * shoulders and by how much they are turned. The elbow lifts as far as the upper arm is told to turn, or as it must.
 */
export function following(
  bones: Arms,
  side: Side,
  wrist: Course,
  shoulders: readonly { lie: Matrix; r: number }[],
  told?: readonly number[],
): Record<string, readonly { r: number }[]> {
  const turns = Object.values(wrist).some((key) => 'r' in Object(key));
  const way = eachFrame(wrist, shoulders.length).map(({ x, y, r }, frame) => {
    const { lie, r: lean } = shoulders[frame];
    const seen = lie.applyInverse({ x, y });
    return { place: [seen.x, seen.y] as const, turn: turns ? r - lean : undefined };
  });
  const lifts = told?.map((r) => r * outwards[side]) ?? calmed(way.map(({ place }) => liftFor(bones, side, place)));
  const arms = way.map(({ place, turn }, frame) => reach(bones, side, place, lifts[frame], turn));
  return {
    [`${side}Arm`]: arms.map((arm) => ({ r: arm[`${side}Arm`] })),
    [`${side}Forearm`]: arms.map((arm) => arm[`${side}Forearm`]),
    [`${side}Hand`]: arms.map((arm) => arm[`${side}Hand`]),
  };
}

/** Degrees by which an upper arm swings towards the other. Farther in, its elbow would come out of the dress. */
const inmost = 12;
/** Degrees by which it is lifted. Beyond, the hand is close to the shoulder, and the forearm points at the viewer. */
const highest = 30;

/** The elbow stays low and outside. */
function liftFor(bones: Arms, side: Side, place: Point): number {
  const shoulder = bones[`${side}Arm`].joint;
  const elbow = bones[`${side}Forearm`].joint;
  const [upper, fore, way] = [
    between(shoulder, elbow),
    between(elbow, bones[`${side}Hand`].joint),
    between(shoulder, place),
  ];
  const span = Math.min(way.length, upper.length + fore.length);
  const cosine = (upper.length ** 2 + span ** 2 - fore.length ** 2) / (2 * upper.length * span);
  const corner = Math.acos(Math.min(1, cosine));
  const [lift] = [corner, -corner]
    .map((bend) => within(way.angle + (bend * 180) / Math.PI - upper.angle, -180) * outwards[side])
    .sort((a, b) => Math.abs(a) - Math.abs(b));
  return Math.abs(lift) > highest ? 0 : Math.max(-inmost, lift);
}

/** Nor does it ever jump: each frame takes the mean of those around it. */
const calmed = (angles: readonly number[]): number[] =>
  angles.map((_, i) => {
    const near = [-2, -1, 0, 1, 2].map((step) => angles[Math.min(Math.max(i + step, 0), angles.length - 1)]);
    return near.reduce((sum, angle) => sum + angle) / near.length;
  });
