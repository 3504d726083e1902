import { laughing } from './laugh';
import { speaker } from './speak';

/** Bimsy, Zuli's friend: rounder and lower. */
const bimsy = speaker({ formants: 0.88, breath: 0.08, looseness: -0.2 });

/** The same child with her chin on her chest. */
const monster = speaker({ formants: 0.7, breath: 0.08, looseness: -0.2 });

const bounce = laughing({ ticks: 2.6, dip: 0.75, strain: 0.7 });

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
    lufs: -30,
    score: [
      ...[0.7, 0.85, 0.7, 0.55].flatMap((loud, i) => {
        const top = [385, 395, 380, 365][i];
        const sob = { say: 'h uh', breath: 0.8, strain: 0.45, tremble: [2.4, 0.05] } as const;
        return [
          { ...sob, at: i * 20, ticks: 2, pitch: [top * 0.9, top * 0.95], loud: [loud * 0.7, loud * 0.4] },
          {
            ...sob,
            at: i * 20 + 3.2,
            ticks: 4,
            pitch: [top, top * 1.1, top * 0.86],
            loud: [loud, loud, loud * 0.3],
          },
          { at: i * 20 + 12, ticks: 5, say: 'gasp', loud: [0.1, loud * 0.4, 0.1], tremble: [2.2, 0.15] },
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
      ...bounce(2, 'uh', 435, 0.9, [6.2, 0.8]),
      ...bounce(14, 'ae', 500, 1, [5.4, 0.7]),
      ...bounce(26, 'uh', 460, 0.9, [4.3, 0.85], [8.2, 0.6]),
      ...bounce(38, 'uh', 445, 0.8, [6.5, 0.6]),
      ...bounce(50, 'ae', 415, 0.6, [5.3, 0.7]),
      ...bounce(62, 'uh', 385, 0.35),
    ],
  }),

  /** A child playing the monster: a put-on deep voice, with a rasp. */
  scareSound: monster({
    ticks: 20,
    score: [
      { at: 0, ticks: 6, say: 'b o u', pitch: [249, 265, 230], loud: [1, 1, 0.8], strain: 0.5 },
      {
        at: 6,
        ticks: 11.5,
        say: 'r a',
        pitch: [234, 260, 247, 200, 180],
        loud: [0.4, 0.55, 0.55, 0.2],
        strain: 0.9,
        tremble: [0.9, 0.06],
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
      { at: 5, ticks: 9.5, say: 'w u', pitch: [300, 340, 450], loud: [0.5, 0.7, 0.8] },
      { at: 15, ticks: 13, say: 'h o u', pitch: [440, 500, 485, 460, 330], loud: [1, 1, 0.8, 0.3], strain: 0.1 },
    ],
  }),

  girlByeSound: bimsy({
    ticks: 122,
    lufs: -25,
    score: [0.8, 0.7, 0.6].flatMap(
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
