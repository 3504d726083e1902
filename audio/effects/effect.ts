import { type Sound, ticksPerSecond } from '../sound';
import { type SoundId, sounds } from '../sound-ids';
import { between, type Die, die } from './sources';
import { type Layer, mix, Take, tick } from './take';

interface Mix {
  /** Loudness in LUFS, against tunes at -20. */
  lufs: number;
  /** How much of the house is heard around it: 0 for things held close to the ear. */
  room?: number;
}

/** An effect is its layers in order of time. All effects sound in the same small room. */
export function effect(id: SoundId, { lufs, room = 0.2 }: Mix, layers: (chance: Die) => Layer[]): Sound {
  const { ticks, loop } = sounds[id];
  const render = () => {
    const dry = mix(...layers(die(7)))
      .high(45)
      .low(8000, 0.5);
    const whole = room ? mix([0, dry], [0, echoes(dry), room]) : dry;
    return loop ? wrapped(whole, ticks * tick) : cut(whole, ticks * tick);
  };
  return { seconds: ticks / ticksPerSecond, loop, lufs, render };
}

/** What rings on past the end of a loop is heard at the start of its next round. */
function wrapped({ samples }: Take, length: number) {
  const round = new Float32Array(length);
  samples.forEach((sample, i) => {
    round[i % length] += sample;
  });
  return round;
}

function cut({ samples }: Take, length: number) {
  const fade = tick / 2;
  return Float32Array.from({ length }, (_, i) => (samples[i] ?? 0) * Math.min(1, (length - 1 - i) / fade));
}

/** The room: a spray of ever fainter reflections from walls a step or two away. */
function echoes(dry: Take) {
  const chance = die(1);
  const soft = dry.low(3500).samples;
  const out = new Float32Array(soft.length + 6 * tick);
  for (let delay = 0.12; delay < 5; delay += between(chance, 0.03, 0.12)) {
    const start = Math.round(delay * tick);
    const gain = Math.exp(-delay / 1.1) * (chance() < 0.5 ? -1 : 1);
    for (let i = 0; i < soft.length; i++) out[start + i] += soft[i] * gain;
  }
  return new Take(out);
}
