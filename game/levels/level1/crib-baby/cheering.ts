/** Nobody else at home! Zuli throws up her arms in the crib, calls six times and lowers them again. */
import { inhaled, lies, reach } from '../../../rigs/baby/lying/joints';
import { awake, lying } from '../../../rigs/baby/lying/rest';

const arms = ['leftForearm', 'rightForearm', 'rightHand', 'leftHand'];

/** Hands before her tummy, to gather way. */
const ready = { ...inhaled, head: 2.7, ...reach('left', [-16, 111], 0, -101), ...reach('right', [30, 116], 0, 97) };
const raised = { ...inhaled, ...reach('left', [-71, 68], 29, 147), ...reach('right', [84, 73], 26, -127) };
/** Each time she calls, her hands fly higher and her head comes up. */
const calling = {
  body: inhaled.body,
  head: { r: 3, y: -2 },
  ...reach('left', [-73, 50], 57, 158),
  ...reach('right', [85, 52], 53, -139),
};

export const bodyBabysleepsayhurry = lies({
  bounds: lying,
  // Her arms pass in front of her face.
  order: [...Object.keys(awake).filter((name) => !arms.includes(name)), ...arms],
  change: {
    mouth: {
      still: {
        ...{ 0: 1, 8: 7, 24: 1, 30: 8, 35: 1, 40: 8, 46: 1, 50: 7, 55: 1 },
        ...{ 60: 7, 68: 1, 76: 7, 83: 1, 90: 7, 98: 1, 106: 7, 128: 1 },
      },
    },
    rightHand: { still: { 0: 0, 9: 2, 118: 0 } },
    leftHand: { still: { 0: 0, 9: 2, 118: 0 } },
  },
  beats: [
    [0, {}],
    [8, ready, 'in'],
    [19, raised],
    [30, raised],
    [40, calling],
    [50, raised],
    [60, calling],
    [76, raised],
    [90, calling],
    [106, raised],
    [118, ready],
    [128, {}],
  ],
  scripts: {
    128: ({ self, game }) => {
      self.stop();
      game.endSound('hurraySND');
      game.hideTalkHint();
      game.showHintH('h_zuli');
      game.currentBaby?.gotoAndStop('Expnormalsleep');
    },
  },
});
