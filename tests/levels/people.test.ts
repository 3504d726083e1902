/**
 * Everybody is watched through every level: nobody leaps, vanishes or is there twice, unless the player moves them, and
 * neither the pointing hand nor what is carried hides a face.
 */
import type { Container, PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { levels } from '../../game/controller/all-levels';
import type { Clip } from '../../game/game';
import {
  draws,
  isOnFrame,
  isOnStage,
  markOf,
  picturesIn,
  Clip as StageClip,
  ticksPerSecond,
  toStage,
} from '../../stage';
import { playOn } from '../../tools/child';
import { newGame } from '../../tools/player';
import { apart, hiddenFaces, inTheRoom, nearest } from './level';

/** Drawn from the front and from the side. */
const parts = {
  "Zuli's head": { symbols: ['Babyface1', 'baby_face'], count: 1 },
  "Zuli's hands": { symbols: ['c_finger', 'bpaw'], count: 2 },
  "Bimsy's head": { symbols: ['bimsyhead', 'friendface'], count: 1 },
  "Bimsy's hands": { symbols: ['bimsyplam', 'friendpam'], count: 2 },
  "Mom's head": { symbols: ['motherfacecopy', 'motherfacecopy2'], count: 1 },
  "Mom's hands": { symbols: ['hand_1', 'handcopy', 'mh2copy2', 'mh2copy3'], count: 2 },
};
const watched = new Set(Object.values(parts).flatMap(({ symbols }) => symbols));

/** Looked at, and good as it is: in one level, or wherever it is seen. */
const known = [
  "sleep: Mom's hands", // she turns round to the crib
  'crib also in blanket', // they have the same print
  'level 1, frame 12 of the hand: Dspecs1', // the frame of the glasses that were on her nose
  'level 2, radio also in radiozuli', // it stands still on the table that her clip draws
  'level 3, fries also in Dfries', // one fry lies on another
];

/** From one tick to the next: as far as Zuli's hand when she throws a paper plane. */
const farthest = 40;
/** Whoever is as fast as this gets up speed first, or slows down. */
const fast = 16;
const isLeap = (before: number, way: number, after: number) =>
  way > farthest || (way > fast && way > 2.5 * Math.max(before, after));

interface Sight extends PointData {
  symbol: string;
  /** What it belongs to in the room. */
  of: Clip;
  /** Cut off by a door frame. */
  isOutside: boolean;
}

function sightsIn(node: Container, of: Clip, frames: readonly Container[] = []): Sight[] {
  const around = node.mask ? [...frames, node.mask as Container] : frames;
  return node.children.flatMap((child) => {
    if (!isOnFrame(child) || !child.visible || child === node.mask) return [];
    const symbol = child instanceof StageClip ? child.symbolName : '';
    if (!watched.has(symbol)) return sightsIn(child, of, around);
    const { x, y } = toStage(child, { x: 0, y: 0 });
    const isOutside = around.some((frame) => !draws(frame, { x, y }));
    return x > 0 && x < 800 ? [{ x, y, symbol, of, isOutside }] : [];
  });
}

/** What lies in one place twice: a thing that a clip draws itself, or that somebody has taken, must go from the room. */
function doublesIn(scene: Clip): string[] {
  const things = inTheRoom(scene)
    .flatMap((part) => picturesIn(part).map((picture) => ({ part, id: picture.id, at: markOf(picture).at })))
    .filter(({ at }) => isOnStage(at));
  return things.flatMap(({ part, id, at }, i) =>
    things
      .slice(0, i)
      .filter((other) => other.part !== part && other.id === id && apart(other.at, at) < 3)
      .map((other) => `${other.part.name} also in ${part.name}`),
  );
}

interface Step {
  /** How far the farthest has gone: without end if it has come from nowhere, or vanished. */
  way: number;
  isSeen: boolean;
}

function stepBetween(scene: Clip, before: readonly Sight[], now: readonly Sight[]): Step {
  const ways = [
    ...before.map((sight) => ({ sight, way: nearest(sight, now) })),
    ...now.map((sight) => ({ sight, way: nearest(sight, before) })),
  ];
  const isInView = ({ of, x, y }: Sight) => {
    const inFront = scene.children.slice(scene.getChildIndex(of) + 1);
    return !inTheRoom(scene).some((part) => inFront.includes(part) && draws(part, { x, y }));
  };
  const isAtDoor = ways.some(({ sight }) => sight.isOutside);
  return {
    way: Math.max(0, ...ways.map(({ way }) => way)),
    isSeen: !isAtDoor && ways.some(({ sight, way }) => way > fast && isInView(sight)),
  };
}

const players = [
  { who: 'a quick player', pause: 25 },
  { who: 'one who lets everybody grow sad', pause: 300 },
];
const plays = players.flatMap((player) => levels.map((_, i) => ({ level: i + 1, ...player })));

test.each(plays)('level $level, with $who', ({ level, pause }) => {
  const { game, tick } = newGame(1, level);
  const poses: string[] = [];
  const faults = new Map<string, string>();
  const note = (at: number, fault: string) => {
    const what = `level ${level}, ${fault}`;
    const [from, to] = [Math.max(0, at - 3), at + 3].map((tick) => (tick / ticksPerSecond).toFixed(2));
    const film = `npm run film -- --level ${level} --pause ${pause} --from ${from} --to ${to} --every 1`;
    const isKnown = known.some((start) => what.startsWith(start) || fault.startsWith(start));
    if (!faults.has(what) && !isKnown) faults.set(what, `${what}. See ${film}`);
  };
  const tracks = Object.entries(parts).map(([name, part]) => ({ name, ...part, steps: [] as Step[] }));
  let before: readonly Sight[] | undefined;
  let isTouched = false;
  for (let now = 0; now < 20_000; now++) {
    tick();
    const scene = game.currentStep;
    if (!scene || game.levelUp || game.youWin || game.currentLevel !== level) break;
    poses.push([game.currentBaby, game.currentGirl].flatMap((child) => child?.currentLabel ?? []).join(' and '));
    const sights = inTheRoom(scene).flatMap((part) => sightsIn(part, part));
    for (const { name, symbols, count, steps } of tracks) {
      const isOne = ({ symbol }: Sight) => symbols.includes(symbol);
      const [last, places] = [before?.filter(isOne), sights.filter(isOne)];
      if (![0, count, last?.length].includes(places.length)) note(now, `${poses[now]}: ${places.length} of ${name}`);
      const step = stepBetween(scene, last ?? places, places);
      // Whoever is touched answers at once, but doesn't vanish.
      steps.push(isTouched && Number.isFinite(step.way) ? { ...step, way: 0 } : step);
    }
    // The hand taps in twenty ticks.
    if (now % 3 === 0)
      for (const face of hiddenFaces(game)) note(now, `frame ${scene.part('hand').currentFrame} of the hand: ${face}`);
    if (isTouched || now % 30 === 0) for (const double of doublesIn(scene)) note(now, double);
    before = sights;
    isTouched = playOn(game, now, pause);
  }
  for (const { name, steps } of tracks)
    for (const [at, { way, isSeen }] of steps.entries()) {
      const how = Number.isFinite(way) ? `a leap by ${Math.round(way)}` : 'from or to nowhere';
      if (isSeen && isLeap(steps[at - 1]?.way ?? 0, way, steps[at + 1]?.way ?? 0))
        note(at, `${poses[at]}: ${name}, ${how}`);
    }
  expect([...faults.values()]).toEqual([]);
});
