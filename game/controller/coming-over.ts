/**
 * Whoever the player picks up or puts down comes over from where she was a moment ago: the far end of the room is small, and
 * in hand she may be held by her feet. Rules and taps find her in the new place at once.
 */
import type { Container } from 'pixi.js';
import { boundsOf, isOnFrame, isOnStage, Journey, type Mark, Clip as StageClip, toStage } from '../../stage';
import type { Clip } from '../game';
import type { Character } from '../words';
import { characters, everyone } from './characters';
import type { Game } from './game';

/** By her face, from the front and from the side. */
const whose: Readonly<Record<string, Character>> = {
  ...{ Babyface1: 'baby', baby_face: 'baby' },
  ...{ bimsyhead: 'friend', friendface: 'friend' },
  ...{ motherfacecopy: 'mother', motherfacecopy2: 'mother' },
};

interface Somebody extends Mark {
  face: Clip;
  isInHand: boolean;
}
type Everybody = ReadonlyMap<Character, Somebody>;

/** Where everybody in the room or in hand is seen. */
export function everybody({ currentStep: scene, dragObject: held }: Game): Everybody {
  const thoughts = everyone.map((who) => scene?.find(characters[who].bubble));
  const parts = (scene?.children ?? []).filter((part) => !thoughts.includes(part as Clip));
  return new Map(
    parts.flatMap(facesIn).flatMap((face) => {
      const mark = markOf(face);
      const somebody = { ...mark, face, isInHand: held?.holds(face) ?? false };
      return isOnStage(mark.at) ? [[whose[face.symbolName], somebody] as const] : [];
    }),
  );
}

/** Its middle, and from corner to corner. */
function markOf(clip: Clip): Mark {
  const [x, y, width, height] = boundsOf(clip) ?? [0, 0, 0, 0];
  const [one, other] = [toStage(clip, { x, y }), toStage(clip, { x: x + width, y: y + height })];
  const at = { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 };
  return { at, size: Math.hypot(one.x - other.x, one.y - other.y) };
}

const facesIn = (node: Container): Clip[] => {
  if (!isOnFrame(node) || !node.visible) return [];
  return node instanceof StageClip && node.symbolName in whose ? [node] : node.children.flatMap(facesIn);
};

export function comeOver(game: Game, before: Everybody): void {
  for (const [who, now] of everybody(game)) {
    const last = before.get(who);
    const figure = now.face.parent;
    if (last && last.isInHand !== now.isInHand && figure instanceof StageClip)
      figure.comeBy(new Journey(figure, last, now));
  }
}
