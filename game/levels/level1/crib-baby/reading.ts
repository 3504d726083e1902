/** Zuli reads. Two sheets of paper slide out of the book, and now she has a better idea. */
import { act, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { drops } from '../../../craft/scene';
import { type Course, once, type Placement } from '../../../craft/symbol';
import { papers } from './holder';
import { head, inhaled, seated, sitting, slipped, swaying } from './sitting';
import { reading } from './waiting';

/** She follows the lines. */
const nod = { ...inhaled, ...head(1.7, 3.3, -81.4), leftHand: { y: 113.5 }, rightHand: { y: 111.1 } } satisfies Pose;

export const bodyBabynormalspecsBOOKREAD = act(reading, {
  bounds: seated,
  change: { eyes: { part: 'Eyefrontblinkreadbook' } },
  beats: swaying(14, nod),
  scripts: passes('readCount', 3, 28, ({ game }) => game.currentBaby?.gotoAndStop('findpaper')),
});

/** Where the sheets lie in the crib, seen from the clips that her holder shows there. */
const [firstLies, secondLies] = papers.map(([x, y, ...others]): Placement => [x + 2.4, y + 55.2, ...others]);
const withSheets = slipped(
  { second: { part: 'Symbol25', at: secondLies }, first: { part: 'Symbol25', at: firstLies } },
  'book',
  reading,
);

/** From under the book, faster and faster. */
const slidesOut = (y: number, lies: Placement): Course => ({
  0: { x: 22.5, y, sx: 0.787, sy: 0.843, ky: -8.5, rx: 26.8, ry: 35.3, ease: 'in' },
  14: lies,
});

export const bodyBabynormalspecsfindapaper = act(withSheets, {
  bounds: seated,
  change: {
    eyes: { part: 'Eyefrontblinkreadbook' },
    first: { at: slidesOut(120.5, firstLies) },
    second: { at: slidesOut(122, secondLies) },
  },
  beats: [
    [0, {}],
    [14, nod],
    [28, {}],
    [42, nod],
    [56, {}],
  ],
  scripts: {
    7: ({ game }) => game.startSound('paperDropSND'),
    28: ({ game }) => game.endSound('paperDropSND'),
    56: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('lookpaper');
    },
  },
});

/** She lifts the book to see what has fallen out. */
const lifting = {
  ...inhaled,
  ...head(1.7, 3.3, -73.7),
  leftForearm: { r: -17.4, x: -65.9, y: 68.6 },
  rightForearm: { kx: -21.5, ky: 158.5, x: 61.5, y: 74 },
  rightHand: { r: -18.7, x: 71.2, y: 113.4 },
} satisfies Pose;

/** The book has gone, and she bends over the sheets. */
const bending = { ...head(8.2, 14.9, -77.3), leftForearm: { r: 20.7, x: -62.9, y: 73.9 } } satisfies Pose;

/** Her hands are empty. */
const atRest = { rightHand: { r: 0, x: 55.3, y: 112.9 } } satisfies Pose;

/** While she talks, her head sways and one hand tells of planes that fly. */
const telling = {
  ...inhaled,
  ...head(4, 7.5, -80.5),
  rightForearm: { x: 63.5, y: 70, kx: -62, ky: 118 },
  rightHand: { x: 97.5, y: 95, r: -82 },
} satisfies Pose;
const onAndOn = {
  ...telling,
  ...head(-3, -5, -79),
  rightForearm: { x: 63.5, y: 71, kx: -80, ky: 100 },
  rightHand: { x: 103, y: 80, r: -104 },
} satisfies Pose;

export const bodyBabynormallookpaper = act(withSheets, {
  bounds: [-131.3, -184.7, 261, 483.8],
  change: {
    eyes: {
      turns: [
        { part: 'Eyefrontblinkreadbook', play: once(29), on: [0, 7] },
        {
          part: 'Eyefrontblinkpaper',
          play: { 8: { synched: 9 }, 20: { still: 0 }, 34: once(0) },
          on: [8, 42],
        },
        { play: { 43: { synched: 7 }, 48: { still: 0 }, 60: 'free' }, on: [43, 94] },
      ],
    },
    mouth: {
      turns: [
        { still: { 0: 1, 20: 7 }, on: [0, 47] },
        { part: 'talking', still: undefined, on: [48, 94] },
      ],
    },
    book: {
      on: [0, 19],
      at: {
        8: { x: 10.9, y: 98.8, r: -17.4 },
        12: { x: 3.6, y: 120.5, r: 1 },
        16: { x: -10.9, y: 141.9, r: 19.8 },
        17: { x: -14.6, y: 147.3, r: 24.6 },
        20: { x: -95, y: 95, r: 48.2 },
      },
    },
    leftHand: {
      still: { 0: 10, 17: 0 },
      at: {
        8: { x: -45.4, y: 107.2, kx: -19.8, ky: 160.2 },
        16: { x: -59.7, y: 112.6, kx: 12.5, ky: 192.5 },
        17: { x: -61.5, y: 113.2, kx: 16.6, ky: 196.6 },
        20: { x: -70.5, y: 116.5, kx: 37, ky: 217 },
        34: { x: -55.9, y: 113.5, kx: -2.4, ky: 177.6 },
        48: sitting.leftHand.at,
      },
    },
    rightHand: { still: { 0: 10, 8: 0, 54: 2, 88: 0 } },
  },
  beats: [
    [0, {}],
    [8, lifting],
    [20, bending],
    [34, nod],
    [48, atRest],
    [49, atRest, 'inOut'],
    [60, telling, 'inOut'],
    [68, onAndOn, 'inOut'],
    [76, telling, 'inOut'],
    [82, onAndOn, 'inOut'],
    [94, atRest],
  ],
  labels: { continuetalk: 49 },
  scripts: {
    // Over the crib's rail it becomes the one that will lie on the floor.
    20: ({ game }) => drops(game, 'fallbook', { from: { x: 164, y: 373 }, over: 352, up: 110, down: 220 }),
    48: ({ game }) => {
      game.startSound('talkSND', true);
      game.showTalkHint('planediag');
    },
    ...passes(
      'talkCount',
      2,
      94,
      ({ game }) => {
        game.endSound('talkSND');
        game.hideTalkHint();
        game.showHintH('h_paper1');
        game.currentBaby?.gotoAndStop('Expnormalpaper');
      },
      49,
    ),
  },
});
