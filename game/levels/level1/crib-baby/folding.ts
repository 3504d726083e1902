/** Zuli folds a sheet of paper to a plane and throws it: what both planes have in common. */
import { skeleton } from '../../../craft/bones';
import type { Variation } from '../../../craft/rig';
import { type Course, clip, type GameSymbol, once, type Scripts } from '../../../craft/symbol';
import { atSides } from '../../../rigs/baby/front/joints';
import { bones, seated, slipped, withSpecs } from './sitting';

/** The sheet while its flap comes down and the crease appears. */
export const Symbol25copy2 = clip({
  frames: 7,
  bounds: [-1, -0.2, 54.2, 71.2],
  layers: [
    { part: '_155', at: [-1, -0.2, 0.488, 0.488] },
    { part: 'Symbol35', at: { 0: { x: 27.5, y: 35.1, rx: 7.2, ry: 35.1, alpha: 0 }, 6: { alpha: 1 } } },
    { part: 'Symbol34', at: { 0: { x: 30.9, y: 43.1, rx: 17.4, ry: 24.4, alpha: 1 }, 6: { alpha: 0 } } },
  ],
});

/** The plane leaves her hand on this frame. */
const thrown = 51;
const last = 79;

/** The hands take the upper corners down, press the crease, turn the paper and lift it. One of them throws it. */
const leftHand: Course = {
  0: { x: -37.8, y: 114.4 },
  9: { x: -37.8, y: 113.6, ease: 'inOut' },
  12: { x: -30, y: 92, ease: 'inOut' },
  15: { x: -20, y: 108 },
  20: { x: -12.2, y: 107.3, ease: 'inOut' },
  26: { x: -33, y: 113 },
  35: { x: -32, y: 112, ease: 'inOut' },
  40: { x: -19, y: 81.9 },
  43: { x: -64, y: 56 },
  45: { x: -80, y: 30, ease: 'out' },
  48: { x: -88.6, y: 13 },
  49: { x: -64.16, y: 26.58 },
  50: { x: -35.96, y: 42.24 },
  [thrown]: { x: -4, y: 60, ease: 'out' },
  55: { x: -4, y: 84, ease: 'inOut' },
  64: atSides.left,
};
const rightHand: Course = {
  0: { x: 33.7, y: 114.1 },
  9: { x: 33.7, y: 113.4, ease: 'inOut' },
  12: { x: 26, y: 90, ease: 'inOut' },
  15: { x: 22, y: 106 },
  20: { x: 28, y: 112, ease: 'inOut' },
  23: { x: 14, y: 92 },
  26: { x: 20, y: 118 },
  35: { x: 32, y: 99.8, ease: 'inOut' },
  40: { x: 38, y: 104, ease: 'inOut' },
  48: atSides.right,
};

const concentrating = { body: { y: -1 }, head: { r: 2.7, y: 7 } };
const drawnBack = { body: { y: -1 }, head: { r: 6.9, y: 3 } };
const following = { body: { y: -1 }, head: { r: -8, y: 4 } };

/** Her eyes follow the paper, and the plane until it lands; where they look changes while they are shut. */
const eyes = [
  { play: once(1), on: [0, 8] },
  { part: 'Eyefrontblinkpaper', play: { 9: { synched: 9 }, 15: { still: 0 }, 35: once(5) }, on: [9, 39] },
  { part: 'Eyefrontblinkpapercopy', play: { synched: 9 }, on: [40, 47] },
  { part: 'Eyefrontblinkpaper1', play: { 48: { synched: 0 }, 64: { synched: 36 } }, on: [48, 70] },
  { part: 'Eyefrontblinkback', play: { synched: 12 }, on: [71, last] },
] as const;

/** She holds the plane by its keel, and turns it until it points across the room. */
const held = { part: 'Symbol30', at: [-44.6, 138, 1.33, 1, 0, 0, 0, 18.5, 60.7] } as const;
const folds = skeleton(
  { ...slipped({ sheet: { part: 'Symbol25', at: [0, 0] } }, 'rightHand', withSpecs), held },
  { ...bones, held: { joint: [-44.6, 138], parts: ['held'], on: 'leftHand', level: true } },
);

const sheet = {
  turns: [
    { on: [0, 14] },
    { part: 'Symbol25copy', on: [15, 19] },
    { part: 'Symbol25copy2', play: { synched: 0 }, on: [20, 25] },
    { part: 'Symbol30', on: [26, 35] },
  ],
  at: {
    0: [-1.9, 122.4, 1.006, 1.065, 0, -0.1, -1, 26.8, 35.3],
    9: { y: 121.6 },
    15: { x: -1.9, y: 122.5, sx: 0.821, kx: 0, ky: 0 },
    20: { x: 2.4, y: 120.7, kx: 15.6, ky: 14.7 },
    26: { x: -2, y: 122.1, sx: 1.33, sy: 1, kx: 0, ky: 0, rx: 27.1, ry: 38 },
    35: [-11.6, 124.4, 1.33, 1, -27, 0, 0, 18.5, 60.7],
  },
} satisfies Variation;

/** The flight is told from the moment when she lets go. From the frame on which the plane turns back it is far off. */
export function foldsAndThrows(flight: Course, turnsBack: number, scripts: Scripts): GameSymbol {
  const flying = {
    part: 'Symbol30copy',
    at: { [thrown]: [18.3, 45.2, 1.33, 1, 122, 0, 0, 18.5, 60.7], ...flight },
  } as const;
  const others = Object.keys(withSpecs).filter((name) => name !== 'leftHand' && name !== 'rightHand');
  return folds({
    bounds: seated,
    order: ['flyingBack', ...others, 'sheet', 'rightHand', 'held', 'leftHand', 'flying'],
    wrists: { left: leftHand, right: rightHand },
    change: {
      sheet,
      held: {
        turns: [
          { part: 'Symbol30', on: [36, 40] },
          { part: 'Symbol30copy', on: [41, thrown] },
        ],
      },
      mouth: { still: { 0: 1, 9: 7 } },
      eyes: { turns: eyes },
      flying: { ...flying, on: [thrown + 1, turnsBack - 1] },
      flyingBack: { ...flying, on: [turnsBack, last] },
    },
    beats: [
      [0, {}],
      [9, concentrating],
      [20, {}],
      [26, concentrating],
      [35, { ...concentrating, held: -27 }],
      [40, { ...concentrating, held: 46 }],
      [48, { ...drawnBack, held: 125 }],
      [54, { ...following, held: 119 }],
      [64, following],
      [71, {}],
      [last, {}],
    ],
    scripts,
  });
}
