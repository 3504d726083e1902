/** A hand at her chin, Zuli thinks about what to do at the wall: to draw. */
import { onWrist, throughPasses } from '../../../craft/arms';
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { clip, type Placement } from '../../../craft/symbol';
import { face, rest } from '../../../rigs/baby/quarter/rest';

const thinks = { times: 4, half: 9, length: 19 };
const end = thinks.times * thinks.length;

const { leftArm, leftForearm, leftHand, ...others } = rest;

const lifted: Placement = [-37, 33, 0.942, 1.228, 0, 22, 16.5, 0, -25.4];
const forearm = throughPasses(thinks, {
  from: leftForearm.at,
  base: [-53, 88, 0.994, 0.973, 0, 178, -2, -1.9, -25.5],
  peak: [-53, 88, 0.994, 0.973, -4.7, 178, -2, -1.9, -25.5],
  to: leftForearm.at,
});
/** Hanging and at her chin, her hand is drawn from different sides. */
function hand(sx: number, [hanging, base, peak]: readonly [number, number, number]) {
  const at = (x: number, y: number, r: number): Placement => [x, y, sx, 1.144, r, 0, 0, -10.2, -10.9];
  const down = at(-62.2, 109.4, hanging);
  const way = { from: down, base: at(-50.4, 36.5, base), peak: at(-54, 35.8, peak), to: down };
  return onWrist(throughPasses(thinks, way), forearm, end + 1);
}
/** The frames on which she has it before her face. */
const atChin = [5, end - 6] as const;

/** Her far arm, behind her dress. */
export const thinkingFarArm = clip({
  frames: end + 1,
  bounds: [-83.5, 31.9, 56.5, 104.4],
  layers: [
    { ...leftArm, at: throughPasses(thinks, { from: leftArm.at, base: lifted, peak: lifted, to: leftArm.at }) },
    { ...leftForearm, at: forearm },
    {
      ...leftHand,
      at: hand(-1.144, [0.7, 150, 128]),
      on: [
        [0, atChin[0] - 1],
        [atChin[1] + 1, end],
      ],
    },
  ],
});
export const thinkingFarHand = clip({
  frames: end + 1,
  bounds: null,
  layers: [{ ...leftHand, still: 17, at: hand(1.144, [-215, -66, -88]), on: atChin }],
});

const bent = face(5.7, 5.1, -73.9);

export const bodyBaby34think = pose(others, {
  frames: thinks.length + 1,
  bounds: [-131.6, -186.9, 265.6, 432.3],
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot', 'farArm'],
    ...['body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'farHand', 'hair', 'leftEye', 'rightEye'],
  ],
  change: {
    farArm: { part: 'thinkingFarArm' },
    farHand: { part: 'thinkingFarHand' },
    face: { at: bent.face },
    mouth: { at: bent.mouth },
    hair: { at: bent.hair },
    leftEye: { part: 'leftEyeOnIdea', at: bent.leftEye },
    rightEye: { part: 'rightEyeOnIdea', at: bent.rightEye },
  },
  beat: [thinks.half, thinks.length],
  peak: face(7.4, 7.7, -73.5),
  scripts: passes('thinkCount', thinks.times, thinks.length, ({ game }) => {
    game.resetHintH();
    game.showHintH('h_crayon');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
