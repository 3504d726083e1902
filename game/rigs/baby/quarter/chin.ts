/** Zuli thinks in the three-quarter view, her far hand at her chin. */
import { type Act, skeleton, withMore } from '../../../craft/bones';
import type { GameSymbol } from '../../../craft/symbol';
import { ponders } from '../pondering';
import { bones, reach } from './joints';
import { type rest, standing } from './rest';

const finger = { part: 'bpaw', still: 17, at: [-62.2, 109.4, 1.2, 1.2, 117, 0, 0, -13, -8] } as const;
const joints = withMore(bones, { leftHand: ['finger'] });

const taps = (away: number) => ({
  ...reach('left', [-56 - 2 * away, 36 - away], 16, 177 - 24 * away),
  head: { r: 3 + 2 * away, x: 3 + 2 * away, y: -away },
});

type Figure = { readonly [Part in keyof typeof rest]: (typeof rest)[Part] };

/** For so many ticks, from the moment she comes into view. */
export function thinks(
  { hair, leftEye, rightEye, ...figure }: Figure,
  ticks: number,
  clip: Omit<Act<string>, 'bounds' | 'beats'>,
): GameSymbol {
  const { change, ...pondering } = ponders({ ticks, taps });
  const idea = { leftEye: { part: 'leftEyeOnIdea' }, rightEye: { part: 'rightEyeOnIdea' } };
  const moves = skeleton({ ...figure, finger, hair, leftEye, rightEye }, joints);
  return moves({
    ...clip,
    bounds: standing,
    ...pondering,
    change: { ...change, ...idea, ...clip.change },
  });
}
