/** The screens as players meet them: buttons where they are seen. */
import { expect, test } from 'vitest';
import { createGame } from '../../game/controller';
import { silentHost } from '../../game/host';
import { library } from '../../game/library';
import { flat } from '../../tools/lone-stage';

function start() {
  const ads: string[] = [];
  const host = { ...silentHost, playAd: (type: string) => ads.push(type) };
  const { game, stage, tick } = createGame(host, { library, pictures: flat, fault: () => {} });
  const wait = (ticks: number) => {
    for (let i = 0; i < ticks; i++) tick();
  };
  /** Taps a point of the stage and waits until the button has acted or the fan has opened. */
  const tap = (x: number, y: number) => {
    stage.press(x, y);
    stage.release(x, y);
    wait(10);
  };
  game.start();
  wait(1);
  return { game, tap, wait, ads };
}

const settings = [757, 437] as const;

test.each([
  { to: 'how to play', y: 281, place: 'instruction', back: [678, 120] },
  { to: 'the credits', y: 359, place: 'creditScreen', back: [754, 431] },
] as const)('the settings fan leads to $to, and from there a button leads back', ({ y, place, back }) => {
  const { game, tap } = start();
  tap(757, y);
  expect(game.welcome).toBeDefined();
  tap(...settings);
  tap(757, y);
  expect(game[place]).toBeDefined();
  tap(back[0], back[1]);
  expect(game[place]).toBeUndefined();
  expect(game.welcome).toBeDefined();
});

test('the sound button shows what it has done, also on the next title', () => {
  const { game, tap } = start();
  const faces = () => ['s1', 's2'].map((face) => game.welcome?.part('BtnSound').part(face).visible);
  expect(faces()).toEqual([true, false]);
  tap(...settings);
  tap(757, 203);
  expect(faces()).toEqual([false, true]);
  tap(757, 281);
  tap(678, 120);
  expect(faces()).toEqual([false, true]);
});

test('the buttons of the level-complete panel answer where they are seen, next only once its padlock is gone', () => {
  const { game, tap, wait, ads } = start();
  game.showLevelup();
  wait(31);
  const met = (x: number, y: number) => game.stage.targetAt(x, y)?.name;
  expect([met(300, 379), met(397, 430), met(494, 379)]).toEqual(['BtnHome', 'BtnReplay', 'BtnNext']);
  const padlock = [518, 356] as const;
  expect(met(...padlock)).not.toBe('BtnNext');

  ads.length = 0;
  tap(494, 379);
  expect(ads).toEqual(['rewardvideo']);
  game.levelupLockUnlock();
  expect(met(...padlock)).toBe('BtnNext');
});
