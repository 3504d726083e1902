import { laughing } from './laugh';
import { speaker } from './speak';

/** Bimsy, Zuli's friend: rounder and lower. */
const bimsy = speaker({ formants: 0.88, breath: 0.06, looseness: 0.25 });

/** The same child with her chin on her chest. */
const monster = speaker({ formants: 0.6, breath: 0.06, looseness: 0 });

const bounce = laughing({ ticks: 2.9, dip: 0.8 });

const hum = { say: 'h uh m', breath: 0.1, strain: 0.55 } as const;

export const bimsyVoices = {
  /** 'Hmm? Hm-hm.' */
  girlWatchSound: bimsy({
    ticks: 90,
    lufs: -28,
    score: [
      { ...hum, at: 0, ticks: 15, pitch: [260, 256, 270, 310, 355], loud: [0.5, 0.7, 0.6, 0.2] },
      { ...hum, at: 40, ticks: 4, pitch: [310, 282], loud: [0.6, 0.3] },
      { ...hum, at: 46, ticks: 6, pitch: [290, 275, 255], loud: [0.6, 0.5, 0.1] },
    ],
  }),

  /** Grumpy, not in pain. */
  girlTensedSound: bimsy({
    ticks: 90,
    lufs: -29,
    score: [0.6, 0.8, 0.55].map((loud, i) => ({
      at: i * 25 + 1,
      ticks: 19,
      say: 'm uh n',
      pitch: [330, 360 - i * 5, 340, 300, 280],
      loud: [loud * 0.6, loud, loud * 0.8, loud * 0.2],
      breath: 0.2,
      tremble: [3.7, 0.05],
    })),
  }),

  girlSobbingSound: bimsy({
    ticks: 90,
    lufs: -28,
    score: [
      ...[0.7, 0.85, 0.7, 0.55].flatMap((loud, i) => {
        const top = [385, 395, 380, 365][i];
        const sob = { say: 'h uh', breath: 0.6, strain: 0.6, tremble: [2.4, 0.05] } as const;
        return [
          {
            ...sob,
            at: i * 20,
            ticks: 2.5,
            pitch: [top * 0.78, top * 0.88],
            loud: [loud * 0.8, loud * 0.5],
          },
          {
            ...sob,
            at: i * 20 + 3.2,
            ticks: 6,
            pitch: [top * 0.98, top * 1.09, top * 0.78],
            loud: [loud, loud, loud * 0.3],
          },
          { at: i * 20 + 12, ticks: 5, say: 'gasp', loud: [0.1, loud * 0.8, 0.1], tremble: [2.6, 0.15] },
        ] as const;
      }),
      { at: 82, ticks: 4, say: 'sniff', loud: [0.1, 0.4, 0] },
    ],
  }),

  /** Two ticks behind Zuli's bounces, so that both are heard. */
  girlLaughSound: bimsy({
    ticks: 72,
    lufs: -21,
    score: [
      ...bounce(2, 'uh', 420, 0.9, [6.2, 0.8]),
      ...bounce(14, 'ae', 480, 1, [5.4, 0.7]),
      ...bounce(26, 'uh', 440, 0.9, [4.3, 0.85], [8.2, 0.6]),
      ...bounce(38, 'uh', 430, 0.8, [6.5, 0.6]),
      ...bounce(50, 'ae', 400, 0.6, [5.3, 0.7]),
      ...bounce(62, 'uh', 370, 0.35),
    ],
  }),

  /** A child playing the monster: a put-on deep voice, with a rasp. */
  scareSound: monster({
    ticks: 20,
    score: [
      { at: 0, ticks: 6, say: 'b o', pitch: [249, 260, 249], loud: 1, breath: 0, strain: 0.8 },
      {
        at: 6,
        ticks: 11.5,
        say: 'r uh',
        pitch: [234, 260, 247, 184, 167],
        loud: [0.5, 0.6, 0.6, 0.3],
        breath: 0,
        strain: 1,
      },
    ],
  }),

  sorrySound: bimsy({
    ticks: 38,
    lufs: -22,
    score: [
      { at: 0, ticks: 8, say: 's o', pitch: [325, 330, 310], loud: 0.6, breath: 0.25 },
      { at: 9, ticks: 6, say: 'r i', pitch: [300, 290, 270], loud: 0.5, breath: 0.3 },
      { at: 24, ticks: 8, say: 's o', pitch: [315, 318, 300], loud: 0.45, breath: 0.35 },
      { at: 33, ticks: 4.5, say: 'r i', pitch: [290, 270], loud: 0.35, breath: 0.4 },
    ],
  }),

  bimsyCheerSound: bimsy({
    ticks: 31,
    score: [
      { at: 5, ticks: 9, say: 'w o u', pitch: [315, 345, 452], loud: [0.35, 0.5, 0.5], breath: 0.24, strain: 0.2 },
      {
        at: 15,
        ticks: 12,
        say: 'h o',
        pitch: [408, 504, 480, 480, 308],
        loud: [1, 1, 0.9, 0.7, 0.2],
        breath: 0.24,
        strain: 0.75,
      },
    ],
  }),

  girlByeSound: bimsy({
    ticks: 122,
    lufs: -25,
    score: [0.8, 0.6, 0.45].flatMap(
      (loud, i) =>
        [
          { at: 5 + i * 34, ticks: 5, say: 'b a i', pitch: [380, 420, 390], loud },
          { at: 13 + i * 34, ticks: 5, say: 'b a i', pitch: [330, 320, 300], loud: loud * 0.9 },
          { at: 21 + i * 34, ticks: 5, say: 'b a i', pitch: [360, 390, 370], loud: loud * 0.9 },
          { at: 29 + i * 34, ticks: 5, say: 'b a i', pitch: [310, 300, 280], loud: loud * 0.8 },
        ] as const,
    ),
  }),
};
