/** Layers that an outline clips. Several outlines may take turns. */
import { Container } from 'pixi.js';
import { Drawing } from './drawing';
import { isOnFrame } from './on-frame';
import { Slot } from './slot';
import type { Track } from './timeline';

export class Masked extends Container {
  private readonly outlines: readonly Slot[];

  constructor(outlines: readonly Track[]) {
    super();
    this.outlines = outlines.map((track) => new Slot(track, () => this.addChild(new Drawing(track.shapes ?? []))));
  }

  /** Takes the outline that the frame shows; without one all is drawn whole. */
  place(frame: number): void {
    for (const slot of this.outlines) slot.place(frame);
    const outline = this.outlines.find(({ child }) => child && isOnFrame(child))?.child ?? null;
    if (this.mask !== outline) this.mask = outline;
  }
}
