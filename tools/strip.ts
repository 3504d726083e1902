/** Pictures of the game as it plays by itself, side by side on a page. */
import { stageSize } from '../stage';
import { gliding, playOn } from './child';
import { Sheet } from './draw';
import { newGame } from './player';

interface Strip {
  /** The level to begin with, if not the title. */
  level?: number;
  /** Which ticks since the title are wanted, and the last one of interest. */
  isWanted(tick: number): boolean;
  last: number;
  /** Ticks before each touch. */
  pause?: number;
  /** Whether a finger glides along with what it carries. */
  drag?: boolean;
  scale: number;
  columns: number;
  /** Pictures on a page. */
  most?: number;
  /** Writes the second under each picture. */
  dated?: boolean;
}

/** Gives the pages as SVG. */
export function* strip({
  isWanted,
  last,
  scale,
  columns,
  most = Infinity,
  dated,
  level,
  pause,
  drag,
}: Strip): Generator<string> {
  const [width, height] = [stageSize.width * scale, stageSize.height * scale];
  const play = newGame(1, level);
  const touch = drag ? gliding(play.game, pause) : (tick: number) => playOn(play.game, tick, pause);
  let sheet = new Sheet();
  let frames: string[] = [];
  const page = () => {
    const rows = Math.ceil(frames.length / columns);
    const svg = sheet.page(columns * (width + 4) - 4, rows * (height + 4) - 4, frames.join(''));
    sheet = new Sheet();
    frames = [];
    return svg;
  };
  for (let tick = 0; tick <= last; tick++) {
    // As on the page, the next tick shows what a touch does. On the win screen it would start all over.
    if (!play.game.youWin) touch(tick);
    play.tick();
    const isOver = Boolean(play.game.youWin);
    if (!isWanted(tick)) continue;
    const [x, y] = [(frames.length % columns) * (width + 4), Math.floor(frames.length / columns) * (height + 4)];
    const date = dated
      ? `<text x="6" y="470" font-size="26" font-family="sans-serif">${Math.round(tick / 3) / 10}</text>`
      : '';
    // Each picture is cut at the edges of the stage.
    frames.push(
      `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${stageSize.width} ${stageSize.height}">${sheet.draw(play.stage.root)}${date}</svg>`,
    );
    if (frames.length === most) yield page();
    if (isOver) break;
  }
  if (frames.length) yield page();
}
