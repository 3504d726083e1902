/** Zuli wriggles in her cape, waves and laughs, until Bimsy takes her hand. */
import { atPass } from '../../../craft/passes';
import { standing } from '../../../rigs/baby/front/rest';
import { up, waves } from './waving';

/** Her hips go one way, her head and her hand the other. */
const left = { ...up, body: { r: -2, y: -2 }, head: -3, cape: 2, rightArm: -6, rightForearm: -8 };
const right = {
  body: { r: 3.5, y: -3 },
  head: 5,
  cape: -3,
  leftArm: { r: 64, y: 2 },
  leftForearm: { r: 88, sy: 1.05 },
  leftHand: -14,
  rightArm: -10,
  rightForearm: -14,
};

const pass = 24;

export const bodyBabysomemove1 = waves({
  frames: pass + 1,
  from: 12,
  bounds: standing,
  change: {
    leftHand: { on: [0, 8] },
    leftPalm: { on: [9, 60] },
    mouth: { still: { 0: 1, 12: 7, 24: 1, 36: 7, 48: 1, 60: 7 } },
    collar: { part: 'Symbol46copy3', play: { 0: { synched: 0 }, 24: { synched: 0 }, 48: { synched: 0 } } },
  },
  beats: [
    [0, {}],
    [12, right],
    [20, left],
    [28, right],
    [36, left],
    [44, right],
    [52, left],
    [60, right],
  ],
  scripts: atPass('moveCount', 2, pass, ({ game }) => {
    game.currentGirl?.gotoAndStop('lookzuli');
  }),
});
