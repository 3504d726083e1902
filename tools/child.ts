/** Plays the way a child does: follows the pointing hand, the thought bubbles and whatever looks like a button. */
import type { PointData } from 'pixi.js';
import type { Game } from '../game/game';
import type { View } from '../game/words';

/** Where a child would touch next, who can't read; nothing while there is only something to watch. */
export function nextTouch({ button, fingertips, taps, drops, rubs }: View): PointData | undefined {
  if (button) return button;
  const wanted = [...drops, ...taps, ...rubs];
  return wanted.length ? (fingertips[0] ?? wanted.find(({ at }) => at)?.at) : undefined;
}

/** A child looks, then acts: about once a second, or after so many ticks. Tells whether it did. */
export function playOn({ look, stage }: Game, tick: number, pause = 25): boolean {
  if (tick % pause !== pause - 1) return false;
  const view = look();
  const at = nextTouch(view);
  if (!at) return false;
  // To and fro, as long as there is something to rub.
  if (view.rubs.length) for (let i = 0; i < 20; i++) stage.move(at.x + (i % 5), at.y);
  stage.move(at.x, at.y);
  stage.press(at.x, at.y);
  stage.release(at.x, at.y);
  return true;
}

/** A child whose finger glides over the screen: what she carries follows it. To be called on every tick. */
export function gliding({ look, stage }: Game, pause = 25): () => void {
  const speed = 30;
  const finger = { x: 400, y: 240 };
  let rests = 0;
  return () => {
    const { rubs, ...view } = look();
    const goal = nextTouch({ rubs, ...view });
    if (!goal || ++rests < pause) return;
    const [x, y] = [goal.x - finger.x, goal.y - finger.y];
    const part = Math.min(1, speed / (Math.hypot(x, y) || 1));
    finger.x += part * x;
    finger.y += part * y;
    for (let i = 0; i < (rubs.length ? 20 : 1); i++) stage.move(finger.x + (i % 5), finger.y);
    if (part < 1) return;
    stage.press(finger.x, finger.y);
    stage.release(finger.x, finger.y);
    rests = 0;
  };
}
