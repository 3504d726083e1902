/** Advertisements open the way to the next level. Whatever they do, the game never falls silent or gets stuck. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AdEvents, AdKind, AdService } from '../../platform/ads';
import { initAd } from '../../www/ads';
import { playroom } from '../controller/playroom';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * A finished level with its panel, and a device that does nothing by itself. The title has asked for a first video; it
 * has come or it has not.
 */
function setUp({ level = 1, isOnline = true, hasVideo = true, isAvailable = true, throwsAt = '' } = {}) {
  const room = playroom();
  const { game, ticks } = room;
  const asked: string[] = [];
  const told: string[] = [];
  const connection = { isOnline, onOnline: () => {}, onOffline: () => {} };
  let events: Partial<AdEvents> = {};
  let isReady = Promise.resolve(true);
  let ready = () => {};
  const service = {
    isAvailable,
    listen: (listener) => {
      events = listener;
    },
    prepare: (kind) => asked.push(`fetch ${kind}`),
    show: (kind) => asked.push(`show ${kind}`),
    isReady: () => isReady,
  } satisfies AdService;
  initAd(game, {
    connection,
    onReady: (listener) => {
      ready = listener;
    },
    service: new Proxy(service, {
      get(_, part: keyof AdService) {
        if (part === throwsAt) throw new Error(`no ${part}`);
        return service[part];
      },
    }),
    notices: {
      block: async () => {},
      tell(text, _, stay) {
        told.push(text);
        return new Promise((resolve) => {
          if (typeof stay === 'function') setInterval(() => stay() || resolve(false), 250);
        });
      },
    },
  });
  room.playLevel(level);
  events[hasVideo ? 'loaded' : 'loadFailed']?.('rewardvideo');
  asked.length = 0;
  game.showLevelup();
  ticks(31);
  const padlock = game.levelUp?.part('mc').part('lockMC');
  return {
    ...room,
    asked,
    told,
    connection,
    happens: (event: keyof AdEvents, kind: AdKind = 'rewardvideo') => events[event]?.(kind),
    answersAfter: (ms: number) => {
      isReady = new Promise((resolve) => setTimeout(resolve, ms, true));
    },
    /** With the device comes its service. */
    deviceIsReady: () => {
      service.isAvailable = true;
      ready();
    },
    /** What was asked of the device since the last look. */
    news: () => asked.splice(0),
    isLocked: () => padlock?.currentLabel === 'lock',
  };
}

test('the padlock opens as the video starts, and the game is heard again when it ends', () => {
  const { tap, news, happens, isLocked, notes } = setUp();
  // It came while the level was played, and keeps.
  vi.advanceTimersByTime(60_000);
  tap('BtnNext');
  tap('BtnNext');
  expect(news()).toEqual(['show rewardvideo']);
  happens('willPresent');
  expect([isLocked(), notes.muted]).toEqual([true, true]);
  happens('present');
  expect(isLocked()).toBe(false);
  happens('dismissed');
  expect(notes).toMatchObject({ muted: false, volume: 1 });
  expect(news()).toEqual(['fetch rewardvideo']);
});

test('a service that only comes with the device is asked for the video that the title wanted', () => {
  const { deviceIsReady, news } = setUp({ isAvailable: false });
  deviceIsReady();
  expect(news()).toEqual(['fetch rewardvideo']);
});

test('kinds may be written in capitals, and one that nobody asked for leaves the game alone', () => {
  const { tap, happens, isLocked, notes } = setUp();
  happens('present', 'banner' as AdKind);
  expect(notes.muted).toBe(false);
  tap('BtnNext');
  happens('present', 'RewardVideo' as AdKind);
  happens('dismissed', 'REWARDVIDEO' as AdKind);
  expect([isLocked(), notes.muted]).toEqual([false, false]);
});

test('the last level ends with an interstitial in hand, and another video after it', () => {
  const { tap, news, happens } = setUp({ level: 2 });
  tap('BtnNext');
  happens('present');
  happens('dismissed');
  expect(news()).toEqual(['show rewardvideo', 'fetch interstitial']);
  happens('loaded', 'interstitial');
  expect(news()).toEqual(['fetch rewardvideo']);
});

