/** The mother says that she will go shopping, and then asks for her bag. */
import { passes } from '../../../craft/passes';
import { motherEyes } from '../../../rigs/mother/eyes';
import { moves, upright } from '../../../rigs/mother/standing';

/** She looks down at the crib. */
export const mom_eye_01copy2 = motherEyes({ left: [-24.4, 10.6], right: [31.7, 11.7] });

/** Her lips part on every fourth frame or so, and rest between her sentences. */
const words = [3, 11, 19, 24, 36, 43, 50, 64, 71, 78];
const speaking = Object.fromEntries([
  [0, 0],
  ...words.flatMap((frame) => [[frame, 1] as const, [frame + 4, 0] as const]),
]);

/** How she holds the arm at the crib: upper arm, elbow, wrist. */
const arm = (rightArm: number, elbow: number, rightHand: number) => ({
  ...{ rightArm, rightHand },
  rightForearm: { r: elbow, x: 2, y: -9 },
});

/** She bends to the crib with an open hand, and waves goodbye in the end. */
export const momcomenormaltalk = moves({
  frames: 16,
  bounds: upright,
  change: { eyes: { part: 'mom_eye_01copy2' }, mouth: { still: speaking } },
  beats: [
    [0, {}],
    [10, { body: 4, head: 6, ...arm(-22, -38, -14) }],
    [20, { body: 3, head: 3, ...arm(-16, -46, 10) }],
    [32, { body: 4, head: 7, ...arm(-24, -34, -14) }],
    [44, { body: 3, head: 4, ...arm(-16, -46, 8) }],
    [57, { body: 1, head: -2, ...arm(-24, -132, -6) }],
    [64, { body: 2, head: 3, ...arm(-24, -108, 14) }],
    [71, { body: 1, head: -2, ...arm(-24, -132, -8) }],
    [78, { body: 2, head: 3, ...arm(-24, -108, 14) }],
    [85, { body: 1, head: 0, ...arm(-24, -128, -4) }],
    [103, {}],
    [105, {}],
  ],
  scripts: passes('talkCount', 7, 15, ({ game }) => {
    game.hideTalkHint();
    game.showHintM('h_bag', { scaleX: -1, x: 300, y: 195 });
    game.currentStep?.part('mom').gotoAndStop('normal');
  }),
});
