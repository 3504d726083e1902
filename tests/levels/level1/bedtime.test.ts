/** The mother puts Zuli to bed and leaves; Zuli wakes up and cheers. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import { rules } from '../../../game/levels/level1/rules';
import type { Wish } from '../../../game/words';
import { enterLevel } from '../level';

function nursery() {
  const level = enterLevel();
  const { steps } = rules;
  const stepFor = (wish: Wish<'mother'>) => steps.find(({ mother }) => mother === wish);
  const tap = (wish: Wish<'mother'>) => carryOut(level.game, [stepFor(wish)?.tap].flat()[0] ?? {});
  const drop = (wish: Wish<'mother'>) => carryOut(level.game, stepFor(wish)?.drop ?? {});
  return { ...level, tap, drop };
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
  const { game, tap, drop, until, played } = nursery();
  const door = thing(game, 'door');
  tap('h_door');
  drop('h_mom');
  expect(door.currentFrame).toBe(1);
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
