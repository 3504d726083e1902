/** A phone with a graphics chip and one without show the same game. */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { lendChip, open, page, started } from './open-page';

test('a graphics chip paints what the brush paints', async () => {
  const byChip = await paintings(lendChip);
  const byBrush = await paintings();
  const differences = await Promise.all(byChip.map((painting, i) => greatestDifference(painting, byBrush[i])));
  expect(differences.filter((difference) => difference > 40)).toEqual([]);
});

/** How each level looks shortly after its start. */
async function paintings(prepare?: () => void): Promise<string[]> {
  await page?.close();
  await open(async (page) => {
    await page.setViewportSize({ width: 400, height: 240 });
    await page.addInitScript(tickOnDemand);
    if (prepare) await page.addInitScript(prepare);
  });
  await started();
  return page.evaluate(async () => {
    const paintings: string[] = [];
    // The clips of levels are worked out once the title is in sight.
    window.nextTick();
    while (!window.game.lib.Level1) await new Promise((resolve) => setTimeout(resolve));
    for (let level = 1; level <= window.game.maxLevel; level++) {
      window.game.currentLevel = level;
      window.game.startGame();
      const begun = window.game.stage.now;
      while (window.game.stage.now < begun + 5) {
        window.nextTick();
        // Its pictures may still be under way.
        await new Promise((resolve) => setTimeout(resolve));
      }
      window.game.resizeCanvas();
      paintings.push((document.querySelector('canvas') as HTMLCanvasElement).toDataURL());
    }
    return paintings;
  });
}

/** For the start of a page: the same game each time, which waits for `nextTick`. */
function tickOnDemand(): void {
  let now = 0;
  let due: FrameRequestCallback[] = [];
  Date.now = () => 7;
  performance.now = () => now;
  window.requestAnimationFrame = (draw) => due.push(draw);
  window.nextTick = () => {
    const frames = due;
    due = [];
    now += 1000 / 30;
    for (const draw of frames) draw(now);
  };
}

/** Between two pictures that have been made so small that soft edges no longer count. */
async function greatestDifference(...paintings: string[]): Promise<number> {
  const small = paintings.map((url) =>
    sharp(Buffer.from(url.split(',')[1], 'base64'))
      .resize(100, 60)
      .removeAlpha(),
  );
  const [one, other] = await Promise.all(small.map((painting) => painting.raw().toBuffer()));
  return Math.max(...one.map((value, i) => Math.abs(value - other[i])));
}

declare global {
  interface Window {
    nextTick(): void;
  }
}
