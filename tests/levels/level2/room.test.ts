/** The room while Bimsy visits: what can be tapped there, and what must not be hidden. */
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { isThere, thing } from '../../../game/controller/find-in-scene';
import type { Change } from '../../../game/levels/rules';
import { draws } from '../../../stage';
import { enterLevel } from '../level';

function room(then: Change = {}) {
  const level = enterLevel(2);
  const { game, stage, ticks, until } = level;
  carryOut(game, then);
  const touch = ({ x, y }: PointData) => {
    stage.press(x, y);
    stage.release(x, y);
    // Long enough not to be a double tap
    ticks(11);
  };
  const tap = (name: string) => {
    const spot = () => game.look().taps.find((other) => other.name === name)?.at;
    until(() => spot() !== undefined);
    touch(spot() as PointData);
  };
  /** Where the hand points, as soon as it does. */
  const shown = () => {
    until(() => game.look().fingertips.length > 0);
    return game.look().fingertips[0];
  };
  return { ...level, touch, tap, shown };
}

test.each([
  { x: 290, y: 133 },
  { x: 340, y: 133 },
  { x: 290, y: 190 },
])('a finger at $x, $y still takes the chips', (beside) => {
  const { game, touch, shown } = room();
  shown();
  touch(beside);
  expect(game.look().carried).toBe('Dchips');
});

test.each(['radiozuli', 'radio'])('Bimsy gets her music by a tap on %s', (name) => {
  const { game, tap, until } = room({
    baby: 'radiozuli',
    friend: 'radiofriend',
    show: ['radiozuli', 'radiofriend'],
    to: { zuli: 'blank', radiozuli: 'normal', radiofriend: 'normal' },
    ask: { friend: 'h_radio' },
  });
  tap(name);
  until(() => thing(game, 'radio').currentFrame === 1);
});

test.each([
  { first: 'sheethit', then: 'blankethit' },
  { first: 'blankethit', then: 'sheethit' },
])('after $first the hand asks for $then, and for a wriggle once both capes are tied', ({ first, then }) => {
  const { game, tap, touch, shown } = room({
    baby: 'sofazuli',
    friend: 'sofafriend',
    show: ['sofazuli', 'sofafriend'],
    to: { zuli: 'blank', sofazuli: 'lookcrib', sofafriend: 'normal' },
    ask: { baby: 'h_blanket', friend: 'h_sheet' },
  });
  const wanted = () => game.look().taps.map(({ name }) => name);
  tap(first);
  touch(shown());
  expect(wanted()).toEqual([then]);
  touch(shown());
  touch(shown());
  expect(wanted()).toEqual([]);
  shown();
  expect(wanted()).toEqual(['sofazuli']);
  const children = [game.currentBaby, game.currentGirl];
  expect(children.map((child) => child?.currentLabel)).toEqual(['Expnormalblanket', 'Expnormalblanket']);
  expect(isThere(thing(game, 'crib.b1')), 'the blanket in the crib').toBe(false);
});

test('no thought hides what the hand shows, nor where somebody is wanted', () => {
  const { game, tick, touch } = room();
  const hidden: string[] = [];
  for (let ticks = 0; ticks < 5000 && !game.levelUp; ticks++) {
    tick();
    const { fingertips, drops, wishes } = game.look();
    const places = [...fingertips, ...drops.flatMap(({ at = [] }) => at)];
    for (const { who, picture } of wishes) {
      const bubble = thing(game, who === 'baby' ? 'bubbleH' : 'bubbleF');
      if (places.some((at) => draws(bubble, at))) hidden.push(`${picture}`);
    }
    if (fingertips[0]) touch(fingertips[0]);
  }
  expect(game.levelUp).toBeDefined();
  expect(hidden).toEqual([]);
});
