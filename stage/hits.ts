/** Where things are drawn: which clip a press meets, whether a drop lands, how large a clip is. */
import type { Container, Matrix, PointData } from 'pixi.js';
import { areaOf } from './button';
import { Clip } from './clip';
import type { Leaf } from './drawing';
import { Masked } from './masked';
import type { Rect } from './symbol';

const isLeaf = (child: Container): child is Leaf => 'covers' in child;

function inwards(child: Container, point: PointData): PointData {
  child.updateLocalTransform();
  return child.localTransform.applyInverse(point);
}

/** Takes a stage point into the clip's own coordinates. */
export function toLocal(clip: Container, point: PointData): PointData {
  return inwards(clip, clip.parent ? toLocal(clip.parent, point) : point);
}

/** Takes a point of the clip's own coordinates to the stage. */
export function toStage(clip: Container, point: PointData): PointData {
  let at = point;
  for (let up: Container | null = clip; up; up = up.parent) {
    up.updateLocalTransform();
    at = up.localTransform.apply(at);
  }
  return at;
}

/** Whether the clip's current frame draws anything at the stage point. Its own visibility doesn't matter. */
export function draws(clip: Container, point: PointData): boolean {
  return contentDraws(clip, toLocal(clip, point));
}

/** The same with some room around the point, for small fingers. */
export function drawsNear(clip: Container, { x, y }: PointData, room: number): boolean {
  if (draws(clip, { x, y })) return true;
  for (const radius of [room / 2, room]) {
    for (let turn = 0; turn < 8; turn++) {
      const angle = (turn * Math.PI) / 4;
      if (draws(clip, { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) })) return true;
    }
  }
  return false;
}

function contentDraws(node: Container, point: PointData): boolean {
  if (isLeaf(node)) return node.covers(point.x, point.y);
  if (node instanceof Clip) node.parts();
  return node.children.some((child) => isSeen(child) && drawsIn(node, child, point));
}

function drawsIn(parent: Container, child: Container, point: PointData): boolean {
  return !isOutline(parent, child) && !clippedAway(child, point) && contentDraws(child, inwards(child, point));
}

const isSeen = (child: Container) => !child.culled && child.visible && child.alpha > 0;
const isOutline = (parent: Container, child: Container) =>
  parent.children.some((other) => other instanceof Masked && other.mask === child);
const clippedAway = (child: Container, point: PointData) =>
  child instanceof Masked &&
  child.mask &&
  !contentDraws(child.mask as Container, inwards(child.mask as Container, point));

/**
 * What a press at the stage point meets: the topmost thing drawn there. Hidden things and those closed to the pointer
 * let it through; where a clip takes presses as a whole, the outermost such clip is met.
 */
export function pressed(node: Container, point: PointData): Container | undefined {
  const local = inwards(node, point);
  if (isLeaf(node)) return node.covers(local.x, local.y) ? node : undefined;
  if (node instanceof Clip && node.symbol.button) return contentDraws(areaOf(node), local) ? node : undefined;
  if (node instanceof Clip) node.parts();
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    const open = !(child instanceof Clip) || child.mouseEnabled;
    if (!open || !isSeen(child) || isOutline(node, child) || clippedAway(child, local)) continue;
    const target = pressed(child, local);
    if (target) return node instanceof Clip && !node.mouseChildren ? node : target;
  }
  return undefined;
}

/** Extent of what the clip's current frame shows, in its own coordinates; undefined if that is nothing. */
export function boundsOf(clip: Clip): Rect | undefined {
  const box = new Box();
  measure(clip, undefined, box);
  return box.rect;
}

class Box {
  left = Infinity;
  top = Infinity;
  right = -Infinity;
  bottom = -Infinity;

  include([x, y, width, height]: Rect, to: Matrix | undefined): void {
    if (!width && !height) return;
    for (const corner of [
      [x, y],
      [x + width, y],
      [x, y + height],
      [x + width, y + height],
    ]) {
      const at = { x: corner[0], y: corner[1] };
      const { x: cx, y: cy } = to ? to.apply(at) : at;
      this.left = Math.min(this.left, cx);
      this.right = Math.max(this.right, cx);
      this.top = Math.min(this.top, cy);
      this.bottom = Math.max(this.bottom, cy);
    }
  }

  get rect(): Rect | undefined {
    return this.right < this.left ? undefined : [this.left, this.top, this.right - this.left, this.bottom - this.top];
  }
}

function measure(node: Container, to: Matrix | undefined, box: Box): void {
  if (isLeaf(node)) {
    box.include(node.extent, to);
    return;
  }
  if (node instanceof Clip) node.parts();
  for (const child of node.children) {
    if (child.culled || isOutline(node, child)) continue;
    child.updateLocalTransform();
    const full = to ? to.clone().append(child.localTransform) : child.localTransform.clone();
    if (child instanceof Masked && child.mask) {
      const inside = new Box();
      measure(child, full, inside);
      const outline = child.mask as Container;
      outline.updateLocalTransform();
      const edge = new Box();
      measure(outline, to ? to.clone().append(outline.localTransform) : outline.localTransform, edge);
      box.include(overlap(inside.rect, edge.rect), undefined);
    } else measure(child, full, box);
  }
}

function overlap(a: Rect | undefined, b: Rect | undefined): Rect {
  if (!a || !b) return [0, 0, 0, 0];
  const x = Math.max(a[0], b[0]);
  const y = Math.max(a[1], b[1]);
  const width = Math.min(a[0] + a[2], b[0] + b[2]) - x;
  const height = Math.min(a[1] + a[3], b[1] + b[3]) - y;
  return width > 0 && height > 0 ? [x, y, width, height] : [0, 0, 0, 0];
}
