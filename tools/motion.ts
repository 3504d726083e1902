/** What a slip in one number does to a clip in motion: a hand or an eye goes off on its own, or something leaps. */
import type { Matrix, PointData } from 'pixi.js';
import type { Rig } from '../game/craft/rig';
import type { GameSymbol } from '../game/craft/symbol';
import { library } from '../game/library';
import { matrixOf, type Showing, showingOn } from '../stage';
import { type Track, timelineOf } from '../stage/timeline';
import { areJoined } from './gaps';

export interface Fault {
  /** Counted from the back. */
  layer: number;
  fault: string;
}

const roomOnFace = 8;
/** What hangs on what, as the rigs name it, and how far it may come off: about twice as far as any good clip needs. */
const anatomy: readonly [part: RegExp, on: readonly string[], room: number][] = [
  [/eyes?$|mouth|lips|hair/i, ['head', 'face'], roomOnFace],
  [/hand$/i, ['Forearm'], 30],
  [/forearm$/i, ['Arm'], 30],
  [/(foot|shoe)$/i, ['Shin', 'Leg'], 30],
  [/shin$/i, ['Thigh'], 30],
  [/leg$/i, ['Thigh', 'dress'], 40],
  [/^(head|face)$|thigh$/i, ['dress'], 40],
];

interface Joint {
  /** What hangs on it: a hand, an eye. */
  name: string;
  part: unknown;
  /** This point of the part lies on that place of what it hangs on. */
  point: PointData;
  on: unknown;
  place: PointData;
  room: number;
  /** A left hand has a left forearm; both eyes have one face. */
  isPair: boolean;
  /** Eyes lie in front of the face; arms and legs may change sides. */
  isInFront: boolean;
}

const files = import.meta.glob<Record<string, unknown>>('../game/rigs/**/*.ts', { eager: true });
const isRig = (value: unknown): value is Rig =>
  typeof value === 'object' && value !== null && Object.values(value).every((layer) => layer?.part && layer.at);
const joints = Object.values(files).flatMap((names) => Object.values(names).filter(isRig).flatMap(jointsOf));

function jointsOf(rig: Rig): Joint[] {
  const names = Object.keys(rig);
  return names.flatMap((name, layer) => {
    const [, on = [], room = 0] = anatomy.find(([pattern]) => pattern.test(name)) ?? [];
    const [side] = /^(left|right)?/.exec(name) ?? [];
    const own = on.map((up) => `${side}${up}`).find((up) => rig[up]);
    const holder = own ?? on.find((up) => rig[up]);
    if (!holder) return [];
    const [lie, holds] = [rig[name], rig[holder]].map(({ at }) => matrixOf(at));
    const middle = lie.apply(middleOf(rig[name].part));
    const other = holds.apply(middleOf(rig[holder].part));
    // Limbs are joined halfway between their middles.
    const at = room === roomOnFace ? middle : { x: (middle.x + other.x) / 2, y: (middle.y + other.y) / 2 };
    return {
      name: name.slice(side?.length).toLowerCase(),
      part: kindOf(rig[name].part),
      point: lie.applyInverse(at),
      on: kindOf(rig[holder].part),
      place: holds.applyInverse(at),
      room,
      isPair: own !== undefined,
      isInFront: room === roomOnFace && layer > names.indexOf(holder),
    };
  });
}

function middleOf(part = ''): PointData {
  const [x, y, width, height] = library[part]?.bounds ?? [0, 0, 0, 0];
  return { x: x + width / 2, y: y + height / 2 };
}

/** Copies of a part serve alike, and so do all the eyes of a character. */
function kindOf(part = ''): unknown {
  const layers = library[part]?.layers;
  return layers?.some(({ part = '' }) => /ball/i.test(part)) ? 'eyes' : layers;
}

interface Part {
  layer: number;
  kind: unknown;
  hangs: Joint[];
  track: Track;
}

export function motionFaults(symbol: GameSymbol): Fault[] {
  const parts = timelineOf(symbol).tracks.flatMap((track, layer): Part[] => {
    const kind = kindOf(track.part);
    const hangs = joints.filter(({ part }) => part === kind);
    return hangs.length || joints.some(({ on }) => on === kind) ? [{ layer, kind, hangs, track }] : [];
  });
  // Fewer are no whole character, but an arm or a head.
  const whole = parts.length < 10 ? [] : [...flickering(symbol), ...endingElsewhere(symbol)];
  return [...comingOff(symbol, parts), ...torn(symbol), ...leaping(symbol), ...whole];
}

/** Each part on the frame on which it lies farthest from its joint. */
function comingOff(symbol: GameSymbol, parts: Part[]): Fault[] {
  const worst = new Map<number, Gap & { frame: number }>();
  for (let frame = 0; frame < timelineOf(symbol).frames; frame++) {
    const limbs = parts.flatMap((part) => {
      const lie = lieOn(frame, part.track);
      return lie ? { ...part, lie } : [];
    });
    for (const limb of limbs) {
      const gap = gapAt(limb, limbs);
      if (gap && gap.off > (worst.get(limb.layer)?.off ?? 1)) worst.set(limb.layer, { ...gap, frame });
    }
  }
  return [...worst].map(([layer, { name, frame, off, from, to }]) => ({
    layer,
    fault: Number.isFinite(off)
      ? `the ${name} comes off on frame ${frame}: it lies at ${text(from)}, its joint at ${text(to)}`
      : 'lies behind the face: layers are listed from back to front',
  }));
}

