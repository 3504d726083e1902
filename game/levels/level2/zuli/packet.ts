/** Zuli holds her packet of chips before her tummy: by the hour, if need be. */
import { pose, type Rig } from '../../../craft/rig';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';
import { rest } from '../../../rigs/baby/front/rest';
import { holding } from '../../../rigs/baby/holding';

const { leftArm, rightArm, dress, head, mouth, eyes, rightForearm, leftForearm, rightHand, leftHand, ...lower } = rest;

/** Her fingers lie over its sides. */
export const withChips = {
  ...lower,
  leftArm: { ...leftArm, at: [-34.9, 30.2, 0.999, 0.999, 0, 44.2, 39.9, 9.7, -27.9] },
  rightArm: { ...rightArm, at: [35.8, 36.5, 0.998, 0.997, 0, -48.9, -45.6, -7.9, -25.9] },
  ...{ dress, head, mouth, eyes },
  packetBack: { part: 'chipscopy2', at: [0, 94, 0.95, 0.95] },
  rightForearm: { ...rightForearm, at: [74.9, 55.8, 1, 1, 0, 35, 215, -0.1, -26.7] },
  leftForearm: { ...leftForearm, at: [-79.1, 54.7, 1, 1, -36.4, 0, 0, -0.1, -26.7] },
  packet: { part: 'chipscopy', at: [0, 94, 0.95, 0.95] },
  rightHand: { ...rightHand, still: 11, at: [46, 86, 1, 1, 35, 0, 0, 6.3, -14.2] },
  leftHand: { ...leftHand, at: [-46, 88, 1, 1, 0, -50.5, 129.5, 6.2, -14.3] },
} satisfies Rig;

const arms = ['leftArm', 'rightArm', 'leftForearm', 'rightForearm', 'rightHand', 'leftHand'];
const waits = holding(withChips, [...arms, 'packetBack', 'packet']);

export const bodyBabynormalchips = waits(calm, 1);
export const bodyBabywatchtensechips = waits(tense, 1.2);
export const bodyBabysobbingchips = waits(sobbing, 2.5);

/** Towards the door, where Bimsy stands. */
export const bodyBabynormalchipslookfrnd = waits({ ...calm, change: { eyes: { part: 'EyefrontblinkbackRcopy' } } }, 1);

/** Later she has nothing in her hands and listens to Bimsy. */
export const bodyBabynormallokbimsy = pose(rest, {
  ...calm,
  change: { eyes: { part: 'Eyefrontblinkfriend' } },
});
