/** It is five o'clock: the sun stands low over the hills, and its golden light comes in through the window. */
import view from '../../../art/backgrounds/_428.kitchen-window-view.svg?raw';
import { pathsOf } from '../../craft/outlines';
import { clip } from '../../craft/symbol';
import { light, wholeRoom } from '../../rigs/props/light';

const [sky, , , cloud] = pathsOf(view);

/** Lies over the view as it is at noon, whose sun it hides. */
export const afternoonSky = clip({
  bounds: [-2.2, -2.3, 189.7, 393.4],
  layers: [
    {
      shape: [
        {
          path: sky,
          fill: {
            from: [0, 60],
            to: [0, 300],
            stops: [
              [0, '#9FC6F0'],
              [0.3, '#FFE9C4', 0.97],
              [0.5, '#FFC98A', 0.85],
              [0.6, '#FFB26B', 0.3],
              [1, '#FFA95C', 0.16],
            ],
          },
        },
        { path: cloud, fill: '#FFF1E0' },
      ],
    },
    {
      // The view is drawn higher than wide, but the sun is round.
      at: [126, 176, 1, 1.33],
      shape: [
        {
          path: 'M0-46A46 46 0 1 1 0 46 46 46 0 1 1 0-46Z',
          fill: {
            centre: [0, 0],
            radius: 46,
            stops: [
              [0.2, '#FFF6C0', 0.9],
              [1, '#FFF0B0', 0],
            ],
          },
        },
        { path: 'M0-13A13 13 0 1 1 0 13 13 13 0 1 1 0-13Z', fill: '#FFD45C' },
      ],
    },
  ],
});

export const afternoonLight = clip({
  bounds: wholeRoom,
  layers: [
    {
      shape: light([100, 170], 760, [
        [0, '#FFE08A', 0.04],
        [0.14, '#FFD784', 0.1],
        [0.22, '#FFC873', 0.2],
        [0.6, '#FFAA6B', 0.16],
        [1, '#D0768C', 0.18],
      ]),
    },
  ],
});
