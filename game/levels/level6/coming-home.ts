/** The mother comes home through the open door, shuts it and turns round to the room. */
import { type Course, clip } from '../../craft/symbol';

const steps = [0, 3, 6, 9, 12, 15, 18];

/** Step by step: she rises on each and leans from side to side, and grows as she comes nearer. */
const walk: Course = Object.fromEntries(
  steps.map((frame, i) => {
    const way = frame / 18;
    const size = 0.732 + 0.268 * way;
    const rise = i % 2 ? 11.7 : 0;
    return [
      frame,
      {
        ...{ x: 465.1 - 452.1 * way, y: -151.6 + 77.3 * way - rise, sx: size, sy: size },
        ...{ kx: [0, 2, 0, -2][i % 4], ky: 180 + [0, 2, 0, -2][i % 4] },
      },
    ];
  }),
);

export const come = clip({
  frames: 30,
  bounds: [379.7, -325.4, 13.3, 463.1],
  layers: [
    // She appears from behind the door frame.
    { mask: 'indoors', shape: { path: 'M-200-350H393V450H-200Z', fill: '#fff' } },
    {
      part: 'MomShadow',
      at: { 0: [461.8, 116.5, 0.67, 0.67], 18: [30.1, 291.9] },
      on: [0, 18],
      inside: 'indoors',
    },
    { part: 'momcomenormalwithbag', at: walk, on: [0, 18], inside: 'indoors' },
    { part: 'MomShadow', at: [34.1, 291.9], on: [19, 29] },
    { part: 'momcomenormalwithbag', at: [13, -74.3], on: [19, 29] },
  ],
  scripts: {
    19: ({ game }) => {
      game.endSound('appearSND');
      game.startSound('doorCloseSND');
      game.currentStep?.part('door').gotoAndStop(0);
    },
    29: ({ self, game }) => {
      self.stop();
      game.showHintM('h_zuli');
      game.currentStep?.part('mom').gotoAndStop('normal');
    },
  },
});
