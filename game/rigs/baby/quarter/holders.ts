/** Zuli's usual moods in the three-quarter view, with which her places in the levels begin. */
export const everydayMoods = [
  ['normal', 'bodyBaby34normal'],
  ['cry', 'bodyBaby34cry'],
  ['laugh', 'bodyBaby34laugh'],
  ['watch', 'bodyBaby34watch'],
  ['tense', 'bodyBaby34tense_'],
  ['sobbing', 'bodyBaby34sobing'],
  ['happy', 'bodyBaby34happyhart'],
  ['clap', 'bodyBaby34claping'],
] as const;
