/** Zuli and Bimsy take each other by the hand, the other hands in the air, and agree: now they fly! */
import { standing } from '../../../rigs/baby/front/rest';
import { waves as bimsyWaves, waving } from '../../../rigs/friend/front/waving';
import { onSofa, sideBySide } from './together';
import { up, waves } from './waving';

const alone = {
  zuli: { ...up, rightArm: -8, rightForearm: -11, body: { r: 2, y: -5, sy: 1.01 }, head: 7.5 },
  bimsy: { ...waving, body: { y: -2 }, head: 8 },
};

/** As they then jump. */
export const handInHand = {
  zuli: { ...alone.zuli, rightArm: -16, rightForearm: { r: -22, sy: 1.04 }, rightHand: -26 },
  bimsy: { ...alone.bimsy, leftArm: 16, leftForearm: 16, leftHand: 10 },
};

/** Whoever speaks nods. */
const nods = {
  zuli: { ...handInHand.zuli, head: 3 },
  bimsy: { ...handInHand.bimsy, head: 1 },
};

/** One speaks while the other smiles. */
const speaking = (mouth: number, smile: number) => ({
  still: { 0: mouth, 9: smile, 17: mouth, 27: smile, 41: mouth, 53: smile, 65: mouth },
});

export const bodyBabyholdeach = sideBySide({
  bounds: [-125.7, -212.9, 532.6, 467.8],
  at: onSofa,
  zuli: waves({
    bounds: standing,
    change: { leftHand: { on: [] }, mouth: speaking(7, 1), collar: { part: 'Symbol46copy3', still: 11 } },
    beats: [
      // Half-way between both sides of her wriggle, wherever she is in it.
      [0, { ...alone.zuli, body: { r: 0.8, y: -2.5 }, head: 1 }],
      [9, handInHand.zuli],
      [17, handInHand.zuli],
      [22, nods.zuli],
      [29, handInHand.zuli],
      [41, handInHand.zuli],
      [46, nods.zuli],
      [55, handInHand.zuli],
      [73, handInHand.zuli],
    ],
  }),
  bimsy: bimsyWaves({
    bounds: standing,
    change: { lips: speaking(0, 1) },
    beats: [
      [0, alone.bimsy],
      [9, handInHand.bimsy],
      [27, handInHand.bimsy],
      [33, nods.bimsy],
      [41, handInHand.bimsy],
      [53, handInHand.bimsy],
      [58, nods.bimsy],
      [66, handInHand.bimsy],
      [73, handInHand.bimsy],
    ],
  }),
  scripts: {
    17: ({ game }) => {
      game.startSound('talkSND', true);
    },
    73: ({ self, game }) => {
      self.stop();
      game.endSound('talkSND');
      game.hideTalkHint();
      game.currentBaby?.gotoAndStop('bothjump');
    },
  },
});
