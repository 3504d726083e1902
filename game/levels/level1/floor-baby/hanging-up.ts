/** Zuli hangs up, and the nursery's story ends happily. */
import { drops } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import type { Game } from '../../../game';
import { reach } from '../../../rigs/baby/front/joints';
import { bothEyes } from '../../../rigs/baby/looks';
import { calls, lifted, listens, nods, offKeys, onKeys, order } from './phone';

/** She has turned the phone to look at its keys, and then it leaves her hands. */
const [turned, tossed] = [12, 25];

export const eyesAsSheHangsUp = bothEyes(32, [
  [0, 'Eyefrontblinkcopy4', { 0: 'free', 5: { still: 0 }, 12: once(9) }],
  [21, 'Eyefrontblinkpapercopy7', { still: 1 }],
  [tossed, 'eyesAfterThrow', { still: 0 }],
]);

/** She takes the handset down, presses a key and tosses the phone back on its table. */
export const bodyBabyputthemobile = calls({
  bounds: [-147.6, -191.4, 258.8, 441.5],
  order,
  change: {
    eyes: { part: 'eyesAsSheHangsUp', synched: 0 },
    grip: { on: [0, turned - 1] },
    handset: { on: [0, turned - 1] },
    leftHand: { on: [turned, 31] },
    phone: { on: [turned, tossed - 1] },
    finger: { on: [21, tossed - 1] },
    rightHand: {
      on: [
        [0, 20],
        [tossed, 31],
      ],
    },
  },
  beats: [
    [0, listens],
    [5, nods],
    [turned, lifted],
    [21, onKeys, 'in'],
    [tossed - 1, { ...offKeys, ...reach('left', [-27, 80]) }],
    [31, { leftHand: -20 }],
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
