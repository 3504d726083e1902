/** From the title to the win screen, as different children play. */
import { expect, test } from 'vitest';
import { picturesOf, scenes } from '../../game/scenes';
import { picturesIn } from '../../stage';
import { nextTouch, playOn } from '../../tools/child';
import { newGame, type Play } from '../../tools/player';

type At = { x: number; y: number };
const tap = ({ stage }: Play, { x, y }: At) => {
  stage.move(x, y);
  stage.press(x, y);
  stage.release(x, y);
};
const rub = ({ stage }: Play, { x, y }: At) => {
  for (let i = 0; i < 60; i++) stage.move(x + (i % 5), y);
};

const children: { who: string; waits: number; touches: (play: Play, at: At) => void }[] = [
  { who: 'a child who looks half a minute before each touch', waits: 900, touches: tap },
  {
    who: 'a child who taps something wrong first, and everything twice',
    waits: 20,
    touches(play, at) {
      // The other half of the room, but no button: those lead away.
      if (!play.game.look().button) tap(play, { x: 800 - at.x, y: 400 - at.y / 2 });
      tap(play, at);
      play.tick();
      tap(play, at);
    },
  },
];

test.each(children)('$who wins', ({ waits, touches }) => {
  const play = newGame(3);
  const { game, tick, faults } = play;
  for (let turn = 0; !game.youWin && turn < 1000; turn++) {
    for (let waited = 0; waited < waits; waited++) tick();
    const view = game.look();
    const at = nextTouch(view);
    // On the win screen a touch would start all over.
    if (!at || game.youWin) continue;
    if (view.rubs.length) rub(play, at);
    touches(play, at);
  }
  expect(faults).toEqual([]);
  expect(game.youWin, `stuck in level ${game.currentLevel} at ${JSON.stringify(game.look())}`).toBeDefined();
});

test('each scene is known before a quick child comes to it, so that its pictures can be fetched, and it shows no others', () => {
  const { game, tick, sceneAhead } = newGame(1);
  const fetched = new Map(scenes.map((scene) => [scene, picturesOf(scene)]));
  const missing = new Set<string>();
  const came: string[] = [];
  const known: (string | undefined)[] = [];
  for (let turn = 0; !game.youWin && turn < 40_000; turn++) {
    const [scene, ahead] = [game.currentScreen, sceneAhead()];
    tick();
    playOn(game, turn);
    const name = `${game.currentScreen?.symbolName}`;
    for (const { id } of picturesIn(game.root)) if (!fetched.get(name)?.has(id)) missing.add(`${name}: ${id}`);
    if (game.currentScreen === scene) continue;
    came.push(name);
    known.push(ahead);
  }
  expect(came.at(-1)).toBe('YouWinScreen');
  expect(known).toEqual(came);
  expect([...missing]).toEqual([]);
});
