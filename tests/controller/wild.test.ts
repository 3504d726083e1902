import { expect, test } from 'vitest';
import { dice } from '../../game/controller/chance';
import { type Playroom, playroom } from './playroom';

/** Something that may happen at any moment: fingers all over the place, the device turned, the app put away. */
function happen({ game, stage }: Playroom, throwDice: ReturnType<typeof dice>): void {
  const finger = throwDice(0, 2);
  const { taps, drops, rubs } = game.look();
  const wanted = [...taps, ...drops, ...rubs][throwDice(0, 3)]?.at;
  const button = [100, 200, 300, 600][throwDice(0, 3)];
  const { x, y } = wanted ?? { x: throwDice(0, 1) ? button : throwDice(0, 799), y: throwDice(0, 1) ? 400 : 200 };
  const events = [
    () => game.turned(true),
    () => game.turned(false),
    () => game.appPaused(),
    () => game.appResumed(),
    () => game.callUnpause(),
    () => game.adShows(),
    () => game.adEnds(),
    () => game.levelupLockUnlock(),
  ];
  const event = events[throwDice(0, 60)];
  if (event) event();
  else if (throwDice(0, 3)) stage.press(x, y, finger);
  else stage.move(x, y);
  if (throwDice(0, 2)) stage.release(x, y, finger);
}

/** What any grown-up would do now. */
function playOn({ game, stage, tapAt, tap, ticks }: Playroom): void {
  const { taps, drops, rubs } = game.look();
  const next = [...drops, ...taps][0]?.at;
  if (next) tapAt(next.x, next.y);
  const rubbed = rubs[0]?.at;
  for (let i = 0; rubbed && i < 60; i++) stage.move(rubbed.x, rubbed.y);
  if (game.creditScreen || game.instruction) tap('BtnBack');
  if (game.welcome) tap('BtnPlay');
  if (game.levelInstruction) tap('BtnStart');
  if (game.levelUp) {
    game.levelupLockUnlock();
    tap('BtnNext');
  }
  ticks(20);
}

test('no order of events leaves the game stuck or plays two tunes', () => {
  for (let seed = 1; seed <= 20; seed++) {
    const throwDice = dice(seed);
    const room = playroom({ seed });
    const { game, notes } = room;
    game.start();
    for (let i = 0; i < 1500; i++) {
      happen(room, throwDice);
      room.ticks(throwDice(0, 4));
      const tunes = [...notes.heard].filter((sound) => /welcome|win|ingame/.test(sound));
      expect(tunes.length, `seed ${seed}, event ${i}`).toBeLessThanOrEqual(1);
    }
    game.turned(false);
    game.appResumed();
    game.adEnds();
    game.callUnpause();
    for (let i = 0; i < 60 && !game.youWin; i++) playOn(room);
    expect(game.youWin, `seed ${seed} got stuck`).toBeDefined();
  }
});
