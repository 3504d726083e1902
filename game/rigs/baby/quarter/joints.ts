/** Zuli moves by her joints, also in the three-quarter view. */
import { skeleton } from '../../../craft/bones';
import { rest } from './rest';

/** She moves from the hips, above legs that stand still unless they are told to move. With `all` she leaves the floor. */
export const bones = {
  all: { joint: [0, 204], parts: [] },
  leftLeg: { joint: [-22, 110], parts: ['leftThigh'], on: 'all' },
  leftShin: { joint: [-38, 140], parts: ['leftShin'], on: 'leftLeg' },
  leftFoot: { joint: [-42, 196], parts: ['leftFoot'], on: 'leftShin' },
  rightLeg: { joint: [22, 110], parts: ['rightThigh'], on: 'all' },
  rightShin: { joint: [12, 140], parts: ['rightShin'], on: 'rightLeg' },
  rightFoot: { joint: [12, 198], parts: ['rightFoot'], on: 'rightShin' },
  body: { joint: [2, 158], parts: ['body', 'dress'], on: 'all' },
  head: { joint: [0, 20], parts: ['face', 'hair', 'leftEye', 'rightEye'], on: 'body' },
  mouth: { joint: [-19.2, -9.7], parts: ['mouth'], on: 'head' },
  leftArm: { joint: [-38, 33.2], parts: ['leftArm'], on: 'body' },
  leftForearm: { joint: [-41, 77.9], parts: ['leftForearm'], on: 'leftArm' },
  leftHand: { joint: [-62.2, 109.4], parts: ['leftHand'], on: 'leftForearm' },
  rightArm: { joint: [33.8, 28.8], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [56, 71.1], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [43.5, 114.3], parts: ['rightHand'], on: 'rightForearm' },
} as const;
export const moves = skeleton(rest, bones);

type Side = 'left' | 'right';

/**
 * Brings a wrist to a place on her, told as if she stood at rest: her elbow is lifted to the side by some degrees, and the
 * forearm is drawn to length. The hand is turned by `turn`, or goes with the forearm.
 */
export function reach<S extends Side>(side: S, [x, y]: readonly [x: number, y: number], lift = 0, turn?: number) {
  const [shoulder, elbow, wrist] = [`${side}Arm`, `${side}Forearm`, `${side}Hand`].map(
    (bone) => bones[bone as `${Side}Arm`].joint,
  );
  const upper = side === 'left' ? lift : -lift;
  const [cos, sin] = [Math.cos(upper * degree), Math.sin(upper * degree)];
  const [right, down] = [elbow[0] - shoulder[0], elbow[1] - shoulder[1]];
  const way = [x - shoulder[0] - right * cos + down * sin, y - shoulder[1] - right * sin - down * cos];
  const [across, along] = [wrist[0] - elbow[0], wrist[1] - elbow[1]];
  const length = Math.sqrt(Math.max(way[0] ** 2 + way[1] ** 2 - across ** 2, (along / 3) ** 2));
  const swing = (Math.atan2(way[1], way[0]) - Math.atan2(length, across)) / degree;
  return {
    [`${side}Arm`]: upper,
    [`${side}Forearm`]: { r: shorter(swing - upper), sy: length / along },
    [`${side}Hand`]: turn === undefined ? 0 : shorter(turn - swing),
  } as Record<`${S}Arm` | `${S}Hand`, number> & Record<`${S}Forearm`, { r: number; sy: number }>;
}

const degree = Math.PI / 180;
/** The same angle by the shorter way round. */
const shorter = (angle: number) => (((angle % 360) + 540) % 360) - 180;
