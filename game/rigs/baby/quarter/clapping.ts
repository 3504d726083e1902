/** By the radio Zuli claps four times: all is tidy. Then Bimsy's phone rings. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import type { Layer } from '../../../craft/symbol';
import { byRadio } from './by-radio';
import { bones, reach } from './joints';
import { standing } from './rest';

/** Her hands are drawn from other sides while they clap, and both are in front of her. */
const clapper = {
  ...byRadio,
  forearm: byRadio.leftForearm,
  leftPalm: { part: 'bpaw', still: 5, at: [-62.2, 109.4, 1.144, 1.144, 117, 0, 0, -4, -6] },
  rightPalm: { part: 'bpaw', still: 16, at: [43.5, 114.3, 1.2, 1.2, 0, -90, 90, -6, -9] },
} as const;
export const claps = skeleton(
  clapper,
  withMore(bones, { leftForearm: ['forearm'], leftHand: ['leftPalm'], rightHand: ['rightPalm'] }),
);

/** The frames on which her hands are up, and those on which they hang. */
export const hands = (up: Layer['on'], hanging: Layer['on']) => ({
  ...{ forearm: { on: up }, leftPalm: { on: up }, rightPalm: { on: up } },
  ...{ leftForearm: { on: hanging }, leftHand: { on: hanging }, rightHand: { on: hanging } },
});

export const together = {
  ...{ body: { y: -2, sy: 1.01 }, head: 4 },
  ...reach('left', [-20, 74], 10, 168),
  ...reach('right', [8, 70], 4, -145),
};
const apart = { head: -1, ...reach('left', [-56, 64], 18, 168), ...reach('right', [44, 60], 12, -140) };

/** Her palms meet when `clapSound` is heard. */
export const bodyBaby34clapingcopy = claps({
  frames: 11,
  from: 16,
  bounds: standing,
  change: {
    ...hands([3, 40], [0, 2]),
    mouth: { still: 5 },
    leftEye: { part: 'leftEyeLaughing' },
    rightEye: { part: 'rightEyeLaughing' },
  },
  beats: [
    [0, {}, 'linear'],
    [6, together],
    [11, apart],
    [16, together],
    [22, apart],
    [27, together],
    [33, apart],
    [38, together],
    [40, together],
  ],
  scripts: passes('clapCount', 4, 10, ({ game }) => {
    game.startSound('ringSND', true);
    const room = game.currentStep;
    room?.part('cribfriend').gotoAndStop('Expnormalmobile');
    game.invite('answerPhone');
    room?.part('radiozuli').gotoAndStop('lookbimsy');
  }),
});
