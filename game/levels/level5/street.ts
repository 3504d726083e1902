/** What is seen through the kitchen window: Mom drives past. */
import { clip } from '../../craft/symbol';

/** From the right of the window to the left, nearer and nearer. */
export const car2animaton = clip({
  frames: 50,
  bounds: [-152.7, -22.9, 81.5, 45.8],
  stops: [0, 49],
  layers: [{ part: 'car2', at: { 0: [-112, 0, 0.231, 0.231], 49: [-455, 47.8, 0.54, 0.54] } }],
  scripts: { 49: ({ game }) => game.endSound('carSND') },
});

/** The street, and the street with another car on it. */
export const Symbol5copy = clip({
  frames: 2,
  bounds: [6.1, -10.1, 215.3, 343.2],
  stops: 0,
  layers: [
    { part: 'Symbol26', at: { 0: [79.4, 171.2, 1, 1.014], 1: [79.4, 168.8] }, jumps: true },
    { part: 'Symbol77', at: [268, 164], on: 1 },
  ],
});
export const Symbol77 = clip({
  frames: 21,
  bounds: [-63.6, -35.8, 127.3, 71.6],
  stops: 20,
  layers: [{ part: 'car2', at: { 0: [0, 0, 0.361, 0.361], 19: [-444.8, 9.6, 0.57, 0.57] }, on: [0, 19] }],
});
