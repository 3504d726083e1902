/** Zuli in the three-quarter view as the levels let her stand: first her usual moods, then whatever else she does there. */
import { type GameSymbol, holder, type Layer } from '../../../craft/symbol';

export const everydayMoods = [
  ['normal', 'bodyBaby34normal'],
  ['cry', 'bodyBaby34cry'],
  ['laugh', 'zuliLaughsAside'],
  ['watch', 'bodyBaby34watch'],
  ['tense', 'bodyBaby34tense_'],
  ['sobbing', 'bodyBaby34sobing'],
  ['happy', 'bodyBaby34happyhart'],
  ['clap', 'bodyBaby34claping'],
] as const;

interface AtWall {
  poses: Parameters<typeof holder>[0]['poses'];
  /** The frames with her shadow. */
  shadow: Layer['on'];
  /** In front of her, such as the place that takes taps. */
  front: readonly Layer[];
}

export const atWall = ({ poses, shadow, front }: AtWall): GameSymbol =>
  holder({
    bounds: [-145.7, -241.4, 268.4, 431.4],
    at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
    behind: [{ part: '_51', at: [-60.6, 161.3, 0.522, 0.581], on: shadow }],
    poses,
    front,
  });
