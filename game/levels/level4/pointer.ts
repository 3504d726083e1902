/** The hand that shows where to tap and where to put things down on the day of the clean-up, and the sign to the kitchen. */
import { dropsIn } from '../../rigs/props/next-sign';
import { pointsAt } from '../../rigs/props/pointers';

export const Step4hand = pointsAt([
  [861, 47, 171.5], // away, right of the stage
  [620, 130, 215], // the bathroom
  [372, 200, 171.5], // Zuli in the middle of the room
  [628, 150, 215], // the bathroom's doorway
  [465, 190, 171.5], // Bimsy in the middle of the room
  [381, 421, 171.5], // the cloth, by its corner
  [524, 180, 250], // Zuli at the bathroom
  [235, 140, 171.5], // the cat on the wall
  [
    [360, 300, 171.5],
    [603, 374, 215],
  ], // both paper planes
  [663, 322, 215], // Bimsy at the dustbin
  [205, 345, 171.5], // the crib
  [306, 287, 171.5], // Bimsy by the crib, and her phone
  [160, 170, 171.5], // the front door
  [412, 106, 240], // the sign that leads on
  [590, 182, 215], // Bimsy at the bathroom
  [722, 352, 215], // the dustbin's lid
  [386, 174, 171.5], // the sheet
  [230, 160, -25, 'flipped'], // Zuli at the wall: Bimsy stands before her
  [650, 313, 215], // the drawer
  [456, 173, 171.5], // the blanket
  [456, 173, 215], // the same from the other side, for which nobody asks at present
  [360, 300, 171.5], // one paper plane
  [603, 374, 215], // and the other
  [680, 367, 215], // the star
  [699, 416, 215], // the ball
  [650, 440, 8, 'flipped'], // the tube of soapy water
  [272, 300, 171.5], // where Bimsy will stand, at the rim of the crib: put down further in, she would vanish behind it
  [522, 200, 250], // the hem of Zuli's skirt at the bathroom: held further up, the cloth would hide her mouth
]);

export const bathroombtnkitchen = dropsIn('batharrowkitchen', [-64.1, -383.4, 138, 242.5]);
