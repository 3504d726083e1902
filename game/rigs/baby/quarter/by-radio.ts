/** Zuli by the radio, where she plays on two days. */
import { passes } from '../../../craft/passes';
import { pose, type Rig } from '../../../craft/rig';
import { type GameSymbol, holder, type Layer } from '../../../craft/symbol';
import { place } from '../../props/hit-area';
import { happy, laughing } from './joy';
import { crying, idle, sobbing, tense, watching } from './poses';
import { rest } from './rest';

/** Her hair falls a little wider than at the wall. */
export const byRadio = { ...rest, hair: { ...rest.hair, part: 'bhair03' } } satisfies Rig;

export const bodyBaby34normalcopy = pose(byRadio, idle);
export const bodyBaby34watchcopy = pose(byRadio, watching);
/** With her head between her shoulders. */
export const bowed = [-144.7, -184.3, 271.2, 429.7] as const;
export const bodyBaby34tense_copy = pose(byRadio, { ...tense, bounds: bowed });
export const bodyBaby34sobingcopy = pose(byRadio, { ...sobbing, bounds: bowed });
export const bodyBaby34crycopy = pose(byRadio, crying);
export const bodyBaby34happyhartcopy = pose(byRadio, happy);

/** She and Bimsy laugh about the soap bubbles, until Bimsy catches sight of the radio. */
export const bodyBaby34laughcopy = pose(byRadio, {
  ...laughing,
  scripts: passes('laughCount', 5, 12, ({ game }) => {
    game.currentGirl?.gotoAndStop('lookatmusic');
    game.endSound('girlLaughSND');
    game.endSound('laughSND');
    game.currentBaby?.gotoAndStop('normal');
  }),
});

const moods = [
  ['normal', 'bodyBaby34normalcopy'],
  ['cry', 'bodyBaby34crycopy'],
  ['laugh', 'bodyBaby34laughcopy'],
  ['watch', 'bodyBaby34watchcopy'],
  ['tense', 'bodyBaby34tense_copy'],
  ['sobbing', 'bodyBaby34sobingcopy'],
  ['happy', 'bodyBaby34happyhartcopy'],
  ['clap', 'bodyBaby34clapingcopy'],
] as const;

interface AtRadio {
  /** Labels and clips from frame 8 on. 'blank' hides her. */
  poses: readonly (readonly [label: string, pose?: string])[];
  /** The name of the place that takes taps and toys wherever they touch her. */
  hit: string;
  /** What goes on before her, whichever pose she takes. */
  front?: readonly Layer[];
}

export function atRadio({ poses, hit, front = [] }: AtRadio): GameSymbol {
  const all = [...moods, ...poses];
  const on = all.flatMap(([, pose], frame) => (pose ? [[frame, frame] as const] : []));
  return holder({
    bounds: [-145.7, -241.4, 268.4, 431.4],
    at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
    behind: [{ part: '_51', at: [-61, 161.5, 0.528, 0.581], on }],
    poses: all,
    front: [...front, place(hit, [-2.6, -14.8, 0.629, 1.321])].map((layer) => ({ ...layer, on })),
  });
}
