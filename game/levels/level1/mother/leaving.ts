/** The mother goes out through the open door, which shuts behind her. */
import { indoors } from '../../../craft/indoors';
import { clip } from '../../../craft/symbol';

export const momgo = clip({
  frames: 20,
  bounds: [-107.1, -307.3, 207.3, 616.6],
  layers: [
    // She disappears behind the door frame, a moment before the door shuts.
    indoors(251.7),
    { part: 'Symbol20', at: { 0: [34.6, 291.1], 16: { x: 369.8, y: 291.7 } }, on: [0, 16], inside: 'indoors' },
    { part: 'motherWalks', at: { 0: [13, -74.3], 16: { x: 348.9 } }, on: [0, 16], inside: 'indoors' },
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