test('while a video loads every press says so, and only one is fetched', () => {
  const { tap, news, told, happens } = setUp({ hasVideo: false });
  tap('BtnNext');
  tap('BtnNext');
  expect(told).toEqual(['Reward is loading...', 'Reward is loading...']);
  happens('loaded');
  expect(news()).toEqual(['fetch rewardvideo']);
  tap('BtnNext');
  expect(news()).toEqual(['show rewardvideo']);
});

test.each([
  ['shows by itself', 'while the panel stands', () => {}, ['show rewardvideo']],
  ['stays away', 'once the panel has gone', (room: ReturnType<typeof setUp>) => room.game.startGame(), []],
])('a video asked for without a network %s %s', async (_, __, meanwhile, shown) => {
  const room = setUp({ isOnline: false, hasVideo: false });
  const { tap, told, news, happens, connection } = room;
  tap('BtnNext');
  tap('BtnNext');
  expect(told).toEqual(['Internet is required to fetch you the reward']);
  connection.isOnline = true;
  await vi.advanceTimersByTimeAsync(300);
  expect(news()).toEqual(['fetch rewardvideo']);
  meanwhile(room);
  happens('loaded');
  expect(news()).toEqual(shown);
});

test('the notice about the network goes with the panel', async () => {
  const { game, tap, told, news, connection } = setUp({ isOnline: false, hasVideo: false });
  tap('BtnNext');
  game.startGame();
  await vi.advanceTimersByTimeAsync(300);
  connection.isOnline = true;
  await vi.advanceTimersByTimeAsync(300);
  expect(told).toHaveLength(1);
  expect(news()).toEqual([]);
});

type Room = ReturnType<typeof setUp>;
test.each<[string, (room: Room) => void, number]>([
  ['never shows', () => {}, 5000],
  ['begins and does not show', ({ happens }) => happens('willPresent'), 5000],
  [
    'never reports its end',
    ({ happens, tapAt }) => {
      happens('present');
      vi.advanceTimersByTime(2000);
      tapAt(400, 20);
    },
    0,
  ],
])('a video that %s leaves the game heard and the button alive', (_, events, patience) => {
  const room = setUp();
  room.tap('BtnNext');
  expect(room.notes.muted).toBe(true);
  events(room);
  vi.advanceTimersByTime(patience);
  expect(room.notes.muted).toBe(false);
  room.news();
  room.game.playAd('rewardvideo', 'levelup');
  expect(room.told).toEqual(['Reward is loading...']);
});

test('a video that shows late holds the level that has begun, whatever a quick finger taps', () => {
  const { game, stage, tick, happens, tapAt, tap } = setUp();
  tap('BtnNext');
  vi.advanceTimersByTime(5000);
  game.startGame();
  happens('willPresent');
  const { now } = stage;
  for (const event of ['present', 'dismissed'] as const) {
    tick();
    tapAt(400, 20);
    expect(stage.now).toBe(now);
    happens(event);
  }
  tick();
  expect(stage.now).toBe(now + 1);
});

test.each(['isAvailable', 'listen', 'prepare', 'isReady', 'show'])(
  'a service that throws at `%s` has no advertisement, and the game goes on',
  async (throwsAt) => {
    const warned = vi.spyOn(console, 'warn').mockReturnValue();
    const { game, notes, tap, ticks } = setUp({ throwsAt });
    game.playAd('interstitial', 'welcome');
    tap('BtnNext');
    await vi.advanceTimersByTimeAsync(5000);
    expect(warned).toHaveBeenCalled();
    expect(notes.muted).toBe(false);
    tap('BtnHome');
    ticks(10);
    expect(game.welcome).toBeDefined();
  },
);

test('a request without an answer is given up', () => {
  const { tap, news } = setUp({ hasVideo: false });
  tap('BtnNext');
  vi.advanceTimersByTime(29_000);
  tap('BtnNext');
  expect(news()).toEqual(['fetch rewardvideo']);
  vi.advanceTimersByTime(1_000);
  tap('BtnNext');
  expect(news()).toEqual(['fetch rewardvideo']);
});

test.each([
  [1900, ['show interstitial']],
  [2000, []],
])('an interstitial that is ready %i ms after the tap: %j', async (ms, shown) => {
  const { game, news, answersAfter } = setUp();
  answersAfter(ms);
  game.playAd('interstitial', 'welcome');
  await vi.advanceTimersByTimeAsync(ms);
  expect(news()).toEqual(shown);
});
