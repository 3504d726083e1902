/** Measures how quick the game is, and judges nothing. */
import { createGame } from '../game/controller';
import { levels } from '../game/controller/levels';
import { silentHost } from '../game/host';
import { library } from '../game/library';
import { buildAssets } from './assets';
import { flat } from './atelier';
import { openBrowser, serveGame } from './browser';

/** Ticks a second of a level's scene as it starts, without a browser. */
function pace(level: number): number {
  const { game, tick } = createGame(silentHost, { library, pictures: flat, fault: () => {} });
  game.start();
  game.currentLevel = level;
  game.startGame();
  const ticks = 900;
  // Once to warm up, once to measure.
  for (let i = 0; i < ticks; i++) tick();
  const begun = performance.now();
  for (let i = 0; i < ticks; i++) tick();
  return (ticks * 1000) / (performance.now() - begun);
}

/** The same scene in a browser on a processor slowed four times. */
async function play(level: number, seconds: number) {
  await buildAssets();
  const site = await serveGame();
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
  const processor = await page.context().newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  await page.goto(site.address);
  await page.waitForFunction(() => window.game?.gameStarted, undefined, { polling: 20 });
  const title = await page.evaluate(() => performance.now());
  const figures = await page.evaluate(
    async ({ level, seconds }) => {
      window.game.currentLevel = level;
      window.game.startGame();
      const frames: number[] = [];
      const work: number[] = [];
      // Whatever the game does for a frame happens in the callbacks that it asks for.
      const ask = window.requestAnimationFrame;
      const begun = window.game.stage.now;
      window.requestAnimationFrame = (callback) =>
        ask((now) => {
          const before = window.game.stage.now;
          const start = performance.now();
          callback(now);
          frames.push(now);
          if (window.game.stage.now !== before) work.push(performance.now() - start);
        });
      await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
      const gaps = frames.slice(1).map((now, i) => now - frames[i]);
      const time = (frames[frames.length - 1] - frames[0]) / 1000;
      work.sort((a, b) => a - b);
      return {
        renderer: document.querySelector('canvas')?.getContext('2d') ? 'the canvas renderer' : 'WebGL',
        frames: gaps.length / time,
        ticks: (window.game.stage.now - begun) / time,
        gap: Math.max(...gaps),
        usual: work[Math.floor(work.length / 2)],
        worst: work[Math.floor(work.length * 0.99)],
      };
    },
    { level, seconds },
  );
  await browser.close();
  await site.close();
  return { ...figures, title };
}

const paces = levels.map((_, i) => ({ level: i + 1, pace: pace(i + 1) }));
const busiest = paces.sort((a, b) => a.pace - b.pace)[0];
console.log(`Busiest scene: level ${busiest.level}, ${Math.round(busiest.pace)} ticks a second without a browser`);

const { renderer, frames, ticks, gap, usual, worst, title } = await play(busiest.level, 10);
const ms = (time: number) => `${time.toFixed(1)} ms`;
console.log(`In a browser with ${renderer}, the processor slowed four times:
  from address to title    ${(title / 1000).toFixed(1)} s
  frames a second          ${frames.toFixed(1)}, with ${ticks.toFixed(1)} ticks
  longest gap              ${ms(gap)}
  a tick with its drawing  ${ms(usual)}, one in a hundred over ${ms(worst)}`);
