/** The hand that shows where to tap and where to put things down in the nursery. */
import { pointsAt } from '../../rigs/props/pointers';

export const Step1hand = pointsAt([
  [822.9, 213.9, 171.5], // away, right of the stage
  [286, 168, -25, 'flipped'], // Zuli in her mother's arms
  [212, 296, 131.5], // the crib's pillow
  [225.2, 448, 127.1], // the blanket
  [457.8, 141.4, 145.6], // the bag
  [336, 138, -4, 'flipped'], // the mother
  [176, 176, 133.6], // the open door
  [167.1, 167.5, 179], // the shut door
  [232, 400, 186], // Zuli in her crib, below her face
  [262, 393, 165], // the crib's rail
  [680, 312, 2.2, 'flipped'], // the drawer
  [656, 316, 6.5, 'flipped'], // the storybook in it
  [714, 267, -17.1, 'flipped'], // the spectacles' place on the table
  [232, 452, 172], // the first sheet of paper
  [171, 306, -20, 'flipped'], // the rim of the spectacles on Zuli's nose
  [246, 199, 180], // Zuli's feet at the wall
  [253, 244, 111.9], // the crayons
  [398, 245, 172], // Zuli's legs on the floor
  [455, 284, 133.6], // the plane on the floor
  [545, 171, 168], // the phone
  [196, 450, 18, 'flipped'], // the second sheet of paper
  [392, 186, -25, 'flipped'], // Zuli on the floor, who is given something
  [224, 352, 215], // Zuli's collar in her crib: nearer to her nose the hand would lie across her face
]);
