/**
 * Draws frames of symbols side by side.
 *
 * `npm run sheet` redraws the whole album (tools/album.ts) into built/sheets, and the README's gallery in docs.
 * `npm run sheet -- bodyBabynormal Eyefrontblink --every 4 --out /tmp/x.png` draws just these:
 * --frames 0,5,11   these frames only          --every N   each N-th frame (at most 24 are drawn unless asked for)
 * --scale 1.5       size, in stage units       --columns N --bare   neither stated bounds nor origin
 */
import fs from 'node:fs';
import path from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { library } from '../game/library';
import { boundsOf, type Rect, stageSize } from '../stage';
import { album, type Page, readme, rooms } from './album';
import { asked, Refusal } from './asked';
import { paint, Sheet } from './draw';
import { show } from './lone-stage';
import { hideLinks } from './player';
import { strip } from './strip';

const { names: symbols, ...values } = asked(
  { frames: '', every: 0, scale: 1, columns: 0, out: 'built/sheets/sheet.png', bare: false },
  true,
);

/** Around each frame, and above it for its name. */
const [margin, line] = [8, 12];
const stage: Rect = [0, 0, stageSize.width, stageSize.height];

if (symbols.length) {
  const { frames, scale, columns, out, bare } = values;
  save(out, { symbols, frames: frames ? frames.split(',').map(Number) : undefined, scale, columns }, bare);
} else {
  for (const [name, page] of Object.entries(album)) save(`built/sheets/${name}.png`, page, true);
  await played(rooms).toFile('built/sheets/rooms.png');
  console.log('built/sheets/rooms.png');
  await saveGallery();
}

function save(file: string, page: Page, bare: boolean): void {
  fs.mkdirSync(path.dirname(file), { recursive: true });
  fs.writeFileSync(file, paint(draw(page, bare)));
  console.log(file);
}

async function saveGallery(): Promise<void> {
  await saveForReadme('characters', sharp(paint(lineUp(readme.figures))));
  await saveForReadme('playing', played(readme.moments));
}

/** A second of each level, as somebody plays it. */
function played(moments: Readonly<Record<string, number>>): Sharp {
  const pictures = Object.entries(moments).map(([level, second]) => {
    const tick = second * 30;
    const [svg] = strip({ level: Number(level), isWanted: (now) => now === tick, last: tick, scale: 0.4, columns: 1 });
    return paint(svg);
  });
  return sharp(pictures, { join: { across: 3, shim: 4, background: '#0000' } });
}

async function saveForReadme(name: string, picture: Sharp): Promise<void> {
  await picture.png({ palette: true }).toFile(`docs/${name}.png`);
  console.log(`docs/${name}.png`);
}

/** Figures side by side, their feet on one line. */
function lineUp(figures: Readonly<Record<string, number>>): string {
  const sheet = new Sheet();
  const standing: string[] = [];
  let [right, tallest] = [0, 0];
  for (const [name, scale] of Object.entries(figures)) {
    const { stage, clip } = show(name);
    stage.tick();
    const [x, y, width, height] = boundsOf(clip) ?? [0, 0, 0, 0];
    standing.push(
      `<g transform="translate(${right - x * scale} ${-(y + height) * scale}) scale(${scale})">${sheet.draw(clip)}</g>`,
    );
    right += width * scale + margin;
    tallest = Math.max(tallest, height * scale);
  }
  return sheet.page(
    Math.ceil(right + margin),
    Math.ceil(tallest + 2 * margin),
    `<rect width="100%" height="100%" fill="#FFF3E0"/><g transform="translate(${margin} ${tallest + margin})">${standing.join('')}</g>`,
  );
}

interface Cell {
  width: number;
  height: number;
  content: string;
}

function draw({ symbols, frames, scale = 1, columns }: Page, bare: boolean): string {
  const sheet = new Sheet();
  const cells = symbols.flatMap((name) => framesOf(sheet, name, frames, scale, bare));
  if (!cells.length) throw new Refusal('There are no such frames.');
  const fitting = Math.max(1, Math.floor(1800 / Math.max(...cells.map(({ width }) => width))));
  const inRow = columns || Math.min(cells.length, fitting);
  const placed: string[] = [];
  let [right, bottom] = [0, 0];
  for (let i = 0; i < cells.length; i += inRow) {
    const row = cells.slice(i, i + inRow);
    let x = 0;
    for (const { width, content } of row) {
      placed.push(`<g transform="translate(${x} ${bottom})">${content}</g>`);
      x += width;
    }
    right = Math.max(right, x);
    bottom += Math.max(...row.map(({ height }) => height));
  }
  const ground = '<rect width="100%" height="100%" fill="#dfe8ec"/>';
  return sheet.page(Math.ceil(right), Math.ceil(bottom), ground + placed.join(''));
}

function framesOf(sheet: Sheet, name: string, frames: Page['frames'], scale: number, bare: boolean): Cell[] {
  // Who waits moves on while her clip begins anew.
  const { stage: easel, clip } = show(library[`${name} loop`] ? `${name} loop` : name);
  const every = values.every || Math.ceil(clip.totalFrames / 24);
  const isWanted = (frame: number) => frames?.includes(frame) ?? frame % every === 0;
  const stated = library[name].bounds ?? undefined;
  // Screens and scenes are seen through the window that players have.
  const isScene = bare && stated !== undefined && stated[2] >= stageSize.width && stated[3] >= stageSize.height;
  let box = isScene ? stage : stated;
  if (isScene) hideLinks(clip);
  const drawn: [frame: number, content: string][] = [];
  for (let frame = 0; frame < clip.totalFrames; frame++) {
    easel.tick();
    if (!isWanted(frame)) continue;
    if (!isScene) box = union(box, boundsOf(clip));
    drawn.push([frame, sheet.draw(clip)]);
  }
  const [x, y, width, height] = box ?? [0, 0, 40, 40];
  const marks = bare ? '' : `${dashed(stated)}<path d="M-3 0H3M0 -3V3" stroke="#c0f" stroke-width=".7"/>`;
  return drawn.map(([frame, content], i) => ({
    width: width * scale + margin * 2,
    height: height * scale + margin * 2 + line,
    content:
      `<svg x="${margin}" y="${margin + line}" width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}">${content}${marks}</svg>` +
      `<text x="3" y="11" font-size="10" font-family="sans-serif" fill="#333">${i ? '' : name} ${frame}</text>`,
  }));
}

function union(a: Rect | undefined, b: Rect | undefined): Rect | undefined {
  if (!a || !b) return a ?? b;
  const [x, y] = [Math.min(a[0], b[0]), Math.min(a[1], b[1])];
  return [x, y, Math.max(a[0] + a[2], b[0] + b[2]) - x, Math.max(a[1] + a[3], b[1] + b[3]) - y];
}

function dashed(rect: Rect | undefined): string {
  if (!rect) return '';
  const [x, y, width, height] = rect;
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="none" stroke="#c0f" stroke-width=".5" stroke-dasharray="3 3"/>`;
}
