/** Bimsy in the kitchen: each of her poses by its label, first at the table, then under the shelf. */
import { holder, type Layer } from '../../../craft/symbol';
import { everydayMoods } from '../../../rigs/friend/side/everyday';

const shadow = (on: Layer['on']): Layer => ({ part: '_51', at: [-33.2, 115.4, 0.381, 0.478], on });

export const Mc_friendstep3 = holder({
  bounds: [-91.5, -156.9, 182.4, 296.2],
  at: [0, 0],
  behind: [shadow([0, 21])],
  poses: [
    ...everydayMoods,
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalfries', 'friendnormalwthfries'],
    ['Exptensefries', 'friendtensewthfries'],
    ['Expsobbingfries', 'friendsobbingwthfries'],
    ['fries', 'friendFrenchfries'],
    ['saucelaugh', 'friendlaugh'],
    ['normalsauce', 'friendnormalcopy2'],
    ['watchsauce', 'friendnormalwatchsauce'],
    ['tensesauce', 'friendwatchtensecopy2'],
    ['sobbingsauce', 'friendsobbingcopy4'],
    ['shoutsobbing', 'friendsobbingshout'],
    ['juice', 'frienddrinkjuice'],
    ['endjuice', 'frienddrinkjuicedes'],
    ['monster', 'friendmonster'],
    ['scare', 'friendscare'],
    ['removemask', 'friendtakeoutmonstermask'],
    ['sayok', 'friendsobbingsayokcopy'],
    ['blank'],
    [undefined, 'friendnormalwatchcopy'],
    [],
  ],
});

export const Mc_friendstep3copy = holder({
  bounds: [-91.5, -156.9, 182.4, 296.2],
  at: [0, 0],
  behind: [
    shadow([
      [0, 8],
      [10, 11],
    ]),
  ],
  poses: [
    ['normal', 'friendnormalcopy2'],
    ['laugh', 'friendhappycopy'],
    ['watch', 'friendnormalwatchcopy2'],
    ['tense', 'friendwatchtensecopy2'],
    ['sobbing', 'friendsobbingcopy'],
    ['clap', 'friendclapcopy'],
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalflour', 'friendnormalcopy3'],
    ['Exptenseflour', 'friendwatchtensecopy3'],
    ['Expsobbingflour', 'friendsobbingcopy2'],
    ['blank'],
    ['flooranim', 'friendnormalani'],
    ['lookzuli', 'bimsyHearsClock'],
  ],
  // Takes her wherever the player puts her down, also while nobody stands there.
  front: [{ part: 'hit', at: [0, -10, 0.42, 0.95], on: [0, 9] }],
});
