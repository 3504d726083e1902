/** The mother comes home through the open door, shuts it and turns round to the room. */
import { indoors } from '../../craft/indoors';
import { clip } from '../../craft/symbol';
import { movesWithBag, uprightWithBag } from '../../rigs/mother/standing';

/** She sees Zuli asleep, bends her head to her and reaches out. */
export const longsForZuli = movesWithBag({
  bounds: uprightWithBag,
  change: { eyes: { part: 'mom_eye_01copy' } },
  beats: [
    [0, {}],
    [14, { body: { r: 1.2, y: -1 }, head: 5, rightArm: -12, rightForearm: -22, rightHand: -8 }],
    [34, { body: 1.6, head: 6.5, rightArm: -16, rightForearm: -30, rightHand: -10 }],
    [54, { body: { r: 1.2, y: -2 }, head: 5, rightArm: -13, rightForearm: -26, rightHand: -8 }],
    [72, { body: 1.6, head: 6.5, rightArm: -16, rightForearm: -30, rightHand: -10 }],
    [90, {}],
  ],
});

/** She stops on this frame, and looks into the room three frames later. */
const stops = 21;
const turned = stops + 3;
/** Half-way round she is seen from the front, and narrower. */
const narrow = 0.7;

export const come = clip({
  frames: 30,
  bounds: [371.5, -321.2, 21.5, 461.7],
  layers: [
    // She appears from behind the door frame.
    indoors(393),
    {
      part: 'MomShadow',
      at: { 0: [461.8, 116.5, 0.67, 0.67], [stops]: [30.1, 291.9], [turned]: { x: 34.1 } },
      inside: 'indoors',
    },
    // Her feet are side by side as she stops.
    {
      part: 'motherWalks',
      synched: 10,
      at: { 0: [458, -150.4, 0.735, 0.735, 0, 0, 180], [stops]: { x: 13, y: -74.3, sx: 1, sy: 1 } },
      on: [0, stops - 1],
      inside: 'indoors',
    },
    {
      part: 'momcomenormalwithbagcopy',
      at: {
        [stops]: [13, -74.3, 1, 1, 0, 0, 180],
        [turned - 1]: { sx: narrow },
        [turned]: { sx: narrow, ky: 0 },
        [turned + 2]: { sx: 1 },
      },
      on: [stops, 29],
    },
  ],
  scripts: {
    [turned]: ({ game }) => {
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
