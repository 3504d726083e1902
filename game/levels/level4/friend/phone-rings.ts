/** Bimsy's phone rings: she takes it out of her pocket, and the longer nobody taps her, the sadder she gets. */
import { bends } from '../../../rigs/friend/side/arms';
import { sideEyes } from '../../../rigs/friend/side/eyes';
import { sobbing, worrying } from '../../../rigs/friend/side/moods';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { stands } from '../../../rigs/friend/side/rest';
import { atPocket, heldUp, withPhone } from './phone';

/** She looks into her pocket and at the phone in her hand, and then up. */
const looksUp = 46;
export const bimsySeesPhone = sideEyes({ frames: looksUp, glance: { 0: [0, 0], 7: [-1, 6], 42: [0, 3], 44: [0, 0] } });

const taken = 8;
export const friendnormalcellring = stands({
  ...withPhone,
  from: 60,
  change: {
    ...ownDress,
    ...bends('right', { 0: 0, 3: 1 }),
    dress: { part: 'bimsysPocket', still: { 0: 0, [taken]: 1 } },
    rightHand: { part: 'phoneHand', still: { 0: 0, [taken]: 1 } },
    eyes: { turns: [{ part: 'bimsySeesPhone', synched: 0, on: [0, looksUp - 1] }, { on: [looksUp, 120] }] },
  },
  beats: [
    [0, {}],
    [taken, atPocket],
    [16, heldUp],
    [30, { ...heldUp, head: 4 }],
    [60, { ...heldUp, body: { y: -1.5 }, head: -2 }],
    // By now she begins to worry, unless somebody has tapped her.
    [90, { ...heldUp, head: { r: -5, y: 5 } }],
    [120, { ...heldUp, body: { y: -1.5 }, head: -2 }],
  ],
});

const phoneInHand = {
  ...ownDress,
  ...bends('right', 1),
  dress: { part: 'friendbodynoph' },
  rightHand: { part: 'phoneHand', still: 1 },
};
export const friendtensecellring = worrying(phoneInHand, heldUp);
export const friendsobbingcellring = sobbing(phoneInHand, heldUp);
