/** A hand at her chin, Zuli thinks about what to do next: to draw at the wall, to call Bimsy on the floor. */
import { passes } from '../../../library/passes';
import { rest as front, standing } from '../../../rigs/baby/front/rest';
import { rest as quarter } from '../../../rigs/baby/quarter/rest';
import { pose } from '../../../rigs/rig';
import { head } from './floor';
import { face } from './wall';

const bent = face(5.7, 5.1, -73.9);

export const bodyBaby34think = pose(quarter, {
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
    leftEye: { at: bent.leftEye },
    rightEye: { at: bent.rightEye },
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

export const bodyBabythink1 = pose(front, {
  frames: 14,
  bounds: standing,
  change: {
    leftArm: { at: [-36.2, 27.9, 0.999, 1.125, 0, 8.1, 3.9, 9.7, -27.9] },
    leftForearm: { at: [-58.7, 94.2, 1, 1.172, 0, -169.7, 7.9, -0.1, -26.7] },
    leftHand: { still: 9, at: [-41.9, 39.5, 1, 1, -174.7, 0, 0, 6.3, -14.2] },
  },
  beat: [6, 13],
  peak: {
    ...head(2.7, 5.1, -81.3),
    body: { sx: 1.18, sy: 1.06, y: 41.1 },
    dress: { y: 63.9 },
    leftForearm: { kx: -186.1, ky: -8.5, x: -56.7, y: 93.7 },
    leftHand: { r: -216.3, x: -57.1, y: 38.7 },
    rightArm: { y: 36.1 },
    rightForearm: { y: 70.9 },
    rightHand: { y: 112.2 },
  },
  scripts: passes('thinkCount', 7, 13, ({ game }) => {
    game.hideTalkHint();
    game.showHintH('h_phone');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