/** Nothing where it doesn't show. */
const lieOn = (frame: number, track: Track): Matrix | undefined =>
  track.shown && !track.shown[frame] ? undefined : matrixOf(showingOn(track, frame));

type Limb = Part & { lie: Matrix };

interface Gap {
  name: string;
  /** In parts of the room that it has; without end if the part is hidden. */
  off: number;
  from: PointData;
  to: PointData;
}

/** At the nearest of the joints that are there. */
function gapAt({ layer, kind, hangs, lie }: Limb, limbs: Limb[]): Gap | undefined {
  const alike = limbs.filter((limb) => limb.kind === kind).length;
  let nearest = Number.POSITIVE_INFINITY;
  let gap: Gap | undefined;
  for (const { name, point, on, place, room, isPair, isInFront } of hangs) {
    const holders = limbs.filter((limb) => limb.kind === on);
    // With fewer forearms than hands, one hand hangs on a forearm that no rig knows.
    if (isPair && holders.length < alike) continue;
    const from = lie.apply(point);
    for (const holder of holders) {
      const to = holder.lie.apply(place);
      const off = Math.hypot(to.x - from.x, to.y - from.y) / room;
      if (off >= nearest) continue;
      nearest = off;
      gap = { name, off: isInFront && layer < holder.layer ? Number.POSITIVE_INFINITY : off, from, to };
    }
  }
  return gap;
}

/** Hands that one sees apart from their forearms, each on the first such frame. */
function torn(symbol: GameSymbol): Fault[] {
  const { frames, tracks } = timelineOf(symbol);
  const seenOn = (frame: number, role: string) =>
    tracks.flatMap((track, layer) => {
      const lie = track.role?.endsWith(role) && lieOn(frame, track);
      return lie ? { track, layer, lie } : [];
    });
  const faults = new Map<number, string>();
  for (let frame = 0; frame < frames; frame++)
    for (const side of ['left', 'right']) {
      const forearms = seenOn(frame, `${side}Forearm`);
      for (const hand of seenOn(frame, `${side}Hand`))
        if (forearms.length && !faults.has(hand.layer) && !forearms.some((forearm) => areJoined(hand, forearm, frame)))
          faults.set(hand.layer, `the hand comes off on frame ${frame}: one sees a gap to its forearm`);
    }
  return [...faults].map(([layer, fault]) => ({ layer, fault }));
}

/** Where drawings take turns, a slip by one leaves a frame with both of them, or with none. */
function flickering(symbol: GameSymbol): Fault[] {
  const { frames, tracks } = timelineOf(symbol);
  const counts = Array.from({ length: frames }, (_, frame) => tracks.filter(({ shown }) => shown?.[frame]).length);
  return counts.flatMap((count, frame) => {
    const before = counts[frame - 1];
    if (before === undefined || before !== counts[frame + 1] || count === before) return [];
    const layer = tracks.findIndex(({ shown }) => shown && shown[frame] !== shown[frame - 1]);
    const what = count < before ? 'a part is missing' : 'a part is there twice';
    return { layer, fault: `flickers: on frame ${frame} alone ${what}. Do the spans meet?` };
  });
}

/** Clips that run with their parent's frames. They may play just once. */
const led = new Set(
  Object.values(library).flatMap(({ layers }) =>
    layers.map(({ part, synched, play }) => part && (synched ?? play) !== undefined && library[part]),
  ),
);

/** A clip that starts over by itself ends as it begins. */
function endingElsewhere(symbol: GameSymbol): Fault[] {
  const { frames, tracks, stops } = timelineOf(symbol);
  if (led.has(symbol) || stops.size || Object.keys(symbol.scripts ?? {}).some(Number)) return [];
  return tracks.flatMap(({ curves, shown }, layer) => {
    if (shown && !(shown[0] && shown[frames - 1])) return [];
    const jump = curves.find(({ number, values }) => apart(number, values[0], values[frames - 1]) > 0.5);
    if (!jump) return [];
    const { number, values } = jump;
    return { layer, fault: `jumps as the clip starts over: ${number} ends at ${values[frames - 1]}, not ${values[0]}` };
  });
}

/** Away and back within two frames: nobody moves like that, but a mistyped keyframe does. */
function leaping(symbol: GameSymbol): Fault[] {
  const { frames, tracks, stops } = timelineOf(symbol);
  // Pointing hands and speech balloons are sent from frame to frame.
  if (stops.size > frames / 2) return [];
  return tracks.flatMap(({ curves }, layer) =>
    curves.flatMap(({ number, values }) => {
      const leaps = (first: number, last: number) => {
        const [before, after] = [values[first - 1], values[last + 1]];
        const way = Math.min(apart(number, before, values[first]), apart(number, values[last], after));
        return way - 2 * apart(number, before, after) > 40;
      };
      const frame = values.findIndex((_, frame) => leaps(frame, frame) || leaps(frame, frame + 1));
      return frame < 0 ? [] : { layer, fault: `leaps away and back: ${number} is ${values[frame]} on frame ${frame}` };
    }),
  );
}

/** About how far a change of this number moves things, in units of the clip. */
function apart(number: keyof Showing, a: number, b: number): number {
  const change = Math.abs(a - b);
  if (number === 'alpha') return 0;
  if (number === 'sx' || number === 'sy') return change * 40;
  return /^r$|^k/.test(number) ? Math.min(change % 360, 360 - (change % 360)) : change;
}

const text = ({ x, y }: PointData) => `(${Math.round(x)}, ${Math.round(y)})`;
