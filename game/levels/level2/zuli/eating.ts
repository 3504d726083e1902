/** Zuli eats chips, one bite a pass, until somebody rings the bell. */
import { type Beat, skeleton, withMore } from '../../../craft/bones';
import { atPass, twice } from '../../../craft/passes';
import type { Course, Key } from '../../../craft/symbol';
import { bones } from '../../../rigs/baby/front/joints';
import { standing } from '../../../rigs/baby/front/rest';
import { bothEyes } from '../../../rigs/baby/looks';
import { atPacket, free, grips, hanging } from './hands-on-packet';
import { withChips } from './packet';

/** A bite takes that long. During the first ticks of the third one the bell rings, and she looks up. */
const pass = 104;
const rings = 2 * pass;
const end = rings + 24;

/** Where the packet is when the player lets go of it. */
const dropped = { x: 0, y: 66, r: 0 };

/** She tips it towards the hand that reaches in. */
const packet: Course = {
  ...twice<Key>(pass, {
    0: { x: 0, y: 94, r: 0, sx: 0.95, sy: 0.95, ease: 'inOut' },
    9: { x: 7, y: 99, r: -24, sx: 0.95, sy: 0.95, ease: 'inOut' },
    19: { x: 5, y: 97, r: -18, ease: 'inOut' },
    22: { x: 5, y: 97, r: -18, ease: 'inOut' },
    40: { x: 0, y: 94, r: 0 },
    42: { x: 0, y: 94, r: 0, ease: 'inOut' },
    50: { x: 0, y: 91, r: 2, ease: 'inOut' },
    57: { x: 0, y: 94, r: 0 },
  }),
  // First she catches it.
  0: { ...dropped, sx: 1.25, sy: 1.25, ease: 'in' },
};
const left: Course = {
  ...twice<Key>(pass, {
    0: { ...grips.left, ease: 'inOut' },
    9: { x: -50, y: -36, r: -12, ease: 'inOut' },
    13: { x: -36, y: -50, r: -12, ease: 'in' },
    19: { x: -14, y: -34, r: -8 },
    22: { x: -14, y: -34, r: -8 },
    28: { x: -44, y: -56, r: -46 },
    40: { x: -43, y: -78, r: -52 },
    42: { x: -43, y: -78, r: -52, ease: 'inOut' },
    56: { x: -60, y: -20, r: -46, ease: 'inOut' },
    65: grips.left,
  }),
  0: { ...hanging('left', dropped), ease: 'inOut' },
};
const right: Course = {
  ...twice<Key>(pass, {
    0: { ...grips.right, ease: 'inOut' },
    9: { x: 42, y: 8, r: 60, ease: 'inOut' },
    22: { x: 42, y: 8, r: 60, ease: 'inOut' },
    40: grips.right,
  }),
  0: { ...hanging('right', dropped), ease: 'inOut' },
};

/** She looks down at the chips until she has bitten. */
export const zuliLooksAtChips = bothEyes(pass, [
  [0, 'Eyefrontblink', { synched: 0 }],
  [9, 'Eyefrontblinkpaper', { 9: { synched: 10 }, 22: { still: 0 }, 37: { synched: 6 } }],
  [42, 'Eyefrontblink', { 42: { still: 0 }, 65: { synched: 0 } }],
]);

/** Her hand is between both sides of the packet on these frames of a pass. */
const [dips, emerges] = [14, 25];
const eater = {
  ...free,
  handInPacket: free.leftHand,
  eyesAtDoor: { ...free.eyes, part: 'EyefrontblinkbackRcopy' },
};
const eats = skeleton(eater, withMore(bones, { leftHand: ['handInPacket'], head: ['eyesAtDoor'] }));

const hand = { still: twice(pass, { 0: 0, 10: 4, 19: 12, 42: 4, 57: 0 }) };

const biting = { head: { r: -6, x: -3, y: 9 } };
const bite = (start: number): Beat<'head'>[] => [
  [start + 9, { head: { r: -5.4, y: 2 } }],
  [start + 19, {}],
  [start + 31, {}],
  [start + 40, biting],
  [start + 42, biting],
  [start + 50, {}],
  [start + 57, { head: -4.4 }],
  [start + 65, {}],
  // She chews.
  [start + 75, { head: { r: 1, y: 1.5 } }],
  [start + 85, { head: 2 }],
  [start + 94, { head: { r: 0, y: 1.5 } }],
  [start + pass, {}],
];
/** Who may that be? */
const wonders = { head: { r: -6, x: -2, y: -2 }, body: { y: -1 } };

const names = Object.keys(withChips);
const behindPacket = names.indexOf('packet');

export const bodyBabychips = eats({
  bounds: standing,
  frames: pass + 1,
  from: pass,
  order: [...names.slice(0, behindPacket), 'eyesAtDoor', 'handInPacket', ...names.slice(behindPacket)],
  wrists: { left: atPacket(left, packet, end + 1), right: atPacket(right, packet, end + 1) },
  change: {
    handInPacket: {
      ...hand,
      on: [
        [dips, emerges],
        [pass + dips, pass + emerges],
      ],
    },
    leftHand: {
      ...hand,
      on: [
        [0, dips - 1],
        [emerges + 1, pass + dips - 1],
        [pass + emerges + 1, end],
      ],
    },
    packetBack: { at: packet },
    packet: { at: packet },
    eyes: { part: 'zuliLooksAtChips', synched: 0, on: [0, rings + 8] },
    eyesAtDoor: { on: [rings + 9, end], play: { [rings + 9]: { synched: 9 }, [end - 2]: { synched: 7 } } },
    mouth: {
      still: {
        ...twice(pass, {
          // Her jaw shuts on each crunch of `eatSound`.
          ...{ 0: 1, 35: 9, 42: 1, 47: 3, 52: 1, 57: 3, 62: 1 },
          ...{ 67: 3, 72: 1, 77: 3, 82: 1, 87: 3, 92: 1 },
        }),
        [rings + 9]: 8,
        [end - 4]: 1,
      },
    },
  },
  beats: [[0, {}], ...bite(0), ...bite(pass), [rings + 9, wonders], [end - 8, wonders], [end, {}]],
  scripts: {
    ...atPass('eatCount', 2, pass, ({ game }) => {
      game.startSound('bellSND', true);
      game.currentStep?.part('bell').gotoAndStop(1);
    }),
    42: ({ game }) => game.startSound('eatSND', true),
    [pass - 1]: ({ game }) => game.endSound('eatSND'),
  },
});
