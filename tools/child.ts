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
  moveTo(stage, at, view);
  tap(stage, at);
  return true;
}

function moveTo(stage: Game['stage'], { x, y }: PointData, { rubs }: View): void {
  // To and fro, as long as there is something to rub.
  if (rubs.length) for (let i = 0; i < 20; i++) stage.move(x + (i % 5), y);
  stage.move(x, y);
}

function tap(stage: Game['stage'], { x, y }: PointData): void {
  stage.press(x, y);
  stage.release(x, y);
}

/** A child whose finger glides over the screen: what she carries follows it. To be called on every tick. */
export function gliding({ look, stage }: Game, pause = 25): () => void {
  const speed = 30;
  const finger = { x: 400, y: 240 };
  let rests = 0;
  return () => {
    const view = look();
    const goal = nextTouch(view);
    if (!goal || ++rests < pause) return;
    const [x, y] = [goal.x - finger.x, goal.y - finger.y];
    const part = Math.min(1, speed / (Math.hypot(x, y) || 1));
    finger.x += part * x;
    finger.y += part * y;
    moveTo(stage, finger, view);
    if (part < 1) return;
    tap(stage, finger);
    rests = 0;
  };
}
