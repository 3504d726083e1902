/** Names in scripts are only looked up when their frame comes: here every frame comes to which a level leads. */
import { expect, test } from 'vitest';
import { levels } from '../../game/controller/all-levels';
import { carryOut } from '../../game/controller/change';
import { enterLevel } from './level';

/** Ticks after which whatever a step has set off has played out, and who waits has gone through her moods. */
const aWhile = 1000;

test.each(levels.flatMap((rules, i) => ({ rules, level: i + 1 })))(
  'scripts in level $level find every part, label, wish and caption they name',
  ({ rules, level }) => {
    const { game, ticks, faults } = enterLevel(level);
    for (const { tap = [], drop = [], rub = [] } of rules.steps) {
      for (const change of [tap, drop, rub].flat()) carryOut(game, { ...change, goOn: undefined });
      ticks(aWhile);
    }
    expect([...new Set(faults)]).toEqual([]);
  },
);
