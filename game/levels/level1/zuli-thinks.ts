/** What Zuli thinks of in the nursery. Her bubble mirrors it all, so whatever has a right way round lies mirrored here. */
import { clip } from '../../craft/symbol';
import { cloud, inCloud, lettering, thoughtBubble, thoughts, wideCloud } from '../../craft/thoughts';

export const hintanimationthinkingzuliste01a = thoughtBubble(
  'hint01thinkingzulis01a',
  'actHintH',
  0.177,
  [-34.7, -27.2, 36.4, 29.4],
);

const [usualCloud, edge] = cloud([2, 7]);

const answer = 'That’s great, Zuli!\nI will be there\nright now. We will\nhave a great time!';

export const hint01thinkingzulis01a = thoughts({
  frames: 23,
  labels: {
    ...{ blank: 0, diag1: 1, h_zuli: 2, h_zuli1: 3, h_zuli2: 4, h_movecrib: 5, diag2: 6, h_drawer: 7 },
    ...{ h_magzine: 8, h_specs: 9, h_specs1: 10, diag3: 11, h_paper1: 12, h_paper2: 13, h_crayon: 14, h_plane: 15 },
    ...{ diag4: 16, diag5: 17, h_phone: 18, diag6: 19, friend: 20, think: 21, magzinediag: 22 },
  },
  layers: [
    { ...usualCloud, on: [0, 19] },
    { part: 'cloudForWords', on: 20 },
    { ...usualCloud, on: [21, 22] },
    edge,
    // She wants to be helped up, then to stand on her feet, and at the wall to be picked up.
    inCloud({ part: 'bodyBabysleepsayhurry', still: 50, at: [3, -18, 0.54, 0.54, 0, 0, 180], on: 2 }),
    inCloud({ part: 'bodyBabynormalcopy4', at: [0, -24, 0.27, 0.27, 0, 0, 180], on: 3 }),
    inCloud({ part: 'bodyBaby34normal', at: [0, 0, 0.36, 0.36, 0, 0, 180], on: 4 }),
    // Her crib as it stands in the room, leaning to one side, and the way it rocks.
    inCloud({ part: 'emptyCrib', at: [-3, -10, 0.46, 0.46, 0, 8, 188, 216, 378], on: 5 }),
    { part: 'Bitmap2', at: [-67, -114, 0.67, 0.67], on: 5 },
    inCloud({ part: 'openDrawerTable', at: [0, -14, 1.45, 1.45, 0, 0, 0, 1, -24], on: 7 }),
    { part: '_202', at: [53, -44, 0.575, 0.629, 0, 29, 180], on: 8 },
    { part: '_206', at: [41, -41.5, 0.327, 0.327, 0, 0, 180], on: 9 },
    { part: '_206', at: [-41, -41.5, 0.327, 0.327], on: 10 },
    { part: 'Symbol25', at: [-28, -52], on: [12, 13] },
    { part: 'bdstgwvf', at: [-44, -30, 0.301, 0.299], on: 14 },
    { part: 'Bitmap11', at: [-44.5, -39.5, 0.5, 0.5], on: 15 },
    { part: '_246', at: [35, -39, 0.769, 0.759, 0, 0, 180], on: 18 },
    // Bimsy answers the phone.
    { part: 'Bitmap3', at: [-10, -78, 0.37, 0.37], on: 20 },
    { part: 'girllipscopy', at: [30.2, -8.8, 0.41, 0.41, 17], on: 20 },
    {
      words: { say: answer, box: [-97, -54, 194, 108], size: 24, fill: '#000', leading: 1.05 },
      at: [-119, -28, -1],
      on: 20,
    },
    { part: 'Bitmap2s', at: [48.5, -68.5, 0.298, 0.298, 0, 0, 180], on: 21 },
    // Words for which nobody asks at present.
    lettering('Hurry, I am\nhome alone lets\ndo the party', 1),
    lettering('What should\nI do now', 6),
    lettering("Let's make\npaper plane", 11),
    lettering('Yehh,\nI have lots of\ntime to enjoy', 16),
    lettering('Let call Bimsy\nto have\nmore fun', 17),
    lettering(
      'Hey, Bimsy my mom\nhas gone out, so I was\nthinking why not you\ncome over my place and we\nwill have fun',
      19,
    ),
    lettering("Let's read mom\nmagazine\nin mom style", 22),
  ],
});

/** It shrinks away when all has been read. */
export const cloudForWords = clip({ bounds: [-258, -101.7, 358.6, 179.4], layers: [{ shape: wideCloud }] });

/** Bimsy's lips, smiling and open in turns. */
export const girllipscopy = clip({
  frames: 10,
  bounds: [-18.5, -8.8, 37.1, 15.9],
  layers: [{ part: 'girllips', still: { 0: 0, 5: 1 }, at: [-0.2, 0.3] }],
});

/** The drawer table with the radio and the spectacles on it, as it stands in the room, but open as she wants it. */
export const openDrawerTable = clip({
  bounds: [-29.6, -57.5, 68.1, 78.9],
  layers: [
    { part: 'table', still: 3, at: [0, -11.6, 0.383, 0.381, 0, 0, 180] },
    { part: '_211', at: [27, -35, 0.216, 0.212, 0, 0, 180] },
    { part: '_207', at: [27, -57.5, 0.22, 0.223, 0, 0, 180] },
    { part: '_206', at: [-1, -33, 0.08, 0.08, -10, 0, 180] },
  ],
});
