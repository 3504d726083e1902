/** Zuli ponders: a hand comes up to her chin, taps there while her head sways, and sinks in the end. */

/** Frames that her hand takes on its way up and down, and about as long as that for each sway. */
const way = 9;

interface Pondering<Pose> {
  ticks: number;
  /** Her hand at her chin, or a little away from it, and what moves along. */
  taps: (away: 0 | 1) => Pose;
  /** It is there when she begins. */
  already?: boolean;
}

/** What she does for so many ticks. The hand at her chin is a drawing of its own: `finger`. */
export function ponders<Pose extends object>({ ticks, taps, already }: Pondering<Pose>) {
  const long = ticks - 2 * way;
  const sways = Math.round(long / way);
  const [up, down] = [already ? 0 : Math.ceil(way / 2), ticks - Math.floor(way / 2)];
  const beats: readonly (readonly [frame: number, pose: Partial<Pose>])[] = [
    [0, already ? taps(0) : {}],
    ...Array.from(
      { length: sways + 1 },
      (_, i) => [way + Math.round((i * long) / sways), taps(i % 2 ? 0 : 1)] as const,
    ),
    [ticks, {}],
  ];
  const hanging = [
    [0, up - 1],
    [down, ticks],
  ] as const;
  return { beats, from: way, change: { leftHand: { on: hanging }, finger: { on: [up, down - 1] } } } as const;
}
