/** The house room at bedtime, tidy again. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { floorShadow, inCrib, nearHalf, nearPosts, rearPosts } from '../../rigs/props/crib-in-room';
import { place } from '../../rigs/props/hit-area';
import { room } from '../../rigs/props/room';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  { name: 'Dbaby', part: 'bodyBabynormalcopy5', at: [1124.8, 451.6, 0.488, 0.488, 0, 0, 0, 0, 65] },
  { name: 'Dbaby1', part: 'normalholdbymomcopy2', at: [980.9, 386.3, 0.493, 0.493, 0, -7.8, 172.2, -0.1, 50] },
];

export const Level6 = clip({
  bounds: [-4.8, -0.9, 1192.9, 574.3],
  layers: [
    // Along the walls
    room.background,
    room.shadows,
    room.flowerPicture,
    room.sideTable,
    room.lamp,
    room.butterflyPicture,
    room.phone,
    room.bathroomDoor,
    room.plant,
    { part: 'Symbol85', at: [238.6, 237] },
    { ...room.window, part: 'eveningWindow' },
    room.sofa,
    room.rug,
    { name: 'door', part: 'eveningDoor', at: [159.3, 142.1] },
    { part: 'M_Clock', still: 4, at: [706.3, 108.2, 0.894, 0.894, 0, 0, 0, 44.1, 46.9] },

    { part: 'bellanimation', still: 0, at: [113.4, 68.1, 0.85, 0.85] },
    { part: 'table', still: 0, at: [718.4, 322.1, 0.855, 0.855] },
    room.landscape,
    { name: 'radio', part: 'system01', at: [689.8, 232.1, 0.855, 0.855] },
    { part: 'dustbin', still: 0, at: [734.8, 392.4, 0.763, 0.763] },
    { name: 'specs', part: 'Symbol22', at: [730.6, 266, 1.024, 1.024, 10.7, 0, 0, 0.1] },
    { name: 'fallbook', part: 'STORYBOOK1copy', at: [78, 389.5, 0.49, 0.543, 0, -36.2, -9] },
    { part: 'swing1', still: 0, at: [486.3, 403.4, 1.107, 1.107, 0, 0, 180] },
    { name: 'dusk', part: 'dusk' },

    // On the floor
    { name: 'zuli', part: 'Mc_Babystandingstep04copy', at: [394.7, 183.2, 0.488, 0.488] },
    { name: 'mom', part: 'mc_mom_step04b', at: [345.3, 158.7, 0.53, 0.53, 0, 0, 180] },

    // The crib, with Zuli between its halves
    floorShadow,
    ...rearPosts,
    { name: 'crib', part: 'cribWithBedding' },
    { name: 'zuli1', part: 'Mc_Babysittingcribstep04b', at: inCrib },
    { name: 'blanket', part: 'blanketst6', at: [219.1, 457.4, 1.017, 1.146, 0, 0, 180, 0, -3.3] },
    { name: 'crib1', ...nearHalf },
    ...nearPosts,

    place('blankethit', [215, 453, 0.537, 0.33]),
    place('zulihit1', [214.9, 356, 0.35, 0.767, 0, 0, 0.2, 0.1, 0.1]),
    place('momhit', [347.4, 173, 0.436, 1.034, 0, 0, 0.2]),

    { name: 'diagBox', part: 'Mc_Textformomst3', at: [472.6, 133.6] },
    {
      name: 'bubbleH',
      part: 'hintanimationthinkingzuliste04b',
      at: [444.7, 186, 1, 1, 0, 0, 180, -3.7, 2.8],
    },
    { name: 'bubbleM', part: 'hintanimationthinkingmom4', at: [418.1, 195.7, 1, 1, 0, 0, 180, -3.7, 2.8] },
    ...linkBar,
    { name: 'hand', part: 'Step6hand' },
    { name: 'bigHand', part: 'bighandprog', at: [979.7, 219.4, 1.441, 1.441, 2.5] },
    ...copies,
  ],
});
