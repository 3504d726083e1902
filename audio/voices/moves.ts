/** From what is to be said to what throat and mouth do for it, moment by moment. */
import { rate, ticksPerSecond } from '../sound';
import { type Phone, type PhoneName, phones } from './phones';
import { along, type Syllable } from './score';

/** Samples from one moment to the next. */
export const moment = 16;
const perSecond = rate / moment;

/** How sluggishly each muscle follows, in seconds. Lips and tongue take their time, a burst does not. */
const lag = {
  pitch: 0.016,
  voice: 0.01,
  breath: 0.014,
  looseness: 0.02,
  strain: 0.015,
  first: 0.013,
  second: 0.015,
  third: 0.015,
  damp: 0.01,
  nose: 0.012,
  hiss: 0.003,
  hissPitch: 0.001,
};

type Muscle = keyof typeof lag;
export type Moves = Record<Muscle, Float32Array>;

const muscles = Object.keys(lag) as Muscle[];

/** Seconds that the small burst of a consonant lasts. */
const burstLength = 0.007;

/** Seconds that a mouth keeps its shape after a sound. */
const afterglow = 0.07;

/** Seconds that a child sets off early, so that the sound is there on its tick. */
const lead = 0.02;

export function movesFor(score: readonly Syllable[], seconds: number): Moves {
  const length = Math.ceil(seconds * perSecond) + 1;
  const moves = Object.fromEntries(muscles.map((name) => [name, new Float32Array(length)])) as Moves;
  let done = 0;
  for (const syllable of score) {
    const start = syllable.at / ticksPerSecond - lead;
    const end = (syllable.at + syllable.ticks) / ticksPerSecond - lead;
    for (const { phone, from, to } of spread(syllable, start, end)) {
      const last = Math.min(Math.round(to * perSecond), length);
      const first = Math.round(from * perSecond);
      // The mouth lets the last sound fade, then gets ready for the next while it is still silent.
      const rest = Math.min(done + Math.round(afterglow * perSecond), first);
      if (done > 0 && done < first) {
        for (const name of muscles) moves[name].fill(sounding.has(name) ? 0 : moves[name][done - 1], done, rest);
        done = rest;
      }
      for (let i = done; i < last; i++) {
        const now = i / perSecond;
        const pose = poseFor(phone, syllable, (now - start) / (end - start), now, to - now);
        const silent = i < first;
        for (const name of muscles) moves[name][i] = silent && sounding.has(name) ? 0 : pose[name];
      }
      done = Math.max(done, last);
    }
  }
  for (const name of muscles) {
    if (!sounding.has(name)) moves[name].fill(moves[name][done - 1], done);
    follow(moves[name], lag[name] * perSecond, sounding.has(name));
  }
  return moves;
}

const sounding = new Set<Muscle>(['voice', 'breath', 'hiss']);

/**
 * Consonants last as long as they need; vowels, or else the last hum, share what is left. Lips or tongue that burst
 * open have closed before: the burst is what falls on the tick.
 */
function spread({ say }: Syllable, tick: number, end: number) {
  const sounds: Phone[] = say.split(' ').map((name) => phones[name as PhoneName]);
  const start = sounds[0].burst ? tick + lead + burstLength - (sounds[0].seconds ?? 0) : tick;
  const held = sounds.every(({ seconds }) => seconds) ? sounds.slice(-1) : sounds.filter(({ seconds }) => !seconds);
  const fixed = sounds.reduce((sum, phone) => sum + (held.includes(phone) ? 0 : (phone.seconds ?? 0)), 0);
  const shared = (end - start - fixed) / held.length;
  let from = start;
  return sounds.map((phone) => {
    const to = from + (held.includes(phone) ? shared : (phone.seconds ?? 0));
    const part = { phone, from, to };
    from = to;
    return part;
  });
}

function poseFor(phone: Phone, syllable: Syllable, part: number, now: number, left: number): Record<Muscle, number> {
  const { pitch = 300, loud = 0.6, breath = 0.1, strain = 0, tremble: [every, depth] = [1, 0] } = syllable;
  const shake = Math.sin((2 * Math.PI * now * ticksPerSecond) / every) * depth;
  const level = along(loud, part) * (1 - 0.3 * part * part) * (1 + 2.5 * shake);
  const air = along(breath, part);
  const effort = along(strain, part);
  const burst = phone.burst && left < burstLength ? phone.burst : undefined;
  const [hissPitch, hiss] = burst ?? phone.hiss ?? [phone.burst?.[0] ?? 4000, 0];
  const [first, second, third] = phone.formants;
  return {
    pitch: along(pitch, part) * (1 + shake),
    voice: phone.voice * level * (1 - 0.6 * air),
    breath: ((phone.breath ?? 0) + phone.voice * (0.04 + 0.4 * air)) * level,
    looseness: 0.4 + 0.5 * air - 0.5 * effort - 0.35 * (level - 0.6),
    strain: effort,
    first,
    second,
    third,
    damp: (phone.damp ?? 1) * (1 + air),
    nose: phone.nose ?? 0,
    hiss: hiss * level,
    hissPitch,
  };
}

/** Two lags in a row round off every corner, as flesh does. */
function follow(track: Float32Array, moments: number, fromRest: boolean) {
  const ease = 1 - Math.exp(-1 / moments);
  for (let pass = 0; pass < 2; pass++) {
    let value = fromRest ? 0 : track[0];
    for (let i = 0; i < track.length; i++) {
      value += (track[i] - value) * ease;
      track[i] = value;
    }
  }
}
