/** Layers that an outline clips. Several outlines may take turns. */
import { Container } from 'pixi.js';
import type { Course } from './course';
import { Drawing } from './drawing';
import { Slot } from './slot';

export class Masked extends Container {
  private readonly outlines: readonly Slot[];

  constructor(outlines: readonly Course[]) {
    super();
    this.outlines = outlines.map((course) => new Slot(course, () => this.addChild(new Drawing(course.shapes ?? []))));
  }

  /** Takes the outline that the frame shows; without one all is drawn whole. */
  place(frame: number): void {
    for (const slot of this.outlines) slot.place(frame);
    const outline = this.outlines.find(({ child }) => child && !child.culled)?.child ?? null;
    if (this.mask !== outline) this.mask = outline;
  }
}
