/** By the radio Zuli claps four times: all is tidy. Then Bimsy's phone rings. Her arms go up first, and down at the end. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { byRadio } from './by-radio';
import { bones, reach } from './joints';
import { standing } from './rest';

/** Her hands are drawn from other sides while they clap, and both are in front of her. */
const clapper = {
  ...byRadio,
  forearm: byRadio.leftForearm,
  leftPalm: { part: 'bpaw', still: 5, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, -4, -6] },
  rightPalm: { part: 'bpaw', still: 16, at: [43.5, 114.3, 1.2, 1.2, 0, 90, -90, -6, -9] },
} as const;
const claps = skeleton(clapper, {
  ...bones,
  leftForearm: { ...bones.leftForearm, parts: ['leftForearm', 'forearm'] },
  leftHand: { ...bones.leftHand, parts: ['leftHand', 'leftPalm'] },
  rightHand: { ...bones.rightHand, parts: ['rightHand', 'rightPalm'] },
});

const apart = { head: -1, ...reach('left', [-56, 64], 18, -75), ...reach('right', [44, 60], 12, 40) };
const together = {
  ...{ body: { y: -2, sy: 1.01 }, head: 4 },
  ...reach('left', [-20, 74], 10, -75),
  ...reach('right', [8, 70], 4, 35),
};

const hanging = [
  [0, 2],
  [38, 40],
] as const;
const up = { on: [3, 37] } as const;

export const bodyBaby34clapingcopy = claps({
  frames: 11,
  bounds: standing,
  change: {
    ...{ leftForearm: { on: hanging }, leftHand: { on: hanging }, rightHand: { on: hanging } },
    ...{ forearm: up, leftPalm: up, rightPalm: up },
    mouth: { still: 5 },
    leftEye: { part: 'leftEyeLaughing' },
    rightEye: { part: 'rightEyeLaughing' },
  },
  beats: [
    [0, {}],
    [6, together],
    [10, apart],
    [15, together],
    [20, apart],
    [25, together],
    [30, apart],
    [35, together],
    [40, {}],
  ],
  scripts: passes('clapCount', 4, 10, ({ game }) => {
    game.startSound('ringSND', true);
    const room = game.currentStep;
    room?.part('cribfriend').gotoAndStop('Expnormalmobile');
    game.invite('answerPhone');
    room?.part('radiozuli').gotoAndStop('lookbimsy');
  }),
});
