/** Zuli shares her chips with Bimsy, who stands at the viewer's right, and nods at what she says. */
import { skeleton, withMore } from '../../../craft/bones';
import { type Course, once } from '../../../craft/symbol';
import { bones, moves } from '../../../rigs/baby/front/joints';
import { standing } from '../../../rigs/baby/front/rest';
import { bothEyes } from '../../../rigs/baby/looks';
import { atPacket, free, grips, hanging } from './hands-on-packet';
import { withChips } from './packet';

/** Bimsy takes chips in the same clip. The hand that holds out the packet has a drawing of its own. */
const sharer = {
  bimsyShadow: { part: '_51', at: [165, 214.5, 0.579, 0.727] },
  bimsy: { part: 'bimsywithchips', at: [205.5, 38.2] },
  ...free,
  handBehind: free.rightHand,
  // Seen from its back, it is drawn like her other hand.
  offeringHand: { ...free.rightHand, still: 13, at: [55.3, 112.9, 1, 1, 0, 0, 180, 6.3, -14.2] },
} as const;
const shares = skeleton(sharer, withMore(bones, { rightHand: ['handBehind', 'offeringHand'] }));
const names = Object.keys(withChips);
const order = [
  ...names.slice(0, names.indexOf('packet')),
  ...['handBehind', 'packet', 'rightHand', 'leftHand', 'offeringHand'],
];

const before = { x: 0, y: 94, r: 0, sx: 0.95, sy: 0.95, ease: 'inOut' } as const;
const aside = { x: 44, y: 104, r: 18, ease: 'inOut' } as const;
/** To Bimsy, at arm's length. */
const held = { x: 116.4, y: 104.4, r: 11.1, ease: 'inOut' } as const;
const bent = { head: { r: -5.4, y: 6 } };

/** One hand pushes the packet aside, the other takes it from behind on this frame. */
const takes = 10;
const offering: Course = { 0: before, 9: aside, 20: held };

export const zuliLooksUpAtBimsy = bothEyes(22, [
  [0, 'Eyefrontblink', { synched: 0 }],
  [9, 'Eyefrontblinkfriend', { 9: { synched: 10 }, 21: { still: 0 } }],
]);

export const bodyBabyofferchips = shares({
  bounds: standing,
  order,
  wrists: {
    left: atPacket(
      { 0: { ...grips.left, ease: 'in' }, 9: { ...grips.left, ease: 'inOut' }, 20: hanging('left', held) },
      offering,
      22,
    ),
    right: atPacket({ 0: { ...grips.right, ease: 'inOut' }, 9: grips.alone }, offering, 22),
  },
  change: {
    rightHand: { on: [0, 2] },
    handBehind: { on: [3, takes - 1] },
    offeringHand: { on: [takes, 21] },
    packet: { at: offering, on: [0, takes - 1] },
    packetBack: { at: offering },
    eyes: { part: 'zuliLooksUpAtBimsy', synched: 0 },
    mouth: { still: { 0: 1, 9: 7 } },
  },
  beats: [
    [0, {}],
    [9, bent],
    [20, {}],
    [21, {}],
  ],
  scripts: {
    21: ({ self, game }) => {
      self.stop();
      game.currentGirl?.gotoAndStop('blank');
      game.currentBaby?.gotoAndStop('takechips');
    },
  },
});

/** Until Bimsy has taken some. Then both hands bring the packet back. It is empty: Zuli crumples it up in her fist. */
const holds = 33;
const returns = 44;
const crumpled = 67;
const crumples = (side: 'left' | 'right') => ({ ...grips[side], x: grips[side].x * 0.36, ease: 'inOut' }) as const;
const takingBack: Course = {
  0: held,
  [holds]: { ...held, ease: 'in' },
  [returns - 1]: { ...aside, ease: 'out' },
  60: before,
  [crumpled]: { ...before, sx: 0.26, sy: 0.34, alpha: 1 },
  [crumpled + 2]: { sx: 0.14, sy: 0.18, alpha: 0 },
  73: before,
};
export const zuliWatchesBimsyEat = bothEyes(74, [
  [0, 'Eyefrontblinkfriend', { 0: { synched: 0 }, 40: { synched: 6 } }],
  [returns, 'Eyefrontblink', { [returns]: once(7), 62: { still: 0 } }],
]);

export const bodyBabytakechips = shares({
  bounds: [-131.3, -199.6, 485.2, 450.4],
  order: ['bimsyShadow', 'bimsy', ...order],
  wrists: {
    left: atPacket(
      {
        0: hanging('left', held),
        [holds]: { ...hanging('left', held), ease: 'inOut' },
        [returns - 1]: grips.left,
        60: { ...grips.left, ease: 'inOut' },
        [crumpled]: crumples('left'),
        73: hanging('left', before),
      },
      takingBack,
      74,
    ),
    right: atPacket(
      {
        0: grips.alone,
        [returns - 1]: { ...grips.alone, ease: 'inOut' },
        54: grips.right,
        60: { ...grips.right, ease: 'inOut' },
        [crumpled]: crumples('right'),
        73: hanging('right', before),
      },
      takingBack,
      74,
    ),
  },
  change: {
    bimsy: { play: once(0) },
    offeringHand: { on: [0, returns - 1] },
    handBehind: { on: [returns, 51] },
    rightHand: { on: [52, 73] },
    packet: { at: takingBack, on: [returns, crumpled + 2] },
    // Until then Bimsy's hand lies before its other side, which she brings along.
    packetBack: { at: takingBack, on: [32, crumpled + 2] },
    eyes: { part: 'zuliWatchesBimsyEat', synched: 0 },
    mouth: { still: { 0: 7, 62: 1 } },
  },
  beats: [
    [0, {}],
    [16, { head: 3 }],
    [holds, {}],
    [returns - 1, bent],
    [61, {}],
    [73, {}],
  ],
  scripts: {
    [returns]: ({ game }) => game.startSound('eatSND', true),
    73: ({ self, game }) => {
      self.stop();
      game.endSound('eatSND');
      game.currentGirl?.gotoAndStop('eatchips');
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});

/** Yes, yes: her head nods twice, and so does Bimsy's. */
export const bodyBabynormalsayyes = moves({
  bounds: standing,
  change: {
    eyes: { part: 'Eyefrontblinkfriend' },
    mouth: { still: { 0: 1, 6: 7, 12: 1, 18: 8, 24: 1 } },
  },
  beats: [
    [0, {}],
    [6, { head: { r: 1.5, y: 5 } }],
    [12, { head: 2.7, body: { y: -1 } }],
    [18, { head: { r: 1.5, y: 5 } }],
    [24, {}],
  ],
  scripts: {
    24: ({ self, game }) => {
      self.stop();
      game.endSound('yesSND');
      game.showHintF('h_swing');
      game.currentGirl?.gotoAndStop('normal');
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});
