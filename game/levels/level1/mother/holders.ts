/** The mother in the nursery, and the mother on her way out. */
import { holder } from '../../../craft/symbol';

export const mc_mom_step01 = holder({
  bounds: [-119.8, -241.6, 303.6, 624.6],
  at: [0, 0],
  behind: [{ part: '_51', at: [-32.8, 349.8, 0.448, 0.664], on: [0, 4] }],
  poses: [
    ['withbaby'],
    ['laugh', 'momcomelaughing'],
    ['normal', 'momcomenormalcopy'],
    ['talk', 'momcomenormaltalk'],
    ['withbag', 'momcomenormalwithbag'],
    ['blank'],
  ],
  front: [{ part: 'momholdzuli', at: [33.1, 69.9], on: 0 }],
});

export const mc_mom_step01gototheroom = holder({
  bounds: [-109.2, -232.3, 190.3, 615.1],
  at: [0, 0],
  behind: [{ part: 'Symbol20', at: [21.7, 365.4], on: 0 }],
  poses: [['with bag', 'momcomenormalwithbag'], ['walkout'], [], ['blank']],
  front: [{ part: 'momgo', at: [-12.9, 74.4], on: 1 }],
});
