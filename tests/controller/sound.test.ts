import { expect, test } from 'vitest';
import type { Game } from '../../game/game';
import { playroom } from './playroom';

const silent = 0.0001;
type Events = (game: Game) => void;

// What is heard after these events, from a running level.
const cases: [string, Events, { volume: number; muted?: boolean; held?: boolean; overlay?: boolean }][] = [
  ['nothing', () => {}, { volume: 1 }],
  ['the app goes to the background', (g) => g.appPaused(), { volume: silent, muted: true, held: true, overlay: true }],
  ['it comes back', (g) => [g.appPaused(), g.appResumed()], { volume: silent, held: true, overlay: true }],
  ['and the overlay is tapped', (g) => [g.appPaused(), g.appResumed(), g.callUnpause()], { volume: 1 }],
  ['also if both were told in the wrong order', (g) => [g.appResumed(), g.appPaused(), g.callUnpause()], { volume: 1 }],
  ['the page is hidden', (g) => g.pageHidden(), { volume: silent, held: true, overlay: true }],
  ['the device is turned upright', (g) => g.turned(true), { volume: silent, held: true }],
  ['and back', (g) => [g.turned(true), g.turned(true), g.turned(false)], { volume: 1 }],
  ['upright while paused', (g) => [g.pageHidden(), g.turned(true)], { volume: silent, held: true }],
  [
    'and back while paused',
    (g) => [g.pageHidden(), g.pageShown(), g.turned(true), g.turned(false)],
    { volume: silent, held: true, overlay: true },
  ],
  ['an advertisement is asked for', (g) => g.adComes(), { volume: 0.001, muted: true }],
  ['it shows', (g) => [g.adComes(), g.adShows()], { volume: 0.001, muted: true, held: true }],
  ['the page is hidden under it', (g) => [g.adShows(), g.pageHidden()], { volume: silent, muted: true, held: true }],
  ['it is closed while upright', (g) => [g.adShows(), g.turned(true), g.adEnds()], { volume: silent, held: true }],
  ['it is closed', (g) => [g.adShows(), g.adEnds()], { volume: 1 }],
];
for (const [what, events, heard] of cases)
  test(`the master volume follows: ${what}`, () => {
    const { game, playLevel, notes } = playroom();
    playLevel(1);
    events(game);
    expect(notes).toMatchObject({ muted: false, held: false, overlay: false, ...heard });
  });

test('outside a level the game only falls silent', () => {
  const { game, notes } = playroom();
  game.start();
  game.pageHidden();
  expect(notes).toMatchObject({ volume: silent, overlay: false });
  game.pageShown();
  expect(notes.volume).toBe(1);
});

test('the sound setting outlasts the game and every pause', () => {
  const { game, notes, tap, ticks, playLevel } = playroom();
  game.start();
  tap('BtnSound');
  ticks(10);
  playLevel(1);
  game.turned(true);
  game.turned(false);
  expect(notes.volume).toBe(silent);
  game.createWelcome();
  expect(game.welcome?.part('BtnSound').part('s2').visible).toBe(true);
});

test('while the game is paused a level stands still whole', () => {
  const { game, tick, ticks, stage, playLevel } = playroom();
  playLevel(1);
  ticks(23);
  game.pageHidden();
  const { now } = stage;
  ticks(100);
  expect(stage.now).toBe(now);
  expect(game.open).toHaveLength(0);
  game.pageShown();
  game.callUnpause();
  tick();
  expect(game.open).toHaveLength(1);
});

test('a slot holds one sound, and a scene takes its sounds along', () => {
  const { game, notes, playLevel } = playroom();
  playLevel(1);
  game.laughSND = game.playSound('laughSound', true);
  game.startSound('laughSND', true);
  expect([...notes.heard].filter((sound) => sound.startsWith('laugh'))).toHaveLength(1);
  game.createWelcome();
  expect([...notes.heard]).toEqual([expect.stringContaining('welcomeSound')]);
});
