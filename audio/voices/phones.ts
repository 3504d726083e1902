/** What the mouth does for each sound that the children can make. */
export interface Phone {
  /** The three moving resonances of the mouth, in Hz, for a child of Zuli's size. */
  formants: [number, number, number];
  /** How much the vocal folds sound, 0 to 1. */
  voice: number;
  /** Air rushing through the open throat, 0 to 1. */
  breath?: number;
  /** Sound leaving through the nose, 0 to 1. */
  nose?: number;
  /** How much softer and duller a closed mouth makes the resonances; 1 is open. */
  damp?: number;
  /** Noise at the teeth or lips: its pitch in Hz, its loudness. */
  hiss?: [number, number];
  /** The small burst as closed lips or tongue let go: its pitch in Hz, its loudness. */
  burst?: [number, number];
  /** Length of a consonant; vowels share what is left of the syllable. */
  seconds?: number;
}

export const phones = {
  // Vowels
  a: { formants: [1080, 1750, 3600], voice: 1 },
  ae: { formants: [980, 2350, 3700], voice: 1 },
  e: { formants: [760, 2700, 3800], voice: 1 },
  i: { formants: [520, 3250, 4200], voice: 1 },
  o: { formants: [740, 1300, 3500], voice: 1 },
  u: { formants: [580, 1400, 3350], voice: 1 },
  uh: { formants: [820, 1850, 3600], voice: 1 },

  // Hums
  m: { formants: [460, 1500, 3100], voice: 0.55, nose: 0.7, damp: 2.2, seconds: 0.07 },
  n: { formants: [460, 2100, 3500], voice: 0.55, nose: 0.9, damp: 2, seconds: 0.06 },
  ng: { formants: [500, 2500, 3400], voice: 0.6, nose: 1, damp: 1.8, seconds: 0.07 },

  // Consonants
  b: { formants: [380, 1100, 3000], voice: 0.18, damp: 2.5, burst: [1100, 0.25], seconds: 0.045 },
  d: { formants: [380, 2500, 3900], voice: 0.18, damp: 2.5, burst: [4200, 0.3], seconds: 0.04 },
  k: { formants: [420, 2800, 3500], voice: 0, burst: [2900, 0.5], seconds: 0.06 },
  s: { formants: [500, 2300, 3900], voice: 0, hiss: [7200, 0.13], seconds: 0.1 },
  h: { formants: [900, 1850, 3600], voice: 0.05, breath: 0.8, seconds: 0.05 },
  y: { formants: [480, 3200, 4100], voice: 0.75, seconds: 0.05 },
  w: { formants: [460, 1000, 3000], voice: 0.65, seconds: 0.06 },
  r: { formants: [560, 1350, 2500], voice: 0.75, seconds: 0.07 },

  // Breathing
  gasp: { formants: [950, 2000, 3700], voice: 0.04, breath: 1.2 },
  sigh: { formants: [760, 1600, 3500], voice: 0, breath: 4 },
  sniff: { formants: [800, 2300, 3900], voice: 0, breath: 3, nose: 0.6, hiss: [5200, 0.5] },
  doze: { formants: [760, 1500, 3400], voice: 0, breath: 0.6, nose: 0.3, damp: 1.5 },
  purr: { formants: [520, 1200, 3200], voice: 0.02, breath: 0.4, nose: 0.3, damp: 1.5 },
  smack: { formants: [700, 1900, 3600], voice: 0, burst: [2300, 0.35] },
} satisfies Record<string, Phone>;

export type PhoneName = keyof typeof phones;
