/** The how-to-play screen: Zuli and Bimsy hold up a panel that tells what the game is about. */
import { clip } from '../craft/symbol';
import { linkBar } from './link-bar';

const story = `Mom has put her little girl, Baby Zuli,
to sleep and gone out shopping. But shh!
Baby Zuli was only pretending to sleep.
As soon as the door clicks shut, she is up,
wide awake and full of mischief.
What will she do first?
Come and join Baby Zuli and her friend
Bimsy in all their funny pranks! They have
the house to themselves, and nobody
else is watching. Hop in and
play with them!`;

export const InstructionScreen = clip({
  bounds: [-33.9, -17.9, 854.2, 530.1],
  layers: [
    { part: 'Instruction', at: [-8, -4.8, 1.02, 1.02] },
    { shape: { path: 'M-33.8-17.8H820.3V512.2H-33.8Z', fill: '#000', alpha: 0.537 } },
    { part: 'bodyBabyinstruction', at: [76.1, 318, 0.519, 0.519, 0, 0, 0, 0, -0.4] },
    {
      words: {
        say: 'Instructions',
        box: [279.8, 99.5, 244.4, 46],
        size: 30,
        font: 'Pacifico',
        weight: 'normal',
        fill: '#0000CC',
      },
    },
    { part: '_466', at: [124.7, 331.5, 0.28, 0.28, -6.8] },
    { part: 'bimsyfrontsomezxzxzcopy', at: [723.4, 356.1, 0.779, 0.779] },
    {
      words: { say: story, box: [184, 139.5, 435, 290], size: 24, leading: 26 / 24, weight: 'normal', fill: '#003333' },
    },
    ...linkBar,
    { name: 'BtnBack', part: 'BtnBack', at: [678.3, 119.7, 1, 1, 0, 0, 180] },
  ],
});
