/** Bimsy hops in at the door, which shuts behind her. */
import { indoors } from '../../../craft/indoors';
import { show } from '../../../craft/scene';
import { clip } from '../../../craft/symbol';
import { hoppingOutdoors } from '../../../rigs/friend/side/hopping';

export const friendnormalcoming = hoppingOutdoors({}, [4, 7, 11, 14]);

export const come1 = clip({
  frames: 15,
  bounds: [88.8, -159.9, 2.4, 289.2],
  layers: [
    // She comes into view at the edge of the door.
    indoors(91.2),
    {
      part: 'FriendWalkShadow',
      inside: 'indoors',
      on: [4, 14],
      at: {
        0: [174.9, 124.4],
        4: { x: 121, sx: 0.8, sy: 0.8 },
        7: { x: 80.7, sx: 1, sy: 1 },
        11: { x: 26.8, sx: 0.8, sy: 0.8 },
        14: { x: -13.6, sx: 1, sy: 1 },
      },
    },
    { part: 'come_1', inside: 'indoors', at: { 0: [180.4, -3.5], 14: { x: 0 } }, on: [0, 13] },
    { part: 'comecopy', inside: 'indoors', at: [0, -3.5], on: 14 },
  ],
  scripts: {
    14: ({ self, game }) => {
      self.stop();
      game.endSound('appearSND');
      show(game, 'shoes');
      game.currentStep?.part('door').gotoAndStop(0);
      game.startSound('doorCloseSND');
      game.showHintH('h_friend');
      game.currentBaby?.gotoAndStop('lookfrnd');
      game.currentGirl?.gotoAndStop('normal');
    },
  },
});
