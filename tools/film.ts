/**
 * Plays the game once and keeps a picture of every second: `npm run film -- --from 40 --to 100 --out /tmp/film`
 * Seconds are play time from the title on, or from the start of a level with --level N; --every N takes a picture each
 * N ticks instead of 30, --scale 0.5 draws them half as large as the stage. --pause N lets the player wait N ticks before
 * each touch instead of 25: then somebody grows sad. --drag has a finger glide over the screen with what it carries.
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
    drag: { type: 'boolean' },
    every: { type: 'string', default: '30' },
    scale: { type: 'string', default: '0.35' },
    columns: { type: 'string', default: '6' },
    out: { type: 'string', default: 'built/film' },
  },
});
const [from, to, every, columns] = [values.from, values.to, values.every, values.columns].map(Number);
const pages = strip({
  level: values.level === undefined ? undefined : Number(values.level),
  isWanted: (tick) => tick >= from * 30 && tick % every === 0,
  last: to * 30,
  pause: Number(values.pause),
  drag: values.drag,
  scale: Number(values.scale),
  columns,
  most: columns * 6,
  dated: true,
});

fs.mkdirSync(values.out, { recursive: true });
let number = 0;
for (const svg of pages) {
  const file = `${values.out}/${String(number++).padStart(2, '0')}.png`;
  fs.writeFileSync(file, paint(svg));
  console.log(file);
}
