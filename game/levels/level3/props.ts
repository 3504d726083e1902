/** What only this meal has on its table and along its walls, and what the player carries of it. */
import { passes } from '../../craft/passes';
import { pose } from '../../craft/rig';
import { clip, type Layer } from '../../craft/symbol';
import { standing } from '../../rigs/baby/quarter/rest';
import { stained } from '../../rigs/baby/quarter/stained';
import { pickable, tapRoom } from '../../rigs/props/pickable';

/** Zuli's burger, whole and bitten. */
export const burgercopy2 = pickable(
  [-27.4, -19.8, 54.9, 39.7],
  [{ part: 'Symbol142', on: 0 }, { part: 'Symbol141', on: 1 }, tapRoom('M-27.4-19.8H27.5V19.9H-27.4Z')],
);

/** The spoon on its hook. */
export const Symbol143 = pickable(
  [-31.9, -67.7, 63.9, 135.5],
  [
    { part: 'spoon11', at: [0, 0, 0.358, 0.358, 0, -3.6, 176.4, 47.2, 139.2], on: 0 },
    { part: '_396', at: [-14.6, -47.3, 0.14, 0.14] },
    tapRoom('M-31.9-67.7H32V67.8H-31.9Z'),
  ],
);

/** The alarm clock: at three, ringing, and a while later. */
const hand = (sx: number, sy: number, turn: number, on: number | undefined): Layer => ({
  part: '_426',
  at: [0, -3.2, sx, sy, turn, 0, 0, 2, 66],
  on,
});
export const watchcopy = clip({
  frames: 3,
  bounds: [-26.5, -29.8, 52.9, 59.6],
  stops: true,
  whole: true,
  layers: [
    ...[0, 2].flatMap((on): Layer[] => [
      { part: '_425', at: [-26.5, -29.8, 0.509, 0.509], on },
      hand(0.259, 0.259, 0, on),
      hand(0.42, 0.175, on ? 119.5 : 90, on),
      { part: '_427', at: [-2.2, -5.4, 0.198, 0.198], on },
    ]),
    { part: 'Symbol63', on: 1 },
  ],
});

/** It shakes five times. Then both children look at it. */
export const Symbol63 = clip({
  frames: 13,
  bounds: [-26.3, -29.5, 52.5, 59],
  layers: [{ part: 'Symbol24', at: { 0: [0, 0], 3: { r: 5.5 }, 6: { r: 0 }, 9: { r: -6.7 }, 12: { r: 0 } } }],
  scripts: passes('ringCount', 5, 12, ({ game }) => {
    game.endSound('clockSND');
    game.currentGirl?.gotoAndStop('lookzuli');
    game.currentBaby?.gotoAndStop('lookclock');
    game.currentStep?.part('alarm').gotoAndStop(2);
  }),
});

/** Carried: the glass, empty and full, and Zuli in her stained dress. */
export const Symbol98copy = clip({
  frames: 2,
  bounds: [-18.9, -24.6, 37.8, 49.1],
  stops: true,
  whole: true,
  layers: [
    { part: '_372', at: [-18.9, -24.6, 0.244, 0.244] },
    { part: '_373', at: [-18, -12.7, 0.238, 0.238], on: 1 },
    { part: 'Symbol52', at: [-18.5, -17.4, 1.565, 1.565], on: 1 },
    { part: '_371', at: [-18.9, -17.5, 0.244, 0.244] },
  ],
});
export const bodyhintcopy = pose(stained, { bounds: standing, whole: true });
