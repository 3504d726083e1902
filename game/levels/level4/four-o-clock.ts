/** It is four o'clock: the sun has come down towards the hills, and its light grows warmer. */
import view from '../../../art/room/_258.window-view.svg?raw';
import { pathsOf } from '../../craft/outlines';
import { clip, type Shape } from '../../craft/symbol';
import { window_001 } from '../../rigs/props/furniture';
import { light, wholeRoom } from '../../rigs/props/light';

const [sky, clouds, , farHills, nearHills] = pathsOf(view);

const tree = (x: number, y: number, size: number): Shape => ({
  path: 'M0-22C10-22 17-12 17 0S10 22 0 22-17 12-17 0-10-22 0-22Z',
  at: [[x, y, size, size]],
  fill: '#8DBB78',
});

/** The garden, as the window shows it. */
const garden: readonly Shape[] = [
  {
    path: sky,
    fill: {
      from: [0, 0],
      to: [0, 215],
      stops: [
        [0, '#A6D2F2'],
        [0.45, '#DDEBEA'],
        [0.75, '#FFE7BC'],
        [1, '#FFD89C'],
      ],
    },
  },
  {
    path: 'M150 48A92 92 0 1 1 150 232 92 92 0 1 1 150 48Z',
    fill: {
      centre: [150, 140],
      radius: 92,
      stops: [
        [0.25, '#FFF3B4', 0.95],
        [1, '#FFE7A0', 0],
      ],
    },
  },
  { path: 'M150 114A26 26 0 1 1 150 166 26 26 0 1 1 150 114Z', fill: '#FFD35C' },
  { path: clouds, fill: '#FFF6E8' },
  { path: farHills, fill: '#D6E6AE' },
  ...[tree(76, 196, 1), tree(228, 186, 0.95), tree(254, 196, 0.75), tree(340, 192, 1.05)],
  { path: nearHills, fill: '#A9CE84' },
];

const [, ...frameAndCurtains] = window_001.layers;
export const windowAtFour = clip({
  ...window_001,
  layers: [{ at: [-111.3, -79.3, 0.559, 0.559], shape: garden }, ...frameAndCurtains],
});

export const lightAtFour = clip({
  bounds: wholeRoom,
  layers: [
    {
      shape: light([388, 90], 640, [
        [0, '#FFE08A', 0.16],
        [0.3, '#FFD27C', 0.15],
        [0.7, '#FFB870', 0.13],
        [1, '#F0976E', 0.16],
      ]),
    },
  ],
});
