/**
 * Music as text. The notes of a bar share it evenly, so eight make eighths and three make a waltz:
 *
 *     G4 A4 C5 - E5 D5 C5 A4 | G4 - C5 - E5 - - -
 *
 *     C5  a note            -  holds on           .  rests            %  the bar before, once more
 *     C4+E4+G4  a chord     C5'  short            C5!  stressed       G2~  a roll that swells
 *     B4/C5  a grace note first
 *     p mp mf f …  how loud from here on          <  from here gradually to the next such mark
 */
export interface Note {
  /** In beats from the start of the line. */
  at: number;
  beats: number;
  /** MIDI note numbers, or the names of a drum kit's pieces. */
  keys: (number | string)[];
  grace?: number;
  short: boolean;
  stressed: boolean;
  rolled: boolean;
  /** MIDI velocity. */
  loud: number;
}

const marks: Record<string, number> = { pp: 38, p: 50, mp: 62, mf: 76, f: 92, ff: 110 };

export function read(line: string, beatsPerBar: number): Note[] {
  const notes: Note[] = [];
  const dynamics: { at: number; loud: number; glides: boolean }[] = [{ at: 0, loud: marks.mf, glides: false }];
  let before: string[] = [];
  for (const [index, text] of barsOf(line).entries()) {
    const tokens = text === '%' ? before : text.split(/\s+/);
    before = tokens;
    const beats = beatsPerBar / tokens.filter((token) => !(token in marks) && token !== '<').length;
    let at = index * beatsPerBar;
    for (const token of tokens) {
      if (token === '<') dynamics.push({ ...(dynamics.at(-1) as (typeof dynamics)[0]), at, glides: true });
      else if (token in marks) dynamics.push({ at, loud: marks[token], glides: false });
      else {
        if (token === '-') {
          const held = notes.at(-1);
          if (held) held.beats += beats;
        } else if (token !== '.') notes.push({ at, beats, ...readNote(token), loud: 0 });
        at += beats;
      }
    }
  }
  for (const note of notes) note.loud = loudnessAt(note.at, dynamics);
  return notes;
}

export const barsOf = (line: string) => line.split('|').map((bar) => bar.trim());

function readNote(token: string) {
  const [, grace, keys, signs] = /^(?:(.+)\/)?([^'!~]+)(['!~]*)$/.exec(token) ?? [];
  if (!keys) throw new Error(`Not a note: "${token}"`);
  return {
    keys: keys.split('+').map((key) => pitch(key) ?? key),
    grace: grace ? pitch(grace) : undefined,
    short: signs.includes("'"),
    stressed: signs.includes('!'),
    rolled: signs.includes('~'),
  };
}

function loudnessAt(at: number, dynamics: { at: number; loud: number; glides: boolean }[]) {
  const index = dynamics.findLastIndex((mark) => mark.at <= at + 1e-6);
  const [from, to] = [dynamics[index], dynamics[index + 1]];
  return from.glides && to ? from.loud + ((to.loud - from.loud) * (at - from.at)) / (to.at - from.at) : from.loud;
}

const letters: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** MIDI number of a note such as C4 (60), F#3 or Bb5. */
export function pitch(name: string): number | undefined {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(-?\d)$/.exec(name) ?? [];
  return letter ? 12 * (Number(octave) + 1) + letters[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) : undefined;
}

export const nameOf = (key: number) =>
  `${['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'][key % 12]}${Math.floor(key / 12) - 1}`;
