/** The hand that shows where to tap and where to put things down while Bimsy visits. */
import { pointsAt } from '../../rigs/props/pointers';

export const Step2hand = pointsAt([
  [860, 214, 171.5], // away, right of the stage
  [318, 171, 252], // the chips
  [171, 123, 215], // the door
  [219, 178, 205], // Bimsy at the door
  [511, 202, 215], // her place by the chips
  [530, 193, 205], // Bimsy by the chips
  [478, 335, 215], // the swing
  [678, 312, -15, 'flipped'], // the drawer
  [390, 200, -25, 'flipped'], // Zuli by the chips
  [632, 290, -5, 'flipped'], // her place at the radio, by the open drawer
  [587, 247, -25, 'flipped'], // Zuli at the radio, who blows bubbles
  [538, 350, 215], // Bimsy on the swing, beside her face
  [458, 249, -5, 'flipped'], // her place at the radio
  [587, 247, -25, 'flipped'], // Zuli at the radio
  [464, 236, -25, 'flipped'], // Bimsy at the radio
  [402, 124, -25, 'flipped'], // her place on the sofa
  [343, 140, -25, 'flipped'], // Zuli's place on the sofa
  [205, 380, 215], // the blanket
  [165, 350, 215], // the sheet
  [327, 126, -25, 'flipped'], // Zuli on the sofa
  [433, 118, 215], // Bimsy on the sofa
  [317, 192, -25, 'flipped'], // the seat of the sofa, which nobody asks for at present
  [450, 190, 215], // Bimsy under the sheet
  [700, 226, 215], // the radio
]);
