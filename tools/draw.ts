/** Draws what a stage shows as SVG, from the pictures' own drawings: quick, sharp and without a browser. */
import fs from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { Container } from 'pixi.js';
import { isDrawn, matrixOf, type Paint, type Shape } from '../stage';
import { Drawing, Lettering, Picture } from '../stage/drawing';
import { Masked } from '../stage/masked';
import { fonts } from './fonts';
import { lettering } from './lettering';

const svgs = new Map<string, string>();
for (const file of fs.readdirSync('art', { recursive: true, encoding: 'utf8' })) {
  if (file.endsWith('.svg')) svgs.set(path.basename(file).split('.')[0], path.join('art', file));
}

/** The painter stumbles over see-through things outside the page. So it gets a margin as wide as a scene's wings. */
const wings = 900;

/** Paints a page as PNG. */
export function paint(page: string): Buffer {
  const { width, height } = new Resvg(page, { font: fonts });
  const wide = `<svg xmlns="http://www.w3.org/2000/svg" width="${width + 2 * wings}" height="${height + 2 * wings}">`;
  const crop = { left: wings, top: wings, right: wings + width, bottom: wings + height };
  const framed = `${wide}<g transform="translate(${wings} ${wings})">${page}</g></svg>`;
  return new Resvg(framed, { crop, font: fonts }).render().asPng();
}

/** One drawing: the pictures and gradients it uses are kept once. */
export class Sheet {
  private readonly defs = new Map<string, string>();
  private count = 0;

  /** The whole drawing at the given size. */
  page(width: number, height: number, content: string): string {
    const defs = [...this.defs.values()].join('');
    return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" overflow="visible"><defs>${defs}</defs>${content}</svg>`;
  }

  /** See-through things let each other shine through, as on the page: it draws them one by one. */
  draw(node: Container, alpha = 1): string {
    if (!isDrawn(node)) return '';
    node.updateLocalTransform();
    const { a, b, c, d, tx, ty } = node.localTransform;
    return `<g transform="matrix(${a} ${b} ${c} ${d} ${tx} ${ty})">${this.content(node, alpha * node.alpha)}</g>`;
  }

  private content(node: Container, alpha: number): string {
    if (node instanceof Picture) return this.picture(node.id, alpha);
    if (node instanceof Drawing) return node.shapes.map((shape) => this.shape(shape, alpha)).join('');
    if (node instanceof Lettering) return `<g opacity="${alpha}">${lettering(node.words)}</g>`;
    return node.children
      .filter((child) => child !== node.mask)
      .map((child) => (child instanceof Masked && child.mask ? this.clipped(child, alpha) : this.draw(child, alpha)))
      .join('');
  }

  private clipped(group: Masked, alpha: number): string {
    const outline = group.mask as Drawing;
    const id = `clip${this.count++}`;
    outline.updateLocalTransform();
    const { a, b, c, d, tx, ty } = outline.localTransform;
    const place = `matrix(${a} ${b} ${c} ${d} ${tx} ${ty})`;
    const paths = outline.shapes.map(({ path, at }) => `<path d="${path}" transform="${place} ${transforms(at)}"/>`);
    this.defs.set(id, `<clipPath id="${id}">${paths.join('')}</clipPath>`);
    return `<g clip-path="url(#${id})">${this.draw(group, alpha)}</g>`;
  }

  private picture(id: string, alpha: number): string {
    const file = svgs.get(id);
    if (!file) return '';
    if (!this.defs.has(id)) {
      // Drawing programs write each in their own way, and two may call different colours by the same name.
      const own = new Resvg(fs.readFileSync(file, 'utf8'), { font: fonts })
        .toString()
        .replace(/\bid="/g, `id="${id}-`)
        .replace(/url\(#/g, `url(#${id}-`)
        .replace(/href="#/g, `href="#${id}-`);
      this.defs.set(id, `<g id="p${id}">${own}</g>`);
    }
    return `<use xlink:href="#p${id}" opacity="${alpha}"/>`;
  }

  private shape({ path, at, fill, stroke, width = 1, alpha: own = 1 }: Shape, alpha: number): string {
    const paint = fill ? this.paint(fill, at) : 'none';
    const line = stroke
      ? ` stroke="${stroke}" stroke-width="${width}" stroke-opacity="${alpha * own}" stroke-linecap="round" stroke-linejoin="round"`
      : '';
    return `<path d="${path}" transform="${transforms(at)}" fill="${paint}" fill-opacity="${alpha * own}"${line}/>`;
  }

  private paint(fill: Paint, at: Shape['at'] = []): string {
    if (typeof fill === 'string') return fill;
    const id = `paint${this.count++}`;
    // In SVG a gradient moves along with its outline, in the game it doesn't.
    const back = `gradientTransform="${transforms(at, true)}"`;
    const stops = fill.stops
      .map(([offset, colour, alpha = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${alpha}"/>`)
      .join('');
    if ('from' in fill) {
      const [[x1, y1], [x2, y2]] = [fill.from, fill.to];
      this.defs.set(
        id,
        `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" ${back} x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops}</linearGradient>`,
      );
    } else {
      const [cx, cy] = fill.centre;
      this.defs.set(
        id,
        `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" ${back} cx="${cx}" cy="${cy}" r="${fill.radius}">${stops}</radialGradient>`,
      );
    }
    return `url(#${id})`;
  }
}

function transforms(at: Shape['at'] = [], back = false): string {
  const matrices = at.map(matrixOf);
  return (back ? matrices.reverse().map((matrix) => matrix.invert()) : matrices)
    .map(({ a, b, c, d, tx, ty }) => `matrix(${a} ${b} ${c} ${d} ${tx} ${ty})`)
    .join(' ');
}
