/** What Bimsy thinks of on the day of the clean-up. */
import { cloud, inCloud, thoughtBubble, thoughts, upright } from '../../craft/thoughts';

export const hintanimationthinkingbimsy4 = thoughtBubble(
  'hint01thinkingbimsy04',
  'actHintF',
  0.245,
  [-48.1, -38.1, 50.3, 40.7],
);

export const hint01thinkingbimsy04 = thoughts({
  frames: 11,
  labels: {
    ...{ blank: 0, h_door: 1, h_crib: 2, h_blanket: 3, h_sheet: 4, h_dustbin: 5 },
    ...{ h_plane: 6, h_bimsy: 7, h_bimsy1: 8, phonediag: 9, h_door1: 10 },
  },
  layers: [
    ...cloud([7, 8]),
    { part: 'bathroomdoor', at: [-2, -14, 1, 0.38], on: 1 },
    { part: 'crib0step04', still: 1, at: [5, -15, 0.4, 0.4, 0, 0, 180], on: 2 },
    // As they lie on the sofa
    { part: 'Symbol47copy', still: 0, at: [0, -14, 1.7, 1.7], on: 3 },
    { part: 'apron6copy2', still: 0, at: [0, -14, 1.7, 1.7], on: 4 },
    { part: 'dustbin', still: 0, at: [-1, -12, 1.05, 1.05], on: 5 },
    { part: '_248', at: [-44, -42, 0.87, 0.87], on: 6 },
    inCloud({ part: 'friendnormalhintcopy', at: [0, 11, 0.55, 0.55], on: 7 }),
    // She wants to go home. By then her bubble is mirrored.
    inCloud({ part: 'roommaindoor', still: 1, at: [40, -12, 0.45, 0.4, 0, 0, 180], on: 8 }),
    inCloud({ part: 'friendnormalhintcopy', at: [-26, 8, 0.46, 0.46, 0, 0, 180], on: 8 }),
    { part: 'roommaindoor', at: [0, -15, 1, 0.355, 0, 0, 180], on: 10 },
    // Nobody asks for her words at present.
    upright('Mom is calling\nme, I have to\ngo home', 9),
  ],
});
