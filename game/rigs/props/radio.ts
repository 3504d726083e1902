/** The radio. While it plays, notes rise from it and its lights twinkle. */
import { fallSilent } from '../../craft/own-sound';
import { type Course, clip, type Layer } from '../../craft/symbol';

/** Silent, and playing. */
export const system01 = clip({
  frames: 2,
  bounds: [-37.2, -42.1, 84.4, 86.5],
  stops: true,
  layers: [
    { part: '_211', at: [-30.4, 6, 0.559, 0.559] },
    { part: 'Symbol80', on: 0 },
    { part: 'Symbol80_1', on: 1 },
  ],
  scripts: { 0: fallSilent('radioSND') },
});

/** By how many degrees the notes fly steeper than they are drawn. */
const steep = 44;

export const Symbol80_1 = clip({
  bounds: [-37.2, -110.1, 73.9, 154.4],
  layers: [
    { part: '__fzsfsd', at: [-37.2, -42.1, 0.404, 0.404] },
    { part: 'Symbol81', at: [6.2, 1.2] },
    // Up past whoever stands beside it
    { part: 'music', at: [14, -8, 0.681, 0.681, 0, 32.2 + steep, steep - 147.8] },
  ],
});

/** Lights that jump between three arrangements. */
export const Symbol81 = clip({
  frames: 10,
  bounds: [-3.8, -7.5, 7.4, 14.8],
  layers: [
    {
      part: 'fsgjk',
      jumps: true,
      at: { 0: [-0.2, -3.8, 0.024, 0.024, 0, -19, 161], 4: { x: 2, y: -0.3, sx: 0.052, sy: 0.052 } },
    },
    {
      part: 'fsgjk',
      jumps: true,
      at: { 0: [-1.8, -7.5, 0.016, 0.016, 0, -19, 161], 7: { x: -0.2, y: -3.7, sx: 0.024, sy: 0.024 } },
    },
    {
      part: 'fefas',
      jumps: true,
      at: { 0: [-3.1, 0.6, 0.071, 0.071], 4: [-2.5, -3.2, 0.031, 0.031], 7: [-3.5, -7.3, 0.024, 0.024] },
    },
  ],
});

type Track = readonly (readonly [x: number, y: number])[];

/** Two wavy ways for notes, from crest to trough. */
const upper: Track = [
  [4.7, 0.7],
  [23, -9.5],
  [53, 4.5],
  [91, -17],
  [125, -3],
  [148.2, -13],
];
const lower: Track = [
  [2.7, 2.9],
  [15, -6],
  [50, 18],
  [85, 2],
  [124, 24.5],
  [144.5, 16.5],
];

/** Ticks that a note takes, and over how many it fades at the end. */
const ride = 53;
const fading = 5;

/** A note that has come so many ticks of its way when the clip starts. It grows as it comes out. */
const note = (part: string, track: Track, ahead: number): Layer => ({
  part,
  at: Object.fromEntries(Array.from({ length: ride }, (_, tick) => [tick, along(track, (tick + ahead) % ride)])),
});

function along(track: Track, tick: number): Course[number] {
  const [[start], [end]] = [track[0], track[track.length - 1]];
  const x = start + ((end - start) * tick) / (ride - 1);
  const next = track.findIndex(([reached], i) => i > 0 && reached >= x - 0.001);
  const [[x0, y0], [x1, y1]] = [track[next - 1], track[next]];
  const wave = (1 - Math.cos((Math.PI * (x - x0)) / (x1 - x0))) / 2;
  const size = 1 + 1.5 * Math.min(1, tick / 12);
  const alpha = Math.min(1, (ride - 1 - tick) / fading);
  return { x, y: y0 + (y1 - y0) * wave, sx: size, sy: size, r: steep, alpha };
}

export const music = clip({
  frames: ride,
  bounds: [-5.6, -26.5, 157.2, 48.8],
  layers: [
    note('s1', lower, 0),
    note('s1', lower, 30),
    note('s2', upper, 48),
    note('s2', upper, 36),
    note('s2', upper, 26),
  ],
});
