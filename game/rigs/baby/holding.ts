/** Zuli's moods while she holds or wears something: it heaves with her chest, and so do the arms that hold it. */
import { type Difference, pose, type Rig } from '../../craft/rig';

interface Waiting {
  /** The last frame. On the one halfway there her chest is highest. */
  last: number;
  heave: number;
  change?: Difference['change'];
}

export const holding =
  (rig: Rig, parts: readonly string[]) =>
  (mood: Difference, { last, heave, change }: Waiting) =>
    pose(rig, {
      ...mood,
      frames: last + 1,
      beat: [Math.floor(last / 2), last],
      change: { ...mood.change, ...change },
      peak: { ...mood.peak, ...Object.fromEntries(parts.map((part) => [part, { y: rig[part].at[1] - heave }])) },
    });
