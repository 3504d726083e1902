/**
 * Pictures in half their size, a quarter and so on. What is shown small is drawn from one that is hardly larger: that
 * takes half the time, rims stay smooth and no thin line gets lost.
 */
import { Rectangle, type Texture } from 'pixi.js';

/** Nothing is shown smaller than that. */
const mostHalvings = 4;

const made = new WeakMap<Texture, HTMLCanvasElement[]>();

/** The smallest that is still at least as large as it will be shown; nothing if that is the picture itself. */
export function halved(texture: Texture, scale: number): HTMLCanvasElement | undefined {
  const times = Math.min(mostHalvings, Math.floor(-Math.log2(scale)));
  if (times < 1) return undefined;
  const { source, frame } = texture;
  const halves = made.get(texture) ?? [];
  if (!halves.length) {
    made.set(texture, halves);
    // They leave the memory with their sheet.
    source.once('unload', () => made.delete(texture));
  }
  while (halves.length < times) {
    const last = halves.at(-1);
    halves.push(last ? half(last, new Rectangle(0, 0, last.width, last.height)) : half(source.resource, frame));
  }
  return halves[times - 1];
}

function half(image: CanvasImageSource, { x, y, width, height }: Rectangle): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width / 2);
  canvas.height = Math.ceil(height / 2);
  // A hair more than half: for exactly half, Chromium first makes all of the sheet smaller, on a cheap phone for 0.3 s.
  canvas.getContext('2d')?.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height + 0.01);
  return canvas;
}
