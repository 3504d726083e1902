/**
 * Whoever the player picks up or puts down comes over from where she was a moment ago: the far end of the room is small, and
 * in hand she may be held by her feet. For the rules she is there at once.
 */
import { isOnFrame, isOnStage, Journey, type Mark, markOf, Clip as StageClip, shownIn } from '../../stage';
import type { Clip } from '../game';
import type { Character } from '../words';
import { characters, everyone } from './characters';
import type { Game } from './game';
import { stayInFront } from './staying-in-front';

/** Whose face it is, from the front and from the side, and how large it is on the figure that it belongs to. */
const faces: Readonly<Record<string, readonly [who: Character, size: number]>> = {
  ...{ Babyface1: ['baby', 0.97], baby_face: ['baby', 1.54] },
  ...{ bimsyhead: ['friend', 1], friendface: ['friend', 0.98] },
  ...{ motherfacecopy: ['mother', 0.88], motherfacecopy2: ['mother', 0.88] },
};

/** The drawer that Zuli clears, with all that is in it and on it. */
const things = ['tablecopy2', 'toy', 'toy11', 'tou', 'system01'];

interface Somebody extends Mark {
  face: Clip;
  isInHand: boolean;
}
type Everybody = ReadonlyMap<Character, Somebody>;

/** Where everybody in the room or in hand is seen. */
export function everybody({ currentStep: scene, dragObject: held }: Game): Everybody {
  const thoughts = everyone.map((who) => scene?.find(characters[who].bubble));
  const shown = scene ? shownIn(scene, ({ symbolName }) => symbolName in faces) : [];
  return new Map(
    shown.flatMap((face) => {
      if (thoughts.some((thought) => thought?.holds(face))) return [];
      const [who, usual] = faces[face.symbolName];
      const { at, size } = markOf(face);
      const isInHand = held?.holds(face) ?? false;
      return isOnStage(at) ? [[who, { face, at, size: size / usual, isInHand }] as const] : [];
    }),
  );
}

export function comeOver(game: Game, before: Everybody): void {
  for (const [who, now] of everybody(game)) {
    const last = before.get(who);
    const figure = now.face.parent;
    if (!last || last.isInHand === now.isInHand || !(figure instanceof StageClip)) continue;
    for (const part of hersIn(figure)) part.comeBy(new Journey(part, last, now));
    if (last.isInHand) stayInFront(game, figure, last.at, now.at);
  }
}

/** The whole figure, or each part of her if the clip also draws what stands about her: that stays where it is. */
function hersIn(figure: StageClip): StageClip[] {
  const parts = figure.children.filter(isOnFrame);
  const hers = parts.filter((part) => part instanceof StageClip && !things.includes(part.symbolName)) as StageClip[];
  return hers.length < parts.length ? hers : [figure];
}
