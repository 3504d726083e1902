/** The water bottle. A tap on it pours a glass. */
import { show } from '../../../craft/scene';
import { type Course, clip, type Layer, once } from '../../../craft/symbol';
import { tapRoom } from '../pickable';

/** The surface of the water: level, then sloping in the tipped bottle; it sloshes as the bottle comes upright. */
const surface = {
  0: { x: 0, y: -6.6 },
  10: { x: -1.9, y: 5.1, sx: 2.3, sy: 0.8, r: -68.5 },
  24: { x: 0.2, y: 7, r: -74.1 },
  28: { ease: 'inOut' },
  36: { x: 0, y: 12, sx: 1, sy: 1, r: 7, ease: 'inOut' },
  41: { r: -4, ease: 'inOut' },
  47: { r: 0 },
} satisfies Course;

/** The bottle with its water, as it is tipped and set up again. */
export const Symbol50 = clip({
  frames: 48,
  bounds: [-13, -21, 26, 53.7],
  layers: [
    { mask: 'below', shape: { path: 'M-90 0H90V150H-90Z' }, at: surface },
    { mask: 'walls', shape: { path: 'M-5-20H5V-14C6-11 12-9 12-3V29Q12 32 8 32H-8Q-12 32-12 29V-3C-12-9-6-11-5-14Z' } },
    { part: '_416', at: [-12, -6.8, 0.274, 0.274], inside: 'below' },
    { shape: { path: 'M-5-20H5V-14L10-6.8H-10L-5-14Z', fill: '#A9DFF8', alpha: 0.78 }, inside: 'below' },
    { part: 'Symbol52', at: { ...surface, 0: { ...surface[0], rx: 11.9, ry: 3.4 } }, inside: 'walls' },
    { part: '_414', at: [-13, -21, 0.274, 0.274] },
  ],
});

/** The stream is never quite still. */
export const water2 = clip({
  frames: 4,
  bounds: [-1.8, -28.1, 3.6, 56.3],
  layers: [{ part: 'WaterFlow', at: { 0: [0, 0], 3: { sx: 0.9 } } }],
});

const bottleShadow = [1.6, 29.5, 1.25, 1.4] as const;
const cap = [-9.4, -26.6] as const;
/** The glass on the table, seen from the bottle. */
const glassShadow: Layer = { part: '_402', at: [35.8, 22.3, 0.083, 0.064, 0, 0, 0, 183.5, 68.5] };
const fullGlass: Layer = { part: 'Symbol53_1', at: [22, -7] };

/** The stream starts, it ends, and the glass stands there full. */
const [starts, ends, full] = [10, 27, 51];

/** The cap comes off, the bottle tips over the glass, and everything goes back. */
export const wateranimaton = clip({
  frames: 52,
  bounds: [-14.5, -26.6, 60.7, 61.5],
  layers: [
    { part: 'BottleShadow', at: { 0: bottleShadow, 10: { alpha: 0 }, 30: {}, 39: { alpha: 1 } } },
    {
      part: '_402',
      at: {
        0: [-26, 27, 0.06, 0.05, 0, 0, 0, 183.5, 68.5],
        4: { alpha: 0 },
        8: { alpha: 1 },
        39: {},
        42: { alpha: 0 },
      },
      on: [4, 42],
    },
    {
      part: 'Symbol49',
      at: {
        0: { x: cap[0], y: cap[1], ease: 'out' },
        4: { x: -26, y: -28, r: -30, ease: 'in' },
        8: { x: -35, y: 18, r: 0 },
        39: { ease: 'out' },
        44: { x: -22, y: -34, r: -15, ease: 'in' },
        48: 'rest',
      },
    },
    { part: '_372', at: [22, -7, 0.156, 0.156], on: [0, full - 1] },
    { mask: 'filled', shape: { path: 'M0 0H60V40H0Z' }, at: { 10: [0, 21], 24: { y: 0 } } },
    { part: '_373', at: [22.6, 0.6, 0.152, 0.152], inside: 'filled', on: [starts, full - 1] },
    {
      part: 'Symbol52',
      at: { 10: [34.2, 20, 0.75, 0.75, 0, 0, 0, 11.9, 3.4], 24: { y: 1, sx: 1, sy: 1 } },
      on: [starts, full - 1],
    },
    {
      part: 'water2',
      at: { 10: [32.6, -10, 1, 0.57, 0, 0, 0, 0, -28.1], 24: { sy: 0.24, sx: 0.8 }, 27: { y: 0, sx: 0.3, sy: 0.05 } },
      on: [starts, ends],
    },
    { part: '_371', at: [22, -2.4, 0.156, 0.156], on: [0, full - 1] },
    {
      part: 'Symbol50',
      play: once(0),
      at: {
        0: { ease: 'inOut' },
        10: { x: 11.4, y: -8.7, r: 68.5, ease: 'out' },
        24: { x: 11.5, y: -10.7, r: 77.5 },
        27: { ease: 'inOut' },
        36: 'rest',
      },
    },
  ],
  scripts: {
    [starts]: ({ game }) => game.startSound('juiceDropSND'),
    [ends]: ({ game }) => game.endSound('juiceDropSND'),
    [full]: ({ self, game }) => {
      self.stop();
      show(game, 'glass');
      game.currentStep?.part('glass').gotoAndStop(2);
      game.showHintH('h_glass');
      game.currentStep?.part('water').gotoAndStop(3);
    },
  },
});

/** The bottle after that, and with the glass beside it. */
const afterwards: readonly Layer[] = [
  { part: 'BottleShadow', at: bottleShadow },
  { part: 'Symbol50', still: 47 },
  { part: 'Symbol49', at: cap },
];
export const wateranimatoncopy2 = clip({ bounds: [-14.5, -26.6, 32.1, 61.5], layers: afterwards });
export const wateranimatoncopy = clip({
  bounds: [-14.5, -26.6, 65.6, 61.5],
  layers: [glassShadow, fullGlass, ...afterwards],
});

/** Full; pouring; the two ways in which it stands there afterwards. */
export const waterbotle = clip({
  frames: 4,
  bounds: [-26, -31, 52, 66],
  stops: true,
  whole: true,
  layers: [
    tapRoom('M-26-31H26V35H-26Z'),
    { part: 'BottleShadow', at: bottleShadow, on: 0 },
    { part: 'Symbol50', still: 0, on: 0 },
    { part: 'Symbol49', at: cap, on: 0 },
    { ...glassShadow, on: 1 },
    { part: 'wateranimaton', on: 1 },
    { part: 'wateranimatoncopy', on: 2 },
    { part: 'wateranimatoncopy2', on: 3 },
  ],
});
