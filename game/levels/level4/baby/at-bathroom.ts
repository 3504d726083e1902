/** Fresh from the bathroom, Zuli sees her old cat on the wall. She waits for the cloth, and with the cloth to get there. */
import { once } from '../../../craft/symbol';
import { holding } from '../../../rigs/baby/holding';
import { ahead, eachEye } from '../../../rigs/baby/looks';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { moves } from '../../../rigs/baby/quarter/joints';
import { calm, sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { standing } from '../../../rigs/baby/quarter/rest';
import { withCloth } from '../with-cloth';

export const leftEyeOnCat = eye(left, { ball: { x: -3.1, y: 5.2 } });
export const rightEyeOnCat = eye(right, { ball: { x: 14.4, y: 6.4 } });

/** Her eyes turn there and back while they are shut. */
export const [leftEyeTurnsToCat, rightEyeTurnsToCat] = eachEye(53, [
  [0, ahead, once(2)],
  [6, ['leftEyeOnCat', 'rightEyeOnCat'], { 6: once(8), 17: { still: 0 }, 35: once(0) }],
  [43, ahead, once(8)],
]);

const ducks = { body: { y: 3, sy: 0.96 }, head: { r: -1, y: 4 }, leftArm: 3, rightArm: -3 };
/** There it still is! */
const looksUp = (lean: number) => ({
  body: { y: -1, sy: 1.02 + 0.01 * lean },
  head: { r: 5 + lean, x: 2, y: -1 },
  ...{ leftArm: 6, rightArm: -5, rightForearm: -10 },
});

export const bodyBaby34lookingatthedrawing = moves({
  bounds: standing,
  change: {
    leftEye: { part: 'leftEyeTurnsToCat', synched: 0 },
    rightEye: { part: 'rightEyeTurnsToCat', synched: 0 },
    mouth: { still: { 0: 0, 10: 6, 38: 0 } },
  },
  beats: [
    [0, {}],
    [7, ducks],
    [17, looksUp(1)],
    [26, looksUp(0)],
    [35, looksUp(1)],
    [43, ducks],
    [52, {}],
  ],
  scripts: {
    52: ({ self, game }) => {
      self.stop();
      game.showHintH('h_cloth', { x: 465, y: 135 });
      game.currentStep?.part('bathroomzuli').gotoAndStop('normal');
    },
  },
});

const waits = holding(withCloth, ['leftArm', 'leftForearm', 'leftHand']);
export const bodyBaby34normalcloth = waits(calm, 1.3);
export const bodyBaby34tense_cloth = waits(tense, 1.8);
export const bodyBaby34sobingcloth = waits(sobbing, 3.6);
