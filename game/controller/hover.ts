/**
 * What is in hand hovers while nobody moves it: larger, swaying above its shadow, it asks for the tap that puts it down.
 * Small children drag a thing to its place, let go and take it for done.
 */
import { boundsOf, draws, eased, toStage } from '../../stage';
import type { Clip } from '../game';
import type { Game } from './game';

/** Ticks from the last move until it rises. */
const pause = 8;
/** Per cent of its height that it gains in a tick, and loses when somebody moves it. */
const [rise, fall] = [8, 20];
/** Ticks in which it sways to and fro. */
const sway = 50;
const shadowWidth = 100;
/** Stage units by which it grows at most, on each side. */
export const swelling = 8;

export interface Hovering {
  /** When somebody moved it last. */
  moved: number;
  /** In per cent; 0 is in hand. */
  height: number;
  /** How it lies in hand. */
  readonly lie: Pick<Clip, 'scaleX' | 'scaleY' | 'rotation'>;
  aloft?: Aloft;
}

interface Aloft {
  shadow: Clip;
  /** How far it turns, in radians, and how much it grows: small things more than Zuli. */
  verve: number;
}

export const inHand = ({ scaleX, scaleY, rotation }: Clip): Hovering => ({
  moved: 0,
  height: 0,
  lie: { scaleX, scaleY, rotation },
});

export function hover({ stage, taken, dragObject: thing, currentStep: scene }: Game): void {
  if (!taken || !thing || !scene) return;
  const { hovering } = taken;
  const rests = stage.now - hovering.moved > pause;
  if (!rests && !hovering.height) return;
  hovering.aloft ??= goAloft(thing, scene, stage.build('hoverShadow'));
  hovering.height = rests ? Math.min(hovering.height + rise, 100) : Math.max(hovering.height - fall, 0);
  const { shadow, verve } = hovering.aloft;
  const height = eased('inOut', hovering.height / 100);
  const turn = (stage.now * 2 * Math.PI) / sway;
  const size = 1 + height * verve * (1 + 0.2 * Math.sin(2 * turn));
  const { scaleX, scaleY, rotation } = hovering.lie;
  Object.assign(thing, { scaleX: scaleX * size, scaleY: scaleY * size });
  thing.rotation = rotation + height * verve * Math.sin(turn);
  shadow.position.copyFrom(toStage(thing, thing.pivot));
  shadow.alpha = height;
}

/** Its shadow lies below it, as wide as its lower half: Zuli's feet are narrower than her head. */
function goAloft(thing: Clip, scene: Clip, shadow: Clip): Aloft {
  const [x, y, width, height] = boundsOf(thing) ?? [0, 0, 0, 0];
  const reach = Math.max(width * Math.abs(thing.scaleX), height * Math.abs(thing.scaleY)) / 2;
  const verve = Math.min(swelling / reach, 0.2);

  const lowerHalf = [0.6, 0.7, 0.8, 0.9, 0.97]
    .flatMap((down) => tenths.map((across) => toStage(thing, { x: x + across * width, y: y + down * height })))
    .filter((point) => draws(thing, point));
  const [xs, ys] = [[thing, ...lowerHalf].map(({ x }) => x), [thing, ...lowerHalf].map(({ y }) => y)];
  const [left, right, bottom] = [Math.min(...xs), Math.max(...xs), Math.max(...ys)];
  const scale = (right - left + 16) / shadowWidth;
  shadow.scale.set(scale);
  // It keeps this place below the thing.
  const [aside, below] = [(left + right) / 2 - thing.x + 4, (bottom - thing.y) * (1 + verve) + 12];
  shadow.pivot.set(-aside / scale, -below / scale);
  scene.add(shadow);
  scene.addChildAt(shadow, scene.getChildIndex(thing));
  return { shadow, verve };
}

const tenths = Array.from({ length: 11 }, (_, i) => i / 10);

/** It has been put down. */
export function endHover({ taken, currentStep }: Game, thing: Clip): void {
  if (!taken) return;
  const { lie, aloft } = taken.hovering;
  Object.assign(thing, lie);
  if (aloft) currentStep?.remove(aloft.shadow);
}
