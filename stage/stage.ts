/** The stage: one tree of clips, a clock of 30 ticks a second and the pointer. It draws nothing itself. */
import type { PointData } from 'pixi.js';
import { Buttons } from './button';
import { Clip, type World } from './clip';
import { pressed } from './hits';
import { Tweens } from './tweens';

export const ticksPerSecond = 30;
export const stageSize = { width: 800, height: 480 } as const;
export const isOnStage = ({ x, y }: PointData): boolean =>
  x > 0 && x < stageSize.width && y > 0 && y < stageSize.height;
/** Milliseconds. */
export const tickTime = 1000 / ticksPerSecond;

/** press: mouse down or touch start; click: press and release on the same thing; move: anywhere on the stage. */
export interface Pointer extends PointData {
  kind: 'press' | 'click' | 'move';
  /** The clip that is met; none for a move. */
  target: Clip | undefined;
}

type Listener = (pointer: Pointer) => void;

export class Stage<Game> {
  readonly root: Clip<Game>;
  readonly tweens = new Tweens();
  private readonly world: World<Game>;
  private listeners: { kind: Pointer['kind']; on: Clip<Game>; listener: Listener }[] = [];
  private tickers: { on: Clip<Game>; tick: () => void }[] = [];
  private readonly held = new Map<number, Clip | undefined>();
  private readonly buttons = new Buttons();

  constructor(world: Omit<World<Game>, 'now' | 'cuts' | 'arrivals' | 'gone'>, root: string) {
    this.world = { ...world, now: 0, cuts: 0, arrivals: false, gone: [] };
    this.root = this.build(root);
  }

  get now(): number {
    return this.world.now;
  }

  build(name: string): Clip<Game> {
    const symbol = this.world.library[name];
    if (!symbol) throw new Error(`No symbol '${name}'`);
    return new Clip(name, symbol, this.world);
  }

  /**
   * Clips advance, then the listeners of screens and scenes run in the order they were added, then tweens move on. A
   * scene that one of these has put on the stage is filled at once: it is drawn before the next tick.
   */
  tick(): void {
    this.world.now++;
    this.world.arrivals = false;
    if (this.world.gone.length) this.free(this.world.gone.splice(0));
    this.buttons.tick();
    this.root.tick();
    for (const { on, tick } of [...this.tickers]) if (this.root.holds(on)) tick();
    this.tweens.advance(this.root, tickTime);
    if (this.world.arrivals) this.root.enterParts();
  }

  /** What was taken away goes for good, and with it whoever listened to it. */
  private free(gone: readonly Clip[]): void {
    // Drawings listen to the outlines that they share with others: they stay in memory until they are told to go.
    for (const clip of gone) clip.destroy({ children: true });
    this.tickers = this.tickers.filter(({ on }) => !on.destroyed);
    this.listeners = this.listeners.filter(({ on }) => !on.destroyed);
  }

  /** Runs after each tick while the clip is on the stage. */
  onTick(on: Clip<Game>, tick: () => void): void {
    this.tickers.push({ on, tick });
  }

  /** Hears presses and clicks on the clip and its parts, and moves anywhere, while the clip is on the stage. */
  onPointer(kind: Pointer['kind'], on: Clip<Game>, listener: Listener): void {
    this.listeners.push({ kind, on, listener });
  }

  /** A finger or the mouse button goes down; `pointer` tells several fingers apart. */
  press(x: number, y: number, pointer = 0): void {
    const target = this.targetAt(x, y);
    this.held.set(pointer, target);
    this.buttons.meet(target, true);
    this.tell({ kind: 'press', x, y, target });
  }

  release(x: number, y: number, pointer = 0): void {
    const target = this.targetAt(x, y);
    const held = this.held.get(pointer);
    this.held.delete(pointer);
    this.buttons.meet(target);
    if (target && held === target) this.tell({ kind: 'click', x, y, target });
  }

  move(x: number, y: number): void {
    const target = this.targetAt(x, y);
    this.buttons.meet(target, [...this.held.values()].includes(target));
    this.tell({ kind: 'move', x, y, target: undefined });
  }

  /** The mouse has left the stage, or the finger was lifted. */
  leave(): void {
    this.buttons.meet(undefined);
  }

  /** Whether the mouse rests on a button that shows it. */
  get isOnButton(): boolean {
    return this.buttons.lit !== undefined;
  }

  /** The clip that a press at this point meets. A picture or drawing counts as the clip that shows it. */
  targetAt(x: number, y: number): Clip<Game> | undefined {
    let met = pressed(this.root, { x, y });
    while (met && !(met instanceof Clip)) met = met.parent ?? undefined;
    return met;
  }

  private tell(pointer: Pointer): void {
    for (const { kind, on, listener } of [...this.listeners]) {
      if (kind !== pointer.kind || !this.root.holds(on)) continue;
      if (kind === 'move' || (pointer.target && on.holds(pointer.target))) listener(pointer);
    }
  }
}
