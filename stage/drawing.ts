/** What a clip draws itself: pictures, vector shapes and lettering. */
import {
  Color,
  Container,
  FillGradient,
  Graphics,
  GraphicsContext,
  GraphicsPath,
  Sprite,
  Text,
  Texture,
} from 'pixi.js';
import { matrixOf } from './placing';
import type { Paint, Rect, Shape, Words } from './symbol';

/** Looks pictures up by id; `covers` tells whether a picture has a visible pixel at a point. */
export interface Pictures {
  size(id: string): readonly [width: number, height: number] | undefined;
  texture(id: string): Texture | undefined;
  covers(id: string, x: number, y: number): boolean;
}

/** A picture at its nominal size, top left corner at the origin. Without a picture it draws nothing. */
export class Picture extends Sprite {
  constructor(
    readonly id: string,
    readonly pictures: Pictures,
  ) {
    super(pictures.texture(id) ?? Texture.EMPTY);
  }

  get extent(): Rect {
    const [width, height] = this.pictures.size(this.id) ?? [0, 0];
    return [0, 0, width, height];
  }

  covers(x: number, y: number): boolean {
    return this.pictures.covers(this.id, x, y);
  }
}

/** Shapes fainter than this are only there for taps and drops: several over each other would grey what lies beneath. */
const faintest = 0.01;

// Gradients are painted on a small canvas, which only browsers have; elsewhere the outline is all that counts.
const canPaint = typeof document !== 'undefined';

function newContext(): GraphicsContext {
  const context = new GraphicsContext();
  // Where nothing is painted nobody listens for changes, and a game that was played without a browser can be forgotten.
  if (!canPaint) context.on = () => context;
  return context;
}

// A scene holds hundreds of outlines and captions that may never show: they are made when they first do.
const blank = newContext();

/** Vector shapes, drawn in order. */
export class Drawing extends Graphics {
  constructor(readonly shapes: readonly Shape[]) {
    super(blank);
    this.renderable = shapes.some(({ alpha = 1 }) => alpha >= faintest);
  }

  appear(): void {
    this.context = contextOf(this.shapes);
  }

  get extent(): Rect {
    const { x, y, width, height } = this.context.bounds;
    return width > 0 || height > 0 ? [x, y, width, height] : [0, 0, 0, 0];
  }

  covers(x: number, y: number): boolean {
    return this.context.containsPoint({ x, y });
  }
}

// Outlines are cut into triangles once, however often their symbol is shown.
const contexts = new WeakMap<object, GraphicsContext>();

function contextOf(shapes: readonly Shape[]): GraphicsContext {
  const context = contexts.get(shapes) ?? draw(shapes);
  contexts.set(shapes, context);
  return context;
}

function draw(shapes: readonly Shape[]): GraphicsContext {
  const context = newContext();
  for (const shape of shapes) {
    const { fill, stroke, width = 1, alpha = 1 } = shape;
    if (alpha === 0) continue;
    if (fill) context.path(outlineOf(shape)).fill({ ...paint(fill), alpha });
    if (stroke) context.path(outlineOf(shape)).stroke({ color: stroke, width, alpha, cap: 'round', join: 'round' });
  }
  return context;
}

export function outlineOf({ path, at = [] }: Shape): GraphicsPath {
  return at.reduceRight((outline, placement) => outline.transform(matrixOf(placement)), new GraphicsPath(path, true));
}

// A gradient holds a texture: drawings that name the same paint share it.
const gradients = new WeakMap<object, FillGradient>();

function paint(fill: Paint): { color: string } | { fill: FillGradient } {
  if (typeof fill === 'string') return { color: fill };
  if (!canPaint) return { color: fill.stops[0][1] };
  const gradient = gradients.get(fill) ?? gradientOf(fill);
  gradients.set(fill, gradient);
  return { fill: gradient };
}

function gradientOf(fill: Exclude<Paint, string>): FillGradient {
  const colorStops = fill.stops.map(([offset, colour, alpha = 1]) => ({ offset, color: withAlpha(colour, alpha) }));
  const common = { colorStops, textureSpace: 'global' as const };
  if ('from' in fill) {
    const [[x0, y0], [x1, y1]] = [fill.from, fill.to];
    return new FillGradient({ ...common, type: 'linear', start: { x: x0, y: y0 }, end: { x: x1, y: y1 } });
  }
  const centre = { x: fill.centre[0], y: fill.centre[1] };
  // PixiJS lays the last colour in its list under all others, where it would show through: so that is to be none. It
  // belongs to the very start and ends before the first pixel, whatever its place in the list.
  const bare = { offset: 0, color: '#0000' };
  const clearBelow = [{ ...colorStops[0], offset: 0.001 }, ...colorStops, bare];
  return new FillGradient({
    ...common,
    colorStops: clearBelow,
    type: 'radial',
    center: centre,
    innerRadius: 0,
    outerCenter: centre,
    outerRadius: fill.radius,
  });
}

export const withAlpha = (colour: string, alpha: number): string => new Color(colour).setAlpha(alpha).toHexa();

/** What letters look like, unless their words say otherwise. */
export const usual = { fill: '#5B3A29', font: 'Baloo 2', weight: 'bold', leading: 1.15 } as const;

/** Live lettering in a box. The box, not the letters, counts for taps and bounds. */
export class Lettering extends Container {
  constructor(readonly words: Words) {
    super();
  }

  appear(): void {
    if (!canPaint || this.children.length) return;
    const { say, box, size, fill, font, weight, leading, stroke } = { ...usual, ...this.words };
    const text = new Text({
      text: say,
      resolution: 0.5,
      style: {
        fontFamily: [font, 'sans-serif'],
        fontSize: size,
        fontWeight: weight,
        fill,
        align: 'center',
        lineHeight: size * leading,
        padding: size / 4,
        ...(stroke ? { stroke: { color: stroke.colour, width: stroke.width, join: 'round' } } : {}),
      },
    });
    const [x, y, width, height] = box;
    text.anchor.set(0.5);
    text.position.set(x + width / 2, y + height / 2);
    text.scale.set(Math.min(1, width / text.width, height / text.height));
    // Once drawn, it knows how large it is shown.
    text.onRender = () => {
      text.onRender = () => sharpen(text);
    };
    this.addChild(text);
  }

  get extent(): Rect {
    return this.words.box;
  }

  covers(x: number, y: number): boolean {
    const [left, top, width, height] = this.words.box;
    return x >= left && x <= left + width && y >= top && y <= top + height;
  }
}

/** Paints letters anew as they grow. */
function sharpen(text: Text): void {
  text.resolution = Math.max(text.resolution, finenessFor(text.worldTransform));
}

/** Pixels for each unit of letters that are drawn this way. Much finer than they are shown they would lose strokes. */
export const finenessFor = ({ a, b }: { a: number; b: number }) => 2 ** Math.ceil(Math.log2(Math.hypot(a, b)));

export type Leaf = Picture | Drawing | Lettering;
