/**
 * Draws the stage without a graphics chip, by the browser's own brush. PixiJS has a canvas renderer, too, but that paints
 * all anew: on a cheap phone it takes 56 ms a tick in the busiest second, of the 33 that there are. The brush takes 23. It
 * paints only where something has changed: most of a room stands still while Zuli blinks.
 */
import { Bounds, type Container, Matrix } from 'pixi.js';
import { isDrawn } from '../stage';
import { Drawing } from '../stage/drawing';
import { type Look, lookOf } from './brush-drawing';

/** How something was last drawn. */
interface Mark {
  look: Look;
  matrix: Matrix;
  /** 0: the outline that clips others, which isn't drawn itself. */
  alpha: number;
  clip: Mark | undefined;
  /** In pixels of the canvas, as all boxes here. */
  readonly box: Bounds;
  /** The drawing in which it last took part, and how far in front it stood. */
  turn: number;
  height: number;
  /** How often it has been painted since it last changed. */
  painted: number;
  /** What that looked like. */
  copy: HTMLCanvasElement | undefined;
}

/** So often something is painted before it gets a copy, which then goes onto the canvas in a fraction of the time. */
const patience = 10;

export class Brush {
  private readonly context: CanvasRenderingContext2D;
  private readonly marks = new WeakMap<Container, Mark>();
  /** All that shows, from back to front: now and the time before. */
  private shown: Mark[] = [];
  private before: Mark[] = [];
  private turn = 1;
  /** The greatest height, the time before, of what has been met so far. */
  private passed = 0;
  /** Where the canvas is out of date. */
  private stale: Bounds[] = [];
  /** One for each depth of the tree. */
  private readonly matrices: Matrix[] = [];
  private readonly whole = new Bounds();

  constructor(readonly canvas: HTMLCanvasElement) {
    this.context = canvas.getContext('2d') as CanvasRenderingContext2D;
    canvas.addEventListener('contextrestored', () => this.forget());
  }

  resize(width: number, height: number): void {
    Object.assign(this.canvas, { width, height });
    this.whole.set(0, 0, width, height);
    this.forget();
  }

  /** The canvas is empty: all has to be drawn. */
  private forget(): void {
    this.turn++;
  }

  draw(root: Container, transform: Matrix): void {
    this.turn++;
    this.passed = 0;
    this.stale = [];
    [this.shown, this.before] = [this.before, this.shown];
    this.shown.length = 0;
    this.meet(root, transform, 1, undefined, 0);
    for (const mark of this.before) {
      if (mark.turn === this.turn) continue;
      this.wipe(mark.box);
      mark.copy = undefined;
    }
    for (const box of apart(this.stale)) this.paint(box);
  }

  /** Notes what shows in the node. */
  private meet(node: Container, matrix: Matrix, alpha: number, clip: Mark | undefined, depth: number): void {
    const outline = node.mask instanceof Drawing ? node.mask : undefined;
    const inside = outline ? this.note(outline, this.matrixOf(outline, matrix, depth), 0, clip) : clip;
    for (const child of node.children) {
      if (!isDrawn(child) || child === outline) continue;
      const at = this.matrixOf(child, matrix, depth);
      if (child.children.length) this.meet(child, at, alpha * child.alpha, inside, depth + 1);
      else this.note(child, at, alpha * child.alpha, inside);
    }
  }

  private matrixOf(child: Container, parent: Matrix, depth: number): Matrix {
    this.matrices[depth] ??= new Matrix();
    child.updateLocalTransform();
    return this.matrices[depth].copyFrom(parent).append(child.localTransform);
  }

