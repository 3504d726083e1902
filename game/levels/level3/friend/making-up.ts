/** Zuli has told her off. Bimsy sobs until Zuli thinks of the cookies; then she is all for it. */
import { skeleton, withMore } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { rubbing, sobbing } from '../../../rigs/friend/side/moods';
import { joints, legs, moody } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

export const friendsobbingshout = {
  ...sobbing(stained),
  scripts: atPass('sobCount', 3, 19, ({ game }) => {
    game.showTalkHint('cookiediag');
    game.currentBaby?.gotoAndStop('askcookie');
  }),
};

const calmsDown = skeleton(
  { ...moody, wetEyes: { part: 'friendgirleyessobbing', at: moody.eyes.at } },
  withMore(joints, { head: ['wetEyes'] }),
);
const nods = { head: { r: -3, y: 5 } };
/** Her fists open. */
const hand = { part: 'bimsyHand', still: { 0: 5, 15: 0 } };

/** She takes her hands from her eyes, nods and says so. */
export const friendsobbingsayokcopy = calmsDown({
  bounds: [-91, -146.3, 173.7, 281.9],
  order: [
    ...[...legs, 'hip', 'leftArm', 'backHair', 'dress', 'rightArm', 'face', 'mouth', 'wetEyes', 'eyes', 'frontHair'],
    ...['leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
  ],
  change: {
    ...stained,
    leftHand: hand,
    rightHand: hand,
    mouth: { still: { 0: 4, 8: 0, 13: 2, 18: 0, 30: 2, 42: 0, 54: 2 } },
    wetEyes: { on: [0, 7], synched: 2 },
    eyes: { on: [8, 64] },
  },
  beats: [
    [0, rubbing(-4, 0)],
    [8, rubbing(0, -6, 3)],
    [18, {}],
    [24, nods],
    [30, {}],
    [36, nods],
    [42, {}],
    [64, {}],
  ],
  scripts: {
    8: ({ game }) => game.endSound('girlSobbingSND'),
    64: ({ self, game }) => {
      self.stop();
      game.hideTalkHint();
      game.showHintH('h_zuli');
      game.currentGirl?.gotoAndStop('normalsauce');
    },
  },
});
