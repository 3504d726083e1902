/** Zuli from the front as the levels let her stand: first her usual moods, then whatever else she does there. */
import { type GameSymbol, holder, type Layer } from '../../../craft/symbol';

const moods = {
  normal: 'bodyBabynormal',
  cry: 'bodyBabycry',
  laugh: 'zuliLaughs',
  watch: 'bodyBabyhappy',
  tense: 'bodyBabywatchtense',
  sobbing: 'bodyBabysobbing',
  happy: 'bodyBabylaughfinal',
  clap: 'zuliClaps',
};

interface OnHerFeet {
  /** Labels and clips from frame 8 on. 'blank' hides her, and what comes before it stands on her shadow. */
  poses: readonly (readonly [label?: string, pose?: string])[];
  /** Usual moods for which this level has a clip of its own. */
  moods?: Partial<typeof moods>;
  /** The frames with her shadow, if some clips bring their own. */
  shadow?: Layer['on'];
  /** In front of her, such as the place that takes taps. */
  front?: readonly Layer[];
}

export function onHerFeet({ poses, moods: others, shadow, front }: OnHerFeet): GameSymbol {
  const all = [...Object.entries({ ...moods, ...others }), ...poses];
  const hidden = all.findIndex(([label]) => label === 'blank');
  return holder({
    bounds: [-133.8, -239.9, 261.2, 434.8],
    at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
    behind: [
      { part: '_51', at: [-59.9, 165.8, 0.581, 0.581], on: shadow ?? [0, (hidden < 0 ? all.length : hidden) - 1] },
    ],
    poses: all,
    front,
  });
}
