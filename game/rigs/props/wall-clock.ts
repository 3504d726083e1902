/** The wall clock. In the nursery its door flies open and a toy monkey shoots out; later rooms show a later hour. */
import open from '../../../art/room/_179.clock-door-open.svg?raw';
import { placed } from '../../../stage';
import { pathsOf } from '../../craft/outlines';
import { fallSilent } from '../../craft/own-sound';
import { type Course, clip, type GameSymbol, type Key, type Layer, once, type Placement } from '../../craft/symbol';
import { comesToRest, goes } from './comes-to-rest';

const face: Placement = [23.6, 69.9, 0.644, 0.771, 0, 0, 0, 20.3, 55.4];

const shutDoor: Placement = [14.3, 20.5, 0.218, 0.218];
const openDoor: Placement = [5.1, 18.5, 0.218, 0.218];
const outside: Layer = { mask: 'outside', shape: { path: 'M-120-30H22.7V13.2L28.1 26.3V56.3L22.7 100H-120Z' } };
const onSpring: Layer = {
  part: 'Symbol15',
  inside: 'outside',
  at: [32.2, 36.3, 0.768, 0.768, 0, 0, 180, -6.1, 12.3],
};

/** Morning; the monkey is out; the same hour, shut again; four in the afternoon; bedtime. */
export const M_Clock = clip({
  frames: 5,
  bounds: [0.5, -0.2, 116.7, 109.1],
  stops: true,
  whole: true,
  layers: [
    { part: '_469', at: [27.2, 6.1, 1.071, 1.071] },
    { part: '_180', at: [0.5, -0.2, 0.578, 0.578] },
    {
      at: face,
      // A soft rim around the face
      shape: {
        path: 'M42.6 55.2A22.6 22.6 0 1 1-2.6 55.2 22.6 22.6 0 1 1 42.6 55.2Z',
        fill: {
          centre: [20, 55.2],
          radius: 22.6,
          stops: [
            [0.84, '#590D16'],
            [1, '#590D16', 0],
          ],
        },
      },
    },
    { part: 'Symbol67', at: face },
    {
      part: '_175',
      jumps: true,
      at: {
        0: [17.9, 61, 0.182, 0.182],
        1: [22.4, 60.2, 0.182, 0.182, 24.7],
        3: [30.1, 74.9, 0.176, 0.176, 148.5],
        4: [19, 78.8, 0.176, 0.176, 232.9],
      },
    },
    {
      part: '_176',
      jumps: true,
      at: {
        0: [21.3, 56.4, 0.189, 0.189],
        1: [14.8, 58.7, 0.189, 0.189, -28.4],
        3: [14.6, 58.7, 0.189, 0.189, -29.1],
      },
    },
    { part: '_177', at: [21, 68, 0.159, 0.159] },
    { part: '_178', at: shutDoor, on: 0 },
    { part: 'clockDoorShut', name: 'shut', on: [2, 4] },
    { part: '_179', at: openDoor, on: 1 },
    { part: '_174', at: [17.8, -0.1, 0.464, 0.464] },
    // Monkey and spring show only outside the door.
    { ...outside, on: 1 },
    { ...onSpring, name: 'monkey', on: 1 },
  ],
  scripts: {
    0: fallSilent('monkeySND'),
    2: (on) => {
      fallSilent('monkeySND')(on);
      goes('monkey', 'shut')(on);
    },
  },
});

/** It shuts before the monkey. */
export const clockDoorShut = comesToRest(
  [14.3, 20.5, 19.6, 26.6],
  [{ part: '_178', at: shutDoor }],
  ...[0.3, 0.75].map((share): Layer[] => [
    { at: openDoor, shape: { path: pathsOf(open)[0], fill: '#6B362A', stroke: '#1F8583', width: 5.3 } },
    outside,
    { ...onSpring, still: 43 },
    { part: '_178', at: [14.3, 20.5, 0.218 * share, 0.218] },
  ]),
);

