/** Bimsy's whole visit, as a child plays it who follows the hand. */
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Clip } from '../../../game/game';
import { Clip as StageClip, toStage } from '../../../stage';
import { enterLevel } from '../level';

/** Drawn from the front and from the side. */
const parts = {
  "Zuli's head": { symbols: ['Babyface1', 'baby_face'], count: 1 },
  "Zuli's hands": { symbols: ['c_finger', 'bpaw'], count: 2 },
  "Bimsy's head": { symbols: ['bimsyhead', 'friendface'], count: 1 },
  "Bimsy's hands": { symbols: ['bimsyplam', 'friendpam'], count: 2 },
};

/** Within a tick: they jump from the sofa as fast. */
const farthest = 26;

/** Where these symbols are on the stage, but for those in thoughts. */
function seen(clip: Clip, symbols: readonly string[]): PointData[] {
  return (clip.children as Clip[]).flatMap((child) => {
    if (child.culled || !child.visible || !(child instanceof StageClip)) return [];
    if (child.symbolName.startsWith('hint')) return [];
    if (!symbols.includes(child.symbolName)) return seen(child, symbols);
    const at = toStage(child, { x: 0, y: 0 });
    return at.x > 0 && at.x < 800 ? [at] : [];
  });
}

test('each child is there once, and leaps only where she is carried', () => {
  const { game, stage, scene, tick } = enterLevel(2);
  const faults = new Set<string>();
  const before: Record<string, PointData[]> = {};
  for (let now = 0; !game.levelUp; now++) {
    expect(now, JSON.stringify(game.look())).toBeLessThan(5000);
    const poses = `${game.currentBaby?.currentLabel}, ${game.currentGirl?.currentLabel}`;
    tick();
    for (const [name, { symbols, count }] of Object.entries(parts)) {
      const places = seen(scene, symbols);
      const last = before[name] ?? [];
      before[name] = places;
      // Bimsy is out at first.
      if (!last.length) continue;
      if (places.length !== count) faults.add(`${poses}: ${places.length} of ${name}`);
      const isTouched = now % 25 === 0;
      const leap = Math.max(...places.map(({ x, y }) => Math.min(...last.map((at) => Math.hypot(x - at.x, y - at.y)))));
      if (leap > farthest && !isTouched) faults.add(`${poses}: ${name} leap by ${Math.round(leap)}`);
    }
    const [finger] = game.look().fingertips;
    if (now % 25 === 24 && finger) stage.press(finger.x, finger.y);
  }
  expect([...faults]).toEqual([]);
});
