/** Zuli's moods while she holds or wears something: it heaves with her chest, and so do the arms that hold it. */
import { type Difference, pose, type Rig } from '../../craft/rig';

export const holding = (rig: Rig, parts: readonly string[]) => (mood: Difference, heave: number) =>
  pose(rig, {
    ...mood,
    peak: { ...mood.peak, ...Object.fromEntries(parts.map((part) => [part, { y: rig[part].at[1] - heave }])) },
  });
