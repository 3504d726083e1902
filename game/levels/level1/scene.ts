/** The nursery. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { floorShadow, inCrib, nearHalf, nearPosts, rearPosts } from '../../rigs/props/crib-in-room';
import { place } from '../../rigs/props/hit-area';
import { room } from '../../rigs/props/room';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  { name: 'Dbaby', part: 'normalholdbymomcopy', at: [913.9, 390, 0.493, 0.493, 0, -7.8, 172.2, -30, -120] },
  { name: 'Dmummy', part: 'hintmom', at: [1045.5, 339.8, 0.525, 0.525, 0, 0, 180] },
  { name: 'Dbag', part: 'Symbol86copy', at: [905.6, -23.6, 1.386, 1.386] },
  { name: 'Dcrayon', part: 'Symbol90', at: [1003.9, 159.9] },
  { name: 'Dbaby1', part: 'Mc_Babystandingstep01mouseo', at: [1187, 392.2, 0.494, 0.494, 0, 0, 0, 0, 120] },
  { name: 'Dspecs', part: 'Symbol91copy', at: [928.1, 108.5, 1.3, 1.3] },
  // As she wears them: they glide off her nose, and hang from the finger without hiding her eyes.
  { name: 'Dspecs1', part: 'Symbol23', at: [928.1, 208.5, 0.5, 0.5, 0, 0, 0, 50, -22] },
  { name: 'Dfloorplane', part: 'Symbol126', at: [1211.4, 114.4, 1.43, 1.43] },
  { name: 'Dpaper', part: 'Symbol127', at: [1101, 84.7] },
  { name: 'Dpaper2', part: 'Symbol128', at: [1107.9, 183.5] },
  { name: 'Dmagzine', part: 'Symbol129', at: [1044.8, -27, 1.3, 1.3, 0, 0, 0, 0.1, -0.1] },
  { name: 'Dphone', part: 'Symbol130', at: [985.6, 20.8, 1.3, 1.3] },
];

export const Level1 = clip({
  bounds: [-4.8, -70.2, 1254.6, 643.7],
  layers: [
    // Along the walls
    room.background,
    { name: 'painting', part: 'Mc_Babystandingstep03', at: [240.7, 146.9, 0.364, 0.364] },
    room.shadows,
    room.flowerPicture,
    room.plant,
    room.window,
    room.sofa,
    { name: 'bag', part: 'bag', at: [441.3, 145.6] },
    room.rug,
    { name: 'crayon', part: 'Symbol85', at: [238.6, 237] },
    { name: 'wallplane', part: 'landedPlane', at: [277.9, 227.1, 0.37, 0.325, 0, -115.8, 61.7, 27.2, 37.9] },
    { name: 'door', part: 'roommaindoor', at: [159.3, 142.1] },
    room.bathroomDoor,
    { name: 'clock', part: 'M_Clock', at: [706.3, 108.2, 0.894, 0.894, 0, 0, 0, 44.1, 46.9] },
    { part: 'table1', at: [536.3, 192.1, 1, 1, 0, 0, 0, 29.9, 30.1] },
    { part: 'Symbol11', at: [540.9, 142.2, 1, 1, 0, 0, 0, 18, 26.8] },
    room.butterflyPicture,
    { name: 'drawer', part: 'table_stp1', at: [719.4, 317.6, 0.85, 0.85, 0, 0, 0, 0.4, 0.3] },
    room.landscape,
    { part: 'system01', still: 0, at: [690.8, 227.9, 0.85, 0.85] },
    { name: 'specs', part: 'Symbol22', at: [732.8, 262.3, 1.061, 1.061, 10.7, 0, 0, 0.1, 0.1] },

    // On the floor
    { name: 'mom', part: 'mc_mom_step01', at: [345.3, 158.7, 0.53, 0.53, 0, 0, 180] },
    { name: 'mom1', part: 'mc_mom_step01gototheroom', at: [235.7, 120.1, 0.405, 0.405, 0, 0, 180] },
    { name: 'dropplane', part: 'dss', at: [686.4, 452.2] },
    { name: 'floorplane', part: 'landedPlane', at: [432.3, 288.9, 0.721, 0.649, 0, -101.9, 85, 18.2, 61.4] },
    { part: 'dustbin', still: 0, at: [739.1, 390.6, 0.798, 0.798] },
    { name: 'zuli', part: 'Mc_Babystandingstep01', at: [394.7, 183.2, 0.494, 0.494] },
    { name: 'phone', part: 'mobile', at: [528.1, 169.4, 0.181, 0.181, -6.3] },
    { name: 'wallzuli', part: 'Mc_Babystandingstep03_1', at: [240.7, 146.9, 0.364, 0.364] },
    { part: 'swing1', still: 0, at: [486.3, 403.4, 1.107, 1.107, 0, 0, 180] },
    { part: 'bellanimation', at: [113.4, 84.4, 0.855, 0.855, 0, 0, 0, 0.4] },

    // The crib, with Zuli between its halves
    floorShadow,
    ...rearPosts,
    { name: 'crib', part: 'cribWithBedding' },
    { name: 'sleepzuli', part: 'Mc_Babysittingcribstep01', at: inCrib },
    { name: 'blanket', part: 'blanket', at: [219.1, 457.4, 1.017, 1.146, 0, 0, 180, 0, -3.3] },
    { name: 'crib1', ...nearHalf },
    { name: 'movingcrib', part: 'cribanimation', at: [232.8, 401, 1.146, 1.146, 0, 0, 180] },
    ...nearPosts,

    place('cribhit', [190.6, 383.7, 0.636, 0.82]),
    place('specshit', [215.5, 290.7, 0.378, 0.36, 0, 0, 0, 0, 0.1]),
    place('hitpaper', [212.3, 448.9, 0.338, 0.324, 0, 0, 0, 0, 0.1]),
    place('blankethit', [218.8, 465.2, 0.457, 0.33]),
    place('magzinehit', [679, 320.9, 0.405, 0.219, 0, 0, 39.2, 0.1, -0.2]),
    place('babyPickHit', [332.5, 136.2, 0.378, 0.54, 0, 0, 0, 0, 0.2]),
    place('szulihit', [216.7, 374.6, 0.503, 0.808]),
    place('hitPlaceSpec', [728.3, 265.6, 0.378, 0.328, 0, 0, 0, 0, 0.1]),
    place('drawerHit', [679, 320.9, 0.405, 0.219, 0, 0, 39.2, 0.1, -0.2]),

    {
      name: 'bubbleH',
      part: 'hintanimationthinkingzuliste01a',
      at: [271.2, 282.6, 1, 1, 0, 0, 180, -3.9, 2.9],
    },
    { name: 'bubbleM', part: 'hintanimationthinkingmom01', at: [399.7, 184.9, 1, 1, 0, 0, 180, -3.7, 2.8] },
    { name: 'diagBox', part: 'Mc_Textformomst3', at: [491.3, 123.1] },
    { name: 'fallbook', part: 'STORYBOOK1copy', at: [80.9, 416, 0.49, 0.543, 0, -36.2, -9] },
    ...linkBar,
    { name: 'hand', part: 'Step1hand' },
    { name: 'bigHand', part: 'handcursorcopy', at: [940.2, 203.2, 0.598, 0.598, 14.8, 0, 0, 0.1] },
    ...copies,
  ],
});
