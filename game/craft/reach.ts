/** Hands of figures that move by their joints: a clip says where a hand goes, and the arm follows. */

interface Joint {
  joint: readonly [x: number, y: number];
}
type Side = 'left' | 'right';
type Arms = Record<`${Side}${'Arm' | 'Forearm' | 'Hand'}`, Joint>;

/** What the bones of an arm do, for a beat of a clip. */
type Reached<S extends Side> = Record<`${S}Arm` | `${S}Hand`, number> &
  Record<`${S}Forearm`, { r: number; sy: number }>;

/**
 * Brings a wrist to a place on the figure, told as if it stood at rest: the elbow is lifted to the side by some degrees,
 * and the forearm is drawn to length. The hand is turned by `turn`, or goes with the forearm.
 */
export const reaching =
  (bones: Arms) =>
  <S extends Side>(side: S, [x, y]: Joint['joint'], lift = 0, turn?: number): Reached<S> => {
    const [shoulder, elbow, wrist] = [bones[`${side}Arm`], bones[`${side}Forearm`], bones[`${side}Hand`]].map(
      ({ joint }) => joint,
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
    } as Reached<S>;
  };

const degree = Math.PI / 180;
/** The same angle by the shorter way round. */
const shorter = (angle: number) => (((angle % 360) + 540) % 360) - 180;
