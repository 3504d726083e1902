/** A timeline on the stage: shows its symbol's frames, runs its scripts and drives its parts. */
import { Container } from 'pixi.js';
import { Drawing, type Leaf, Lettering, Picture, type Pictures } from './drawing';
import { flowFrom } from './flow';
import { Masked } from './masked';
import { isOnFrame, putOnFrame } from './on-frame';
import { Row } from './row';
import { Slot } from './slot';
import type { ClipSymbol, Library } from './symbol';
import { type Timeline, type Track, timelineOf } from './timeline';
import type { Way } from './way';

/** What all clips of one stage share. */
export interface World<Game = unknown> {
  readonly library: Library<Game>;
  readonly pictures: Pictures;
  readonly game: Game;
  /** The tick being played, or the last one played. */
  now: number;
  /** Counts what left the display, so that a walk over the tree notices when its ground has gone. */
  cuts: number;
  /** Taken away for good. Whoever took it may still be at work on it: the next tick frees it. */
  gone: Clip[];
  /** Whether a screen or scene has been put on the stage since clips last advanced. */
  arrivals: boolean;
  /** Told of mistakes in the content, such as an unknown label. The game goes on. */
  fault(message: string): void;
}

// biome-ignore lint/suspicious/noExplicitAny: shared code handles clips of any game
export class Clip<Game = any> extends Container {
  /** Empty until the game gives one; presses are told apart by it. It hides that of PixiJS, which warns of itself. */
  override name = '';
  /** Off: presses pass through it and all its parts. */
  mouseEnabled = true;
  /** Off: a press on any part counts as a press on the whole. */
  mouseChildren: boolean;
  /** Off while its parent picks its frames: then its own scripts rest. */
  ownClock = true;

  private frame = 0;
  private playing = true;
  /** Whether its first frame has been entered since it was built or restarted. */
  private entered = false;
  /** The tick in which it was sent to a frame or newly shown; it doesn't advance again in that one. */
  private placedIn = -1;
  /** On its way from elsewhere it isn't drawn where its numbers say. */
  private way: Way | undefined;

  // Worked out and built when the clip is first shown or asked for a part: a scene holds hundreds of clips that wait.
  private workedOut: Timeline | undefined;
  private slots: Slot<Clip<Game> | Leaf>[] | undefined;
  private readonly masked: Masked[] = [];
  /** From back to front, with gaps where none has been needed yet. */
  private clips: (Clip<Game> | undefined)[] = [];
  private readonly named = new Map<string, Clip<Game> | Leaf>();

  constructor(
    readonly symbolName: string,
    readonly symbol: ClipSymbol<Game>,
    readonly world: World<Game>,
  ) {
    super();
    this.mouseChildren = !symbol.whole;
  }

  get scaleX(): number {
    return this.scale.x;
  }
  set scaleX(value: number) {
    this.scale.x = value;
  }

  get scaleY(): number {
    return this.scale.y;
  }
  set scaleY(value: number) {
    this.scale.y = value;
  }

  get currentFrame(): number {
    return this.frame;
  }

