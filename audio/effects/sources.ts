/** What sets things sounding: a tap, a breath, a rub, a grain. */
import { rate, ticksPerSecond } from '../sound';
import { at, type Layer, type Level, line, type Mode, mix, Take } from './take';

/** Chance that falls the same way at every build: 0 to 1. */
export type Die = () => number;
export { seeded as die } from '../random';

/** Anywhere between two values, evenly to the ear, which hears pitch and loudness as ratios. */
export const between = (chance: Die, least: number, most: number) => least * (most / least) ** chance();

export const noise = (chance: Die, ticks: number) => Take.of(ticks, () => chance() * 2 - 1);

/** A steady or gliding tone; the partials are the strengths of its harmonics. */
export function tone(ticks: number, hz: Level, partials = [1]) {
  let turn = 0;
  return Take.of(ticks, (now) => {
    turn += (2 * Math.PI * at(hz, now)) / rate;
    return partials.reduce((sum, strength, i) => sum + strength * Math.sin(turn * (i + 1)), 0);
  });
}

/**
 * The modes of a plank, a box or a pan: dozens of them, the higher the shorter. Few modes would sound like a marimba.
 * Ticks tell how long the lowest rings, dull how fast the high ones weaken: 0.5 for tin, 1.5 for soft wood.
 */
export function body(chance: Die, lowest: number, highest: number, ticks: number, dull = 1) {
  const count = 8 * Math.log2(highest / lowest);
  return Array.from({ length: count }, (_, i): Mode => {
    const height = (highest / lowest) ** ((i + 0.8 * chance()) / count);
    return [lowest * height, ticks / height ** 0.6, between(chance, 0.3, 1) / height ** dull];
  });
}

/** One touch of a thing; the softer it is, the longer the touch, and the duller what it hits. Softness in ms. */
export function tap(softness: number) {
  const ticks = (softness * ticksPerSecond) / 1000;
  return Take.of(ticks, (now) => 1 - Math.cos((2 * Math.PI * now) / ticks));
}

/** Something that sticks and slips, sticks and slips: the start of every creak. Uneven from 0 to 1. */
export function slips(chance: Die, ticks: number, hz: Level, uneven: number) {
  let [turn, next] = [0, 0];
  return Take.of(ticks, (now) => {
    turn += at(hz, now) / rate;
    if (turn < next) return 0;
    next += 1 + uneven * (chance() - 0.5);
    return 1 - uneven * chance();
  });
}

/** Wood or a dry hinge under strain: it sticks and slips so fast that it sings, with a rough edge. */
export function creak(chance: Die, ticks: number, hz: Level, modes: Mode[]) {
  const sings = slips(chance, ticks, (now) => at(hz, now) * (1 + 0.08 * Math.sin(now * 5)), 0.05).ring(...modes);
  const strain = line([0, 0], [1, 0.6], [ticks * 0.6, 1], [ticks, 0]);
  return mix([0, sings], [0, noise(chance, ticks).band(3000, 0.8), 0.15]).shape(strain);
}

/** Many small sounds strewn over a while, so many to a tick: crumbs, straw, drops. The rarer, the fewer are loud. */
export function strewn(chance: Die, ticks: number, perTick: Level, grain: (now: number) => Take, rare = 1.5) {
  const step = 0.02;
  const grains: Layer[] = [];
  for (let now = 0; now < ticks; now += step) {
    if (chance() < at(perTick, now) * step) grains.push([now, grain(now), chance() ** rare]);
  }
  return mix(...grains);
}

/** Something brittle gives way, or a drop breaks the water: over at once, and each at a pitch of its own. */
export function snap(chance: Die, lowest: number, highest: number) {
  const hz = between(chance, lowest, highest);
  return tap(between(chance, 0.1, 0.4)).ring([hz, 0.06, 1], [hz * 1.7, 0.04, 0.7], [hz * 2.6, 0.03, 0.5]);
}

/** An air bubble in water: a round note, the smaller the higher and the shorter, that rises as it nears the surface. */
export function bubble(hz: number, rise = 0.2) {
  const fade = 0.34 * (1000 / hz) ** 1.2;
  const note = tone(fade * 5, (now) => hz * (1 + (rise * now) / fade));
  return note.shape((now) => Math.min(1, (now * hz) / 60) * Math.exp(-now / fade));
}
