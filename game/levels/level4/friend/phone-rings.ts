/** Bimsy's phone rings: she takes it out of her pocket, and the longer nobody taps her, the sadder she gets. */
import { bends } from '../../../rigs/friend/side/arms';
import { sobbing, worrying } from '../../../rigs/friend/side/moods';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { stands } from '../../../rigs/friend/side/rest';
import { atPocket, heldUp, withPhone } from './phone';

const taken = 8;
export const friendnormalcellring = stands({
  ...withPhone,
  from: 60,
  change: {
    ...ownDress,
    ...bends('right', { 0: 0, 3: 1 }),
    dress: { part: 'bimsysPocket', still: { 0: 0, [taken]: 1 } },
    rightHand: { part: 'phoneHand', still: { 0: 0, [taken]: 1 } },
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
