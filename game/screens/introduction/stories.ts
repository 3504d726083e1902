/** What the introduction pages tell, to be read aloud, each under the name of its level. */
import type { Layer } from '../../craft/symbol';

interface Story {
  say: string;
  size: number;
  /** Where its lines are centred, where the first one stands, and how far apart they are. */
  x: number;
  y: number;
  pitch: number;
}

const told: readonly Story[] = [
  {
    say: `Mom tucks Zuli in for a nap
and goes out shopping. Hush!
It seems that Zuli only pretended
to sleep while Mom was there.
Now she is out of her crib, ready for
a big adventure all on her own.
Play along and see what happens!`,
    size: 28,
    x: 406.5,
    y: 194.6,
    pitch: 34.15,
  },
  {
    say: `Zuli is having a lovely time
at home, all by herself.
Now her little friend Bimsy is here,
and the two are up to mischief!
Stay with them and give Zuli & Bimsy
the best playtime ever.`,
    size: 29,
    x: 404,
    y: 195.1,
    pitch: 35.6,
  },
  {
    say: `After so much playing,
Zuli and Bimsy are very hungry.
Come to the kitchen and give them
whatever they wish for.
Keep both tummies happy!`,
    size: 29,
    x: 405,
    y: 209.6,
    pitch: 35.85,
  },
  {
    say: `Oh no!! Mom is due home any minute.
She must be on her way already!
Zuli has to tidy the living room and
the kitchen and put everything back.
Please help Zuli and Bimsy to finish
before Mom comes in. Hurry!!
Then pop Zuli back into her crib,
and all will be well.`,
    size: 25,
    x: 403.4,
    y: 182.3,
    pitch: 30.66,
  },
];

export const stories: readonly Layer[] = told.flatMap((story, page) => [
  title(page, '#000', 1.6),
  title(page, '#33CCFF', 0),
  { words: wordsOf(story), on: page },
]);

function title(page: number, fill: string, down: number): Layer {
  const words = { say: `Level ${page + 1}`, size: 26, font: 'Pacifico', weight: 'normal', fill } as const;
  return { words: { ...words, box: [-60, -25, 120, 50] }, at: [399.5, 130.5 + down, 1.3, 1], on: page };
}

/** The box has room to spare: lettering that fills its box is shrunk. */
function wordsOf({ say, size, x, y, pitch }: Story): Layer['words'] {
  const lines = say.split('\n').length;
  const middle = y + ((lines - 1) / 2) * pitch - 0.35 * size;
  const height = (lines + 1) * pitch;
  const box = [x - 245, middle - height / 2, 490, height] as const;
  return { say, box, size, leading: pitch / size, weight: 'normal', fill: '#003333' };
}
