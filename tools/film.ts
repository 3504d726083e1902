/**
 * Plays the game once and keeps a picture of every second: `npm run film -- --from 40 --to 100 --out /tmp/film`
 * Seconds are play time from the title on; --every N takes a picture each N ticks instead of 30.
 */
import fs from 'node:fs';
import { parseArgs } from 'node:util';
import { Resvg } from '@resvg/resvg-js';
import { Sheet } from './draw';
import { newGame, playOn } from './player';

const { values } = parseArgs({
  options: {
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: '600' },
    every: { type: 'string', default: '30' },
    size: { type: 'string', default: '0.35' },
    columns: { type: 'string', default: '6' },
    out: { type: 'string', default: 'built/film' },
  },
});
const [from, to, every, size, columns] = [values.from, values.to, values.every, values.size, values.columns].map(
  Number,
);
const [width, height] = [800 * size, 480 * size];
const rows = 6;

fs.mkdirSync(values.out, { recursive: true });
const play = newGame(1);
let sheet = new Sheet();
let frames: string[] = [];
let pages = 0;
for (let tick = 0; tick <= to * 30; tick++) {
  play.tick();
  // The last picture shows the win screen; its button would start all over.
  if (!play.game.youWin) playOn(play, tick);
  else if (tick % every === 1) break;
  if (tick < from * 30 || tick % every) continue;
  const [x, y] = [(frames.length % columns) * (width + 4), Math.floor(frames.length / columns) * (height + 4)];
  // Each picture is cut at the edges of the stage.
  frames.push(
    `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 800 480">${sheet.draw(play.stage.root)}<text x="6" y="470" font-size="26" font-family="sans-serif">${Math.round(tick / 3) / 10}</text></svg>`,
  );
  if (frames.length === columns * rows) save();
}
if (frames.length) save();

function save(): void {
  const high = Math.ceil(frames.length / columns) * (height + 4);
  const svg = sheet.page(columns * (width + 4), high, frames.join(''));
  const file = `${values.out}/${String(pages++).padStart(2, '0')}.png`;
  fs.writeFileSync(file, new Resvg(svg).render().asPng());
  console.log(file);
  sheet = new Sheet();
  frames = [];
}
