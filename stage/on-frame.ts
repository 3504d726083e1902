/**
 * Which children the present frame of a clip shows. PixiJS draws nothing that is `culled`, and nobody else culls here. Hidden
 * things are another matter: scripts hide and show by `visible`.
 */
import type { Container } from 'pixi.js';

export const isOnFrame = (child: Container): boolean => !child.culled;

/** Whether a node is drawn where its parent is. */
export const isDrawn = (node: Container): boolean =>
  isOnFrame(node) && node.visible && node.renderable && node.alpha > 0;

export function putOnFrame(child: Container, isShown: boolean): void {
  child.culled = !isShown;
}
