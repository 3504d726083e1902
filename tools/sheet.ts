/**
 * Draws the frames of symbols side by side: `npm run sheet -- bodyBabynormal Eyefrontblink --every 4 --out /tmp/x.png`
 *
 * --frames 0,5,11   these frames only          --every N   each N-th frame (at most 24 are drawn unless asked for)
 * --scale 1.5       size, in stage units        --columns N --bare   no outline of the nominal bounds
 */
import fs from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { Resvg } from '@resvg/resvg-js';
import { library } from '../game/library';
import { boundsOf } from '../stage';
import { show } from './atelier';
import { Sheet } from './draw';

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    frames: { type: 'string' },
    every: { type: 'string' },
    scale: { type: 'string', default: '1' },
    columns: { type: 'string' },
    out: { type: 'string', default: 'built/sheets/sheet.png' },
    bare: { type: 'boolean', default: false },
  },
});

const scale = Number(values.scale);
const margin = 8;
const sheet = new Sheet();
const cells: { width: number; height: number; content: string }[] = [];

for (const name of names) {
  const { stage, clip } = show(name);
  const last = clip.totalFrames - 1;
  const every = Number(values.every ?? Math.ceil((last + 1) / 24));
  const wanted =
    values.frames?.split(',').map(Number) ??
    Array.from({ length: last + 1 }, (_, i) => i).filter((i) => i % every === 0);
  const drawn: { frame: number; content: string }[] = [];
  let box = library[name].bounds ?? undefined;
  for (let frame = 0; frame <= last; frame++) {
    stage.tick();
    const seen = boundsOf(clip);
    if (seen && wanted.includes(frame)) box = box ? union(box, seen) : seen;
    if (wanted.includes(frame)) drawn.push({ frame, content: sheet.draw(clip) });
  }
  const [x, y, width, height] = box ?? [0, 0, 40, 40];
  const nominal = library[name].bounds;
  for (const { frame, content } of drawn) {
    const frameLine = nominal && !values.bare ? rect(nominal, 'none', '#c0f') : '';
    const title = frame === drawn[0].frame ? `${name} ` : '';
    cells.push({
      width: width * scale + margin * 2,
      height: height * scale + margin * 2 + 12,
      content: `<g transform="translate(${margin - x * scale} ${margin + 12 - y * scale}) scale(${scale})">${content}${frameLine}<path d="M-3 0H3M0 -3V3" stroke="#c0f" stroke-width=".7"/></g><text x="3" y="11" font-size="10" font-family="sans-serif" fill="#333">${title}${frame}</text>`,
    });
  }
}

const columns = Number(
  values.columns ??
    Math.max(1, Math.min(cells.length, Math.floor(1800 / Math.max(...cells.map((cell) => cell.width))))),
);
let y = 0;
let right = 0;
const rows: string[] = [];
for (let i = 0; i < cells.length; i += columns) {
  let x = 0;
  const row = cells.slice(i, i + columns);
  for (const { width, content } of row) {
    rows.push(`<g transform="translate(${x} ${y})">${content}</g>`);
    x += width;
  }
  right = Math.max(right, x);
  y += Math.max(...row.map((cell) => cell.height));
}
const svg = sheet.page(
  Math.ceil(right),
  Math.ceil(y),
  `<rect width="100%" height="100%" fill="#dfe8ec"/>${rows.join('')}`,
);
fs.mkdirSync(path.dirname(values.out), { recursive: true });
fs.writeFileSync(values.out, new Resvg(svg, { font: { loadSystemFonts: true } }).render().asPng());
console.log(`${values.out}: ${cells.length} frames`);

type Box = readonly [number, number, number, number];

function union(a: Box, b: Box): Box {
  const x = Math.min(a[0], b[0]);
  const y = Math.min(a[1], b[1]);
  return [x, y, Math.max(a[0] + a[2], b[0] + b[2]) - x, Math.max(a[1] + a[3], b[1] + b[3]) - y];
}

function rect([x, y, width, height]: Box, fill: string, stroke: string): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" stroke="${stroke}" stroke-width=".5" stroke-dasharray="3 3"/>`;
}
