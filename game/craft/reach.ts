/** Hands of figures that move by their joints: a clip says where a hand goes, and the arm follows. */
import { between, type Point, turned, within } from './places';

type Side = 'left' | 'right';
type Bones = Record<'body' | `${Side}${'Arm' | 'Forearm' | 'Hand'}`, { joint: Point }>;

/** What the bones of an arm do, for a beat of a clip. */
type Reached<S extends Side> = Record<`${S}Arm`, number> &
  Record<`${S}Forearm`, { r: number; sy: number }> &
  Record<`${S}Hand`, { r: number; x: number }>;

/**
 * Brings a wrist to a place: the elbow is lifted to the side by some degrees, and the forearm is drawn to length. The hand
 * is turned by `turn`, or goes with the forearm. If the body leans by `lean` degrees meanwhile, both stay as they are told.
 */
export const reaching =
  (bones: Bones) =>
  <S extends Side>(side: S, place: Point, lift = 0, turn?: number, lean = 0): Reached<S> => {
    const shoulder = bones[`${side}Arm`].joint;
    const elbow = bones[`${side}Forearm`].joint;
    const wrist = bones[`${side}Hand`].joint;
    const out = side === 'left' ? 1 : -1;
    const upper = out * lift;
    const way = between(turned(elbow, shoulder, upper), turned(place, bones.body.joint, -lean));
    const hanging = between(elbow, wrist);
    // An elbow bends outwards by up to 240 degrees: from pose to pose a forearm never goes round the back.
    const fore = out * within(out * (way.angle - hanging.angle - upper), -120);
    const length = way.length / hanging.length;
    return {
      [`${side}Arm`]: upper,
      [`${side}Forearm`]: { r: fore, sy: length },
      [`${side}Hand`]: {
        r: turn === undefined ? 0 : turn - lean - upper - fore,
        // A forearm that hangs aslant is drawn to length along its own middle.
        x: (length - 1) * (wrist[0] - elbow[0]),
      },
    } as Reached<S>;
  };
