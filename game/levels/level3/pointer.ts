/** The hand that shows where to tap and where to put things down in the kitchen, and the sign at the end. */
import { dropsIn } from '../../rigs/props/next-sign';
import { pointsAt } from '../../rigs/props/pointers';

export const Step3hand = pointsAt([
  [861, 197, 171.5], // away, right of the stage
  [539, 351, 225], // Zuli's burger
  [376, 320, -1.7, 'flipped'], // the fries
  [470, 262, 95, 'flipped'], // the ketchup in Bimsy's hand, from above: it would be hidden
  [539, 385, 154.1], // the water bottle
  [584, 405, 128.6], // the glass
  [247, 188, 8, 'flipped'], // the spoon
  [452, 97, 199.8], // the cupboard's door, below its cookie
  [455, 430, 119.3], // the cloth
  [686, 150, 215], // the sign that leads on
  [462, 285, 215], // Zuli's tummy under the shelf: held further up, the spoon would lie across her eyes
  [336, 272, -25, 'flipped'], // Bimsy's place under the shelf
  [600, 292, 215], // Zuli at the table
  [424, 300, 230], // Bimsy at the table
  [398, 400, 127.3], // the ketchup on the table
  [367, 380, -1.7, 'flipped'], // the juice
  [490, 235, 215], // Zuli's cheek, white with flour
  [314, 224, -30, 'flipped'], // and Bimsy's
  [462, 250, 215], // Zuli's place under the shelf
  [346, 304, -25, 'flipped'], // Bimsy at the table, from the left: lifted by the other side, she would hide Zuli
]);

export const bathroombtncopy = dropsIn('batharrowcopy');
