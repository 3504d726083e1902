/** What the dialogue balloon says, in words that fit a small screen. */
import { type Course, clip, type Layer, type Placement } from '../../craft/symbol';
import type { Caption } from '../../words';

/** How much wider and higher than its picture the cloud is, so that the words in it can be read on a phone. */
const small = [1.45, 1.04] as const;
const large = [1.8, 1.32] as const;

/** Where the tail points: usually, to somebody standing off to the left, and to somebody close by. */
const usual = [-123, 0] as const;
const away = [-166, 22] as const;
const near = [-80, 0] as const;

type Said = readonly [words: string, cloud?: typeof small | typeof large, tail?: readonly [x: number, y: number]];

const captions: Readonly<Record<Caption, Said>> = {
  shout: ['Stop laughing!'],
  cookiediag: ["Let's eat\ncookies!"],
  okdiag: ["Ok, let's eat!"],
  ohno: ['Oh no! Mom will be\nback soon!', large],
  needdiag: ['We need to clean up\nthe mess before Mom\ncomes back to see it!', large],
  byediag: ["Bye, I've got to go!\nMy mom is calling me!", large],
  kitchendiag: ['Mom will be here soon.\nI need to clean\nthe kitchen, too!', large],
  momcome: ['Oh no! Mom is back.\nI need to hurry up!', large],
  momdiag: ['Oh, my child,\nI love you, dear!'],
  shopdiag: ['I need to shop at the\nmall. Sleep well, baby!\nI will be back at 5 pm.', large, away],
  hurray: ['Hurray! No one else\nis at home. I can do\nanything now!', large],
  whatdiag: ['Hmm, what else\ncan I do?'],
  magzinediag: ["Let me read\nMom's magazine!"],
  planediag: ['Let me make some\npaper planes…'],
  clockdiag: ['What fun! Even Momo\nthe monkey loved it.\nHe is clapping for me!', large],
  callbimsy: ['Let me call Bimsy.\nIt is so much fun\nplaying together!', large],
  talkbimsy: ["Hey Bimsy, no one's\nat home. Would you\nlike to come over?", large],
  talkbimsy1: ["Why don't you come\nover? It's going to be\nso much fun!", large],
  fundiag: ["Come on,\nlet's play!"],
  dancediag: ['Let us play\njumpy jumpy jump\non the sofa!', large],
  flydiag: ["Let's fly like\nthe Whoosh Girls!"],
  sorrydiag: ['I am sorry.', small, near],
  itsok: ["It's ok!", small, near],
  fooddiag: ['Let us eat\nsomething!', small, near],
};

const said = Object.entries(captions) as [Caption, Said][];

/** The picture of the cloud: the tip of its tail, and the middle and size of the room for words. */
const tip = [-88.6, 46.3] as const;
const room = { x: -0.7, y: -15, width: 168, height: 70 };

const cloud = ([, [sx, sy] = small, [x, y] = usual]: Said): Placement => [x, y, sx, sy, 0, 0, 0, ...tip];

/** Lettering turns about its own middle, so that the balloon can be mirrored around it. */
function lettering([caption, what]: [Caption, Said], i: number): Layer {
  const [say, [sx, sy] = small, [x, y] = usual] = what;
  const [width, height] = [room.width * sx, room.height * sy];
  return {
    name: caption,
    words: { say, size: 36, leading: 1.05, fill: '#000', box: [-width / 2, -height / 2, width, height] },
    at: [x + (room.x - tip[0]) * sx, y + (room.y - tip[1]) * sy],
    on: i + 1,
  };
}

/** Each caption has a frame under its own name; the first frame says nothing. */
export const texbmomst3 = clip({
  frames: said.length + 1,
  bounds: [-138, -116.3, 249.2, 117.7],
  stops: true,
  labels: { blank: 0, ...Object.fromEntries(said.map(([caption], i) => [caption, i + 1])) },
  layers: [
    {
      part: 'textbox',
      jumps: true,
      at: Object.fromEntries([
        [0, [-12.9, -50.9, 1.242, 1.1]],
        ...said.map(([, what], i) => [i + 1, cloud(what)] as const),
      ]) as Course,
    },
    ...said.map(lettering),
  ],
});
