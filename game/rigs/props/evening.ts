/** The day is over: it is dark outside, the lamp is lit, and the room grows dimmer as Zuli falls asleep. */
import doorway from '../../../art/room/_185.main-door-doorway.svg?raw';
import { pathsOf } from '../../craft/outlines';
import { type Course, clip, type Placement, type Shape } from '../../craft/symbol';
import { roommaindoor } from './doors';
import { window_001 } from './furniture';
import { light, wholeRoom } from './light';

/** The lamp on the side table. */
const lamp = [539, 128] as const;

const last = 45;
/** It deepens on every third frame: the eye sees no steps, and a phone doesn't paint the whole room each time. */
const deepening: Course = Object.fromEntries(
  Array.from({ length: last / 3 + 1 }, (_, i) => [i * 3, { alpha: 0.7 + (0.3 * i * 3) / last }]),
);

/** Dusk lies over everything that the lamp doesn't reach. */
export const dusk = clip({
  frames: last + 1,
  bounds: wholeRoom,
  stops: [0, last],
  layers: [
    {
      at: deepening,
      jumps: true,
      shape: light(lamp, 750, [
        [0, '#FFD27A', 0.6],
        [0.06, '#FFBE6E', 0.34],
        [0.16, '#F59A86', 0.2],
        [0.4, '#5B4BB0', 0.32],
        [0.9, '#2A2C8C', 0.52],
      ]),
    },
  ],
});

/** The evening sky over whatever is seen of the garden. */
const sky = (path: string, from: number, to: number, at?: readonly Placement[]): Shape => ({
  path,
  at,
  fill: {
    from: [0, from],
    to: [0, to],
    stops: [
      [0, '#232C7C', 0.92],
      [0.5, '#5A55B4', 0.78],
      [1, '#E08FB0', 0.5],
    ],
  },
});

const star = (x: number, y: number, size: number): Shape => ({
  path: 'M0-1L.25-.25 1 0 .25.25 0 1-.25.25-1 0-.25-.25Z',
  at: [[x, y, size, size]],
  fill: '#FFF6D0',
});

const [view, ...frameAndCurtains] = window_001.layers;
export const eveningWindow = clip({
  ...window_001,
  layers: [
    view,
    {
      shape: [
        sky('M-106-78H104V72H-106Z', -78, 72),
        { path: 'M-34-47a13 13 0 1 0 .1 0Z', fill: '#FFF3C4' },
        ...[star(-62, -52, 3), star(-8, -58, 3), star(18, -46, 4), star(42, -28, 3), star(40, -56, 2.5)],
      ],
    },
    ...frameAndCurtains,
  ],
});

const [outside, ...leaf] = roommaindoor.layers;
export const eveningDoor = clip({
  ...roommaindoor,
  layers: [
    outside,
    { shape: [sky(pathsOf(doorway)[0], -139, 145, [outside.at as Placement]), star(-10, -96, 3), star(8, -62, 4)] },
    ...leaf,
  ],
});