  private note(child: Container, matrix: Matrix, alpha: number, clip: Mark | undefined): Mark | undefined {
    const mark = this.marks.get(child) ?? this.firstMark(child);
    if (!mark) return undefined;
    const wasShown = mark.turn === this.turn - 1;
    // Of two things that have changed places, the one now in front stood further back than the other.
    const stays = wasShown && mark.height > this.passed;
    if (wasShown) this.passed = Math.max(this.passed, mark.height);
    if (!stays || mark.alpha !== alpha || mark.clip !== clip || !mark.matrix.equals(matrix)) {
      if (wasShown) this.wipe(mark.box);
      mark.matrix.copyFrom(matrix);
      mark.alpha = alpha;
      mark.clip = clip;
      mark.painted = 0;
      mark.copy = undefined;
      surround(mark, this.whole);
      this.wipe(mark.box);
    }
    mark.turn = this.turn;
    mark.height = this.shown.push(mark);
    return mark;
  }

  private firstMark(child: Container): Mark | undefined {
    const look = lookOf(child);
    if (!look) return undefined;
    const last = { matrix: new Matrix(), alpha: 0, clip: undefined, box: new Bounds(), turn: 0, height: 0 };
    const mark = { look, ...last, painted: 0, copy: undefined };
    this.marks.set(child, mark);
    return mark;
  }

  private wipe(box: Bounds): void {
    if (!overlap(box, this.whole)) return;
    for (const other of this.stale) {
      if (!overlap(box, other)) continue;
      other.addBounds(box);
      return;
    }
    this.stale.push(box.clone());
  }

  private paint(box: Bounds): void {
    const { context } = this;
    context.save();
    context.resetTransform();
    context.beginPath();
    context.rect(box.x, box.y, box.width, box.height);
    context.clip();
    context.clearRect(box.x, box.y, box.width, box.height);
    context.save();
    let clip: Mark | undefined;
    for (const mark of this.shown) {
      if (!mark.alpha || !overlap(mark.box, box)) continue;
      if (mark.clip !== clip) {
        clip = mark.clip;
        context.restore();
        context.save();
        this.enter(clip);
      }
      if (++mark.painted > patience) mark.copy ??= copyOf(mark);
      if (mark.copy) {
        context.resetTransform();
        context.globalAlpha = 1;
        context.drawImage(mark.copy, mark.box.x, mark.box.y);
      } else {
        place(context, mark.matrix);
        mark.look.paint(context, mark.alpha, mark.matrix);
      }
    }
    context.restore();
    context.restore();
  }

  /** From now on nothing is drawn outside the outline, nor outside those around it. */
  private enter(clip: Mark | undefined): void {
    if (!clip) return;
    this.enter(clip.clip);
    place(this.context, clip.matrix);
    clip.look.clip?.(this.context);
  }
}

/** What is drawn next lies as the matrix says; left and top are where the context's canvas begins. */
function place(context: CanvasRenderingContext2D, { a, b, c, d, tx, ty }: Matrix, left = 0, top = 0): void {
  context.setTransform(a, b, c, d, tx - left, ty - top);
}

function copyOf({ look, matrix, alpha, box }: Mark): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = box.width;
  canvas.height = box.height;
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  place(context, matrix, box.x, box.y);
  look.paint(context, alpha, matrix);
  return canvas;
}

/** Whole pixels of the canvas, with one to spare for soft edges. */
function surround({ look, matrix, box }: Mark, whole: Bounds): void {
  const [x, y, width, height] = look.extent;
  box.clear().addFrame(x, y, x + width, y + height, matrix);
  box.pad(1).ceil().addBoundsMask(whole);
}

const overlap = (a: Bounds, b: Bounds) => a.minX < b.maxX && b.minX < a.maxX && a.minY < b.maxY && b.minY < a.maxY;

/** Joins boxes until no two overlap. */
function apart(boxes: Bounds[]): Bounds[] {
  for (let i = 0; i < boxes.length; i++) {
    const near = boxes.findIndex((other, j) => j > i && overlap(boxes[i], other));
    if (near < 0) continue;
    boxes[i].addBounds(boxes[near]);
    boxes.splice(near, 1);
    i = -1;
  }
  return boxes;
}
