/** In the nursery the hint hand touches what it asks for. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { takesDrop, thing } from '../../../game/controller/find-in-scene';
import { rules } from '../../../game/levels/level1/rules';
import type { Change, Drop, Tap } from '../../../game/levels/rules';
import { draws, toStage } from '../../../stage';
import { enterLevel } from '../level';

/** Who is where when the hand shows the way, as far as the first look at the scene doesn't tell. */
const poses: Record<string, Change['to']> = {
  h_bag: { mom: 'normal' },
  h_mom: { mom: 'withbag', door: 1 },
  h_paper1: { sleepzuli: 'Expnormalpaper' },
  h_paper2: { sleepzuli: 'Expnormalpaper' },
  h_zuli1: { wallzuli: 'normal' },
  h_zuli2: { wallzuli: 'normal', zuli: 'normal' },
};

const shown = rules.steps.flatMap(({ baby, mother, tap, drop }) =>
  [tap, drop].flat().flatMap((deed: Tap | Drop | undefined) => {
    const wish = `${baby ?? mother}`;
    return typeof deed?.hand === 'number' ? [{ wish, frame: deed.hand, target: [deed.on].flat()[0] }] : [];
  }),
);

function nursery(to: Change['to'] = {}) {
  const { game } = enterLevel();
  carryOut(game, { to });
  return game;
}

/** Whether the fingertip lies on the thing when the hand stands on this frame. */
function touches(frame: number, target: string, to: Change['to']): boolean {
  const game = nursery({ ...to, hand: frame });
  return draws(thing(game, target), toStage(thing(game, 'hand.hand2'), { x: -8.9, y: -20 }));
}

test.each(shown)('$wish: the fingertip lies on $target', ({ wish, frame, target }) => {
  expect(touches(frame, target, poses[wish])).toBe(true);
});

test('the hand asks for the second sheet of paper where the first one has not lain', () => {
  const { frame = 0 } = shown.find(({ wish }) => wish === 'h_paper2') ?? {};
  expect(touches(frame, 'sleepzuli.paper1', poses.h_paper2)).toBe(false);
});

test.each(['wallzuli', 'zuli'])('Zuli can be put down by head or feet where %s will stand', (name) => {
  const place = thing(nursery(), name);
  const spots = { head: { x: 0, y: -140 }, feet: { x: 0, y: 150 } };
  expect(Object.values(spots).map((spot) => takesDrop(place, toStage(place, spot)))).toEqual([true, true]);
});
