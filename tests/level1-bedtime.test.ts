/** The mother puts Zuli to bed and leaves; Zuli wakes up and cheers. */
import { expect, test } from 'vitest';
import { createGame } from '../game/controller';
import { carryOut } from '../game/controller/change';
import { thing } from '../game/controller/scene';
import { silentHost } from '../game/host';
import { rules } from '../game/levels/level1/rules';
import type { Wish } from '../game/levels/rules';
import { library } from '../game/library';

const noPictures = { size: () => [1, 1] as const, texture: () => undefined, covers: () => false };

function nursery() {
  const played: string[] = [];
  const heard = new Set<string>();
  const host = {
    ...silentHost,
    playSound: (id: string) => {
      played.push(id);
      heard.add(id);
      return { stop: () => heard.delete(id), volume: 1 };
    },
  };
  const { game, tick } = createGame(host, { library, pictures: noPictures, fault: () => {} });
  game.startGame();
  const drop = (wish: Wish<'mother'>) => carryOut(game, rules.steps.find(({ mother }) => mother === wish)?.drop ?? {});
  /** Ticks until this is so. */
  const until = (isSo: () => boolean) => {
    for (let ticks = 0; ticks < 300; ticks++) {
      if (isSo()) return ticks;
      tick();
    }
    throw new Error('This never happens');
  };
  return { game, drop, until, played, heard };
}

test('the mother says seven sentences and asks for her bag', () => {
  const { game, until } = nursery();
  game.talkCount = 5; // left behind by another clip
  game.showTalkHint('shopdiag');
  thing(game, 'mom').gotoAndStop('talk');
  expect(until(() => game.nextActionM === 'h_bag')).toBe(7 * 15);
  expect(thing(game, 'mom').currentLabel).toBe('normal');
  expect(thing(game, 'diagBox').visible).toBe(false);
});

test('the door is heard once, as it shuts behind her', () => {
  const { game, drop, until, played } = nursery();
  const door = thing(game, 'door');
  door.gotoAndStop(1);
  drop('h_mom');
  until(() => played.includes('doorCloseSound'));
  expect(door.currentFrame).toBe(0);
  until(() => thing(game, 'sleepzuli').currentLabel === 'wakeupbaby');
  expect(played.filter((id) => id === 'doorCloseSound')).toHaveLength(1);
});

test('Zuli sleeps on for a while, wakes up, looks about and cheers until somebody is wanted', () => {
  const { game, drop, until, heard } = nursery();
  drop('h_zuli');
  drop('h_mom');
  until(() => game.wakeup);
  const turns = (['wakeupbaby', 'herethere', 'hurray', 'Expnormalsleep'] as const).map((label) => {
    expect(heard.has('sleepSound')).toBe(label === 'wakeupbaby');
    const ticks = until(() => game.currentBaby?.currentLabel === label);
    expect(heard.has('hurraySound')).toBe(label === 'hurray');
    return ticks;
  });
  expect(turns).toEqual([79, 37, 50, 128]);
  expect(game.nextActionH).toBe('h_zuli');
});
