/** Movements that the game starts itself, outside any timeline: a pressed button, a panel that drops in. */
import type { Clip } from './clip';
import { type Ease, eased } from './ease';

type Moved = 'x' | 'y' | 'scaleX' | 'scaleY' | 'alpha';

interface TweenStep {
  to: Partial<Record<Moved, number>>;
  /** milliseconds */
  in: number;
  ease?: Ease;
}

interface Options {
  /** Starts over when it has come to its end. */
  endless?: boolean;
  /** Runs after the last step, even if a later tween has taken over, unless the clip has left the stage. */
  then?: () => void;
}

interface Tween extends Options {
  clip: Clip;
  steps: readonly TweenStep[];
  at: number;
  elapsed: number;
  from: Partial<Record<Moved, number>>;
}

export class Tweens {
  private running: Tween[] = [];

  /** Moves the clip step after step. On a number that two tweens move, the one started last wins. */
  run(clip: Clip, steps: readonly TweenStep[], options: Options = {}): void {
    this.running.push({ ...options, clip, steps, at: 0, elapsed: 0, from: valuesOf(clip, steps[0]) });
  }

  /** Time goes on by so many milliseconds. Tweens of clips that have left the stage end without a word. */
  advance(root: Clip, ms: number): void {
    const ended: Tween[] = [];
    for (const tween of this.running) {
      if (!root.holds(tween.clip)) ended.push(tween);
      else if (this.move(tween, ms)) ended.push(tween);
    }
    if (!ended.length) return;
    this.running = this.running.filter((tween) => !ended.includes(tween));
    for (const { clip, then } of ended) if (root.holds(clip)) then?.();
  }

  private move(tween: Tween, ms: number): boolean {
    tween.elapsed += ms;
    let step = tween.steps[tween.at];
    while (tween.elapsed >= step.in) {
      Object.assign(tween.clip, step.to);
      tween.elapsed -= step.in;
      tween.at++;
      if (tween.at === tween.steps.length) {
        if (!tween.endless) return true;
        tween.at = 0;
      }
      step = tween.steps[tween.at];
      tween.from = valuesOf(tween.clip, step);
    }
    const way = eased(step.ease, tween.elapsed / step.in);
    for (const number in step.to) {
      const from = tween.from[number as Moved] as number;
      tween.clip[number as Moved] = from + ((step.to[number as Moved] as number) - from) * way;
    }
    return false;
  }
}

function valuesOf(clip: Clip, { to }: TweenStep): Partial<Record<Moved, number>> {
  return Object.fromEntries(Object.keys(to).map((number) => [number, clip[number as Moved]]));
}
