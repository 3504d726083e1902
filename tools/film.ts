/**
 * Plays the game once and keeps a picture of every second: `npm run film -- --from 40 --to 100 --out /tmp/film`
 * Seconds are play time from the title on, or from the start of a level with --level N; --every N takes a picture each
 * N ticks instead of 30, --scale 0.5 draws them half as large as the stage. --pause N lets the player wait N ticks before
 * each touch instead of 25: then somebody grows sad.
 */
import fs from 'node:fs';
import { parseArgs } from 'node:util';
import { paint } from './draw';
import { strip } from './strip';

const { values } = parseArgs({
  options: {
    level: { type: 'string' },
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: '600' },
    pause: { type: 'string', default: '25' },
    every: { type: 'string', default: '30' },
    scale: { type: 'string', default: '0.35' },
    columns: { type: 'string', default: '6' },
    out: { type: 'string', default: 'built/film' },
  },
});
const [from, to, pause, every, scale, columns] = [
  ...[values.from, values.to, values.pause],
  ...[values.every, values.scale, values.columns],
].map(Number);

fs.mkdirSync(values.out, { recursive: true });
const isWanted = (tick: number) => tick >= from * 30 && tick % every === 0;
let pages = 0;
for (const svg of strip({
  ...{ isWanted, last: to * 30, pause, scale, columns, most: columns * 6, dated: true },
  level: values.level === undefined ? undefined : Number(values.level),
})) {
  const file = `${values.out}/${String(pages++).padStart(2, '0')}.png`;
  fs.writeFileSync(file, paint(svg));
  console.log(file);
}
