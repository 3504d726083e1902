/** Zuli drinks a glass of water, until Bimsy frightens her: she spits, and the glass flies to the floor. */
import { matrixOf } from '../../../../stage';
import { skeleton } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { inside } from '../../../craft/reach';
import { show } from '../../../craft/scene';
import { clip, type Layer, once } from '../../../craft/symbol';
import { ahead, down, eachEye } from '../../../rigs/baby/looks';
import { behindHands, bones, raisedForearm, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';
import { stained } from '../../../rigs/baby/quarter/stained';

/** She drinks half of it. Its surface stays level as she lifts the glass to her mouth. */
export const Symbol55copy = clip({
  frames: 45,
  bounds: [-6.7, -5.3, 66.3, 80.7],
  stops: 44,
  layers: [
    {
      mask: 'below',
      shape: { path: 'M-80 0H80V100H-80Z' },
      at: { 0: [29, 20], 6: { r: -4 }, 13: { r: -42 }, 44: { y: 34 } },
    },
    { part: 'Symbol78', at: [26.8, 39, 0.87, 1.04, -5.5], inside: 'below' },
    { part: '_375', at: [-6.7, 0.4, 0.364, 0.364, -5.5] },
  ],
});

/** The middle of its rim, which is at her mouth. */
const rim = [23.4, 5.5] as const;
const mouth = [-32, -20] as const;
const size = 0.84;
const withGlass = {
  ...stained,
  leftForearm: raisedForearm,
  leftHand: { ...stained.leftHand, still: 2, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, -1.5, -2] },
  rightHand: { ...stained.rightHand, still: 2, at: [43.5, 114.3, 1.2, 1.2, 0, 0, 180, -5, -8.5] },
  glass: { part: 'Symbol55copy', at: [...mouth, size, size, 0, 0, 0, ...rim] },
  flyingGlass: { part: 'halfFullGlass', at: [-2, 14, size, size, 45, 0, 0, 26.5, 35.1] },
  spray: { part: 'Symbol57', at: [-30, -8] },
} as const;
const drinks = skeleton(withGlass, {
  ...bones,
  // Her eyes grow wide by themselves.
  head: { ...bones.head, parts: ['face', 'hair'] },
  leftEye: { joint: [-55, -50], parts: ['leftEye'], on: 'head' },
  rightEye: { joint: [20, -50], parts: ['rightEye'], on: 'head' },
  glass: { joint: mouth, parts: ['glass'], on: 'body' },
});
const order = [...behindHands, 'leftForearm', 'glass', 'leftHand', 'rightForearm', 'rightHand'];

/** Her near hand. */
const near = (x: number, y: number, turn: number, lift = 20) => inside(reach('right', [x, y], lift, turn));

/** The glass away from her mouth by so much, tilted towards it, and both hands on the glass. */
function holds(x: number, y: number, tilt: number) {
  const glass = matrixOf([mouth[0] + x, mouth[1] + y, size, size, tilt, 0, 0, ...rim]);
  const [left, right] = [glass.apply({ x: 0, y: 58 }), glass.apply({ x: 58, y: 40 })];
  return {
    glass: { x, y, r: tilt },
    ...reach('left', [left.x, left.y], 40, tilt - 130),
    // Her elbow comes before her as she drinks.
    ...near(right.x, right.y, tilt + 30, 1.5 * x - 35),
  };
}
const between = { ...holds(0, 2, 30), head: 2, mouth: { sx: 0.6, x: -3 } };
const sips = { ...holds(0, -1, 40), body: { y: -1.5 }, head: 5, mouth: { sx: 0.5, x: -3 } };

const sip = 16;
export const bodyBaby34waterdrinking = drinks({
  frames: sip + 1,
  from: sip,
  bounds: standing,
  order,
  change: { leftEye: { part: 'Eyebkink0down' }, rightEye: { part: 'Eyeblink0down' } },
  beats: [
    // The player lets go of it, and her hands come up from behind the table.
    [0, { glass: { x: 66, y: 6 } }, 'out'],
    [6, holds(36, 8, 4)],
    [13, sips],
    [sip, between],
    [sip + 8, sips],
    [2 * sip, between],
  ],
  scripts: atPass('drinkCount', 4, sip, ({ game }) => game.currentGirl?.gotoAndStop('monster')),
});

