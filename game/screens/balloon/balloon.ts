/** The dialogue balloon pops up at the mouth of whoever speaks and stays until a clip hides it. */
import { toStage } from '../../../stage';
import { clip, type Script } from '../../craft/symbol';

/** Clips mirror the balloon towards the speaker by its horizontal scale. Its size stays, and its words stay readable. */
const settle: Script = ({ self }) => {
  self.scaleX = Math.sign(self.scaleX) * self.scaleY;
  const isMirrored = toStage(self, { x: 1, y: 0 }).x < toStage(self, { x: 0, y: 0 }).x;
  for (const words of self.part('box').parts().values()) words.scale.x = isMirrored ? -1 : 1;
};

export const Mc_Textformomst3 = clip({
  frames: 10,
  bounds: [-99.8, -19.3, 49.8, 23.5],
  stops: [0, 9],
  layers: [
    {
      part: 'texbmomst3',
      name: 'box',
      at: {
        0: { x: -72.3, y: 3.9, sx: 0.2, sy: 0.2, rx: -0.5, ry: 0.3, alpha: 0 },
        9: { x: 9.2, y: -0.5, sx: 0.62, sy: 0.62, rx: -0.3, ry: 0.1, alpha: 1 },
      },
    },
  ],
  // Some clips place the balloon just after they have asked for it.
  scripts: { 1: settle, 2: settle },
});
