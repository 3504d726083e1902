/** Where things are drawn: which clip a press meets, whether a drop lands, how large a clip is. */
import { Bounds, type Container, Matrix, type PointData } from 'pixi.js';
import { areaOf } from './button';
import { Clip } from './clip';
import { Drawing, type Leaf, Picture } from './drawing';
import { isOnFrame } from './on-frame';
import type { Rect } from './symbol';

const isLeaf = (child: Container): child is Leaf => 'covers' in child;

function inwards(child: Container, point: PointData): PointData {
  child.updateLocalTransform();
  return child.localTransform.applyInverse(point);
}

/** Takes a stage point into the clip's own coordinates. */
export const toLocal = (clip: Container, point: PointData): PointData => clip.toLocal(point);
/** Takes a point of the clip's own coordinates to the stage. */
export const toStage = (clip: Container, point: PointData): PointData => clip.toGlobal(point);

/** What a node shows of a kind, however deep it lies. */
const search = <Kind extends Container>(node: Container, isOne: (child: Container) => child is Kind): Kind[] =>
  node.children.flatMap((child) => {
    if (!isOnFrame(child) || !child.visible) return [];
    return isOne(child) ? [child] : search(child, isOne);
  });

/** The clips of this kind that a node shows. */
export const shownIn = (node: Container, isOne: (clip: Clip) => boolean): Clip[] =>
  search(node, (child): child is Clip => child instanceof Clip && isOne(child));
/** The pictures that a node shows. */
export const picturesIn = (node: Container): Picture[] => search(node, (child) => child instanceof Picture);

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
  if (node instanceof Clip) node.open();
  if (isClippedAway(node, point)) return false;
  return node.children.some((child) => isSeen(node, child) && contentDraws(child, inwards(child, point)));
}

/** The outline that clips a group is a part of it that isn't drawn. */
const isOutline = (parent: Container, child: Container) => child === parent.mask;
const isSeen = (parent: Container, child: Container) =>
  isOnFrame(child) && child.visible && child.alpha > 0 && !isOutline(parent, child);

function isClippedAway({ mask }: Container, point: PointData): boolean {
  return mask instanceof Drawing && !contentDraws(mask, inwards(mask, point));
}

/**
 * What a press at the stage point meets: the topmost thing drawn there. Hidden things and those closed to the pointer
 * let it through; where a clip takes presses as a whole, the outermost such clip is met.
 */
export function pressed(node: Container, point: PointData): Container | undefined {
  const local = inwards(node, point);
  if (isLeaf(node)) return node.covers(local.x, local.y) ? node : undefined;
  if (node instanceof Clip && node.symbol.button) return contentDraws(areaOf(node), local) ? node : undefined;
  if (node instanceof Clip) node.open();
  if (isClippedAway(node, local)) return undefined;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    const open = !(child instanceof Clip) || child.mouseEnabled;
    if (!open || !isSeen(node, child)) continue;
    const target = pressed(child, local);
    if (target) return node instanceof Clip && !node.mouseChildren ? node : target;
  }
  return undefined;
}

/** Extent of what the clip's current frame shows, in its own coordinates; undefined if that is nothing. */
export function boundsOf(clip: Clip): Rect | undefined {
  const bounds = measured(clip, new Matrix());
  return bounds.isEmpty() ? undefined : rectOf(bounds);
}

/** The extent of some rectangles together once a matrix has turned them. */
export function rectAround(rects: readonly Rect[], lie: Matrix): Rect {
  const bounds = new Bounds();
  for (const [x, y, width, height] of rects) bounds.addFrame(x, y, x + width, y + height, lie);
  return rectOf(bounds);
}

const rectOf = ({ x, y, width, height }: Bounds): Rect => [x, y, width, height];

/** `to` takes the node's own coordinates to those in which is measured. */
function measured(node: Container, to: Matrix): Bounds {
  const bounds = new Bounds();
  if (isLeaf(node)) {
    const [x, y, width, height] = node.extent;
    if (width || height) bounds.addFrame(x, y, x + width, y + height, to);
    return bounds;
  }
  if (node instanceof Clip) node.open();
  const boundsIn = (child: Container) => {
    child.updateLocalTransform();
    return measured(child, to.clone().append(child.localTransform));
  };
  for (const child of node.children) {
    const part = isOnFrame(child) && !isOutline(node, child) && boundsIn(child);
    if (part && !part.isEmpty()) bounds.addBounds(part);
  }
  if (node.mask instanceof Drawing) bounds.addBoundsMask(boundsIn(node.mask));
  return bounds;
}
