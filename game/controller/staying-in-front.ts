/**
 * In hand somebody is in front of everything. Put down, she may belong behind a crib or a lamp: on her way there they, or a
 * thought that shrinks away, hide her face only once she is nearly there.
 */
import type { Container, PointData } from 'pixi.js';
import { drawsNear, isOnFrame, Clip as StageClip } from '../../stage';
import type { Game } from './game';

/** Milliseconds. */
const inFront = 165;
/** Stage units from the middle of her face to her mouth. */
const mouth = 25;

export function stayInFront(
  { currentStep: scene, stage }: Game,
  figure: StageClip,
  from: PointData,
  to: PointData,
): void {
  const parts = scene?.children ?? [];
  const her = parts.find((part) => part instanceof StageClip && part.holds(figure));
  if (!scene || !(her instanceof StageClip)) return;
  const place = parts.indexOf(her);
  const below = parts[place - 1];
  const way = [0, 0.2, 0.4, 0.6].map((gone) => ({
    x: from.x + gone * (to.x - from.x),
    y: from.y + gone * (to.y - from.y),
  }));
  const hides = (part: Container) =>
    isOnFrame(part) && part.visible && !isUnseen(part) && way.some((at) => drawsNear(part, at, mouth));
  const cover = parts
    .slice(place + 1, parts.indexOf(scene.part('hand')))
    .filter(hides)
    .pop();
  if (!cover) return;
  scene.setChildIndex(her, parts.indexOf(cover));
  const goBack = () => scene.setChildIndex(her, parts.indexOf(below) + 1);
  stage.tweens.run(her, [{ to: {}, in: inFront }], { then: goBack });
}

const isUnseen = (part: Container) => part instanceof StageClip && part.symbolName === 'hit';