/** A drop leaves the jet at a place and falls. */
const drop = (first: number, x: number, y: number, turn: number): Layer => ({
  part: '_377',
  at: { [first]: [x, y, 0.24, 0.24, turn], 6: { x: x * 1.5, y: y + 60, r: turn - 45, ease: 'in' } },
  on: [first, 6],
});
/** Out of her mouth, which is at its origin. */
export const Symbol57 = clip({
  frames: 8,
  bounds: [-36.4, -10.8, 37, 21.3],
  layers: [
    { part: '_378', at: { 0: [0, 0, 0.27, 0.27, 0, 0, 0, 135, 40], 1: { sx: 0.45, sy: 0.45 } }, on: [0, 1] },
    { part: '_381', at: { 2: [0, 0, 0.55, 0.55, 0, 0, 0, 150, 22], 4: { sx: 0.72, sy: 0.72, r: -12 } }, on: [2, 4] },
    { part: '_380', at: { 5: [-14, 2, 0.6, 0.34, 0, 0, 0, 150, 12], 7: { x: -22, y: 14, sy: 0.5 } }, on: [5, 7] },
    drop(1, -66, -12, 8),
    drop(1, -72, 4, -12),
    drop(1, -60, 14, -30),
    drop(2, -88, -2, 0),
    drop(4, -96, -22, 10),
    drop(4, -108, 0, -10),
    drop(4, -98, 18, -20),
    drop(4, -74, 26, -30),
  ],
});

const [spits, flies, last] = [6, 8, 20];
export const [leftEyeIsStartled, rightEyeIsStartled] = eachEye(last + 1, [
  [0, down, once(3)],
  [spits, ahead],
]);

/** What a fright! */
const wide = { leftEye: { sx: 1.15, sy: 1.15, y: 3 }, rightEye: { sx: 1.15, sy: 1.15, y: 3 } } as const;

export const bodyBaby34scare = drinks({
  bounds: [-128.8, -188.7, 265.8, 434.1],
  order: [...order, 'flyingGlass', 'spray'],
  change: {
    leftEye: { part: 'leftEyeIsStartled', synched: 0 },
    rightEye: { part: 'rightEyeIsStartled', synched: 0 },
    mouth: { still: { 0: 0, [spits]: 6, 12: 2 } },
    leftHand: { still: { 0: 2, [spits]: 5 } },
    glass: { still: 44, on: [0, flies - 1] },
    // Over the edge of the table, or it would fall behind it
    flyingGlass: {
      at: {
        [flies]: {},
        13: { x: 165, y: -42, r: -30, sx: 1, sy: 1, ease: 'in' },
        16: { x: 200, y: 0 },
        [last]: { x: 224, y: 194, r: 100 },
      },
      on: [flies, last],
    },
    spray: {
      at: { 13: { ease: 'in' }, 18: { y: 60, alpha: 0 } },
      on: [spits, 18],
      play: { [spits]: once(0) },
    },
  },
  beats: [
    [0, sips],
    [5, { ...holds(0, -3, 48), head: 3 }],
    [spits, { ...holds(10, 14, 40), head: { r: -8, x: -4 } }],
    [
      10,
      {
        ...{ body: 3, head: { r: -6, x: -4, y: 2 }, mouth: { sx: 1.2, sy: 1.2 }, ...wide },
        ...{ ...reach('left', [-92, 6], 40, -80, 3), ...near(72, 0, 80) },
      },
    ],
    [14, { ...reach('left', [-84, 8], 35, -80), ...near(66, 6, 85), head: { r: -6, x: -3, y: 4 }, ...wide }],
    // Her arms have come down again as she begins to sob. The near one has gone round once.
    [last, { head: { r: -3, y: 4 }, rightForearm: 360 }],
  ],
  scripts: {
    0: ({ game }) => game.endSound('drinkSND'),
    [spits]: ({ game }) => game.startSound('spitSND'),
    [last]: ({ self, game }) => {
      self.stop();
      game.endSound('spitSND');
      game.startSound('sobbingSND');
      show(game, 'fallglass');
      game.currentStep?.part('fallglass').part('glass').gotoAndPlay(0);
      game.currentBaby?.gotoAndStop('sobbingsauce');
    },
  },
});
