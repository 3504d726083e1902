/** A child's place in its parent: on each frame the timeline moves it, shows or hides it and picks its frame. */
import type { Container } from 'pixi.js';
import type { Course } from './course';
import { put } from './placing';
import type { Pose } from './symbol';

/** What the timeline needs of a child that has frames of its own. */
export interface Follower extends Container {
  ownClock: boolean;
  totalFrames: number;
  follow(frame: number): void;
  restart(): void;
}

export class Slot {
  private key = -1;

  constructor(
    readonly child: Container,
    /** The same child, if it has frames. */
    readonly follower: Follower | undefined,
    private readonly course: Course,
  ) {
    for (const number of Object.keys(course.rest) as (keyof Pose)[]) put(child, number, course.rest[number]);
    child.culled = true;
  }

  /** Returns whether the child left the display. */
  place(frame: number): boolean {
    const { child, follower, course } = this;
    const shown = !course.shown || course.shown[frame] === 1;
    const comes = shown && child.culled;
    const leaves = !shown && !child.culled;
    if (comes || leaves) child.culled = !shown;
    if (!shown) return leaves;

    // Only what the keyframes change is written, so that whatever scripts set stays.
    for (const { number, values } of course.tracks) put(child, number, values[frame]);
    if (!follower) return false;
    const key = course.ruling ? course.ruling[frame] : 0;
    const { play } = course.plays[key];
    const changes = key !== this.key;
    this.key = key;
    follower.ownClock = play === 'free';
    if (comes) follower.restart();
    if (play === 'free') return false;
    if ('still' in play) {
      if (changes) follower.follow(Math.min(play.still, follower.totalFrames - 1));
    } else {
      const reached = play.synched + frame - (course.since as Uint16Array)[frame];
      follower.follow(play.once ? Math.min(reached, follower.totalFrames - 1) : reached % follower.totalFrames);
    }
    return false;
  }
}
