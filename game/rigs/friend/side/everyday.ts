/** Bimsy's usual moods, seen from the side: wherever she stands she has these first. */
export const everydayMoods = [
  ['normal', 'friendnormallf'],
  ['laugh', 'friendhappyst2lf'],
  ['watch', 'friendnormalwatchlf'],
  ['tense', 'friendwatchtenself'],
  ['sobbing', 'friendsobbinglf'],
  ['clap', 'friendclaplf'],
] as const;
