/** A hand at her chin, Zuli thinks about what to do at the wall: to draw. */
import { passes } from '../../../library/passes';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { face, rest } from '../../../rigs/baby/quarter/rest';
import { pose } from '../../../rigs/rig';

/** She looks up at the idea over her head. */
export const leftEyeOnIdea = eye(left, { ball: { x: 6.4, y: 3.4 } });
export const rightEyeOnIdea = eye(right, { ball: { x: 3.6, y: 4.4 } });

const bent = face(5.7, 5.1, -73.9);

export const bodyBaby34think = pose(rest, {
  frames: 20,
  bounds: [-131.6, -186.9, 265.6, 432.3],
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot', 'leftArm', 'leftForearm'],
    ...['body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'leftHand', 'hair', 'leftEye', 'rightEye'],
  ],
  change: {
    face: { at: bent.face },
    mouth: { at: bent.mouth },
    hair: { at: bent.hair },
    leftEye: { part: 'leftEyeOnIdea', at: bent.leftEye },
    rightEye: { part: 'rightEyeOnIdea', at: bent.rightEye },
    leftArm: { at: [-37, 33, 0.942, 1.228, 0, 22, 16.5, 0, -25.4] },
    leftForearm: { at: [-53, 88, 0.994, 0.973, 0, 178, -2, -1.9, -25.5] },
    leftHand: { still: 17, at: [-50.4, 36.5, 1.144, 1.144, -66, 0, 0, -10.2, -10.9] },
  },
  beat: [9, 19],
  peak: {
    ...face(7.4, 7.7, -73.5),
    leftForearm: { r: -4.7 },
    leftHand: { r: -88, x: -54, y: 35.8 },
  },
  scripts: passes('thinkCount', 4, 19, ({ game }) => {
    game.resetHintH();
    game.showHintH('h_crayon');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
