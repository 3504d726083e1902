/** Both faces are clean, and Zuli laughs with Bimsy. Then the alarm clock rings: Mom will be back soon! */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { once } from '../../../craft/symbol';
import { speaks } from '../../../rigs/baby/lips';
import { ahead, eachEye, worried } from '../../../rigs/baby/looks';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { behindHands, bones, reach } from '../../../rigs/baby/quarter/joints';
import { clapping, happy, laughing } from '../../../rigs/baby/quarter/joy';
import { standing } from '../../../rigs/baby/quarter/rest';
import { stained } from '../../../rigs/baby/quarter/stained';
import { rings } from '../ringing';
import { inTurn } from './talking';

export const bodyBaby34happyhartcopy2 = pose(stained, happy);
/** Nobody asks for it at present. */
export const bodyBaby34clapingcopy2 = pose(stained, clapping);

export const bodyBaby34laughcopy2 = pose(stained, {
  ...laughing,
  scripts: passes('laughCount', 6, 12, ({ game }) => {
    game.startSound('clockSND', true);
    game.currentStep?.part('alarm').gotoAndStop(1);
    game.currentGirl?.gotoAndStop('normal');
    game.currentBaby?.gotoAndStop('normal');
  }),
});

/** Up at the clock, at the viewer's right. */
export const Eyebkink0clock = eye(left, { eyeball: 'iball3_4', ball: { x: 12, y: 1 } });
export const Eyeblink0clock = eye(right, { eyeball: 'iball3_4', ball: { x: -2.5, y: 2 } });

/** She starts at the ringing, looks up at it, and then at Bimsy: does she hear it too? */
export const [leftEyeHearsClock, rightEyeHearsClock] = eachEye(rings + 1, [
  [0, ahead, once(3)],
  [4, ['Eyebkink0clock', 'Eyeblink0clock'], { 4: once(7), 34: once(0) }],
  [41, ahead, once(7)],
]);
const moves = skeleton(stained, bones);
export const zuliHearsRinging = moves({
  bounds: standing,
  change: {
    leftEye: { part: 'leftEyeHearsClock', synched: 0 },
    rightEye: { part: 'rightEyeHearsClock', synched: 0 },
    mouth: { still: { 0: 0, 5: 4, 41: 3 } },
  },
  beats: [
    [0, {}],
    [5, { body: { y: -5 }, head: { r: 2, y: -5 }, leftArm: 12, rightArm: -12 }],
    [13, { head: { r: 8, x: 4 }, leftArm: 4, rightArm: -4 }],
    [34, { head: { r: 9, x: 4, y: -1 }, leftArm: 4, rightArm: -4 }],
    [44, { head: { r: -3, x: -2 } }],
    [52, { head: { r: -3, x: -2 } }],
    [rings, {}],
  ],
});

/** In ticks of her movement: she looks at the clock, looks back, talks, and has said it twice. */
const [looks, back, talks, said] = [6, 30, 39, 163];
const atClock = { [looks]: once(7), 15: { still: 0 }, 24: once(0) } as const;
export const [leftEyeSeesClock, rightEyeSeesClock] = eachEye(said + 1, [
  [0, ahead, once(3)],
  [looks, ['Eyebkink0clock', 'Eyeblink0clock'], atClock],
  [back, worried, { synched: 7 }],
]);

const points = skeleton(
  { ...stained, finger: { part: 'bpaw', still: 17, at: [43.5, 114.3, 1.2, 1.2, 0, 0, 0, -13, -8] } },
  withMore(bones, { rightHand: ['finger'] }),
);
const order = ['leftForearm', 'leftHand', ...behindHands, 'rightForearm', 'rightHand', 'finger'];

/** Her finger points at the clock. */
const toClock = (up: number, head: number) => ({
  ...reach('right', [98, 10 - up], 40, -20 - up),
  head: { r: head, x: head / 2 },
});
export const bodyBaby34clock = points({
  frames: 102,
  from: said,
  bounds: standing,
  order,
  change: {
    leftEye: { part: 'leftEyeSeesClock', synched: 0 },
    rightEye: { part: 'rightEyeSeesClock', synched: 0 },
    mouth: { still: { 0: 3, ...speaks(15, 14, 3, 2) } },
    rightHand: { on: [0, 8] },
    finger: { on: [9, said + 1] },
  },
  beats: [
    [0, {}],
    [looks, { body: { y: 3 }, head: { r: 2, y: 5 } }],
    [15, toClock(8, 9)],
    [22, toClock(8, 9)],
    [talks, toClock(0, 2)],
    ...inTurn([50, 72, 94, 116, 138], toClock(8, 5), toClock(0, 0)),
    [said, toClock(0, 2)],
    [said + 1, toClock(0, 2)],
  ],
  labels: { continuetalk: talks },
  scripts: {
    15: ({ game }) => {
      game.startSound('talkSND', true);
      // Above the clock, which can still be seen
      game.showTalkHint('ohno', { x: 590.65, y: 158, scaleX: -1 });
    },
    ...passes(
      'talkCount',
      2,
      101,
      ({ game }) => {
        game.showTalkHint('needdiag');
        game.currentBaby?.gotoAndStop('talk');
      },
      talks,
    ),
  },
});

/** Both hands tell how much there is to do. */
const spreads = (up: number, head: number) => ({
  ...{ ...reach('left', [-92, 70 - up], 20), ...reach('right', [88, 66 - up], 20) },
  head: { r: head, y: 2 },
});
const pass = 62;
const end = 2 * pass;
export const bodyBaby34Ineedtocleanup = points({
  frames: pass + 1,
  from: end,
  bounds: [-136.6, -184, 274.3, 429.4],
  order,
  change: {
    leftEye: { part: 'Eyebkinkwatchtense' },
    rightEye: { part: 'Eyeblinkwacthtense1' },
    // She goes on in the middle of a syllable.
    mouth: { still: { 0: 2, 6: 3, ...speaks(6, 10, 3, 2) } },
    rightHand: { on: [6, end + 1] },
    finger: { on: [0, 5] },
  },
  beats: [
    [0, toClock(0, 2)],
    [12, spreads(0, -2)],
    ...inTurn([23, 45, 67, 89], spreads(14, 3), spreads(0, -3)),
    [end - 10, spreads(0, -2)],
    [end, {}],
    [end + 1, {}],
  ],
  scripts: passes('talkCount', 2, pass, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    game.currentStep?.part('hintArrow').gotoAndPlay(1);
    game.currentGirl?.gotoAndStop('normal');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
