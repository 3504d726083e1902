/**
 * Whoever the player picks up or puts down comes over from where she was a moment ago: the far end of the room is small, and
 * in hand she may be held by her feet. So do things that are taken. For the rules all are there at once.
 */
import type { Container } from 'pixi.js';
import { isOnFrame, isOnStage, journey, type Mark, markOf, picturesIn, Clip as StageClip, shownIn } from '../../stage';
import type { Clip } from '../game';
import type { Character } from '../words';
import { characters, everyone, faces } from './characters';
import type { Game } from './game';
import { stayInFront } from './staying-in-front';

/** The drawer that Zuli clears, with all that is in it and on it. */
const things = ['tablecopy2', 'toy', 'toy11', 'tou', 'system01'];

/** Stage units from a thing in its place to the same in hand: whatever is further away is another one. */
const withinReach = 110;

interface Somebody extends Mark {
  face: Clip;
  isInHand: boolean;
}
type Everybody = ReadonlyMap<Character, Somebody>;

/** Where everybody in the room or in hand is seen. */
export function everybody(game: Game): Everybody {
  const { currentStep: scene, dragObject: held } = game;
  const shown = scene ? shownIn(scene, ({ symbolName }) => symbolName in faces) : [];
  return new Map(
    shown.flatMap((face) => {
      if (isThought(game, face)) return [];
      const [who, usual] = faces[face.symbolName];
      const { at, size } = markOf(face);
      const isInHand = held?.holds(face) ?? false;
      return isOnStage(at) ? [[who, { face, at, size: size / usual, isInHand }] as const] : [];
    }),
  );
}

/** Whether somebody only thinks of it. */
const isThought = ({ currentStep: scene }: Game, node: Container) =>
  everyone.some((who) => scene?.find(characters[who].bubble)?.holds(node));

export function comeOver(game: Game, before: Everybody): void {
  for (const [who, now] of everybody(game)) {
    const last = before.get(who);
    const figure = now.face.parent;
    if (!last || last.isInHand === now.isInHand || !(figure instanceof StageClip)) continue;
    for (const part of hersIn(figure)) part.comeBy(journey(part, last, now));
    if (last.isInHand) stayInFront(game, figure, last.at, now.at);
  }
}

/** What is taken grows into the hand from where it lies, and turns upright: the same picture still shows there. */
export function growIntoHand(game: Game, lying: Clip): void {
  const { currentStep: scene, dragObject: thing } = game;
  const [own] = thing ? picturesIn(thing) : [];
  if (!scene || !thing || !own) return;
  const to = markOf(own);
  const away = ({ at }: Mark) => Math.hypot(at.x - to.at.x, at.y - to.at.y);
  const [same] = picturesIn(scene)
    .filter((other) => other.id === own.id && !thing.holds(other) && !isThought(game, other))
    .map(markOf)
    .filter((mark) => away(mark) < withinReach)
    .sort((a, b) => away(a) - away(b));
  // What is drawn otherwise in hand, such as a cloth that lay folded, is no larger at first than it was.
  const from = same ?? { ...to, size: to.size * (Math.min(1, longest(lying) / longest(thing)) || 1) };
  thing.comeBy(journey(thing, from, to));
}

/** How long the largest picture in it is on the stage. */
const longest = (thing: Clip) =>
  Math.max(...picturesIn(thing).map((picture) => markOf(picture).size * Math.max(...picture.extent.slice(2))), 0);

/** The whole figure, or each part of her if the clip also draws what stands about her: that stays where it is. */
function hersIn(figure: StageClip): StageClip[] {
  const parts = figure.children.filter(isOnFrame);
  const hers = parts.filter((part) => part instanceof StageClip && !things.includes(part.symbolName)) as StageClip[];
  return hers.length < parts.length ? hers : [figure];
}
