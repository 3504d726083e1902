import { band, filtered, highPass } from '../band/filter';
import { tune } from '../band/tune';
import { seeded } from '../random';
import { rate, type Sound, ticksPerSecond } from '../sound';
import { peak } from '../studio/loudness';

/** Its cymbals meet on the beat: on the third tick of each clap, and a clap takes ten. */
const clash = { first: 2, every: 10 };

/** The toy monkey out of the clock: a music box to dance to, tin cymbals and a spring. */
const box = tune({
  tempo: 180,
  beats: 4,
  wait: 0,
  lufs: -22,
  band: {
    box: { program: 10, level: 0, room: 0.25, hold: 1.5, loose: 3 },
    comb: { program: 10, level: -4, room: 0.25, loose: 3 },
  },
  form: [
    {
      bars: 4,
      box: 'f C6 E6 G6 E6 | F6 D6 C6 - | E6 . G6 . C7 . A6 G6 | F6 . D6 B5 C6 - . .',
      comb: 'mf C5 G5 E5 G5 | G4 F5 E5 G5 | C5 G5 F5 A5 | G4 F5 E5 G4',
    },
  ],
});

export const monkey = {
  ...box,
  render: async () => {
    const music = await box.render();
    const loudest = peak([music]);
    const [whirr, tin] = [spring(music.length), cymbals(music.length)];
    return music.map((sample, i) => sample + loudest * (whirr[i] + tin[i]));
  },
} satisfies Sound;

/** A soft whirr: the teeth of a small wheel, 24 a second. */
function spring(length: number): Float32Array {
  const random = seeded(7);
  const noise = new Float32Array(length).map(() => random() - 0.5);
  const teeth = Math.round((24 * length) / rate);
  return filtered(noise, band(1100, 2), highPass(500)).map(
    (sample, i) => 0.22 * sample * (0.35 + ((((i * teeth) / length) % 1) - 1) ** 2),
  );
}

/** Tin on tin. Struck thin plates ring in no key at all. */
function cymbals(length: number): Float32Array {
  const random = seeded(11);
  const out = new Float32Array(length);
  const partials = [2310, 3170, 3940, 4730, 5620, 6850, 8120];
  for (let tick = clash.first; (tick * rate) / ticksPerSecond < length; tick += clash.every) {
    const strength = 0.8 + 0.4 * random();
    const phases = partials.map(() => random() * 2 * Math.PI);
    for (let i = 0; i < 0.12 * rate; i++) {
      const seconds = i / rate;
      const ring =
        partials.reduce((sum, f, k) => sum + Math.sin(2 * Math.PI * f * seconds + phases[k]), 0) / partials.length;
      const hit = (random() * 2 - 1) * Math.exp(-seconds / 0.006);
      const at = ((tick * rate) / ticksPerSecond + i) % length;
      out[at] += 0.3 * strength * Math.min(1, seconds / 0.0005) * (hit + ring * Math.exp(-seconds / 0.03));
    }
  }
  return filtered(out, highPass(1500));
}
