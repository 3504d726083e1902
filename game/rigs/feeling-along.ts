/** A child who only stands by doesn't smile on while her friend is sad: her mouth follows the other one's mood. */
import { clip, type Rect, type Script } from '../craft/symbol';

const beside = (friend: 'currentBaby' | 'currentGirl', lips: string, bounds: Rect, smile: number, sad: number) => {
  const look: Script = ({ self, game }) =>
    self.gotoAndPlay(/tense|sobbing|lookfloor|afraid/.test(game[friend]?.currentLabel ?? '') ? 1 : 0);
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
