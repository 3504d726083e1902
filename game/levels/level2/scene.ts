/** The house room, where Bimsy comes to play. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { place } from '../../rigs/props/hit-area';
import { room } from '../../rigs/props/room';
import { toysOnFloor } from '../../rigs/props/toys';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  { name: 'Dgirl', part: 'friendnormallfcopy', at: [866.7, 424.8, 0.912, 0.912, 0, 0, 180] },
  { name: 'Dbaby', part: 'bodyBabyhintcopy', at: [1012, 458.7, 0.572, 0.572, 0, 0, 0, 0, 85] },
  { name: 'Dblanket', part: 'Symbol92', at: [890.1, 82.8] },
  { name: 'Dsheet', part: 'Symbol93', at: [826.1, 79.1] },
  { name: 'Dchips', part: 'Symbol131', at: [845.7, 197.5, 1.2, 1.2] },
  // Nobody asks for these at present.
  { name: 'Dcrayon', part: 'Symbol90', at: [947.2, 159.1] },
  { name: 'Dtoy2', part: 'Symbol133', at: [1042.8, 185.4] },
  { name: 'Dtoy1', part: 'Symbol134', at: [1108, 179] },
  { name: 'Dtoy3', part: 'Symbol135', at: [1116.6, 256.1] },
];

export const Level2 = clip({
  bounds: [-4.8, -1, 1138.3, 574.6],
  layers: [
    // Along the walls
    room.background,
    { part: 'bodyBaby34drawcatfacecopy', at: [239.8, 126.7, 0.364, 0.364, 0, 0, 0, 0, -0.1] },
    { part: 'Symbol36', at: [165.6, 187.6, 1, 1, 0, 0, 0, 13.5, 21.7] },
    room.shadows,
    room.flowerPicture,
    room.plant,
    room.window,
    room.sofa,
    { name: 'crayon', part: 'Symbol85', at: [254, 230] },
    room.rug,
    { name: 'shoes', part: 'Symbol8', at: [214, 238, 0.9, 0.9] },
    { name: 'door', part: 'roommaindoor', at: [159.3, 146.4, 1, 0.972] },

    // On the sofa and before it
    { name: 'sofazuli', part: 'Mc_Babystandingsofa', at: [339.5, 108.1, 0.349, 0.349] },
    { name: 'candy', part: 'chcolate', at: [298.2, 241.8] },
    { name: 'sofafriend', part: 'bimsyfrontstep02', at: [416.1, 106.2, 0.527, 0.527, 0, 0, 0, -0.1] },

    room.bathroomDoor,
    { part: 'M_Clock', still: 2, at: [706.3, 108.2, 0.894, 0.894, 0, 0, 0, 44.1, 46.9] },
    room.sideTable,
    room.lamp,
    room.phone,
    room.butterflyPicture,

    // On the floor. The paper planes lie about until somebody tidies up.
    { part: 'Symbol30copy', at: [360, 300, 0.721, 0.649, 0, -101.9, 85, 18.2, 61.4] },
    { part: 'dss', at: [603, 374] },
    { name: 'doorfriend', part: 'Mc_friendstep2a', at: [201, 166.1, 0.708, 0.708, 0, 0, 180] },
    { name: 'friend', part: 'Mc_friendstep2', at: [509.2, 179.1, 0.742, 0.742] },
    room.drawer,
    room.landscape,
    room.radio,
    {
      name: 'radiozuli',
      part: 'Mc_Babystandingstep21',
      at: [605.8, 229, 0.534, 0.534, 0, 0, 180, 0, 0.2],
    },
    ...toysOnFloor,
    { part: 'dustbin', still: 0, at: [731.2, 388.3, 0.831, 0.831] },
    room.spectacles,
    { name: 'zuli', part: 'Mc_Babystandingstep02', at: [405.2, 187, 0.488, 0.488] },
    { name: 'chips', part: 'chips', at: [329.2, 162.5, 0.402, 0.418, 0, -93.8, -83.4] },
    { name: 'crib', part: 'crib0step092', at: [232.8, 401, 1.146, 1.146, 0, 0, 180] },
    { name: 'fallbook', part: 'STORYBOOK1copy', at: [80.9, 416, 0.49, 0.543, 0, -36.2, -9] },
    {
      name: 'radiofriend',
      part: 'Mc_friendstep2acopy',
      at: [488.1, 216.6, 0.849, 0.837, 0, 0, 180],
    },
    { name: 'swing', part: 'swing1', at: [462.4, 404.4, 1.107, 1.107, 0, 0, 180, 21.6, 0.8] },

    place('chipshit', [315, 162, 0.215, 0.249]),
    place('sofahit', [384, 129, 0.76, 0.652]),
    place('blankethit', [208, 426, 0.537, 0.4]),
    place('sheethit', [208, 328, 0.537, 0.278]),
    place('swinghit', [489.5, 358, 0.641, 0.79]),
    place('sofafriendHit', [418, 185, 0.38, 0.564]),

    { name: 'bell', part: 'bellanimation', at: [113.3, 98.9, 1, 1, 0, 0, 0, 0.3] },
    { name: 'bubbleH', part: 'hintanimationthinkingzuliste02', at: [453, 188.2, 1, 1, 0, 0, 180, -3.7, 2.8] },
    { name: 'bubbleF', part: 'hintanimationthinkingbimsy2', at: [565.4, 205, 1, 1, 0, 0, 180, -3.7, 2.8] },
    { name: 'diagBox', part: 'Mc_Textformomst3', at: [457.3, 143.1] },
    ...linkBar,
    { name: 'hand', part: 'Step2hand' },
    ...copies,
    { name: 'bigHand', part: 'bighandprog', at: [919.7, 219.3, 1.153, 1.153, 2.5] },
  ],
});
