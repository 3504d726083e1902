/** Layers that an outline clips. Which outline holds may change from frame to frame. */
import { Container } from 'pixi.js';
import type { Drawing } from './drawing';

export class Masked extends Container {
  private readonly outlines: Drawing[] = [];

  clipBy(outline: Drawing): void {
    this.outlines.push(outline);
  }

  /** Takes the outline that the current frame shows; without one all is drawn whole. */
  choose(): void {
    const outline = this.outlines.find((drawing) => !drawing.culled) ?? null;
    if (this.mask !== outline) this.mask = outline;
  }
}
