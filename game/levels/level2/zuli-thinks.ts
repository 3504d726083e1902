/**
 * What Zuli thinks of while Bimsy visits. Her bubble mirrors it at first, so whatever has a right way round lies mirrored
 * here. At the radio it shows things as they are; on the sofa it hangs upside down, and so do its pictures.
 */
import { fallSilent } from '../../craft/own-sound';
import { clip } from '../../craft/symbol';
import { cloud, inCloud, lettering, thoughtBubble, thoughts } from '../../craft/thoughts';

export const hintanimationthinkingzuliste02 = thoughtBubble(
  'hint01thinkingzulis02',
  'actHintH',
  0.233,
  [-45.7, -36, 47.9, 38.7],
);

export const hint01thinkingzulis02 = thoughts({
  frames: 14,
  labels: {
    ...{ blank: 0, h_chips: 1, h_door: 2, h_friend: 3, h_drawer: 4, h_zuli: 5, h_zuli1: 6 },
    ...{ h_think: 9, h_blanket: 10, ok: 12, eatdiag: 13 },
  },
  layers: [
    ...cloud([
      [3, 3],
      [5, 6],
      [9, 10],
    ]),
    { part: '_286', at: [0, -13, 0.52, 0.52, 0, 0, 180, 73, 88.5], on: 1 },
    { part: 'Symbol41', at: [7, -16, 0.807, 0.319, 0, 0, 180, 27, 148.2], on: 2 },
    inCloud({ part: 'friendnormallfcopy', at: [0, 11, 0.58, 0.58], on: 3 }),
    { part: 'drawerWithToys', at: [0, -11, 1, 1, 0, 0, 180], on: 4 },
    inCloud({ part: 'bodyBaby34removingtoy', still: 17, at: [24, -32, 0.24, 0.24], on: 5 }),
    inCloud({ part: 'bothOnSofa', at: [0, -14, 0.58, 0.58, 0, 0, 0, 384, 105], on: 6 }),
    inCloud({ part: 'zuliFlies', at: [0, -15, 0.25, -0.25, 0, 0, 0, 0, 32], on: 9 }),
    inCloud({ part: 'cribWithBlanket', at: [0, -14, 0.46, 0.46, 180, 0, 0, 22, -6], on: 10 }),
    // Nobody asks for these at present.
    { part: 'Symbol113', at: [0, -14, 1.3, 1.3, 0, 0, 180], on: 7 },
    { part: 'sofa01', at: [0, -14, 0.6, 0.6, 0, 0, 0, 113.4, 55.3], on: 8 },
    lettering("Let's play", 11),
    lettering('Yes, ok', 12),
    lettering("Let's eat\nsome more", 13),
  ],
});

/** The table in the room, its drawer open as she wants it. */
export const drawerWithToys = clip({
  bounds: [-60.3, -59.6, 106.7, 115.6],
  layers: [
    { part: 'table', still: 1, at: [0, 4, 0.6, 0.6] },
    { name: 'radio', part: 'system01Hint', at: [-20, -38, 0.5, 0.5] },
    { part: '_206', at: [6, -33, 0.1, 0.1, 10] },
  ],
});

/** The radio, silent and playing. */
export const system01Hint = clip({
  frames: 2,
  bounds: [-37.1, -43.2, 74.2, 86.4],
  stops: 0,
  layers: [
    { part: '_207', at: [-37.1, -43.2, 0.584, 0.584], on: 0 },
    { part: 'Symbol80_1', on: 1 },
  ],
  scripts: { 0: fallSilent('radioSND') },
});
