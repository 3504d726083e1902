/** Lettering as the page writes it, shrunk to its box in the same way. */
import { Resvg } from '@resvg/resvg-js';
import type { Words } from '../stage';
import { usual } from '../stage/drawing';
import { fonts } from './fonts';

export function lettering(words: Words): string {
  const { say, size, fill, font, weight, leading, box } = { ...usual, ...words };
  const { colour, width: rim } = words.stroke ?? { colour: 'none', width: 0 };
  const lines = say.replace(/&/g, '&amp;').replace(/</g, '&lt;').split('\n');
  const look = `font-family="${font}" font-weight="${weight}" font-size="${size}"`;
  const step = size * leading;

  // Between bars, so that the room at a line's ends counts.
  const longest = Math.max(...lines.map((line) => extentOf(`|${line}|`, look).width)) - extentOf('||', look).width;
  const letters = extentOf('|ÉqÅM', look);
  const tall = Math.max(step, letters.height + rim) + (lines.length - 1) * step;
  const first = (rim - tall) / 2 - letters.y + Math.max(0, step - letters.height) / 2;

  const [x, y, width, height] = box;
  const scale = Math.min(1, width / (longest + rim), height / tall);
  const place = `translate(${x + width / 2} ${y + height / 2}) scale(${scale})`;
  const outline = `stroke="${colour}" stroke-width="${rim}" stroke-linejoin="round" paint-order="stroke"`;
  const written = lines.map((line, i) => `<text y="${first + i * step}">${line}</text>`).join('');
  return `<g transform="${place}" ${look} fill="${fill}" ${outline} text-anchor="middle">${written}</g>`;
}

/** What the letters cover when they are written at the origin. */
function extentOf(text: string, look: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><text ${look}>${text}</text></svg>`;
  return new Resvg(svg, { font: fonts }).getBBox()!;
}
