/** Bubbles close at once, so that they may open anew, even elsewhere. What was seen of them shrinks away meanwhile. */
import { type Container, Matrix } from 'pixi.js';
import { isOnFrame, Clip as StageClip } from '../../stage';
import type { Clip } from '../game';
import type { Game } from './game';

/** What it showed goes first. A copy of its cloud stays for three ticks, and shrinks towards whoever thought or spoke. */
export function shrinkAway({ stage }: Game, bubble: Clip, content: Clip): void {
  const cloud = content.children.find((child) => child instanceof StageClip && isOnFrame(child));
  if (!bubble.visible || !bubble.currentFrame || !(cloud instanceof StageClip)) return;
  const scene = bubble.parent as Container;
  const copy = stage.build(cloud.symbolName);
  copy.open();
  copy.mouseEnabled = false;
  const lie = new Matrix();
  for (let up: Container = cloud; up !== scene; up = up.parent as Container) {
    up.updateLocalTransform();
    lie.prepend(up.localTransform);
    copy.alpha *= up.alpha;
  }
  copy.pivot = lie.applyInverse(bubble.position);
  copy.setFromMatrix(lie);
  // Beneath the pointing hand, and whatever is carried.
  scene.addChildAt(copy, scene.getChildIndex(bubble));
  const to = { scaleX: copy.scaleX / 4, scaleY: copy.scaleY / 4, alpha: 0 };
  stage.tweens.run(copy, [{ to, in: 130, ease: 'in' }], { then: () => copy.destroy({ children: true }) });
}
