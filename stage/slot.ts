/** A child's place in its parent: on each frame the timeline moves it, shows or hides it and picks its frame. */
import type { Container } from 'pixi.js';
import type { Clip } from './clip';
import { Drawing, Lettering } from './drawing';
import { isOnFrame, putOnFrame } from './on-frame';
import { put } from './placing';
import type { Showing } from './symbol';
import type { Track } from './timeline';

export class Slot<Child extends Container = Container> {
  child: Child | undefined;
  private key = -1;

  constructor(
    readonly track: Track,
    private make: (() => Child | undefined) | undefined,
  ) {}

  /** Has the child made, unless that has happened: of a sheet of mouths most are never seen. */
  fill(): Child | undefined {
    const { make, track } = this;
    if (!make) return this.child;
    this.make = undefined;
    const child = make();
    if (!child) return undefined;
    for (const number of Object.keys(track.rest) as (keyof Showing)[]) put(child, number, track.rest[number]);
    putOnFrame(child, false);
    this.child = child;
    return child;
  }

  /** Returns whether the child left the display. */
  place(frame: number): boolean {
    const { track } = this;
    const shown = !track.shown || track.shown[frame] === 1;
    const child = shown ? this.fill() : this.child;
    if (!child) return false;
    const wasShown = isOnFrame(child);
    if (shown !== wasShown) putOnFrame(child, shown);
    if (!shown) return wasShown;

    // Only what the keyframes change is written, so that whatever scripts set stays.
    for (const { number, values } of track.curves) put(child, number, values[frame]);
    if (hasFrames(child)) this.pick(child, frame, !wasShown);
    else if (child instanceof Drawing || child instanceof Lettering) child.appear();
    return false;
  }

  /** Which frame the child shows: its own clock decides, or the timeline does. */
  private pick(clip: Clip, frame: number, comes: boolean): void {
    const { plays, ruling, since } = this.track;
    const key = ruling ? ruling[frame] : 0;
    const changes = key !== this.key;
    this.key = key;
    const { play } = plays[key];
    clip.ownClock = play === 'free';
    if (comes) clip.restart();
    if (play === 'free') return;
    const last = clip.totalFrames - 1;
    if ('still' in play) {
      if (changes) clip.follow(Math.min(play.still, last));
      return;
    }
    const reached = play.synched + frame - (since as Uint16Array)[frame];
    clip.follow(play.once ? Math.min(reached, last) : reached % (last + 1));
  }
}

const hasFrames = (child: Container): child is Clip => 'follow' in child;