/** Each segment of the spring: where it lies folded, and where stretched. */
const segments = [
  [-28.1, -10.1],
  [-23.8, 1.5],
  [-19.9, 13.1],
  [-15.9, 24.7],
  [-11.7, 36.3],
  [-7.5, 47.9],
  [-3.5, 59.5],
];

/** How far the spring is stretched: it leaps out, sways until the monkey is called home, and folds again. */
const swaying = 14;
const home = 35;
const stretch = [
  [0, 0],
  [6, 1.12],
  [10, 0.92],
  [swaying, 1],
  [24, 1.07],
  [34, 1],
  [home, 1],
  [43, 0],
] as const;
const stretching = (folded: Key, way: (share: number) => Key): Course =>
  Object.fromEntries(stretch.map(([frame, share]) => [frame, { ...folded, ...way(share), ease: 'inOut' }]));
const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** The monkey grows as it comes, so that it can be seen clapping from across the room. */
export const Symbol15 = clip({
  frames: 44,
  bounds: [-38.7, -5.9, 53.3, 29.9],
  labels: { home },
  stops: 43,
  layers: [
    ...segments.map(
      ([folded, stretched]): Layer => ({
        part: 'Symbol12',
        play: once(0),
        at: stretching({}, (share) => {
          const size = between(0.641, 1, share);
          return { x: between(folded, stretched, share), y: between(10.2, 9, share), sx: size, sy: -size };
        }),
      }),
    ),
    {
      part: 'monkey01',
      at: stretching({ y: 9.6, ky: 180, rx: 51.5, ry: 60 }, (share) => ({
        x: between(5.9, 88, share),
        sx: between(0.244, 0.95, share),
        sy: between(0.232, 0.95, share),
      })),
    },
  ],
  scripts: { 34: ({ self }) => self.gotoAndPlay(swaying) },
});

/** Two struts that open into a cross as the spring stretches. */
export const Symbol12 = clip({
  frames: 10,
  bounds: [-16.6, -16.4, 33.2, 32.8],
  layers: [
    { part: 'Symbol16', at: { 0: [0.2, 0, 1, 1, 32.3, 0, 0, 9.3, 7.3], 9: { r: -0.8 } } },
    { part: 'Symbol16', at: { 0: [-0.2, 0, 1, 1, 0, -32.5, 147.5, 9.3, 7.3], 9: { kx: 0.8, ky: 180.8 } } },
  ],
});

/** How far the paws have come together on each frame of a clap, and with them the head and the feet. */
const clap = [0, 0.5, 1, 0.9, 0.6, 0.2, -0.2, -0.45, -0.5, -0.35];
const clapping = (rest: Placement, shift: (near: number) => Key): Course => ({
  ...clap.map((near) => ({ ...placed(rest), ...shift(near) })),
});

/** Its claps run on: one takes twice as long as the clip. */
const monkey: GameSymbol = {
  frames: 5,
  bounds: [16.1, -6.8, 76.5, 129],
  layers: [
    { part: 'monkey01n', at: [27.5, 38] },
    {
      part: 'monkey01c',
      at: clapping([16.1, 33, 1.027], (near) => ({ x: 16.1 + 12.1 * near, sx: 1.027 - 0.177 * near })),
    },
    { part: 'monkey014', at: clapping([51, 42, 1, 1, 1.8, 0, 0, 25, 48], (near) => ({ r: 1.8 - 8 * near })) },
    { part: 'monkey01b', at: clapping([62, 34], (near) => ({ x: 62 - 8.4 * near })) },
    { part: 'monkey01h', at: clapping([51, 98, 0.898, 1, 0, 0, 0, 20, 0], (near) => ({ sx: 0.898 + 0.1 * near })) },
  ],
};
export const monkey01: GameSymbol = { ...monkey, loop: { ...monkey, frames: clap.length } };
