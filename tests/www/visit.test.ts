import { expect, test } from 'vitest';
import { newGame } from '../../tools/player';
import { visit } from '../../www/visit';

test('an address opens a level at a wish, with everything in its place', () => {
  const play = newGame(1);
  visit(play, new URLSearchParams('level=1&ask=h_crayon'));
  const { wishes, taps } = play.game.look();
  expect(wishes).toEqual([{ who: 'baby', picture: 'h_crayon' }]);
  expect(taps[0].at).toBeDefined();
  expect(play.faults).toEqual([]);
});
