/** Zuli in the kitchen: each of her poses by its label, first at the table, then under the shelf. */
import { holder, type Placement } from '../../../craft/symbol';
import { everydayMoods } from '../../../rigs/baby/quarter/holders';

const at: Placement = [-2.4, -55.2];

export const Mc_Babystanding34step2 = holder({
  bounds: [-145.7, -241.4, 268.4, 435.7],
  at,
  behind: [{ part: '_51', at: [-59.7, 165.3, 0.578, 0.58], on: [0, 23] }],
  poses: [
    ...everydayMoods,
    ['burger', 'bodyBaby34burgereating'],
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalburger', 'bodyBaby34normalburger'],
    ['Exptenseburger', 'bodyBaby34tenseburger'],
    ['Expsobbingburger', 'bodyBaby34sobingburger'],
    ['grabsauce', 'bodyBaby34grabsauce'],
    ['squeeze', 'bodyBaby34squeezeketchup'],
    ['normalsauce', 'bodyBaby34normalketchup'],
    ['watchsauce', 'bodyBaby34saucewatch'],
    ['tensesauce', 'bodyBaby34tensesauce'],
    ['sobbingsauce', 'bodyBaby34sobingsauce'],
    ['crysauce', 'bodyBaby34saucecry'],
    ['saucelaugh', 'bodyBaby34laughketchup'],
    ['drink', 'bodyBaby34waterdrinking'],
    ['scare', 'bodyBaby34scare'],
    ['shout', 'bodyBaby34shouting'],
    ['askcookie', 'bodyBaby34eatcookies'],
    ['blank'],
    [],
  ],
});

export const Mc_Babystanding34step2copy = holder({
  bounds: [-145.7, -241.4, 268.4, 431.9],
  at,
  behind: [
    {
      part: '_51',
      at: [-61, 161.5, 0.525, 0.58],
      on: [
        [0, 13],
        [15, 15],
      ],
    },
  ],
  poses: [
    ['normal', 'bodyBaby34normalcopy2'],
    ['cry', 'bodyBaby34crycopy2'],
    ['laugh', 'bodyBaby34laughcopy2'],
    ['watch', 'bodyBaby34watchcopy2'],
    ['tense', 'bodyBaby34tense_copy2'],
    ['sobbing', 'bodyBaby34sobingcopy2'],
    ['happy', 'bodyBaby34happyhartcopy2'],
    ['clap', 'bodyBaby34clapingcopy2'],
    ['jumping', 'bodyBaby34jumping'],
    ['Expnormalflour', 'bodyBaby34normalflour'],
    ['Exptenseflour', 'bodyBaby34tense_flour'],
    ['Expsobbingflour', 'bodyBaby34sobingflour'],
    ['lookclock', 'bodyBaby34clock'],
    ['talk', 'bodyBaby34Ineedtocleanup'],
    ['blank'],
    ['flooranim', 'bodyBaby34normalflourani'],
  ],
  // Takes the spoon wherever it touches her.
  front: [{ part: 'hit', at: [-4.3, -48.5, 0.62, 1.179, 0, 0, -1.8], on: [0, 13] }],
});
