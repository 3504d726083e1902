/** How the browser's own brush draws pictures, drawings and lettering. */
import { CanvasTextGenerator, type Container, type Matrix, type Polygon, Sprite, Text, type Texture } from 'pixi.js';
import type { Paint, Rect, Shape } from '../stage';
import { Drawing, finenessFor, outlineOf, withAlpha } from '../stage/drawing';
import { halved } from './brush-copies';

type Context = CanvasRenderingContext2D;

export interface Look {
  /** All that it may colour, in its own coordinates. */
  extent: Rect;
  /** The context is already set to the matrix. */
  paint(context: Context, alpha: number, matrix: Matrix): void;
  /** Keeps all later drawing inside its outline. */
  clip?(context: Context): void;
}

/** Nothing for what doesn't draw. */
export function lookOf(node: Container): Look | undefined {
  if (node instanceof Sprite) return node.texture.source.resource?.width ? picture(node.texture) : undefined;
  if (node instanceof Drawing) return drawing(node);
  if (node instanceof Text) return lettering(node);
  return undefined;
}

function picture(texture: Texture): Look {
  const { source, frame, orig } = texture;
  return {
    extent: [0, 0, orig.width, orig.height],
    paint(context, alpha, { a, b, c, d }) {
      context.globalAlpha = alpha;
      const scale = (Math.max(Math.hypot(a, b), Math.hypot(c, d)) * orig.width) / frame.width;
      const smaller = halved(texture, scale);
      const { x, y, width, height } = smaller ? { x: 0, y: 0, width: smaller.width, height: smaller.height } : frame;
      context.drawImage(smaller ?? source.resource, x, y, width, height, 0, 0, orig.width, orig.height);
    },
  };
}

function lettering(text: Text): Look {
  let letters = write(text, text.resolution);
  return {
    extent: letters.box,
    paint(context, alpha, matrix) {
      const fineness = finenessFor(matrix);
      if (fineness > letters.fineness) letters = write(text, fineness);
      const { canvas, frame, box } = letters;
      context.globalAlpha = alpha;
      context.drawImage(canvas, 0, 0, frame.width, frame.height, ...box);
    },
  };
}

function write({ text, style, anchor }: Text, fineness: number) {
  const { canvasAndContext, frame } = CanvasTextGenerator.getCanvasAndContext({ text, style, resolution: fineness });
  const [width, height] = [frame.width / fineness, frame.height / fineness];
  // The anchor counts for the letters alone, which have room around them.
  const room = style.padding;
  const box = [-anchor.x * (width - 2 * room) - room, -anchor.y * (height - 2 * room) - room, width, height] as const;
  return { fineness, canvas: canvasAndContext.canvas as HTMLCanvasElement, frame: frame.clone(), box };
}

interface Line {
  path: Path2D;
  rule: CanvasFillRule;
}

// Shapes are turned into paths once, however often their symbol is shown.
const looks = new WeakMap<object, Look>();

function drawing({ shapes, context: { bounds } }: Drawing): Look {
  const known = looks.get(shapes);
  if (known) return known;
  const outlines = shapes.map(linesOf);
  const clipping = { path: new Path2D(), rule: outlines.flat().find(({ rule }) => rule === 'evenodd')?.rule };
  for (const { path } of outlines.flat()) clipping.path.addPath(path);
  const look: Look = {
    extent: [bounds.x, bounds.y, bounds.width, bounds.height],
    paint(context, alpha) {
      context.lineCap = 'round';
      context.lineJoin = 'round';
      shapes.forEach(({ fill, stroke, width = 1, alpha: own = 1 }, i) => {
        context.globalAlpha = alpha * own;
        if (fill) {
          context.fillStyle = paintOf(fill, context);
          for (const { path, rule } of outlines[i]) context.fill(path, rule);
        }
        if (stroke) {
          context.strokeStyle = stroke;
          context.lineWidth = width;
          for (const { path } of outlines[i]) context.stroke(path);
        }
      });
    },
    clip: (context) => context.clip(clipping.path, clipping.rule),
  };
  looks.set(shapes, look);
  return look;
}

/** The same corners that the graphics chip gets and that taps are tried against. */
function linesOf(shape: Shape): Line[] {
  return outlineOf(shape).shapePath.shapePrimitives.map(({ shape, holes = [] }) => {
    const path = new Path2D();
    for (const { points, closePath } of [shape, ...holes.map((hole) => hole.shape)] as Polygon[]) {
      path.moveTo(points[0], points[1]);
      for (let i = 2; i < points.length; i += 2) path.lineTo(points[i], points[i + 1]);
      if (closePath) path.closePath();
    }
    return { path, rule: holes.length ? 'evenodd' : 'nonzero' };
  });
}

const gradients = new WeakMap<object, CanvasGradient>();

function paintOf(fill: Paint, context: Context): string | CanvasGradient {
  if (typeof fill === 'string') return fill;
  const gradient = gradients.get(fill) ?? gradientOf(fill, context);
  gradients.set(fill, gradient);
  return gradient;
}

function gradientOf(fill: Exclude<Paint, string>, context: Context): CanvasGradient {
  const gradient =
    'from' in fill
      ? context.createLinearGradient(...fill.from, ...fill.to)
      : context.createRadialGradient(...fill.centre, 0, ...fill.centre, fill.radius);
  for (const [offset, colour, alpha = 1] of fill.stops) gradient.addColorStop(offset, withAlpha(colour, alpha));
  return gradient;
}
