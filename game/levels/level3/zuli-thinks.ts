/** What Zuli thinks of at the meal. Her bubble is mirrored when she stands under the shelf. */
import { type Course, clip, type Layer } from '../../craft/symbol';
import { cloud, inCloud, thoughtBubble, thoughts, upright } from '../../craft/thoughts';

export const hintanimationthinkingzuliste03 = thoughtBubble(
  'hint01thinkingzulis03',
  'actHintH',
  0.263,
  [-52, -40.9, 54, 43.7],
);

const [picture, edge] = cloud([
  [3, 3],
  [5, 5],
  [9, 9],
]);

/** A face with flour on it, and the cloth that wipes it: what both children think of when they want to be clean. */
export const wiping = (on: number): Layer =>
  inCloud({ name: 'hand', part: 'handcursoranimation', at: [22, 2, 1.459, 1.459, 66.6], on });

/** Whoever wants to be carried to the cupboard thinks of herself by its yellow door, behind which the cookies are. */
export const underCupboard = (child: Layer, x: number): readonly Layer[] => [
  inCloud({ part: 'Symbol3_1', still: 0, at: [x, -22, 0.84, 0.84], on: child.on }),
  inCloud(child),
];

export const hint01thinkingzulis03 = thoughts({
  frames: 14,
  labels: {
    ...{ blank: 0, h_burger: 1, h_sauce: 2, h_bimsy: 3, h_glass: 4, h_move: 5, momdiag: 6, cleandiag: 7, shout: 8 },
    ...{ h_zuli: 9, h_water: 10, cookiediag: 11, h_spoon: 12, h_cloth: 13 },
  },
  layers: [
    picture,
    edge,
    { part: '_358', at: [0, -10, 0.62, 0.62, 0, 0, 0, 79, 55], on: 1 },
    { part: '_363', at: [0, -10, 0.56, 0.56, 0, 25, -155, 34.5, 82], on: 2 },
    inCloud({ part: 'friendhntcopy', at: [0, 4, 0.62, 0.62], on: 3 }),
    { part: 'Symbol53_1', at: [0, -11, 2.6, 2.6, 0, 0, 0, 12.1, 15.7], on: 4 },
    inCloud({ part: 'bodyhintcopy', at: [0, 28, 0.5, 0.5], on: 5 }),
    inCloud({ name: 'dirty', part: 'flour11', at: [-5.4, -1, 0.5, 0.5], on: 5 }),
    wiping(5),
    // Words for which nobody asks at present.
    upright('Mom will be\nhere soon,\nI must hurry', 6),
    upright('I need to clean\nup the kitchen\nbefore Mom is here', 7),
    upright('Stop\nlaughing', 8),
    ...underCupboard({ part: 'bodyhintcopy', at: [-36, 20, 0.42, 0.42, 0, 0, 180], on: 9 }, -44),
    { part: '_415', at: [0, -11, 0.4, 0.4, 0, 0, 0, 47.5, 108.5], on: 10 },
    upright("Let's eat\ncookies", 11),
    { part: '_384', at: [0, -10, 0.38, 0.38, 51.1, 0, 0, 56.5, 167], on: 12 },
    { part: 'cloth', still: 0, at: [0, -12, 1.2, 1.2], on: 13 },
  ],
});

/** The cloth goes round and round, a little narrower on the far side. */
const corners = [0, 3, 7, 10, 14, 17, 20, 23, 25, 28];
export const handcursoranimation = clip({
  frames: 29,
  bounds: [-27, -20.6, 44.4, 40.6],
  layers: [
    {
      part: 'handcursorforanimation',
      at: Object.fromEntries(
        corners.map((frame) => {
          const turn = (2 * Math.PI * frame) / 28;
          const far = (1 - Math.cos(turn)) / 2;
          return [frame, { x: -31 * far, y: -16.5 * Math.sin(turn), sx: 1 - 0.06 * far }];
        }),
      ) as Course,
    },
  ],
});
