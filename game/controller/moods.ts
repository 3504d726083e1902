/** A child who waits grows sad step by step, each step with a sound that ends as soon as her face changes. */
import type { Clip } from '../game';
import type { Mood } from '../words';
import { characters, seen } from './characters';
import type { Game } from './game';
import { rulesOf } from './open-steps';
import { endSound, startSound } from './sounds';

const children = {
  baby: {
    holder: 'currentBaby',
    /** Ticks until her mood drops one step. */
    patience: 100,
    sounds: { watch: 'watchSND', tense: 'tenseSND', sobbing: 'sobbingSND' },
  },
  friend: {
    holder: 'currentGirl',
    patience: 90,
    sounds: { watch: 'girlWatchSND', tense: 'girlTensedSND', sobbing: 'girlSobbingSND' },
  },
} as const;
type Child = keyof typeof children;

export function stepMoods(game: Game): void {
  for (const who of ['baby', 'friend'] as const) {
    const { waits, waited } = characters[who];
    if (!game[waits]) continue;
    if (game[waited] >= children[who].patience) {
      growSadder(game, who);
      game[waited] = 0;
    }
    game[waited]++;
  }
}

function growSadder(game: Game, who: Child): void {
  const holder = game[children[who].holder];
  const next = holder && sadder(game, holder, game[seen[who]]);
  if (next === undefined) return;
  holder?.gotoAndStop(next);
  const mood = moodOf(game, holder);
  if (mood) startSound(game, children[who].sounds[mood]);
}

/**
 * The pose after this one: normal, watch, tense, sobbing, tense and so on. Before her wish can be seen she only looks
 * about. While she is busy with something, three poses in a row take their place: Expnormal…, Exptense…, Expsobbing…
 */
function sadder(game: Game, { currentLabel = '', currentFrame, symbol }: Clip, wishSeen: boolean) {
  if (currentLabel.includes('Expnormal')) return wishSeen ? currentFrame + 1 : undefined;
  if (currentLabel.includes('Exptense')) return currentFrame + 1;
  if (currentLabel.includes('Expsobbing')) return currentFrame - 1;
  const [, mood, doing] = /^(normal|watch|tense|sobbing)(\w*)$/.exec(currentLabel) ?? [];
  const after: Record<string, string> = {
    normal: 'watch',
    watch: wishSeen ? 'tense' : 'normal',
    tense: 'sobbing',
    sobbing: 'tense',
  };
  const next = mood ? after[mood] + doing : rulesOf(game).moods?.[currentLabel];
  return next && symbol.labels && next in symbol.labels ? next : undefined;
}

function moodOf(game: Game, holder: Clip | undefined): Mood | undefined {
  const { currentLabel = '' } = holder ?? {};
  const [, mood] = /^(?:Exp)?(watch|tense|sobbing)\w*$/.exec(currentLabel) ?? [];
  return (mood as Mood | undefined) ?? rulesOf(game).sounding?.[currentLabel];
}

/** Ends the complaints that no longer match a child's face. */
export function quieten(game: Game, who: Child): void {
  const { holder, sounds } = children[who];
  if (!game[holder]) return;
  const mood = moodOf(game, game[holder]);
  for (const other of ['watch', 'tense', 'sobbing'] as const) if (other !== mood) endSound(game, sounds[other]);
}
