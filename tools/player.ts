/** The game without a browser, and a child who plays it there or on a real page. */
import type { Page } from 'playwright-core';
import { createGame } from '../game/controller';
import type { dice } from '../game/controller/chance';
import type { Clip } from '../game/game';
import { silentHost } from '../game/host';
import { stageSize } from '../stage';
import { Refusal } from './asked';
import { nextTouch } from './child';
import { covers } from './drawn-cells';
import { flat } from './lone-stage';
import { blame, traced } from './traced';

/** The game without a browser, from the title or from a level on. Rewarded videos are over at once. */
export function newGame(seed: number, level?: number) {
  const faults: string[] = [];
  const pictures = { ...flat, covers };
  const host = { ...silentHost, playAd: () => watchVideo(), allBtnName: () => hideLinks(play.game.currentScreen) };
  const world = { library: traced, pictures, fault: (text: string) => void faults.push(blame(text)) };
  const play = createGame(host, world, { seed });
  const watchVideo = () => {
    play.game.adShows();
    play.game.levelupLockUnlock();
    play.game.adEnds();
  };
  play.game.start();
  if (level) {
    const { maxLevel } = play.game;
    if (!play.game.levels[level - 1]) throw new Refusal(`There is no level ${level}, only 1 to ${maxLevel}.`);
    play.game.currentLevel = level;
    play.game.startGame();
  }
  return { ...play, faults };
}

/** As on the page, unless the maker's service says that links may not show. */
export function hideLinks(screen: Clip | undefined): void {
  for (const name of ['fullScreenBtn', 'moreBtn']) {
    const button = screen?.find(name);
    if (button) button.visible = false;
  }
}

export type Play = ReturnType<typeof newGame>;

/**
 * For the start of a page: a frame comes as soon as the last one is drawn, and so many ticks later. A day at home then
 * takes two minutes.
 */
export function hurry(ticks: number): void {
  let now = performance.now();
  window.requestAnimationFrame = (draw) =>
    window.setTimeout(() => {
      now += (ticks * 1000) / 30;
      draw(now);
    });
}

/** The same child at a real page that hurries. Comes back when somebody says that it is over. */
export async function playPage(page: Page, isOver: () => Promise<boolean>): Promise<void> {
  const scale = (page.viewportSize()?.width ?? stageSize.width) / stageSize.width;
  while (!(await isOver())) {
    const card = page.locator('#card button');
    if (await card.isVisible()) await card.click();
    const view = await page.evaluate(() => window.game.look());
    const at = nextTouch(view);
    if (at && view.rubs.length) await page.mouse.move((at.x + 9) * scale, at.y * scale, { steps: 20 });
    if (at) await page.mouse.click(at.x * scale, at.y * scale);
    await page.waitForTimeout(60);
  }
}

/** What else happens when a toddler holds the device. */
export function disturb(play: Play, chance: ReturnType<typeof dice>): void {
  const { game, stage } = play;
  const at = { x: chance(0, 799), y: chance(0, 479) };
  const finger = chance(0, 2);
  const mischief = [
    () => game.turned(true),
    () => game.appPaused(),
    () => game.pageHidden(),
    () => stage.move(at.x, at.y),
  ];
  const event = chance(0, 40);
  if (mischief[event]) mischief[event]();
  else if (event < 30) {
    stage.press(at.x, at.y, finger);
    if (chance(0, 3)) stage.release(at.x, at.y, finger);
  } else calm(play);
}

/** Somebody grown up turns the device back and taps the pause away. */
export function calm({ game }: Play): void {
  game.turned(false);
  game.appResumed();
  game.pageShown();
  game.callUnpause();
}
