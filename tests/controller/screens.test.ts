import { expect, test } from 'vitest';
import { carryOut } from '../../game/controller/change';
import { playroom } from './playroom';

/** A button has dipped and come back after 200 ms. */
const press = 7;

/** The level's last step is done and the panel has slid in. */
function finish(room = playroom()) {
  room.playLevel(2);
  room.ticks(30);
  room.tap('zuli');
  room.ticks(49);
  expect(room.game.levelUp).toBeUndefined();
  room.ticks(1 + 31);
  expect(room.game.levelUp).toBeDefined();
  return room;
}

const standing = ['welcome', 'instruction', 'creditScreen', 'levelInstruction', 'youWin', 'currentStep'] as const;
const whatStands = ({ game }: ReturnType<typeof playroom>) => standing.filter((place) => game[place]);

const ways: [string, string[], string, string, number][] = [
  ['the title', [], 'welcome', 'welcomeSound', 0.5],
  ['how to play', ['BtnSetting', 'BtnInstruction'], 'instruction', 'welcomeSound', 0.5],
  ['the credits and back', ['BtnSetting', 'BtnCredit', 'BtnBack'], 'welcome', 'welcomeSound', 0.5],
  ['the introduction page', ['BtnPlay'], 'levelInstruction', 'ingameSound1', 0.6],
  ['the level', ['BtnPlay', 'BtnStart'], 'currentStep', 'ingameSound1', 0.6],
];
for (const [where, buttons, place, tune, loudness] of ways)
  test(`a way leads to ${where}, with its tune`, () => {
    const room = playroom();
    room.game.start();
    for (const button of buttons) {
      room.ticks(10);
      room.tap(button);
      room.ticks(press);
    }
    expect(whatStands(room)).toEqual([place]);
    expect([...room.notes.heard].filter((sound) => !sound.startsWith('sleep'))).toEqual([
      expect.stringContaining(tune),
    ]);
    expect((room.game.ingame1MSC ?? room.game.welcomeMSC)?.volume).toBe(loudness);
  });

test('of two buttons pressed together only the first acts', () => {
  const room = playroom();
  room.game.start();
  room.tap('BtnPlay');
  room.tap('BtnCredit');
  room.tap('BtnPlay');
  room.ticks(30);
  expect(whatStands(room)).toEqual(['levelInstruction']);

  const panel = finish();
  panel.tap('BtnReplay');
  panel.tap('BtnHome');
  panel.ticks(30);
  expect(whatStands(panel)).toEqual(['currentStep']);
});

test('a button that falls past fingers which tap on and on does nothing; whoever means it need not wait', () => {
  const room = playroom();
  const { game, tap, tapAt, ticks } = room;
  room.playLevel(2);
  const drum = () => {
    tapAt(100, 200);
    tapAt(200, 200);
  };
  drum();
  game.showLevelup();
  for (let tick = 0; tick < 60; tick++) {
    ticks(1);
    drum();
  }
  expect(game.levelUp).toBeDefined();

  game.startGame();
  game.showLevelup();
  ticks(5);
  tap('BtnReplay');
  ticks(press);
  expect(game.levelUp).toBeUndefined();
});

test('a button that comes to rest under a finger which taps on and on answers once it has been seen there', () => {
  const { game, tapAt, ticks, playLevel } = playroom();
  playLevel(2);
  tapAt(200, 400);
  game.showLevelup();
  const drum = (times: number) => {
    for (let tick = 0; tick < times; tick++) {
      ticks(1);
      tapAt(200, 400);
    }
  };
  drum(50);
  expect(game.levelUp).toBeDefined();
  drum(30);
  expect(game.levelUp).toBeUndefined();
});

test('however quickly the settings button is tapped, an open fan shows its buttons', () => {
  const room = playroom();
  const { game, tap, ticks } = room;
  game.start();
  const sound = game.welcome?.part('BtnSound');
  for (const pause of [1, 4, 8, 2, 9, 3, 30]) {
    tap('BtnSetting');
    ticks(pause);
    if (game.setting_open) expect(sound?.visible).toBe(true);
  }
  expect(sound).toMatchObject({ visible: true, y: 400 - 3.03 * 78 });
  tap('BtnSetting');
  ticks(30);
  expect(sound).toMatchObject({ visible: false, y: 400 });
});

test('the next level opens with a rewarded video; after the last comes the win screen', () => {
  const room = finish();
  const { game, tap, ticks, notes } = room;
  game.levelupLockUnlock();
  game.levelUp?.part('mc').part('lockMC').gotoAndStop('lock');
  tap('BtnNext');
  tap('BtnNext');
  ticks(press);
  expect(notes.ads).toEqual(['rewardvideo', 'rewardvideo']);
  expect(whatStands(room)).toEqual(['currentStep']);
  game.levelupLockUnlock();
  tap('BtnNext');
  ticks(press);
  expect(whatStands(room)).toEqual(['youWin']);
  expect([...notes.heard]).toEqual([expect.stringContaining('winSound')]);
  tap('BtnPlayAgain');
  expect(whatStands(room)).toEqual(['welcome']);
  expect(game.currentLevel).toBe(1);
  expect(notes.ads.slice(2)).toEqual(['interstitial']);
});

test('a way on from the last level that exists leads to the win screen', () => {
  const room = playroom();
  room.playLevel(2);
  carryOut(room.game, { goOn: true });
  expect(whatStands(room)).toEqual(['youWin']);
});

test('a level without a page of its own is played again from the one that led to it', () => {
  const { game, tap, ticks, notes } = finish();
  tap('BtnReplay');
  ticks(press);
  expect(game).toMatchObject({ currentLevel: 1, levelupDone: false });
  expect([...notes.heard]).toEqual([expect.stringContaining('ingameSound1'), expect.stringContaining('sleepSound')]);
});
