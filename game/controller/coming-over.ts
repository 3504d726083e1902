/**
 * Whoever the player picks up or puts down comes over from where she was a moment ago: the far end of the room is small, and
 * in hand she may be held by her feet. So do things that are taken. For the rules all are there at once.
 */
import { isOnFrame, isOnStage, Journey, type Mark, markOf, picturesIn, Clip as StageClip, shownIn } from '../../stage';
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

/** Stage units from a thing in its place to the finger that takes it: whatever is further away is another one. */
const withinReach = 60;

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

/** What is taken grows into the hand from where it lies: the same picture still shows there. */
export function growIntoHand({ currentStep: scene, dragObject: thing }: Game): void {
  const [own] = thing ? picturesIn(thing) : [];
  if (!scene || !thing || !own) return;
  const to = markOf(own);
  const from = picturesIn(scene)
    .filter((other) => other !== own && other.id === own.id)
    .map(markOf)
    .find(({ at }) => Math.hypot(at.x - to.at.x, at.y - to.at.y) < withinReach);
  if (from) thing.comeBy(new Journey(thing, from, to));
}

/** The whole figure, or each part of her if the clip also draws what stands about her: that stays where it is. */
function hersIn(figure: StageClip): StageClip[] {
  const parts = figure.children.filter(isOnFrame);
  const hers = parts.filter((part) => part instanceof StageClip && !things.includes(part.symbolName)) as StageClip[];
  return hers.length < parts.length ? hers : [figure];
}
