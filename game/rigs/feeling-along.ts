/** A child who only stands by doesn't smile on while her friend is sad: her mouth follows the other one's mood. */
import { clip, type Rect, type Script } from '../craft/symbol';
import type { Game } from '../game';

export type Friend = 'currentBaby' | 'currentGirl';
export const isSad = (game: Game, friend: Friend) => /tense|sobbing/.test(game[friend]?.currentLabel ?? '');

const beside = (friend: Friend, lips: string, bounds: Rect, smile: number, sad: number) => {
  const look: Script = ({ self, game }) => self.gotoAndPlay(isSad(game, friend) ? 1 : 0);
  return clip({
    frames: 2,
    bounds,
    layers: [{ part: lips, still: { 0: smile, 1: sad } }],
    scripts: { 0: look, 1: look },
  });
};

export const zulisSmile = beside('currentGirl', 'leaps34', [-12.8, -9.6, 30.5, 22.5], 0, 3);
export const bimsysSmile = beside('currentBaby', 'girllips', [-18.3, -9.1, 37.1, 15.9], 0, 4);
export const bimsysOpenSmile = beside('currentBaby', 'girllips', [-18.3, -9.6, 36.8, 19.6], 1, 4);
