/** Zuli reads. Two sheets of paper slide out of the book, and now she has a better idea. */
import { matrixOf } from '../../../../stage';
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { eachFrame } from '../../../craft/places';
import { drops } from '../../../craft/scene';
import { type Course, once, type Placement } from '../../../craft/symbol';
import { reach } from '../../../rigs/baby/front/joints';
import { papers } from './holder';
import { bones, seated, slipped } from './sitting';
import { reading } from './waiting';

const bonesWithBook = { ...bones, book: { joint: [0.3, 122.4], parts: ['book'], on: 'body' } } as const;

/** She bends over the book, and her nose follows a line from her left to her right. */
const line = [
  [0, {}],
  [7, { head: { r: 3.5, x: 2, y: 7 } }],
  [21, { body: { y: -1 }, head: { r: -3.5, x: -2, y: 7 } }],
  [28, {}],
] as const;

export const bodyBabynormalspecsBOOKREAD = skeleton(
  reading,
  bonesWithBook,
)({
  bounds: seated,
  change: { eyes: { part: 'Eyefrontblinkreadbook' } },
  beats: line,
  scripts: passes('readCount', 3, 28, ({ game }) => game.currentBaby?.gotoAndStop('findpaper')),
});

/** Oh! What has slid out there? */
const peeping = { head: { r: -5, x: -3, y: 8 } };

/** Where the sheets lie in the crib, seen from the clips that her holder shows there. */
const [firstLies, secondLies] = papers.map(([x, y, ...others]): Placement => [x + 2.4, y + 55.2, ...others]);
const withSheets = slipped(
  { second: { part: 'Symbol25', at: secondLies }, first: { part: 'Symbol25', at: firstLies } },
  'book',
  reading,
);

const finds = skeleton(withSheets, bonesWithBook);

/** From under the book, faster and faster. */
const slidesOut = (y: number, lies: Placement): Course => ({
  0: { x: 22.5, y, sx: 0.787, sy: 0.843, ky: -8.5, rx: 26.8, ry: 35.3, ease: 'in' },
  14: lies,
});

export const bodyBabynormalspecsfindapaper = finds({
  bounds: seated,
  change: {
    eyes: { part: 'Eyefrontblinkreadbook' },
    mouth: { still: { 0: 1, 31: 8, 52: 1 } },
    first: { at: slidesOut(120.5, firstLies) },
    second: { at: slidesOut(122, secondLies) },
  },
  beats: [...line, [36, peeping], [49, peeping], [56, {}]],
  scripts: {
    7: ({ game }) => game.startSound('paperDropSND'),
    28: ({ game }) => game.endSound('paperDropSND'),
    56: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('lookpaper');
    },
  },
});

/** She lifts the book to see what has fallen out, shuts it, carries it over the crib's rail and lets go of it. */
const gone = 20;
const carried: Course = {
  0: { x: 0.3, y: 122.4, sx: 0.756, sy: 0.947, ease: 'inOut' },
  8: { x: 6, y: 98, kx: -8, ky: -8, ease: 'inOut' },
  14: { x: -20, y: 86, kx: -10, ky: -5, ease: 'in' },
  [gone]: { x: -64, y: 88, sx: 0.62, sy: 0.78, kx: -36, ky: -9 },
};
const wayOfBook = eachFrame(carried, gone + 1);
/** Her hands stay on its edges, and she looks after it. */
const carrying = (frame: number) => {
  const way = wayOfBook[frame];
  const book = matrixOf(way);
  const [left, right] = [-74, 74].map((x) => book.apply({ x, y: -9 }));
  return {
    head: { r: way.x / 10, y: 4 },
    ...reach('left', [left.x, left.y], 12),
    ...reach('right', [right.x, right.y], 4),
  };
};

/** Her hands are empty, and hang. */
const free = { leftHand: { r: -11.7, x: -1, y: 4 }, rightHand: { r: -2.7, x: -1, y: 1 } };
/** The book has gone, and she bends over the sheets. */
const bending = { head: { r: 8.2, y: 3 }, leftForearm: 21, leftHand: 18, rightHand: free.rightHand };

const nod = { body: { y: -1 }, head: 1.7 };
/** While she talks, her head sways and one hand tells of planes that fly. */
const telling = { ...free, body: { y: -1 }, head: 4, rightForearm: -62, rightHand: -20 };
const onAndOn = { ...telling, head: { r: -3, y: 2 }, rightForearm: -80, rightHand: -24 };

export const bodyBabynormallookpaper = finds({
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
    book: { on: [0, gone - 1], at: carried },
    leftHand: { still: { 0: 10, [gone]: 2, 27: 0 } },
    rightHand: { still: { 0: 10, [gone]: 0, 54: 2, 88: 0 } },
  },
  beats: [
    [0, {}],
    ...Array.from({ length: gone - 4 }, (_, i) => [i + 4, carrying(i + 4)] as const),
    [27, bending],
    [36, { ...nod, ...free }],
    [49, free],
    [60, telling],
    [68, onAndOn],
    [76, telling],
    [82, onAndOn],
    [94, free],
  ],
  labels: { continuetalk: 49 },
  scripts: {
    // Over the crib's rail it becomes the one that will lie on the floor.
    [gone]: ({ game }) => drops(game, 'fallbook', { from: { x: 181, y: 368 }, over: 346, up: 110, down: 220 }),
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
