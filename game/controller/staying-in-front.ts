/**
 * In hand somebody is in front of everything. Put down, she may belong behind a crib or a lamp: on her way there they, or a
 * thought that shrinks away, hide her face only once she is nearly there. So do the arms that take her; the face above
 * them she never hides.
 */
import type { Container, PointData } from 'pixi.js';
import { drawsNear, isOnFrame, Clip as StageClip } from '../../stage';
import { faces } from './characters';
import type { Game } from './game';

/** Milliseconds: six ticks of the eight that she takes. */
const inFront = 195;
/** Stage units from the middle of her face to her mouth. */
const mouth = 25;

export function stayInFront(game: Game, figure: StageClip, from: PointData, to: PointData): void {
  const { currentStep: scene } = game;
  const beside = figure.parent?.children ?? [];
  const above = beside.slice(beside.indexOf(figure));
  const face = above.findIndex((part) => part instanceof StageClip && part.symbolName in faces);
  raise(game, figure, above[(face < 0 ? above.length : face) - 1]);

  const parts = scene?.children ?? [];
  const her = parts.find((part) => part instanceof StageClip && part.holds(figure));
  if (!scene || !(her instanceof StageClip)) return;
  const way = [0, 0.2, 0.4, 0.6].map((gone) => ({
    x: from.x + gone * (to.x - from.x),
    y: from.y + gone * (to.y - from.y),
  }));
  const hides = (part: Container) =>
    isOnFrame(part) && part.visible && !isUnseen(part) && way.some((at) => drawsNear(part, at, mouth));
  const cover = parts
    .slice(parts.indexOf(her) + 1, parts.indexOf(scene.part('hand')))
    .filter(hides)
    .pop();
  if (cover) raise(game, her, cover);
}

/** Puts her in front of what lies beside her, until she is nearly there. */
function raise({ stage }: Game, her: StageClip, cover: Container): void {
  const row = her.parent as Container;
  const below = row.children[row.children.indexOf(her) - 1];
  row.setChildIndex(her, row.children.indexOf(cover));
  const goBack = () => row.setChildIndex(her, row.children.indexOf(below) + 1);
  stage.tweens.run(her, [{ to: {}, in: inFront }], { then: goBack });
}

const isUnseen = (part: Container) => part instanceof StageClip && part.symbolName === 'hit';
