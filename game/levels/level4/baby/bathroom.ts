/** Zuli runs into the bathroom with ketchup on her dress, and comes out clean. */
import { skeleton } from '../../../craft/bones';
import { indoors } from '../../../craft/indoors';
import { clip } from '../../../craft/symbol';
import { bones, moves } from '../../../rigs/baby/quarter/joints';
import { stained } from '../../../rigs/baby/quarter/stained';

/** One foot goes ahead while the other pushes off behind her. Her arms swing the other way. */
const leftAhead = {
  ...{ all: { y: -3 }, body: { r: -4, x: -3 }, head: 1 },
  ...{ leftLeg: 14, leftShin: 4, leftFoot: 8, rightLeg: -12, rightShin: -24, rightFoot: -16 },
  ...{ leftArm: -18, rightArm: 18, rightForearm: 26 },
};
const rightAhead = {
  ...{ all: { y: -3 }, body: { r: -4, x: -3 }, head: 5 },
  ...{ rightLeg: 26, rightShin: 4, rightFoot: -4, leftLeg: -20, leftShin: -24, leftFoot: -16 },
  ...{ leftArm: 18, leftForearm: 26, rightArm: -18 },
};
/** All her weight is on the foot below her. */
const lands = { all: { y: 3 }, body: { r: -4, x: -3, sy: 0.98 }, head: 3 };

const run = [
  [0, leftAhead],
  [3, lands],
  [6, rightAhead],
  [9, lands],
  [12, leftAhead],
  [15, lands],
] as const;
const running = [-164.1, -192.7, 270.2, 427.7] as const;

export const bodyBaby34normalcopy5 = skeleton(
  stained,
  bones,
)({
  bounds: running,
  beats: [...run, [18, rightAhead], [21, lands], [23, leftAhead]],
});

/** She slows down where she will stand. */
export const zuliRunsUp = moves({ bounds: running, beats: [...run, [19, {}]] });

const doorFrame = 331;

export const zuligoingcopy = clip({
  frames: 21,
  bounds: [104.9, -192.7, 226.1, 438.5],
  layers: [
    indoors(doorFrame),
    {
      part: 'Shadowwalking',
      inside: 'indoors',
      at: { 0: [215, 231.3], 19: { x: 535, alpha: 0 } },
      on: [0, 19],
    },
    {
      part: 'bodyBaby34normalcopy5',
      inside: 'indoors',
      at: { 0: [211, 0, 1, 1, 0, 0, 180], 19: { x: 531 } },
      on: [0, 19],
    },
  ],
  scripts: {
    20: ({ self, game }) => {
      self.stop();
      game.endSound('appearSND');
      game.showHintF('h_door');
    },
  },
});

export const zulicoming = clip({
  frames: 20,
  bounds: null,
  layers: [
    indoors(doorFrame),
    {
      part: 'Shadowwalking',
      inside: 'indoors',
      at: { 0: { x: 535, y: 231.3, alpha: 0, ease: 'out' }, 19: { x: 4, alpha: 1 } },
    },
    { part: 'zuliRunsUp', inside: 'indoors', synched: 0, at: { 0: { x: 531, ease: 'out' }, 19: { x: 0 } } },
  ],
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('door').gotoAndStop(0);
      game.currentBaby?.gotoAndStop('lookwall');
    },
  },
});
