import { laughing } from './laugh';
import { speaker } from './speak';

/** Zuli: a toddler, thin and bright. */
const zuli = speaker({ formants: 1, breath: 0.08, looseness: -0.5 });
const bounce = laughing({ ticks: 2.3, dip: 0.65, strain: 0.5 });

const shaken = { say: 'h ae', breath: 0.45, strain: 0.55 } as const;

export const zuliVoices = {
  /** 'Ooh? Mm-hm?' and a small giggle to herself. */
  watchSound: zuli({
    ticks: 100,
    lufs: -27,
    score: [
      { at: 0, ticks: 14, say: 'h o u', pitch: [385, 365, 390, 460, 530], loud: [0.5, 0.7, 0.6, 0.3], breath: 0.2 },
      { at: 34, ticks: 5, say: 'm', pitch: [440, 400], loud: [0.6, 0.4], breath: 0.2 },
      { at: 40, ticks: 8, say: 'h m', pitch: [400, 440, 530], loud: [0.6, 0.7, 0.4], breath: 0.2 },
      { at: 66, ticks: 4, say: 'h e', pitch: [520, 480], loud: [0.4, 0.25], breath: 0.5 },
      { at: 71, ticks: 4, say: 'h i', pitch: [500, 440], loud: [0.3, 0.1], breath: 0.6 },
    ],
  }),

  /** Each lift of her body presses out one small 'nnh', and draws a shaky breath. */
  tenseSound: zuli({
    ticks: 100,
    lufs: -30,
    score: [0.4, 0.46, 0.52, 0.65, 0.45, 0.32].flatMap(
      (loud, i) =>
        [
          {
            at: i * 14,
            ticks: 9,
            say: 'h uh n',
            pitch: [440, 500 - i * 3, 475, 440, 400],
            loud: [loud * 0.5, loud, loud * 0.7, loud * 0.4, 0.05],
            breath: 0.6,
            strain: 0.45,
            tremble: [2.4, 0.03],
          },
          { at: i * 14 + 9.7, ticks: 3.5, say: 'gasp', loud: [0.05, loud * 0.3, 0.05], tremble: [2.2, 0.15] },
        ] as const,
    ),
  }),

  crySound: zuli({
    ticks: 51,
    score: [0, 17, 34].map((at, i) => ({
      at,
      ticks: 14,
      say: 'h ae',
      pitch: [460, 590 - i * 15, 570, 440],
      loud: [0.7, 1, 0.9, 0.3],
      breath: 0.35,
      strain: 0.6,
      tremble: [1.6, 0.025],
    })),
  }),

  /** A belly giggle, with a quick breath that leads back to its start. */
  laughSound: zuli({
    ticks: 72,
    loop: true,
    lufs: -21,
    score: [
      ...bounce(0, 'uh', 600, 0.9, [5.5, 0.7]),
      ...bounce(12, 'ae', 740, 1.1, [6.3, 0.6]),
      ...bounce(24, 'uh', 645, 0.9, [5.8, 0.8]),
      ...bounce(36, 'uh', 600, 0.9, [6.3, 0.6]),
      ...bounce(48, 'ae', 570, 0.85, [5.6, 0.8]),
      ...bounce(60, 'a', 520, 0.8, [6.1, 0.5]),
      { at: 68, ticks: 4, say: 'gasp', loud: [0.1, 0.8, 0.4] },
    ],
  }),

  /** A whole sentence without a word in it; her mouth opens on the second half of every syllable. */
  talkSound: zuli({
    ticks: 88,
    loop: true,
    lufs: -21,
    score: [
      { at: 5, ticks: 7, say: 'b a', pitch: [350, 425, 400, 345], loud: [0.6, 0.75, 0.5], breath: 0.1 },
      { at: 16, ticks: 7.5, say: 'd a', pitch: [370, 450, 420, 390], loud: [0.6, 0.7, 0.4], breath: 0.1 },
      { at: 25, ticks: 9.5, say: 'm i', pitch: [385, 410, 490, 510, 470], loud: [0.5, 0.7, 0.75, 0.4] },
      { at: 38, ticks: 6, say: 'o u', pitch: [480, 545, 500, 410, 350], loud: [0.7, 0.9, 0.7, 0.2], breath: 0.15 },
      { at: 48.5, ticks: 7, say: 'n a', pitch: [390, 415, 480, 430], loud: [0.5, 0.6, 0.7, 0.4] },
      { at: 60, ticks: 6.5, say: 'b a', pitch: [410, 455, 400], loud: [0.6, 0.65, 0.4], breath: 0.1 },
      { at: 71, ticks: 6.5, say: 'd u', pitch: [365, 430, 390], loud: [0.6, 0.65, 0.4], breath: 0.1 },
      { at: 81, ticks: 7, say: 'y a', pitch: [380, 420, 370, 290], loud: [0.6, 0.75, 0.55, 0.2], breath: [0.1, 0.4] },
    ],
  }),

  /** In through the nose, out with a faint purr; she smacks her lips in the third. */
  sleepSound: zuli({
    ticks: 104,
    loop: true,
    lufs: -30,
    score: [0, 26, 52, 78].flatMap(
      (at, i) =>
        [
          { at: at + 0.5, ticks: 12, say: 'doze', loud: [0, 0.25, 0.45, 0.4, 0] },
          ...(i === 2 ? [{ at: at + 12, ticks: 1.5, say: 'smack', loud: 0.15 } as const] : []),
          {
            at: at + 13.5,
            ticks: 12,
            say: 'purr',
            pitch: [255, 262, 250, 240],
            loud: [0, 0.5, 0.45, 0.3, 0],
            breath: 0.4,
            tremble: [1.3, 0.08],
          },
        ] as const,
    ),
  }),

  hurraySound: zuli({
    ticks: 128,
    lufs: -22,
    score: [
      { at: 5, ticks: 3, say: 'h u', pitch: [450, 520], loud: 0.6 },
      {
        at: 8,
        ticks: 15,
        say: 'r ae i',
        pitch: [540, 680, 740, 720, 600],
        loud: [0.8, 1, 1, 0.6],
        breath: 0.2,
        strain: 0.25,
      },
      ...(
        [
          [30, 6, [540, 640, 560], 0.8],
          [40, 6, [580, 670, 610], 0.85],
          [50, 5, [600, 730, 680], 0.95],
          [60, 8, [560, 690, 640, 500], 0.9],
          [76, 7, [520, 650, 700, 590], 0.8],
          [90, 7, [610, 740, 650, 520], 0.95],
        ] as const
      ).map(
        ([at, ticks, pitch, loud], i) =>
          ({
            at,
            ticks,
            say: i % 3 === 1 ? 'y e' : 'y ae',
            pitch,
            loud: [loud, loud, loud * 0.4],
            breath: 0.2,
            strain: 0.25,
          }) as const,
      ),
      { at: 104, ticks: 2, say: 'h u', pitch: [480, 540], loud: 0.6 },
      {
        at: 106,
        ticks: 21,
        say: 'r ae i',
        pitch: [580, 740, 720, 640, 520, 450],
        loud: [0.8, 1, 1, 0.8, 0.3],
        breath: 0.2,
        strain: 0.25,
      },
    ],
  }),

  /** Strong and weak in turn; the last sniff runs into the first sob. */
  sobbingSound: zuli({
    ticks: 96,
    loop: true,
    lufs: -28,
    score: [0, 16, 32, 48, 64, 80].flatMap((at, i) => {
      const loud = i % 2 ? 0.6 : 0.85;
      const top = [475, 450, 490, 460, 475, 445][i];
      const sob = { breath: 0.8, strain: 0.45, tremble: [2.4, 0.05] } as const;
      return [
        { ...sob, at, ticks: 2, say: 'h uh', pitch: [top * 0.9, top * 0.95], loud: [loud * 0.7, loud * 0.4] },
        {
          ...sob,
          at: at + 3.2,
          ticks: 4,
          say: 'h uh',
          pitch: [top, top * 1.1, top * 0.86],
          loud: [loud, loud, loud * 0.3],
        },
        { at: at + 10, ticks: 5, say: 'gasp', loud: [0.1, loud * 0.4, 0.1], tremble: [2.2, 0.15] },
      ] as const;
    }),
  }),

  yesSound: zuli({
    ticks: 24,
    score: [
      { at: 6, ticks: 6, say: 'y e s', pitch: [420, 490, 460], loud: 0.8 },
      { at: 18, ticks: 5.5, say: 'y e s', pitch: [470, 560, 520], loud: 0.85 },
    ],
  }),

  /** 'Ah!', and then her voice shakes. */
  afraidSound: zuli({
    ticks: 25,
    lufs: -22,
    score: [
      { at: 0, ticks: 4.5, say: 'h ae', pitch: [470, 550, 500], loud: [1, 0.9, 0.4], breath: 0.2, strain: 0.6 },
      { ...shaken, at: 5.5, ticks: 2.8, pitch: [490, 515, 460], loud: [0.7, 0.6, 0.2] },
      { ...shaken, at: 9, ticks: 2.8, pitch: [475, 500, 445], loud: [0.7, 0.6, 0.2] },
      { ...shaken, at: 12.5, ticks: 8.5, pitch: [470, 500, 450, 420], loud: [0.65, 0.55, 0.1], tremble: [2.4, 0.05] },
    ],
  }),

  okSound: zuli({
    ticks: 30,
    lufs: -21,
    score: [
      { at: 0, ticks: 3, say: 'sniff', loud: [0.5, 1, 0] },
      { at: 4, ticks: 4, say: 'o', pitch: [405, 415], loud: 0.6, breath: 0.2 },
      { at: 8, ticks: 7, say: 'k e i', pitch: [440, 470, 500], loud: 0.7, breath: 0.15 },
      { at: 25, ticks: 3.5, say: 'm', pitch: [450, 420], loud: 0.4, breath: 0.3 },
    ],
  }),

  shockSound: zuli({
    ticks: 39,
    score: [
      { at: 0, ticks: 3, say: 'gasp', loud: [0.4, 0.9] },
      { at: 4, ticks: 3, say: 'o', pitch: [520, 550], loud: 0.7, breath: 0.2 },
      { at: 7.5, ticks: 12.5, say: 'h o u', pitch: [560, 555, 480, 410, 380], loud: [0.9, 0.8, 0.5, 0.2], breath: 0.2 },
      { at: 24, ticks: 3, say: 'uh', pitch: [460, 450], loud: 0.55, breath: 0.2 },
      { at: 28.5, ticks: 5.5, say: 'h o', pitch: [390, 380, 360], loud: 0.5, breath: 0.25 },
    ],
  }),

  byeSound: zuli({
    ticks: 28,
    score: [
      { at: 0, ticks: 11, say: 'b a i', pitch: [420, 520, 560, 500, 450], loud: [0.8, 0.8, 0.6, 0.4] },
      { at: 12, ticks: 3.5, say: 'sigh', loud: [1, 2, 0] },
    ],
  }),
};
