/** Stars that fly up along the maker's logo while the mouse rests on it. */
import { clip, type Layer } from '../craft/symbol';

/** Along the lettering, which fills the right third of its picture: there in 26 frames, back in 30. */
export const Mc_logoTotal_Linkcopynw = clip({
  frames: 57,
  bounds: [44.4, -25.7, 70.6, 68.7],
  layers: [
    {
      part: 'mcParticleInternal_linknw',
      at: { 0: [76, -3.4, 0.618, 0.618, 11.2, 0, 0, -0.1, -0.1], 26: { x: 188, y: -9.4 }, 56: 'rest' },
    },
  ],
});

/** Four thin rays, each ten units long, from a small waist. */
const star = 'M10 0 1 1 0 10-1 1-10 0-1-1 0-10 1-1Z';

interface Flight {
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** Length of its rays at the start and at the end. */
  rays: readonly [number, number];
  /** Degrees at the start, and by how many it turns. */
  angle: number;
  turn: number;
}

const flights: readonly Flight[] = [
  { from: [19.5, 54.7], to: [23.8, 89.4], rays: [14.4, 2.8], angle: 56, turn: 65 },
  { from: [-9.5, 61.8], to: [-34.9, 91.1], rays: [11.1, 2.2], angle: 86, turn: 10 },
  { from: [48.3, 41.1], to: [90, 87.1], rays: [20.7, 4.1], angle: 86, turn: 17 },
  { from: [42.2, -2.2], to: [94.2, 10.6], rays: [14.5, 2.9], angle: 55, turn: 31 },
  { from: [7.5, 29.4], to: [-16.5, 5.1], rays: [15.8, 3.1], angle: 26, turn: -60 },
  { from: [3.2, -5.3], to: [-8, -45], rays: [15.7, 6.3], angle: 46, turn: 58 },
  { from: [30.3, -29.9], to: [41.2, -36.4], rays: [11.1, 5.5], angle: 15, turn: 28 },
  { from: [-26.5, 13.2], to: [-52.6, -19.1], rays: [20.7, 4.1], angle: 15, turn: -47 },
];

/** They fly outwards and shrink evenly, and turn ever faster. */
export const mcParticleInternal_linknw = clip({
  frames: 14,
  bounds: [-45.5, -40.7, 113.4, 113.6],
  layers: flights.map(({ from, to, rays, angle, turn }): Layer => {
    const after = (way: number) => {
      const between = ([start, end]: readonly [number, number]) => start + (end - start) * way;
      const size = between(rays) / 10;
      return [between([from[0], to[0]]), between([from[1], to[1]]), size, size, turn * way ** 2] as const;
    };
    const frames = Array.from({ length: 14 }, (_, frame) => [frame, after(frame / 13)]);
    return { shape: { path: star, at: [[0, 0, 1, 1, angle]], fill: '#fff' }, at: Object.fromEntries(frames) };
  }),
});
