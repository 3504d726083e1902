/**
 * Zuli on the sofa, and later on the floor before it. From the moment the two take each other by the hand, these clips
 * show Bimsy too.
 */
import { onHerFeet } from '../../../rigs/baby/front/holder';
import { place } from '../../../rigs/props/hit-area';

const sofa = onHerFeet({
  poses: [
    ['jump', 'bodyBabyjumping'],
    ['think', 'bodyBabythink1syep2'],
    ['blanket', 'bodyBabynormalblanket'],
    ['Expnormalblanket', 'bodyBabyapron'],
    ['Exptenseblanket', 'bodyBabywatchtenseapron'],
    ['Expsobbingblanket', 'bodyBabysobbingapron'],
    ['somemove', 'bodyBabysomemove1'],
    ['holdhand', 'bodyBabyholdeach'],
    ['bothjump', 'bodyBabyjump'],
    ['jumplaugh', 'bodyBabyremovebedsheet'],
    ['tease', 'bodyBabyremovelookather'],
    ['removecloth', 'bodyBabyremove'],
    ['afraid', 'bodyBabyafraid'],
    ['offerchocolate', 'bodyBabyofferchocolate'],
    ['givechocolate', 'bodyBabygivechocolate'],
    ['talk', 'bodyBabyletseatsomefood'],
    ['happy', 'bodyBabylaugh_1'],
    ['blank'],
    ['lookcrib', 'bodyBabynormallookcrib'],
  ],
  // Where she jumps, the clips have shadows of their own.
  shadow: [
    [0, 7],
    [9, 15],
    [26, 26],
  ],
  front: [place('zulihit', [-2.6, -14.8, 0.629, 1.321])],
});

/** On the floor each of the two has a shadow. */
const onFloor = [17, 24] as const;

export const Mc_Babystandingsofa = {
  ...sofa,
  layers: [
    { part: 'JumpingShadow2', at: [244.9, 455.3, 1.09, 0.989, 0, 0, 0, 0.3, 0.2], on: onFloor },
    { part: 'JumpingShadow2', at: [19.8, 430.1], on: onFloor },
    ...sofa.layers,
  ],
};
