/** Figures that move by their joints: who turns a bone takes along all that hangs on it, so that nothing comes apart. */
import type { Matrix } from 'pixi.js';
import { type Ease, isPlacement, matrixOf, placed } from '../../stage';
import { eachFrame } from './places';
import { type Arms, following, type Side } from './reach';
import { type Difference, partsOf, pose, type Rig, shifted } from './rig';
import { type Course, type GameSymbol, later, type Placement, type Script } from './symbol';

type On = Parameters<Script>[0];

interface Bone<Part> {
  /** The point about which it turns, as the figure stands at rest. */
  joint: readonly [x: number, y: number];
  parts: readonly Part[];
  /** The bone from which this one hangs. It stands before this one. */
  on?: string;
  /** It keeps its own angle, however the other one turns: a plane in a hand that swings. */
  level?: true;
}

type Bones = Readonly<Record<string, Bone<string>>>;
type Parts<Of> = Of extends readonly (infer Part extends string)[] ? Part : never;

/** The same bones with more parts on some of them: another drawing of a hand, or what it holds. */
export const withMore = <B extends Bones, const More extends { readonly [Name in keyof B]?: readonly string[] }>(
  bones: B,
  more: More,
) =>
  Object.fromEntries(
    Object.entries(bones).map(([name, bone]) => [name, { ...bone, parts: [...bone.parts, ...(more[name] ?? [])] }]),
  ) as unknown as {
    [Name in keyof B]: Omit<B[Name], 'parts'> & {
      parts: readonly (Parts<B[Name]['parts']> | (Name extends keyof More ? Parts<More[Name]> : never))[];
    };
  };

/**
 * By how many degrees a bone has turned at its joint, or also how far it has moved away from there and how many times as
 * wide and long it is. What hangs on it moves along, but keeps its size.
 */
type Move = number | { r?: number; x?: number; y?: number; sx?: number; sy?: number };

/** The frame on which a pose is reached, the bones that aren't at rest in it, and how the way to the next one eases. */
export type Beat<Name extends string> = readonly [
  frame: number,
  pose: Readonly<Partial<Record<Name, Move>>>,
  ease?: Ease,
];

export interface Act<Name extends string> extends Omit<Difference, 'beat' | 'peak' | 'pace' | 'stance' | 'gestures'> {
  /** From frame 0 to the last one. Where a beat names no ease, movements slow down at both ends. */
  beats: readonly Beat<Name>[];
  /**
   * Hands that go their own way: keyframes of a wrist as the figure stands, and by how many degrees its hand is turned
   * (`r`), if it doesn't go with the forearm. The arm follows, however the body moves, its elbow as high as the beats say
   * or as it must.
   */
  wrists?: Readonly<Partial<Record<Side, Course>>>;
  /** The length of a clip whose scripts count in shorter passes than its movement, which runs on meanwhile. */
  frames?: number;
  /** The movement starts over from this frame. What comes before is seen only once: arms that go up for a dance. */
  from?: number;
  labels?: GameSymbol['labels'];
}

/**
 * Gives what makes clips of a figure: they say how its bones move and what else differs from its rig. A part with keyframes
 * of its own follows those.
 */
export function skeleton<Part extends string, Name extends string>(
  rig: Rig & Readonly<Record<Part, Rig[string]>>,
  bones: Readonly<Record<Name, Bone<Part>>>,
) {
  return ({
    beats,
    wrists = {},
    frames: length,
    from,
    change = {},
    labels,
    scripts,
    ...difference
  }: Act<Name>): GameSymbol => {
    const frames = beats[beats.length - 1][0] + 1;
    const layers = () => {
      const still = Array.from({ length: frames }, (): Bearing => ({ lie: matrixOf([0, 0]), ...unmoved }));
      const bearings: Record<string, readonly Bearing[]> = {};
      const moved: Record<string, object> = {};
      /** What the bones of arms do that follow their hands, by frame. */
      const led: Record<string, readonly Move[]> = {};
      for (const name in bones) {
        const { parts, on } = bones[name];
        const above = on ? bearings[on] : still;
        const told = toldMoves(beats, name, frames);
        const side = name === 'leftArm' ? 'left' : name === 'rightArm' ? 'right' : undefined;
        const wrist = side && wrists[side];
        if (wrist) {
          const turns = beats.some(([, pose]) => name in pose) ? told.map(({ r }) => r) : undefined;
          Object.assign(led, following(bones as unknown as Arms, side, wrist, above, turns));
        }
        bearings[name] = bearingsOf(bones[name], led[name]?.map(moveOf) ?? told, above);
        for (const part of parts) {
          const at = shifted(rig[part].at, change[part]?.at);
          moved[part] = { ...change[part], at: isPlacement(at) ? carried(at, bearings[name]) : at };
        }
      }
      return pose(rig, { ...difference, change: { ...change, ...moved } }).layers;
    };
    // A misspelt part is told at once, where it stands.
    const onBones = Object.values<Bone<Part>>(bones).flatMap(({ parts }) => parts.map((part) => [part, {}]));
    partsOf(rig, { ...difference, change: { ...change, ...Object.fromEntries(onBones) } });
    const { bounds, whole } = difference;
    const again = from === undefined ? undefined : { [frames - 1]: ({ self }: On) => self.gotoAndPlay(from) };
    if (!length) return later({ frames, bounds, whole, labels, scripts: { ...again, ...scripts } }, layers);
    const loop = later({ frames, bounds, whole, scripts: again }, layers);
    return { frames: length, bounds, whole, labels, scripts, loop, layers: [] };
  };
}

/** What the beats tell a bone to do, frame by frame. */
function toldMoves<Name extends string>(beats: readonly Beat<Name>[], name: Name, frames: number): WholeMove[] {
  const course = beats.map(([frame, pose, ease = 'inOut']) => [frame, { ...moveOf(pose[name]), ease }]);
  return eachFrame(Object.fromEntries(course), frames);
}

/** Where a bone has taken what belongs to it, and by how much it has turned and stretched it. */
interface Bearing {
  lie: Matrix;
  r: number;
  sx: number;
  sy: number;
}

/** Frame by frame, as the bone makes its own moves and hangs on another one. */
const bearingsOf = (
  { joint, level }: Bone<string>,
  moves: readonly WholeMove[],
  above: readonly Bearing[],
): readonly Bearing[] =>
  above.map((up, frame) => {
    const { x, y, sx, sy, r } = moves[frame];
    const [left, top] = [joint[0] + x, joint[1] + y];
    const place = level ? up.lie.apply({ x: left, y: top }) : { x: left, y: top };
    const move = matrixOf([place.x, place.y, sx, sy, r, 0, 0, ...joint]);
    return level ? { lie: move, sx, sy, r } : { lie: up.lie.clone().append(move), sx, sy, r: up.r + r };
  });

function carried(at: Placement, lies: readonly Bearing[]): Course {
  const rest = placed(at);
  const places = lies.map(({ lie, r, sx, sy }) => {
    const { x, y } = lie.apply(rest);
    return { ...rest, x, y, r: rest.r + r, sx: rest.sx * sx, sy: rest.sy * sy };
  });
  return { ...places };
}

const unmoved = { x: 0, y: 0, sx: 1, sy: 1, r: 0 };
type WholeMove = typeof unmoved;
const moveOf = (move: Move = 0): WholeMove => ({ ...unmoved, ...(typeof move === 'number' ? { r: move } : move) });
