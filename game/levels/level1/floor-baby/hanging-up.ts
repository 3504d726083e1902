/** Zuli hangs up, and the nursery's story ends happily. */
import { act } from '../../../craft/acting';
import { drops } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import type { Game } from '../../../game';
import { rest } from '../../../rigs/baby/front/rest';
import { body, forearm, hand, handset, phone, withPhone } from './phone';

/** The phone leaves her hands on this frame. */
const tossed = 25;

/** She takes the handset down, presses a key and tosses the phone back on its table. */
export const bodyBabyputthemobile = act(rest, {
  bounds: [-147.6, -191.4, 258.8, 441.5],
  order: withPhone,
  change: {
    eyes: {
      turns: [
        { part: 'Eyefrontblinkcopy4', on: [0, 20], play: { 0: 'free', 5: { still: 0 }, 12: once(9) } },
        { part: 'Eyefrontblinkpapercopy7', on: [21, tossed - 1], still: 1 },
        { part: 'eyesAfterThrow', on: [tossed, 31], still: 0 },
      ],
    },
    rightForearm: {
      at: {
        0: forearm.hanging,
        5: { y: 69.6 },
        12: {},
        16: { x: 66, y: 71.2, kx: 34.9, ky: -145.1 },
        21: forearm.onKeys,
        [tossed - 1]: forearm.offKeys,
        31: forearm.hanging,
      },
    },
    rightHand: {
      still: { 0: 0, 21: 9, [tossed]: 0 },
      at: {
        0: hand.hanging,
        5: { y: 110.9 },
        12: {},
        16: { x: 34.7, y: 96.8, r: 25.8 },
        20: { x: 26.6, y: 86, r: 47.2 },
        21: hand.onKeys,
        [tossed - 1]: hand.offKeys,
        [tossed]: [32, 92, 1, 1, 40, 0, 0, 6.3, -14.2],
        31: hand.hanging,
      },
    },
    leftForearm: {
      at: {
        0: forearm.atEar,
        5: { y: 80.5 },
        11: { x: -70.4, y: 83.8, kx: 215, ky: 35 },
        12: [-73, 77.2, 1, 1, -95.9, 0, 0, -0.1, -26.7],
        16: { x: -73.6, y: 76.1, r: -80.7 },
        20: { x: -72.7, y: 74.9, r: -65.2 },
        21: { x: -72, y: 74.4, r: -61.2 },
        [tossed - 1]: { r: -70 },
        31: rest.leftForearm.at,
      },
    },
    palm: {
      part: 'c_fingercopy4',
      still: 0,
      on: [12, 31],
      at: {
        0: [-30.4, 62.3, 1, 1, 0, -90.5, 89.5, 6.2, -14.3],
        12: {},
        21: { x: -29.1, y: 88.5, kx: -55.8, ky: 124.2 },
        [tossed - 1]: { x: -27, y: 82 },
        31: rest.leftHand.at,
      },
    },
    phone: {
      part: 'mobilecopy2_1',
      on: [12, tossed - 1],
      at: { 0: phone.atTummy, 12: phone.lifted, 21: 'rest', [tossed - 1]: { ...phone.tipped, y: 74 } },
    },
    handset: { part: 'mobilecopy_1', on: [0, 11], at: { 0: handset.atEar, 5: { y: 2 }, 11: handset.atMouth } },
    leftHand: {
      part: 'c_fingercopy4',
      still: 4,
      on: [0, 11],
      at: { 0: hand.atEar, 5: { y: 33.6 }, 11: { x: -40.5, y: 54.4, r: 188.4 } },
    },
  },
  beats: [
    [0, body.listening],
    [5, body.upright],
    [12, body.onKeys],
    [21, body.onKeys],
    [tossed - 1, body.offKeys],
    [31, {}],
  ],
  scripts: {
    [tossed]: ({ game }) => toss(game),
    31: ({ self, game }) => {
      self.stop();
      game.startSound('laughSND', true);
      game.isHappy = true;
      game.currentBaby?.gotoAndStop('happy');
    },
  },
});

/** The phone flies from her hands to its place in the room. */
function toss(game: Game): void {
  const phone = game.currentStep?.part('phone');
  if (!phone) return;
  phone.gotoAndStop(0);
  phone.mouseEnabled = false;
  drops(game, 'phone', { from: { x: 404, y: 190 }, over: 156, up: 200, down: 200 });
}
