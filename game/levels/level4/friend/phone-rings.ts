/** Bimsy's phone rings: she takes it out of her pocket, and the longer nobody taps her, the sadder she gets. */
import { bends } from '../../../rigs/friend/side/arms';
import { sobbing, worrying } from '../../../rigs/friend/side/moods';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { atPocket, heldUp, phones, round, withPhone } from './phone';

const taken = 8;
const end = 2 * round;
export const friendnormalcellring = phones({
  ...withPhone,
  frames: 1,
  from: round,
  change: {
    ...ownDress,
    ...bends('right', { 0: 0, 3: 1 }),
    dress: { part: 'bimsysPocket', still: { 0: 0, [taken]: 1 } },
    rightHand: { part: 'bimsyHand', on: [0, taken - 1] },
    phoneHand: { part: 'handWithRingingPhone', still: undefined, synched: taken, on: [taken, end] },
  },
  beats: [
    [0, {}],
    [taken, atPocket],
    [16, heldUp],
    [30, { ...heldUp, head: 4 }],
    [round, { ...heldUp, body: { y: -1.5 }, head: -2 }],
    // By now she begins to worry, unless somebody has tapped her.
    [90, { ...heldUp, head: { r: -5, y: 5 } }],
    [end, { ...heldUp, body: { y: -1.5 }, head: -2 }],
  ],
});

/** Her mood changes every three seconds: in the middle of a round, and at the start of one. */
const ringsFrom = (tick: number) => ({
  ...ownDress,
  ...bends('right', 1),
  dress: { part: 'friendbodynoph' },
  rightHand: { part: 'handWithRingingPhone', still: undefined, synched: tick },
});
export const friendtensecellring = { ...worrying(ringsFrom(round / 2), heldUp), frames: 1 };
export const friendsobbingcellring = { ...sobbing(ringsFrom(0), heldUp), frames: 1 };
