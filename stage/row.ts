/** Children in the order of their layers, though each comes only when it is first needed. */
import type { Container } from 'pixi.js';

export class Row {
  /** Those of the children that have come. */
  private readonly layers: number[] = [];

  constructor(private readonly parent: Container) {}

  add<Child extends Container>(child: Child, layer: number): Child {
    const below = this.layers.filter((other) => other < layer).length;
    this.layers.splice(below, 0, layer);
    return this.parent.addChildAt(child, below);
  }
}
