/** The house room after two days of fun. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { place } from '../../rigs/props/hit-area';
import { room } from '../../rigs/props/room';
import { toysOnFloor } from '../../rigs/props/toys';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  // Held by the waist: higher up, they would sink as they are lifted, and the pointing hand would hide Zuli's mouth.
  { name: 'Dgirl', part: 'friendhntcopy2', at: [912, 330, 0.67, 0.67, 0, 0, 180, 0, 35] },
  { name: 'Dgirl1', part: 'friendnormalhintcopy', at: [1040, 330, 0.885, 0.885, 0, 0, 0, 0, 35] },
  { name: 'Dbaby', part: 'bodyBabyhint99copy3', at: [1170, 485.2, 0.46, 0.46, 0, 0, 0, 0, 100] },
  { name: 'Dbaby1', part: 'bodyBaby34hintcopy', at: [1290, 330, 0.38, 0.38, 0, 0, 0, 0, 100] },
  // Held at her right, so that her feet keep off Bimsy's face.
  { name: 'Dbaby2', part: 'bodyBabyhint99copy2', at: [1401.9, 342, 0.4, 0.4, 0, 0, 0, 35, 130] },
  { name: 'Dcloth', part: 'Symbol102', at: [880, 60] },
  { name: 'Dplane', part: 'PLANEQ', at: [960, 60, 1.2, 1.2] },
  { name: 'Dsheet', part: 'Symbol93', at: [1020, 60] },
  { name: 'Dblanket', part: 'Symbol92', at: [1090, 60] },
  { name: 'Dtoy1', part: 'Symbol101', at: [1170, 60] },
  { name: 'Dtoy2', part: 'Symbol100', at: [1240, 60] },
  { name: 'Dtoy3', part: 'Symbol99', at: [1310, 60] },
];

export const Level4 = clip({
  bounds: [-4.8, -265.4, 1444.6, 819.6],
  layers: [
    // Along the walls
    { part: 'bath03', at: [711.2, 82.3] },
    room.background,
    room.shadows,
    room.sideTable,
    room.lamp,
    room.butterflyPicture,
    room.phone,
    { name: 'door', ...room.bathroomDoor },
    // Bimsy's head will hide the plant, and the cushion lies at the other end of the sofa: both would look out of her hair.
    { ...room.plant, at: [284, 199, 1.151, 1.151, 0, 0, 0, 16, 18.6] },
    { ...room.window, part: 'windowAtFour' },
    { ...room.sofa, at: [383.9, 165.7, 0.938, 0.938, 0, 0, 180, 113.4, 55.3] },
    { part: 'Symbol85', at: [254, 230] },
    room.rug,
    { name: 'blanket', part: 'Symbol47copy', at: [456, 173] },
    { name: 'sheet', part: 'apron6copy2', at: [386, 174] },
    room.flowerPicture,
    { name: 'plane1', part: 'Symbol30copy', at: [360, 300, 0.721, 0.649, 0, -101.9, 85, 18.2, 61.4] },
    { name: 'plane2', part: 'dss', at: [603, 374] },
    { name: 'shoes', part: 'Symbol8', at: [214, 238, 0.9, 0.9] },
    { name: 'door1', part: 'roommaindoor', at: [159.3, 142.1] },
    { part: 'M_Clock', still: 3, at: [706.3, 108.2, 0.894, 0.894, 0, 0, 0, 44.1, 46.9] },
    { part: 'lightAtFour' },
    // Over the light, as in the clip in which Zuli wipes it away
    { name: 'painting', part: 'Mc_Babystandingstep03', at: [240.7, 146.9, 0.364, 0.364] },

    // On the floor. Bimsy stands behind the crib, and passes before the swing on her way there.
    { part: 'swing1', still: 0, at: [462.4, 404.4, 1.107, 1.107, 0, 0, 180, 21.6, 0.8] },
    { name: 'wallzuli', part: 'Mc_Babystandingstep04b', at: [240.7, 146.9, 0.364, 0.364] },
    { name: 'doorfriend', part: 'Mc_friendstep2ago', at: [202.6, 171.5, 0.639, 0.639, 0, 0, 0, 0, 0.1] },
    { name: 'friend', part: 'Mc_friendstep4', at: [462.8, 176.7, 0.67, 0.67, 0, 0, 0, 0.1, 0.1] },
    { name: 'cribfriend', part: 'Mc_friendstep4Acopy', at: [289.2, 267.3, 0.885, 0.885, 0, 0, 0, 0.1, 0.1] },
    { name: 'zuli', part: 'Mc_Babystandingstep04', at: [372, 195, 0.46, 0.46] },
    { name: 'cribShadow', part: 'Symbol144', at: [189.2, 451.8, 0.995, 0.995] },
    { name: 'crib', part: 'crib0step04', at: [202.9, 389.7, 1.034, 1.034, 0, 0, 180, 0, 0.1] },
    { name: 'fallbook', part: 'STORYBOOK1copy', at: [78, 389.5, 0.49, 0.543, 0, -36.2, -9] },
    { name: 'bathroomzuli', part: 'Mc_Babystandingstep04A', at: [525, 165, 0.38, 0.38] },
    { name: 'bathroomfriend', part: 'Mc_friendstep4A', at: [585.1, 166.6, 0.581, 0.581, 0, 0, 0, 0, 0.1] },
    { part: 'bellanimation', still: 0, at: [113.4, 84.4, 0.855, 0.855, 0, 0, 0, 0.4] },
    room.landscape,
    room.drawer,
    room.radio,
    { name: 'radiozuli', part: 'Mc_Babystandingstep021', at: [605.8, 229, 0.534, 0.534, 0, 0, 180] },
    { name: 'cloth', part: 'Symbol68', at: [345, 430, 0.697, 0.874, 0, 70.3, 47] },
    // Where the star lies otherwise, its tip shows under Bimsy's dress.
    ...toysOnFloor.map((toy) => (toy.name === 'toy1' ? { ...toy, at: [670.7, 357.7, 0.931, 0.931] as const } : toy)),
    { name: 'dustbin', part: 'dustbin', at: [736.3, 386.5, 0.806, 0.806] },
    room.spectacles,
    { name: 'dustbinfriend', part: 'Mc_friendstep4c', at: [661.5, 306.3, 0.885, 0.885, 0, 0, 180] },
    { name: 'hintArrow', part: 'bathroombtnkitchen', at: [400, 43.2, 0.805, 0.805] },

    place('hitDoor', [625.9, 142, 0.602, 0.889]),
    place('hitNearDoor', [228.9, 140.7, 0.523, 0.736]),
    place('hitNearCrib', [284.9, 273.7, 0.753, 1.061]),
    place('hitNearRadio', [620.5, 220.2, 0.663, 0.933]),

    { name: 'diagBox', part: 'Mc_Textformomst3', at: [397.7, 196.1, 0.902, 0.902, 0, 0, 0, 0.1, 0.1] },
    {
      name: 'bubbleH',
      part: 'hintanimationthinkingzuliste04',
      at: [317.3, 171.5, 0.902, 0.902, 0, 0, 0, -3.6, 2.7],
    },
    {
      name: 'bubbleF',
      part: 'hintanimationthinkingbimsy4',
      at: [410.6, 146.4, 0.902, 0.902, 0, 0, 0, -3.6, 2.9],
    },
    ...linkBar,
    { name: 'hand', part: 'Step4hand' },
    ...copies,
    { name: 'bigHand', part: 'bighandprog', at: [919.7, 219.3, 1.153, 1.153, 2.5] },
  ],
});
