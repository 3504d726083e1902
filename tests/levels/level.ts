/** The real game in one of its levels: plain boxes for pictures, and an ear for its sounds. */
import type { Container, PointData } from 'pixi.js';
import { expect } from 'vitest';
import { createGame } from '../../game/controller';
import type { Game } from '../../game/controller/game';
import { sizes } from '../../game/craft/pictures';
import type { Clip } from '../../game/game';
import { type Host, silentHost } from '../../game/host';
import { boundsOf, draws, isOnFrame, shownIn, toStage } from '../../stage';
import { Picture } from '../../stage/drawing';
import { flat } from '../../tools/lone-stage';
import { blame, traced } from '../../tools/traced';

export function enterLevel(level = 1) {
  const faults: string[] = [];
  /** Every sound in order, those that nobody has ended, and the loops among them. */
  const played: string[] = [];
  const heard = new Set<string>();
  const looping = new Set<string>();
  const host: Host = {
    ...silentHost,
    playSound: (id, loop) => {
      played.push(id);
      heard.add(id);
      if (loop) looping.add(id);
      return { stop: () => heard.delete(id) && looping.delete(id), volume: 1 };
    },
  };
  const fault = (message: string) => void faults.push(blame(message));
  const world = { library: traced, pictures: flat, fault };
  const { game, stage, tick: playOn } = createGame(host, world);
  game.currentLevel = level;
  game.startGame();
  const tick = () => {
    // No time limit ends a loop that waits in vain.
    if (stage.now > 50_000) throw new Error('This never happens');
    playOn();
  };
  const ticks = (count: number) => {
    for (let i = 0; i < count; i++) tick();
  };
  /** Ticks until this is so, and tells how many it took. */
  const until = (isSo: () => boolean) => {
    for (let passed = 0; passed < 300; passed++) {
      if (isSo()) return passed;
      tick();
    }
    throw new Error('This never happens');
  };
  return { game, stage, scene: game.currentStep as Clip, tick, ticks, until, faults, played, heard, looping };
}

/** Where the corners of these pictures are seen on the stage, or another point of them. */
export function seen(node: Container, id: string, point: PointData = { x: 0, y: 0 }): PointData[] {
  if (!node.visible || !isOnFrame(node)) return [];
  if (node instanceof Picture) return node.id === id ? [toStage(node, point)] : [];
  return node.children.flatMap((child) => seen(child, id, point));
}

/** The middle of these pictures on the stage. */
export const middle = (node: Container, id: string): PointData[] =>
  seen(node, id, { x: sizes[id][0] / 2, y: sizes[id][1] / 2 });

/** Where on the stage Zuli's hands are, from left to right. */
export const handsOf = (figure: Container): PointData[] =>
  shownIn(figure, ({ symbolName }) => /^(c_finger|bpaw)$/.test(symbolName))
    .map((hand) => toStage(hand, { x: 0, y: 0 }))
    .sort((a, b) => a.x - b.x);

const isEyeOrMouth = ({ symbolName, symbol }: Clip) =>
  /mouth|lips/i.test(symbolName) || symbol.layers.some(({ part = '' }) => /ball/i.test(part));

/** The things and people of a scene as they lie from back to front, without the signs for the player. */
export function inTheRoom(scene: Clip): Clip[] {
  const signs = new Set(['hand', 'diagBox', 'bubbleH', 'bubbleF', 'bubbleM'].map((name) => scene.find(name)));
  return (scene.children as Clip[]).filter(
    (part) => part.visible && isOnFrame(part) && !signs.has(part) && part.symbolName !== 'hit',
  );
}

/** Eyes and mouths under the pointing hand or its rays, or under what hovers in hand, unless it is there to wipe them. */
export function hiddenFaces({ currentStep: scene, dragObject: held, taken }: Game): string[] {
  const hand = scene?.part('hand');
  if (!scene || !hand?.currentFrame) return [];
  const hovers = Boolean(taken?.hovering.height);
  const lieUnder = (cover: Clip, places: readonly number[]) =>
    inTheRoom(scene)
      // What is carried moves on.
      .filter((part) => part !== cover && (part !== held || hovers))
      .flatMap((part) => shownIn(part, isEyeOrMouth))
      .filter((face) => {
        const [x, y, width, height] = boundsOf(face) ?? [0, 0, 0, 0];
        const spots = places.flatMap((u) => places.map((v) => ({ x: x + u * width, y: y + v * height })));
        return spots.some((spot) => draws(cover, toStage(face, spot)));
      })
      .map(({ symbolName }) => `${cover.name} over ${symbolName}`);
  // Both eyes may be one clip. Somebody's hair may touch its edge.
  return [...lieUnder(hand, [0.2, 0.5, 0.8]), ...(held && hovers && taken?.step.drop ? lieUnder(held, [0.5]) : [])];
}

interface Limbs {
  wrists: PointData[];
  hands: PointData[];
}
/** Where Bimsy's forearms end, as she is seen from the side. The second one stands upright. */
const ends: Readonly<Record<string, PointData>> = {
  friendhand1: { x: 3.5, y: 21 },
  bimsyForearm: { x: -2, y: 21 },
};
/** That place on the stage, and where her hands begin. */
export function limbsOf(figure: Container): Limbs {
  const forearms = shownIn(figure, ({ symbolName }) => symbolName in ends);
  const hands = shownIn(figure, ({ symbolName }) => /^(friendpam|bimsyHand)$/.test(symbolName));
  return {
    wrists: forearms.map((forearm) => toStage(forearm, ends[forearm.symbolName])),
    hands: hands.map((hand) => toStage(hand, { x: -5, y: -11.5 })),
  };
}

export const apart = (a: PointData, b: PointData) => Math.hypot(a.x - b.x, a.y - b.y);
/** How far a point is from the nearest of others. */
export const nearest = (point: PointData, others: readonly PointData[]) =>
  Math.min(...others.map((other) => apart(point, other)));

/** Is shown somebody's hands tick by tick, and fails when one in view is further than this from where any was before. */
export function watchHands(reach: number, isInView = (_hand: PointData) => true) {
  let before: readonly PointData[] | undefined;
  return (hands: readonly PointData[], when: string) => {
    for (const hand of hands.filter(isInView)) if (before) expect(nearest(hand, before), when).toBeLessThan(reach);
    before = hands;
  };
}

/** Sends Zuli from pose to pose, each time for so many ticks, and fails when one of her hands is missing or jumps. */
export function watchZuli(zuli: Clip, tick: () => void, scenes: Readonly<Record<string, number>>, reach: number): void {
  const watch = watchHands(reach);
  watch(handsOf(zuli), 'first');
  for (const [pose, ticks] of Object.entries(scenes)) {
    zuli.gotoAndStop(pose);
    for (let passed = 0; passed < ticks; passed++) {
      tick();
      const when = `${zuli.currentLabel}, ${passed}`;
      expect(handsOf(zuli), when).toHaveLength(2);
      watch(handsOf(zuli), when);
    }
  }
}
