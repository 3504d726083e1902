import { seeded } from '../random';
import { rate, type Sound } from '../sound';
import { type Note, read } from './notation';
import { type Press, synthesize } from './synthesizer';

/** One player of the band. */
export interface Player {
  /** General MIDI program, counted from 0. */
  program: number;
  /** Drum pieces by the names the score gives them. */
  kit?: Record<string, number>;
  /** Decibels by which it plays below its full strength. Instruments differ much: a whistle drowns an accordion. */
  level: number;
  /** Share of the sound sent to the room, 0 to 1. */
  room?: number;
  /** How much of its written length a note sounds; over 1 it flows into the next. */
  hold?: number;
  /** Milliseconds between the strings of a strummed chord: downwards on the beat, upwards off it. */
  strum?: number;
  /** Milliseconds by which notes stray from the beat at most. */
  loose?: number;
  /** Octaves by which it sounds higher than written. */
  octave?: number;
}

/** A line for each player, all of them equally long; whoever has none rests. */
type Section<Name extends string> = { bars: number } & Partial<Record<Name, string>>;

interface Score<Name extends string> {
  /** Beats a minute. */
  tempo: number;
  /** Beats a bar. */
  beats: number;
  band: Record<Name, Player>;
  form: Section<NoInfer<Name>>[];
  /** Where in the beat its second half begins: 0.5 is straight, 0.67 a full swing. */
  swing?: number;
  /** Seconds before the first beat: by default a breath, so that a loop's seam does not cut into the first note. */
  wait?: number;
  /** Length of a piece that does not loop but rings out. */
  seconds?: number;
  lufs?: number;
}

/** Makes a sound of a score, in one channel: phones have one speaker, and little room to hold a long tune. */
export function tune<Name extends string>(score: Score<Name>) {
  const bars = score.form.reduce((sum, section) => sum + section.bars, 0);
  const loop = score.seconds === undefined;
  const seconds = score.seconds ?? (bars * score.beats * 60) / score.tempo;
  return {
    seconds,
    loop,
    lufs: score.lufs,
    render: () => synthesize(Object.values(score.band), pressesOf(score), Math.round(seconds * rate), loop),
  } satisfies Sound;
}

function pressesOf<Name extends string>(score: Score<Name>): Press[] {
  const names = Object.keys(score.band) as Name[];
  return names.flatMap((name, channel) => {
    const player = score.band[name];
    const random = seeded(channel + 1);
    const play = playing(player, channel, score, random);
    let start = 0;
    return score.form.flatMap((section) => {
      const line: string = section[name] ?? '.';
      const written = section[name] === undefined ? section.bars : line.split('|').length;
      if (written !== section.bars) throw new Error(`${name} has ${written} bars in a section of ${section.bars}`);
      const notes = read(line, score.beats).map((note) => ({ ...note, at: start + note.at }));
      start += section.bars * score.beats;
      return notes.flatMap(play);
    });
  });
}

/** Milliseconds taken by a grace note, and by one stroke of a roll. */
const graceTime = 75;
const strokeTime = 70;

/** How a player turns a written note into pressed keys. */
function playing(player: Player, channel: number, score: Score<string>, random: () => number) {
  const { hold = 0.95, strum = 0, loose = 8, octave = 0, kit = {} } = player;
  const secondsAt = (beat: number) => {
    const half = beat % 1 < 0.5 ? (beat % 1) * 2 : (beat % 1) * 2 - 1;
    const { swing = 0.5, wait = 0.05, tempo } = score;
    const swung = beat % 1 < 0.5 ? half * swing : swing + half * (1 - swing);
    return wait + ((Math.floor(beat) + swung) * 60) / tempo;
  };
  const press = (key: number | string, at: number, length: number, loud: number): Press => {
    const sounding = typeof key === 'number' ? key + 12 * octave : kit[key];
    if (sounding === undefined) throw new Error(`No "${key}" in the drum kit`);
    return { at, length, channel, key: sounding, loud: Math.round(Math.min(127, Math.max(1, loud))) };
  };

  return (note: Note): Press[] => {
    const strayed = ((random() + random() - 1) * loose) / 1000;
    const at = secondsAt(note.at) + strayed;
    const length = (secondsAt(note.at + note.beats) - secondsAt(note.at)) * (note.short ? 0.4 : hold);
    const loud = note.loud + stress(note, score.beats) + (random() - 0.5) * 8;
    if (note.rolled) {
      const strokes = Math.round((length * 1000) / strokeTime);
      return Array.from({ length: strokes }, (_, stroke) =>
        press(note.keys[0], at + (stroke * strokeTime) / 1000, 0.2, loud * (0.4 + (0.6 * stroke) / strokes)),
      );
    }
    const grace = note.grace ? [press(note.grace, at, graceTime / 1000, loud - 8)] : [];
    const strings = note.at % 1 < 0.25 ? note.keys : [...note.keys].reverse();
    const chord = strings.map((key, string) => {
      const late = (string * strum + (note.grace ? graceTime : 0)) / 1000;
      return press(key, at + late, Math.max(0.03, length - late), loud);
    });
    return [...grace, ...chord];
  };
}

/** The bar's own swell: strong on one, light between the beats. */
const stress = ({ at, stressed }: Note, beats: number) =>
  (stressed ? 16 : 0) + (at % beats === 0 ? 5 : at % 1 === 0 ? 0 : -6);
