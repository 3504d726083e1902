import { barsOf, nameOf, pitch } from './notation';

/** Semitones above the root. */
const kinds: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  6: [0, 4, 7, 9],
  add9: [0, 2, 4, 7],
  sus2: [0, 2, 7],
  dim: [0, 3, 6],
};

/**
 * Plays a figure over chords, and gives the notes as text again. The chords of a bar share it evenly.
 * In the figure, 1 is the chord's lowest note from `low` upwards, 2 the next and so on, so that neighbouring chords lie
 * close together; R is its root (or the bass named after a slash) and V the fifth, both the lowest from `low` upwards.
 *
 *     over('C | Am F', '1 2+3 1 2+3', 'G3')  =>  G3 C4+E4 G3 C4+E4 | A3 C4+E4 A3 C4+F4
 */
export function over(chords: string, figure: string, low: string): string {
  const figures = barsOf(figure);
  let before = '';
  return barsOf(chords)
    .map((bar, index) => {
      before = bar === '%' ? before : bar;
      const names = before.split(/\s+/);
      const tokens = figures[index % figures.length].split(/\s+/);
      const steps = tokens.filter((token) => !isMark(token)).length;
      let step = 0;
      return tokens
        .map((token) => {
          if (isMark(token)) return token;
          const chord = names[Math.floor((step++ * names.length) / steps)];
          return token.replace(/[1-9RV]/g, (place) => nameOf(keyAt(place, chord, pitch(low) ?? 0)));
        })
        .join(' ');
    })
    .join(' | ');
}

const isMark = (token: string) => /^([pmf]+|<)$/.test(token);

function keyAt(place: string, chord: string, low: number): number {
  const [, root, kind, bass] = /^([A-G][#b]?)(\w*)(?:\/([A-G][#b]?))?$/.exec(chord) ?? [];
  const intervals = kinds[kind];
  if (!intervals) throw new Error(`Not a chord: "${chord}"`);
  const above = (note: string, interval: number) =>
    low + (((((pitch(`${note}0`) ?? 0) + interval - low) % 12) + 12) % 12);
  if (place === 'R') return above(bass ?? root, 0);
  if (place === 'V') return above(root, 7);
  const notes = intervals.map((interval) => above(root, interval)).sort((a, b) => a - b);
  const index = Number(place) - 1;
  return notes[index % notes.length] + 12 * Math.floor(index / notes.length);
}
