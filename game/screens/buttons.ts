/** The round red buttons of all screens. */
import { centred, clip, type GameSymbol } from '../craft/symbol';
import { unseen } from '../rigs/props/hit-area';

/** A disc of this scale with an icon on it. */
const round = (scale: number, icon: string, x: number, y: number, iconScale: number): GameSymbol => {
  const disc = centred('_470', scale);
  return { ...disc, whole: true, layers: [...disc.layers, { part: icon, at: [x, y, iconScale, iconScale] }] };
};

// Title
export const Symbol53 = round(0.731, '_471', -22.1, -32, 0.731); // play
export const Symbol118 = round(0.386, '_472', -16.9, -17.5, 0.339); // settings
export const Symbol119 = round(0.386, '_473', -14.6, -17.2, 0.429); // how to play
export const Symbol120 = round(0.387, '_474', -10, -19.1, 0.423); // credits

/** Sound on and off; the sound setting decides which one shows. */
export const Symbol124 = round(0.454, '_475', -22.5, -21.2, 0.409);
export const Symbol125 = round(0.454, '_476', -24.1, -21.5, 0.412);
export const Sound = clip({
  bounds: [-37.1, -35.9, 78.5, 77.9],
  whole: true,
  layers: [
    { name: 's2', part: 'Symbol125', at: [2.1, 3.1, 0.85, 0.85] },
    { name: 's1', part: 'Symbol124', at: [2.1, 3.1, 0.85, 0.85] },
  ],
});

// Back where a screen mirrors it, on where it doesn't; and the cross that shuts the how-to-play screen.
export const Symbol29copy = round(0.409, '_477', -18, -19.2, 0.282);
export const BtnBack = round(0.368, '_480', -15.4, -13.3, 0.24);

// Level-complete panel
export const Home = round(0.5, '_479', -25.3, -27.3, 0.356);
export const Reply = { ...centred('btrtwrwr', 0.593), whole: true };
export const Next = round(0.5, '_477', -22, -23.4, 0.345);

// Win screen
export const BtnPlayAgain = { ...centred('hdsfh', 0.397), whole: true };

/** The place on the credits that takes taps. */
export const rubhitcopy = clip({
  bounds: [-69, -130, 138, 260],
  whole: true,
  layers: [unseen('M-68.9-129.9H69V130H-68.9Z')],
});
