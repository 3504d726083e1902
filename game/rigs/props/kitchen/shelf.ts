/** The shelf in the wall cupboard, with flour and cookies on it. Zuli's spoon brings both down. */
import { placed } from '../../../../stage';
import { clip, type Placement } from '../../../craft/symbol';

const board = { part: '_388', at: [-40.4, 20.7, 0.316, 0.316] } as const;
const cookies: Placement = [12.3, -0.7, 0.949, 0.949];
const flour: Placement = [-12.8, 0.3, 0.949, 0.949];

export const Symbol110 = clip({
  frames: 2,
  bounds: [-40.4, -26.2, 80, 53.2],
  stops: true,
  whole: true,
  layers: [
    { ...board, on: 0 },
    { part: 'cookiebox', at: cookies, on: 0 },
    { part: 'flourbox', at: flour, on: 0 },
    { part: 'falldown', on: 1 },
  ],
});

/** Zuli's spoon flies out of the flour and back onto its hook: on which frames, and from where to where. */
const [flung, hooked] = [6, 17];
const flight = Object.fromEntries(
  Array.from({ length: hooked - flung + 1 }, (_, i): [number, Placement] => {
    const way = i / (hooked - flung);
    const [x, y] = [-42 - 181.4 * way, 103 - 18.6 * way - 260 * way * (1 - way)];
    return [flung + i, [x, y, 0.413, 0.413, 178 + 182 * way, -3.6, 176.4, 47.2, 139.2]];
  }),
);

/** Both boxes tip over; the flour reaches the children before the boxes follow it behind the table. */
export const falldown = clip({
  frames: 27,
  bounds: [-40.4, -26.2, 80, 53.2],
  stops: 26,
  layers: [
    // Until the cupboard shuts
    { ...board, on: [0, 25] },
    {
      part: 'cookiebox',
      at: {
        0: { ...placed(cookies), ease: 'out' },
        6: { x: -4, y: 13, r: -91.7 },
        11: { ease: 'in' },
        18: { x: -6, y: 300, r: -269.6 },
      },
    },
    {
      part: 'flourbox',
      at: {
        0: { ...placed(flour), ease: 'out' },
        3: { x: -34, y: 4, r: -69.2 },
        6: { x: -42, y: 12, r: -92.3 },
        11: { ease: 'in' },
        18: { x: -50, y: 300, r: -197.3 },
      },
    },
    {
      part: 'Symbol59',
      at: {
        3: [-52, 6, 0.5, 0.05, 0, 0, 0, -3, -214.7],
        6: { x: -40, sx: 1.3, sy: 0.42 },
        11: { sx: 1.6, sy: 0.66, ease: 'in' },
        16: { y: 240, sx: 2, sy: 0.1 },
      },
      on: [3, 15],
    },
    {
      part: 'Symbol61',
      at: {
        3: [-50, 20, 0.3, 0.25],
        6: { x: -31, y: 118, sx: 1.3, sy: 0.85, ease: 'out' },
        11: { y: 140, sx: 1.5, sy: 0.95, ease: 'in' },
        22: { y: 215, sx: 1.9, sy: 1, alpha: 0 },
      },
      on: [3, 22],
    },
    { part: 'spoon11', at: flight, on: [flung, hooked] },
  ],
  scripts: {
    3: ({ game }) => game.startSound('flourSND'),
    [flung]: ({ game }) => {
      game.currentBaby?.gotoAndStop('flooranim');
      game.currentGirl?.gotoAndStop('flooranim');
    },
    [hooked + 1]: ({ game }) => game.currentStep?.part('spoon').gotoAndStop(0),
    23: ({ game }) => {
      game.endSound('flourSND');
      game.currentStep?.part('swingingDoor').gotoAndStop(2);
    },
    26: ({ game }) => game.showHintH('h_cloth'),
  },
});
