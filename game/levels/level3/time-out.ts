/** Zuli and Bimsy stop eating while the other one is sad. They look at her, and eat on once she feels better. */
import type { Script, Scripts } from '../../craft/symbol';
import { type Friend, isSad } from '../../rigs/feeling-along';

/** In ticks of the time-out: she looks at her friend, sees whether that one is still sad, and can take the next bite. */
const [looks, asks, ready] = [12, 42, 52];

interface Meal<Eating, Sorry> {
  /** Frames on which she can stop: her mouth is shut and empty. */
  swallowed: readonly number[];
  /** The frames from and to which she eats again and again. The time-out comes after them. */
  repeats: readonly [from: number, to: number];
  /** How she holds her food, and how she looks at her friend, a breath higher or lower. */
  eating: Eating;
  sorry: (breath: number) => Sorry;
}

export function timeOut<Eating, Sorry>(
  friend: Friend,
  { swallowed, repeats: [again, last], eating, sorry }: Meal<Eating, Sorry>,
) {
  const start = last + 1;
  const whileSad =
    (frame: number): Script =>
    ({ self, game }) => {
      if (!isSad(game, friend)) return;
      game.endSound('eatSND');
      self.gotoAndPlay(frame);
    };
  const eatsOn: Script = ({ self }) => self.gotoAndPlay(again);
  const scripts: Scripts = {
    ...Object.fromEntries(swallowed.map((frame) => [frame, whileSad(start)])),
    [last]: eatsOn,
    [start + asks]: whileSad(start + looks),
    [start + ready]: eatsOn,
  };
  const beats: readonly (readonly [number, Eating | Sorry])[] = [
    [start, eating],
    [start + looks, sorry(0)],
    [start + looks + 15, sorry(1.5)],
    [start + asks, sorry(0)],
    [start + ready, eating],
  ];
  return { start, end: start + ready, beats, scripts };
}
