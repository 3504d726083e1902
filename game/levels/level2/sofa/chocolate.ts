/** Bimsy is sorry and gives Zuli her chocolate. All is well again. */
import { outside } from '../../../craft/reach';
import { show } from '../../../craft/scene';
import { clip, type Key } from '../../../craft/symbol';
import { standing } from '../../../rigs/baby/front/rest';
import { bimsyMoves, handsBefore, left, pocket, zuliMoves, zuliReaches } from './on-floor';
import { inPocket, sobbing, sobs } from './prank';
import { onFloor, sideBySide } from './together';

/** She holds it out to Zuli. */
const heldOut = (lift = 0) => ({ head: { r: -2, y: 1 - lift }, ...left([-66, -3 - lift], -6) });

export const bodyBabyofferchocolate = sideBySide({
  bounds: [-153.1, 66.8, 539.5, 459.5],
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { ...sobs, leftHand: { still: 3 }, rightHand: { still: 3 } },
    beats: [
      [0, sobbing(0)],
      [6, sobbing(1)],
      [12, sobbing(0)],
      [18, sobbing(0.8)],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    order: [...handsBefore, 'pocket'],
    change: {
      eyes: { part: 'bimsyeyetensecopy' },
      lips: { still: 2 },
      leftHand: { still: { 0: 2, 6: 4 } },
      pocket: { ...pocket, on: [0, 7] },
    },
    beats: [
      [0, inPocket, 'in'],
      [7, { head: { r: -3, y: 2 }, ...left([-30, 18], 34) }],
      [18, heldOut()],
    ],
  }),
  scripts: {
    18: ({ self, game }) => {
      self.stop();
      game.startSound('sorrySND');
      game.showTalkHint('sorrydiag', { x: 480, y: 140, scaleX: 1 });
      game.currentBaby?.gotoAndStop('givechocolate');
    },
  },
});

/** Her mouth as she sobs, sees it, takes a bite, and says that it's ok. */
export const mouthAtTheChocolate = clip({
  frames: 73,
  bounds: [-28.9, -15.9, 60.2, 25.2],
  layers: [
    { part: 'Babymouth01', still: 0, at: [0, 0, 1.3, 1.3], on: [0, 23] },
    { part: 'Babymouth01', still: { 24: 1, 39: 7, 46: 1, 51: 3, 57: 1, 68: 3, 72: 1 }, on: [24, 72] },
  ],
});

/** Zuli's hand where the chocolate is. */
const taking = { head: { r: 3 }, ...zuliReaches('right', [92, 60], 0) };
/** Yummy! */
const bites = (up: number) => ({ head: { r: 7, y: 9 - up }, ...zuliReaches('right', [27, 42 - up], 16, 150) });

/** From her mouth her arm goes on round, down before her. Back the way it came, the chocolate would pass her eye. */
const letsGo = outside(zuliReaches('right', [-8, 84], -12, 60));

/** She has had enough and tosses the rest to the floor, where it then lies in the room. */
const tosses = 62;
const flight = 72 - tosses;
const tossed = Object.fromEntries(
  Array.from({ length: flight + 1 }, (_, i): [number, Key] => {
    const t = i / flight;
    const turn = 19 * t;
    const at = { x: -33 - 83 * t, y: 349 - 56 * t + 145 * t * t };
    return [tosses + i, { ...at, sx: 0.9 - 0.18 * t, sy: 0.84 - 0.17 * t, kx: 112.1 + turn, ky: -56 + turn }];
  }),
);

export const bodyBabygivechocolate = sideBySide({
  bounds: [-161.6, 55.7, 554.1, 470.5],
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: {
      eyes: { part: 'eyesOnTheChocolate' },
      mouth: { part: 'mouthAtTheChocolate', still: undefined, synched: 0 },
      leftHand: { still: { 0: 3, 24: 0 } },
      rightHand: { still: { 0: 3, 24: 0, 33: 15, [tosses]: 0 } },
    },
    beats: [
      [0, sobbing(0.8)],
      [7, sobbing(0)],
      [13, sobbing(0.7)],
      [20, sobbing(0)],
      [33, taking],
      // Below her eye
      [39, { head: 5, ...zuliReaches('right', [56, 42], 12, 120) }],
      [44, bites(0)],
      [46, bites(1), 'linear'],
      [tosses - 1, { head: { r: -3, y: 1 }, ...letsGo }],
      // It hangs down again, and has gone round once.
      [72, { rightForearm: -360 }],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    order: handsBefore,
    change: {
      eyes: { part: 'bimsyIsForgiven' },
      lips: { still: { 0: 2, 4: 4, 9: 2, 13: 4, 18: 2, 37: 0, 42: 1 } },
      leftHand: { still: { 0: 4, 33: 0 } },
    },
    beats: [
      [0, heldOut()],
      [9, heldOut(2)],
      [24, heldOut()],
      [33, heldOut(1)],
      [38, heldOut()],
      [54, {}],
      [72, {}],
    ],
  }),
  front: [{ part: 'chocolat1q', on: [tosses, 72], at: tossed }],
  scripts: {
    24: ({ game }) => game.endSound('sobbingSND'),
    38: ({ game }) => {
      game.endSound('sorrySND');
      game.showTalkHint('itsok', { x: 250, y: 146, scaleX: -1 });
    },
    42: ({ game }) => game.startSound('okSND'),
    71: ({ game }) => game.hideTalkHint(),
    72: ({ self, game }) => {
      self.stop();
      game.endSound('okSND');
      show(game, 'candy');
      game.showTalkHint('fooddiag');
      game.startSound('talkSND', true);
      game.currentBaby?.gotoAndStop('talk');
    },
  },
});
