/** The sheets that `npm run sheet` redraws: what belongs together, seen together. */
export interface Page {
  symbols: readonly string[];
  frames?: readonly number[];
  scale?: number;
  columns?: number;
}

const moods = [0, 5] as const;

export const album: Record<string, Page> = {
  'zuli-front': {
    symbols: [
      ...['bodyBabynormal', 'bodyBabyhappy', 'bodyBabywatchtense', 'bodyBabysobbing'],
      ...['bodyBabycry', 'bodyBabylaugh', 'bodyBabylaughfinal', 'bodyBabyclaping'],
    ],
    frames: moods,
    scale: 0.6,
    columns: 8,
  },
  'zuli-quarter': {
    symbols: [
      ...['bodyBaby34normal', 'bodyBaby34watch', 'bodyBaby34tense_', 'bodyBaby34sobing'],
      ...['bodyBaby34cry', 'bodyBaby34laugh', 'bodyBaby34happyhart', 'bodyBaby34claping'],
    ],
    frames: moods,
    scale: 0.6,
    columns: 8,
  },
  'zuli-hands': { symbols: ['c_finger', 'bpaw'], scale: 2, columns: 12 },
  'zuli-playing': {
    symbols: ['bodyBabyplane', 'bodyBabydance', 'bodyBabyphone', 'bodyBaby34drawcatface'],
    frames: [0, 12, 24, 36],
    scale: 0.6,
    columns: 8,
  },
  'zuli-in-her-crib': {
    symbols: [
      'bodyBabysleepstep1',
      'bodyBabynormalspecsBOOKREAD',
      'bodyBabynormalmakesplane',
      'bodyBabynormalspecslaugh',
    ],
    frames: [0, 10],
    scale: 0.6,
    columns: 8,
  },
  bimsy: {
    symbols: [
      ...['friendnormallf', 'friendhappyst2lf', 'friendnormalwatchlf', 'friendwatchtenself', 'friendsobbinglf'],
      ...['friendnormalswing', 'bimsyfrontsomezxzxz'],
    ],
    frames: moods,
    scale: 0.8,
    columns: 7,
  },
  mother: {
    symbols: ['momcomenormalcopy', 'momcomelaughing', 'momcomenormalwithbag', 'momholdzuli'],
    frames: [0],
    scale: 0.6,
  },
  'thoughts-and-words': {
    symbols: ['hint01thinkingzulis01a', 'hint01thinkingmom01', 'texbmomst3'],
    frames: Array.from({ length: 25 }, (_, frame) => frame),
    scale: 0.6,
  },
  props: {
    symbols: ['cribWithBedding', 'table', 'dustbin', 'system01', 'M_Clock', 'doorbell', 'swing1', 'mobile', 'bag'],
    frames: [0],
    scale: 0.8,
  },
  screens: {
    symbols: ['Welcome', 'LevelInstruction', 'InstructionScreen', 'CreditScreen', 'YouWinScreen'],
    frames: [0],
    scale: 0.5,
    columns: 3,
  },
};

/** The second at which each level's room is seen: who else is in its symbol has left by then. */
export const rooms = { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, 6: 1 } as const;

/** The README's gallery: who they are, as tall as beside each other, and a second worth a look from every level. */
export const readme = {
  figures: {
    bodyBabynormal: 0.45,
    bodyBabylaugh: 0.45,
    bodyBaby34normal: 0.45,
    friendhappyst2lf: 0.68,
    bimsyfrontsomezxzxz: 0.68,
    momcomenormalwithbag: 0.5,
    momholdzuli: 0.5,
  },
  moments: { 1: 42, 2: 37, 3: 48, 4: 46, 5: 20, 6: 14 },
} as const;
