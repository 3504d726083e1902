/**
 * Builds the pictures of the game from the drawings in art/:
 *
 *     node tools/run.mjs pictures
 *
 * What has not changed is kept.
 */
import fs from 'node:fs';
import path from 'node:path';
import { type RenderedImage, Resvg, renderAsync } from '@resvg/resvg-js';
import { pictures } from '../game/craft/pictures';
import { cellSize, type DrawnCells } from '../stage/drawn-cells';
import { Refusal } from './asked';
import { fingerprint, versionOf } from './fingerprint';
import { writeWhole } from './whole';

type Sizes = Record<string, readonly [width: number, height: number]>;
type Drawing = { id: string; svg: string; w: number; h: number; density: number };
/** Its file is a PNG, with so many pixels for one of the picture's own as its density says. */
export type Drawn = Omit<Drawing, 'svg'> & { file: string };

const root = path.resolve(import.meta.dirname, '..');
const font = { loadSystemFonts: false };

/** Fainter pixels (of 255) are dust from smoothed edges, which nobody sees and nobody means to tap. */
const dust = 8;

/**
 * Draws the pictures and keeps them for the sheets. Into `built` goes what hit tests need of them, `drawn-cells.json`.
 * Throws if a drawing is missing, surplus or of another size than the game expects.
 */
export async function buildPictures(
  built = path.join(root, 'built'),
  cacheDir = path.join(root, 'node_modules/.cache/pictures'),
  artDir = path.join(root, 'art'),
  sizes: Sizes = pictures,
): Promise<Drawn[]> {
  const drawings = findDrawings(artDir, sizes);
  fs.mkdirSync(built, { recursive: true });
  fs.mkdirSync(cacheDir, { recursive: true });

  const tools = [fs.readFileSync(import.meta.filename), versionOf('@resvg/resvg-js')];
  const drawn = await Promise.all(
    drawings.map(async (drawing) => {
      const { svg, density, ...picture } = drawing;
      const file = path.join(cacheDir, fingerprint(...tools, `${density} ${cellSize} ${svg}`));
      const cells = `${file}.cells`;
      if (!fs.existsSync(file) || !fs.existsSync(cells)) {
        const made = await draw(drawing);
        writeWhole(file, made.image);
        writeWhole(cells, JSON.stringify(made.cells));
      }
      return { ...picture, density, file };
    }),
  );
  const drawnCells: DrawnCells = Object.fromEntries(
    drawn.map(({ id, w, file }) => {
      return [id, { columns: Math.ceil(w / cellSize), cells: JSON.parse(fs.readFileSync(`${file}.cells`, 'utf8')) }];
    }),
  );
  writeWhole(path.join(built, 'drawn-cells.json'), JSON.stringify(drawnCells));
  return drawn;
}

/** Reads `art/FAMILY/ID.name.svg` for every picture of the game, and names whatever does not fit. */
function findDrawings(artDir: string, sizes: Sizes): Drawing[] {
  const densities = readDensities(path.join(artDir, 'pictures.tsv'));
  const found = new Map<string, Drawing>();
  const problems: string[] = [];
  for (const source of fs.readdirSync(artDir, { recursive: true, encoding: 'utf8' }).sort()) {
    if (!source.endsWith('.svg')) continue;
    const [id] = path.basename(source).split('.');
    const svg = fs.readFileSync(path.join(artDir, source), 'utf8');
    const { width: w, height: h } = measure(source, svg);
    const size = Object.hasOwn(sizes, id) ? sizes[id] : undefined;
    if (!size) problems.push(`${source}: the game has no picture ${id}`);
    else if (found.has(id)) problems.push(`${source}: there is another drawing of ${id}`);
    else if (w !== size[0] || h !== size[1]) problems.push(`${source}: is ${w} x ${h}, should be ${size.join(' x ')}`);
    found.set(id, { id, svg, w, h, density: densities[id] || 1 });
  }
  for (const id of Object.keys(sizes)) if (!found.has(id)) problems.push(`${id}: nobody has drawn it`);
  if (problems.length) throw new Refusal(`art/ and game/craft/pictures.ts differ:\n  ${problems.join('\n  ')}`);
  return Object.keys(sizes).map((id) => found.get(id) as Drawing);
}

function measure(source: string, svg: string) {
  // The painter has no fonts, so that it draws the same on every machine.
  if (/<text\b/.test(svg)) throw new Refusal(`${source}: letters show only when they are paths`);
  try {
    return new Resvg(svg, { font });
  } catch (cause) {
    throw new Refusal(`${source} is no drawing: ${cause}`, { cause });
  }
}

/** How many pixels each picture gets for one of its own, as art/pictures.tsv says. */
function readDensities(table: string): Record<string, number> {
  const [head, ...rows] = fs
    .readFileSync(table, 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split('\t'));
  return Object.fromEntries(rows.map((row) => [row[head.indexOf('id')], Number(row[head.indexOf('density')])]));
}

/** Whole and unspoilt: players get it on a sheet, which is packed as a whole. */
async function draw({ svg, w, h, density }: Drawing) {
  const drawn = await renderAsync(svg, { font, fitTo: { mode: 'zoom', value: density } });
  return { image: drawn.asPng(), cells: cellsOf(drawn, w, h, density) };
}

/** In which cells of the picture anything is drawn: how many are empty, drawn, empty again and so on. */
function cellsOf({ pixels, width, height }: RenderedImage, w: number, h: number, density: number): number[] {
  const columns = Math.ceil(w / cellSize);
  const cells = new Uint8Array(columns * Math.ceil(h / cellSize));
  // In a coarse picture a pixel may reach into several cells.
  const side = cellSize * density;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] <= dust) continue;
      for (let row = Math.floor(y / side); row < (y + 1) / side; row++) {
        for (let column = Math.floor(x / side); column < (x + 1) / side; column++) {
          if (column < columns) cells[row * columns + column] = 1;
        }
      }
    }
  }
  const isDrawn = (cell: number) => cells[cell] === 1;
  const ends = [...cells.keys(), cells.length].filter((cell) => isDrawn(cell) !== isDrawn(cell - 1));
  return ends.map((end, i) => end - (ends[i - 1] ?? 0));
}

if (process.argv[1] === import.meta.filename) await buildPictures();
