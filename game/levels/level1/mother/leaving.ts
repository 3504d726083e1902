/** The mother goes out through the open door and shuts it behind her. */
import { clip } from '../../../library/symbol';

export const momgo = clip({
  frames: 20,
  bounds: [-97, -307, 195, 690],
  layers: [
    { mask: 'doorway', shape: { path: 'M-400-400H400V400H-400Z', fill: '#fff' }, on: [0, 18] },
    { part: 'Symbol20', at: { 0: [34.6, 291.1], 18: { x: 369.8, y: 291.7 } }, on: [0, 18], inside: 'doorway' },
    { part: 'momcomenormalwithbag', at: { 0: [13, -74.3], 18: { x: 348.9 } }, on: [0, 18], inside: 'doorway' },
  ],
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      // Zuli wakes up a while later.
      game.hintCount1 = 0;
      game.wakeup = true;
      game.startSound('doorCloseSND');
      game.currentStep?.part('door').gotoAndStop(0);
    },
  },
});
