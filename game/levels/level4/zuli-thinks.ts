/** What Zuli thinks of on the day of the clean-up. */
import { cloud, inCloud, thoughtBubble, thoughts, upright } from '../../craft/thoughts';

export const hintanimationthinkingzuliste04 = thoughtBubble(
  'hint01thinkingzulis04',
  'actHintH',
  0.271,
  [-53.3, -42.3, 55.7, 45],
);

export const hint01thinkingzulis04 = thoughts({
  frames: 11,
  stops: [0, 1],
  labels: {
    ...{ h_door: 1, h_cloth: 2, h_zuli: 3, h_zuli1: 4 },
    ...{ h_drawer: 5, h_toy1: 6, h_toy3: 7, h_toy2: 8, diag: 10 },
  },
  layers: [
    ...cloud([3, 4]),
    { part: 'bathroomdoor', at: [-2, -14, 1, 0.38], on: [0, 1] },
    { part: 'Symbol68', at: [0, -13, 1.05, 1.05], on: 2 },
    // She wants to have a wash, and then to get to her cat on the wall.
    inCloud({ part: 'bath03', at: [-11, -12, 0.55, 0.55], on: 3 }),
    inCloud({ part: 'bodyBabyhint99copy3', at: [32, 3, 0.32, 0.32], on: 3 }),
    inCloud({ part: 'Mc_Babystandingstep03', at: [14, 2, 0.56, 0.56], on: 4 }),
    inCloud({ part: 'bodyBaby34hintcopy', at: [18, -3, 0.34, 0.34], on: 4 }),
    // This bubble is mirrored, and so is the picture.
    { part: 'fwefe', at: [0, -13, 0.42, 0.42, 0, 0, 0, 100.5, 124], on: 5 },
    { part: 'toy11', at: [0, -13, 2, 2], on: 6 },
    { part: 'Symbol99', at: [0, -13, 1.7, 1.7], on: 7 },
    { part: 'toy', at: [0, -13, 2.2, 2.2], on: 8 },
    // Nobody asks for her words at present.
    upright('Tidy up!', 9),
    upright('Oh, my cat is\nstill there on\nthe wall', 10),
  ],
});