  get totalFrames(): number {
    return this.symbol.frames ?? 1;
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** The last label at or before the current frame. */
  get currentLabel(): string | undefined {
    return this.timeline.labels.find(([, frame]) => frame <= this.frame)?.[0];
  }

  /**
   * The named instance. A misspelt name is a mistake in the content: it is reported, and an empty clip takes whatever
   * the script wanted of the part, so that the rest of it still happens.
   */
  part(name: string): Clip<Game> {
    const part = this.find(name);
    if (part) return part;
    this.world.fault(`${this.symbolName} has no part '${name}', only: ${[...this.named.keys()].join(', ')}`);
    return new Clip(name, nothing, this.world);
  }

  find(name: string): Clip<Game> | undefined {
    const part = this.parts().get(name);
    return part instanceof Clip ? part : undefined;
  }

  /** All named instances, pictures and drawings included. */
  parts(): ReadonlyMap<string, Clip<Game> | Leaf> {
    this.open();
    return this.named;
  }

  play(): void {
    this.playing = true;
  }

  stop(): void {
    this.playing = false;
  }

  gotoAndPlay(target: number | string): void {
    this.goto(target, true);
  }

  gotoAndStop(target: number | string): void {
    this.goto(target, false);
  }

  /** Acts at once: parts are placed and scripts have run when the call returns. */
  private goto(target: number | string, playing: boolean): void {
    const wanted = typeof target === 'number' ? target : this.symbol.labels?.[target];
    if (wanted === undefined) {
      this.world.fault(`${this.symbolName} has no label '${target}'`);
      return;
    }
    const frame = Math.max(0, Math.min(wanted, this.totalFrames - 1));
    this.playing = playing;
    this.placedIn = this.world.now;
    if (this.entered && frame === this.frame) return;
    this.entered = true;
    const flow = this.symbol.flows && this.visible ? flowFrom(this, this.figure(), this.symbol.flows) : undefined;
    this.show(frame);
    this.runScript();
    if (this.onDisplay) this.enterParts();
    flow?.(this.figure());
  }

  /** What shows of the figure in it, by roles. */
  private figure(parts = new Map<string, Clip<Game>>()): Map<string, Clip<Game>> {
    for (const { track, child } of this.slots ?? []) {
      if (!(child instanceof Clip) || !isOnFrame(child)) continue;
      if (track.role) parts.set(track.role, child);
      else child.figure(parts);
    }
    return parts;
  }

  /** Is drawn on its way from elsewhere, tick by tick, or again where it is. */
  comeBy(way: Way | undefined): void {
    this.way = undefined;
    // Its numbers haven't changed: PixiJS has to be told that it lies elsewhere.
    this._onUpdate();
    if (way?.next()) this.way = way;
  }

  override updateLocalTransform(): void {
    super.updateLocalTransform();
    if (this.way) this.localTransform.copyFrom(this.way.lie);
  }

  /** One tick: the clip first, then its parts from the topmost down. */
  tick(): void {
    if (this.way) this.comeBy(this.way);
    if (this.ownClock) {
      if (!this.entered) this.enter();
      else if (this.playing && this.placedIn !== this.world.now && this.totalFrames > 1) {
        this.show((this.frame + 1) % this.totalFrames);
        this.runScript();
      }
    }
    this.eachPart(tick);
  }

  private enter(): void {
    this.entered = true;
    this.placedIn = this.world.now;
    this.runScript();
  }

  /** Parts that have just come into view enter their first frame. */
  enterParts(): void {
    this.eachPart((part) => {
      if (part.ownClock && !part.entered) part.enter();
      part.enterParts();
    });
  }

  /** Calls on the parts that show, topmost first. Any call may take parts, or this clip itself, off display. */
  private eachPart(call: (part: Clip<Game>) => void): void {
    const { world, clips } = this;
    this.open();
    let { cuts } = world;
    if (!this.onDisplay) return;
    for (let i = clips.length - 1; i >= 0; i--) {
      if (world.cuts !== cuts && !this.onDisplay) return;
      cuts = world.cuts;
      const part = clips[i];
      if (part && isOnFrame(part)) call(part);
    }
  }

  private get timeline(): Timeline {
    this.workedOut ??= timelineOf(this.symbol);
    return this.workedOut;
  }

  private runScript(): void {
    if (this.timeline.stops.has(this.frame)) this.playing = false;
    this.symbol.scripts?.[this.frame]?.({ self: this, game: this.world.game });
  }

  /** Whether the frames of all its parents show it. Hidden clips are on display too. */
  get onDisplay(): boolean {
    for (let clip: Container | null = this; clip; clip = clip.parent) if (!isOnFrame(clip)) return false;
    return true;
  }

  /** Whether a node is this clip or lies anywhere in it. */
  holds(node: Container): boolean {
    for (let up: Container | null = node; up; up = up.parent) if (up === this) return true;
    return false;
  }

  /** Back to the first frame, playing; so does everything inside that has its own clock. */
  restart(): void {
    if (this.way) this.comeBy(undefined);
    if (this.ownClock) {
      this.playing = true;
      this.entered = false;
      this.show(0);
    }
    for (const part of this.clips) if (part && isOnFrame(part)) part.restart();
  }

  /** Its parent picks the frame; nothing runs until it has its own clock again. */
  follow(frame: number): void {
    this.entered = false;
    if (frame !== this.frame) this.show(frame);
  }

  /** Places its parts, or, before it has been opened, only takes note of the frame. */
  private show(frame: number): void {
    this.frame = frame;
    for (const slot of this.slots ?? []) if (slot.place(frame)) this.world.cuts++;
    for (const group of this.masked) group.place(frame);
  }

  /** Puts a clip on top of all parts. */
  add(clip: Clip<Game>): void {
    this.open();
    putOnFrame(clip, true);
    this.addChild(clip);
    this.clips.push(clip);
    this.world.arrivals = true;
  }

  /** Takes a clip away for good. What lies in it rests at once, even if one of its own scripts asks for this. */
  remove(clip: Clip<Game>): void {
    this.removeChild(clip);
    putOnFrame(clip, false);
    // A new list: the old one may just be being walked through.
    this.clips = this.clips.filter((other) => other !== clip);
    this.world.cuts++;
    this.world.gone.push(clip);
  }

  /** Gets ready to show its parts, unless that has happened. */
  open(): void {
    if (this.slots) return;
    this.slots = [];
    const all = new Row(this);
    let row = all;
    let inside: string | undefined;
    for (const [layer, track] of this.timeline.tracks.entries()) {
      if (track.mask) continue;
      if (track.inside !== inside) {
        inside = track.inside;
        row = inside ? new Row(all.add(this.maskedBy(inside), layer)) : all;
      }
      const slot = this.slotFor(track, row, layer);
      this.slots.push(slot);
      if (!track.name || this.named.has(track.name)) continue;
      // Scripts may reach for it before it shows.
      const child = slot.fill();
      if (child) this.named.set(track.name, child);
    }
    this.show(this.frame);
  }

  private slotFor(track: Track, row: Row, layer: number): Slot<Clip<Game> | Leaf> {
    const isClip = track.part !== undefined && Object.hasOwn(this.world.library, track.part);
    const place = isClip ? this.clips.push(undefined) - 1 : -1;
    return new Slot(track, () => {
      const child = this.build(track);
      if (child instanceof Clip) this.clips[place] = child;
      return child && row.add(child, layer);
    });
  }

  private maskedBy(name: string): Masked {
    const group = new Masked(this.timeline.tracks.filter(({ mask }) => mask === name));
    this.masked.push(group);
    return group;
  }

  private build({ part, shapes, words }: Track): Clip<Game> | Leaf | undefined {
    const { library, pictures } = this.world;
    if (shapes) return new Drawing(shapes);
    if (words) return new Lettering(words);
    if (part === undefined) return undefined;
    if (Object.hasOwn(library, part)) return new Clip(part, library[part], this.world);
    if (pictures.size(part)) return new Picture(part, pictures);
    this.world.fault(`${this.symbolName} has no part '${part}' to show`);
    return undefined;
  }
}

const nothing = { layers: [] };

// Made once, not for every clip on every tick.
const tick = (part: Clip) => part.tick();
