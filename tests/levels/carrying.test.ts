/** A gliding finger carries everybody through the levels. */
import { expect, test } from 'vitest';
import { levels } from '../../game/controller/all-levels';
import { everybody } from '../../game/controller/coming-over';
import { tapsOf } from '../../game/controller/open-steps';
import type { Clip } from '../../game/game';
import { boundsOf, markOf, picturesIn, stageSize, toStage } from '../../stage';
import { gliding, nextTouch } from '../../tools/child';
import { newGame } from '../../tools/player';

/** How far a face may go in a tick, and how much it may grow or shrink. */
const [farthest, growth] = [50, 1.3];

const levelsWithLifts = levels.flatMap(({ steps }, i) =>
  steps.flatMap(tapsOf).some(({ lifts }) => lifts) ? [i + 1] : [],
);

test.each(levelsWithLifts)(
  'in level %i nobody leaps or changes her size at once when she is picked up and put down',
  (level) => {
    const { game, tick } = newGame(1, level);
    const play = gliding(game);
    const leaps: string[] = [];
    let [moves, carried] = [0, 0];
    let before = everybody(game);
    for (let now = 0; !game.levelUp && game.currentLevel === level && now < 9000; now++) {
      play();
      tick();
      const seen = everybody(game);
      for (const [who, { at, size, isInHand }] of seen) {
        const last = before.get(who);
        if (!last) continue;
        if (isInHand !== last.isInHand) [moves, carried] = [10, carried + 1];
        const way = Math.hypot(at.x - last.at.x, at.y - last.at.y);
        const grows = Math.max(size / last.size, last.size / size);
        if (moves && (way > farthest || grows > growth))
          leaps.push(`${who} at tick ${now}: by ${Math.round(way)}, ${grows.toFixed(2)} times as large or small`);
      }
      moves = Math.max(0, moves - 1);
      before = seen;
    }
    expect(leaps).toEqual([]);
    expect(carried).toBeGreaterThan(1);
  },
);

test.each([
  ['her crib, even when a quick child puts her down before she is in hand', 3, undefined],
  ['a finger that comes down elsewhere', 30, { x: 700, y: 200 }],
])('Zuli comes from wherever she is to %s', (_, ticks, elsewhere) => {
  const { game, stage, tick } = newGame(1, 1);
  const touch = (at = nextTouch(game.look())) => {
    if (at) stage.press(at.x, at.y);
    return at;
  };
  touch(untilWanted({ game, tick }));
  for (let i = 0; i < ticks; i++) tick();
  const face = () => everybody(game).get('baby');
  const last = face();
  touch(elsewhere);
  const now = face();
  expect([last?.isInHand, now?.isInHand]).toEqual([true, Boolean(elsewhere)]);
  expect(Math.hypot(now!.at.x - last!.at.x, now!.at.y - last!.at.y)).toBeLessThan(farthest);
});

/** Plays on until somebody waits for a touch, and tells where. */
function untilWanted({ game, tick }: Pick<ReturnType<typeof newGame>, 'game' | 'tick'>) {
  for (let ticks = 0; ticks < 300; ticks++) {
    const at = nextTouch(game.look());
    if (at) return at;
    tick();
  }
  throw new Error('Nobody wants anything');
}

function waiting(level: number) {
  const play = newGame(1, level);
  return { ...play, at: untilWanted(play) };
}

const seen = (thing?: Clip) => new Map(picturesIn(thing as Clip).map((picture) => [picture.id, markOf(picture)]));

test.each([
  ['the packet of chips', 2, 'chips'],
  ['the burger', 3, 'burger'],
])('%s grows into the hand from where it lies', (_, level, name) => {
  const { game, stage, tick, at } = waiting(level);
  const inRoom = seen(game.currentStep?.part(name));
  stage.press(at.x, at.y);
  const [[id, taken]] = seen(game.dragObject);
  const lying = inRoom.get(id)!;
  expect(Math.hypot(taken.at.x - lying.at.x, taken.at.y - lying.at.y)).toBeLessThan(5);
  expect(taken.size / lying.size).toBeLessThan(1.1);
  expect(Math.abs(taken.turn! - lying.turn!)).toBeLessThan(0.2);
  for (let i = 0; i < 8; i++) tick();
  expect(seen(game.dragObject).get(id)!.size / lying.size).toBeGreaterThan(1.5);
});

test('the ketchup lies on the table and stands in hand: it grows, too', () => {
  const { game, stage, tick, at } = waiting(5);
  stage.press(at.x, at.y);
  const [[id, { size }]] = seen(game.dragObject);
  for (let i = 0; i < 8; i++) tick();
  expect(seen(game.dragObject).get(id)!.size / size).toBeGreaterThan(1.5);
});

test('Zuli stays in the picture from head to feet, wherever the finger goes', () => {
  const { game, stage, tick, at } = waiting(6);
  stage.press(at.x, at.y);
  const zuli = game.dragObject as Clip;
  for (const [x, y] of [
    [-90, 20],
    [790, 479],
  ]) {
    stage.move(x, y);
    for (let i = 0; i < 30; i++) tick();
    const [left, top, width, height] = boundsOf(zuli)!;
    const [head, feet] = [0, 1].map((end) => toStage(zuli, { x: left + end * width, y: top + end * height }));
    expect(Math.min(head.x, head.y, stageSize.width - feet.x, stageSize.height - feet.y)).toBeGreaterThan(-5);
  }
});

test('of all that can be carried only what is in hand is drawn, and the pointing hand lies over it', () => {
  const { game, stage, tick } = newGame(1, 1);
  const drawn = () =>
    [...(game.currentStep?.parts() ?? [])].flatMap(([name, part]) => (/^D/.test(name) && part.renderable ? name : []));
  const touchNext = () => {
    const at = untilWanted({ game, tick });
    stage.press(at.x, at.y);
  };
  expect(drawn()).toEqual([]);
  touchNext();
  expect(drawn()).toEqual([game.dragObject?.name]);
  const scene = game.currentStep!;
  expect(scene.getChildIndex(scene.part('hand'))).toBeGreaterThan(scene.getChildIndex(game.dragObject!));
  touchNext();
  expect(drawn()).toEqual([]);
});
