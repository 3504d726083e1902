/** The mother goes out through the open door, which shuts behind her. */
import { type Course, clip } from '../../../craft/symbol';

/** Step by step: she rises on each and leans from side to side. */
const walk: Course = Object.fromEntries(
  [0, 3, 6, 9, 12, 15, 18].map((frame, i) => [
    frame,
    { x: 13 + frame * 18.66, y: i % 2 ? -86 : -74.3, r: [0, 2, 0, -2][i % 4] },
  ]),
);

export const momgo = clip({
  frames: 20,
  bounds: [-96.2, -306.6, 190.3, 615.1],
  layers: [
    // She disappears behind the door frame.
    { mask: 'indoors', shape: { path: 'M-200-350H251.7V450H-200Z', fill: '#fff' } },
    { part: 'Symbol20', at: { 0: [34.6, 291.1], 18: { x: 369.8, y: 291.7 } }, on: [0, 18], inside: 'indoors' },
    { part: 'momcomenormalwithbag', at: walk, on: [0, 18], inside: 'indoors' },
  ],
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('door').gotoAndStop(0);
      game.startSound('doorCloseSND');
      // Zuli wakes up a while later.
      game.hintCount1 = 0;
      game.wakeup = true;
    },
  },
});
