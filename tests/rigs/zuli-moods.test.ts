import { expect, test } from 'vitest';
import type { Clip, Game } from '../../game/game';
import { library } from '../../game/library';
import { Stage } from '../../stage';
import { quietGame } from '../../tools/quiet-game';

test.each([
  ['bodyBabysobbing loop', 2, []],
  ['bodyBaby34sobingsauce loop', 2, []],
  ['bodyBaby34sobingcrayons loop', 1, [18]],
])('%s rubs her eyes with %i fists, and a hand that holds something goes on holding it', (name, fists, held) => {
  const { layers } = library[name];
  const picks = (part: string) => layers.filter((layer) => layer.part === part).map(({ still }) => still);
  expect(picks('c_finger').filter((pick) => pick === 3)).toHaveLength(fists);
  expect(picks('bpaw')).toEqual(held);
});

test('her eyes blink together, at uneven times, and not as soon as they are seen', () => {
  const root = { layers: [{ part: 'bodyBaby34normal loop', name: 'zuli' }] };
  const pictures = { size: () => [1, 1] as const, texture: () => undefined, covers: () => false };
  const world = { library: { ...library, root }, pictures, game: quietGame(), fault: () => {} };
  const stage = new Stage<Game>(world, 'root');
  const zuli = stage.root.part('zuli');
  const isShown = (lid: string) => (eye: Clip) =>
    eye.children.some((child) => !child.culled && (child as Clip).symbolName?.startsWith(lid));
  const shut: number[] = [];
  for (let tick = 0; tick < 600; tick++) {
    stage.tick();
    const eyes = zuli.children.filter((child) => /^Eyeb/.test((child as Clip).symbolName)) as Clip[];
    const [left, right] = [isShown('EyePatch3413')(eyes[0]), isShown('EyePatch3423')(eyes[1])];
    expect(left).toBe(right);
    if (left) shut.push(tick);
  }
  const blinks = shut.filter((tick) => !shut.includes(tick - 1));
  const pauses = new Set(blinks.map((tick, i) => tick - (blinks[i - 1] ?? 0)));
  expect(blinks[0]).toBeGreaterThan(10);
  expect(pauses.size).toBeGreaterThan(2);
});
