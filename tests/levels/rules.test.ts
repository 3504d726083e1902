/** Every level's table against its real scene: the names it uses exist, and following the hand wins the level. */
import { describe, expect, test } from 'vitest';
import { levels } from '../../game/controller/all-levels';
import { examineRules } from '../../tools/rule-faults';
import { enterLevel } from './level';

describe.each(levels.map((_, i) => i + 1))('level %i', (level) => {
  test('names only what its scene has', () => {
    expect(examineRules(level)).toEqual([]);
  });

  test('is won by doing what the hand and the bubbles ask for', () => {
    const { game, stage, tick, faults, looping } = enterLevel(level);
    let heard: string[] = [];
    const seen = () => JSON.stringify([game.look(), game.moveTimer]);
    const isWon = () => Boolean(game.levelUp ?? game.youWin) || game.currentLevel > level;
    for (let ticks = 0; ticks < 20_000 && !isWon(); ticks++) {
      heard = [...looping];
      tick();
      const { taps, drops, rubs, fingertips } = game.look();
      // Where two hands point at two things, one of them is touched.
      for (const { x, y } of fingertips.slice(-1)) {
        const before = seen();
        const hand = `frame ${game.currentStep?.part('hand').currentFrame} of the hand`;
        if (rubs.length) stage.move(x, y);
        else stage.press(x, y);
        expect(seen(), `${hand} points beside what is wanted, at ${Math.round(x)}, ${Math.round(y)}`).not.toBe(before);
      }
      const next = [...drops, ...taps][0]?.at;
      if (next && !fingertips.length) stage.press(next.x, next.y);
      if (rubs[0]?.at) stage.move(rubs[0].at.x, rubs[0].at.y);
    }
    expect(faults).toEqual([]);
    expect(isWon(), `stuck at ${JSON.stringify(game.look())}`).toBe(true);
    // Zuli may laugh or sleep on until the panel has come.
    expect(heard.filter((id) => !/^(ingame|laugh|sleep)/.test(id))).toEqual([]);
  });
});
