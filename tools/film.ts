/**
 * Plays the game once and keeps a picture of every second: `npm run film -- --from 40 --to 100 --out /tmp/film`
 * Seconds are play time from the title on, or from the start of a level with --level N; --every N takes a picture each
 * N ticks instead of 30, --scale 0.5 draws them half as large as the stage. --pause N lets the player wait N ticks before
 * each touch instead of 25: then somebody grows sad. --drag has a finger glide over the screen with what it carries.
 */
import fs from 'node:fs';
import { asked } from './asked';
import { paint } from './draw';
import { strip } from './strip';

const { from, to, every, columns, out, ...player } = asked({
  level: 0,
  from: 0,
  to: 600,
  pause: 25,
  drag: false,
  every: 30,
  scale: 0.35,
  columns: 6,
  out: 'built/film',
});
const pages = strip({
  ...player,
  isWanted: (tick) => tick >= from * 30 && tick % every === 0,
  last: to * 30,
  columns,
  most: columns * 6,
  dated: true,
});

fs.mkdirSync(out, { recursive: true });
let number = 0;
for (const svg of pages) {
  const file = `${out}/${String(number++).padStart(2, '0')}.png`;
  fs.writeFileSync(file, paint(svg));
  console.log(file);
}
