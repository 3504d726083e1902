/**
 * The kitchen, quickly! Zuli tidies the table until a car passes the window: Mom is back. She still sweeps the floor, and
 * a sign leads to bedtime.
 */
import type { Rules } from '../rules';

/** She tidies with a table of her own, so that her hands lie on it. */
const tidies = (pose: string) => ({ hide: ['table1', 'patch'], to: { zuli: pose } });

export const rules: Rules = {
  tune: ['ingame5MSC', 0.4],
  setUp: { baby: 'zuli', hide: ['rightketchup', 'rightglass'], to: { zuli1: 'blank' }, ask: { baby: 'h_sauce' } },
  steps: [
    {
      baby: 'h_sauce',
      tap: { on: 'sauce', hand: 5, takes: 'Dsauce', to: { sauce: 1 } },
      drop: { on: ['zuli', 'rightketchup'], hand: 10, ...tidies('placeketchup') },
    },
    {
      baby: 'h_glass',
      tap: { on: 'glass', hand: 4, takes: 'Dglass', to: { glass: 1 } },
      drop: { on: ['zuli', 'rightglass'], hand: 10, ...tidies('placeglass') },
    },
    {
      baby: 'h_cloth',
      tap: { on: 'cloth', hand: 6, takes: 'Dcloth', to: { cloth: 1 } },
      drop: { on: ['zuli', 'patch'], hand: 9, ...tidies('clean') },
    },
    {
      baby: 'h_zuli',
      tap: { on: 'zuli', hand: 1, lifts: 'Dbaby', to: { zuli: 'blank' } },
      drop: {
        on: 'zulihit',
        hand: 2,
        baby: 'zuli1',
        to: { zuli1: 'normal' },
        move: { bubbleH: [340, 200] },
        ask: { baby: 'h_broom' },
      },
    },
    {
      baby: 'h_broom',
      tap: { on: 'broom', hand: 7, takes: 'Dbroom', to: { broom: 1 } },
      drop: { on: ['zuli1', 'zulihit'], hand: 8, to: { zuli1: 'broom' }, loop: ['broomSND'] },
    },
    { way: 'followArrow', tap: { on: 'hintArrow', hand: 3, click: true, goOn: true } },
  ],
};
