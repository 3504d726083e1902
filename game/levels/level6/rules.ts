/**
 * Bedtime. Zuli wants her crib and her blanket, and falls asleep. Then her mother comes home and longs to hold her: with
 * Zuli in her arms the story ends.
 */
import { bounces } from '../../rigs/props/crib-in-room';
import type { Rules } from '../rules';

export const rules: Rules = {
  tune: ['ingame5MSC', 0.4],
  setUp: { baby: 'zuli', to: { zuli1: 'blank', mom: 'blank' }, ask: { baby: 'h_crib' } },
  steps: [
    {
      baby: 'h_crib',
      tap: { on: 'zuli', hand: 1, lifts: 'Dbaby', to: { zuli: 'blank' } },
      drop: {
        on: ['zulihit1', 'crib', 'crib1'],
        hand: 2,
        baby: 'zuli1',
        to: { zuli1: 'Expnormalcrib' },
        also: bounces(-16),
        move: { bubbleH: [270, 300] },
        ask: { baby: 'h_blanket' },
      },
    },
    { baby: 'h_blanket', tap: { on: 'blankethit', hand: 3, to: { zuli1: 'Expnormalcrib', blanket: 'up' } } },
    {
      mother: 'h_zuli',
      tap: { on: 'zuli1', hand: 2, lifts: 'Dbaby1', waits: true, to: { zuli1: 'blank' } },
      drop: { on: ['momhit', 'mom'], hand: 4, to: { mom: 'withzuli' }, say: 'momdiag' },
    },
  ],
};
