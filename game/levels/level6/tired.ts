/** Zuli is tired: her lids are heavy, and she yawns. */
import { act, type Pose } from '../../craft/acting';
import { pose } from '../../craft/rig';
import { calm } from '../../rigs/baby/front/poses';
import { head, rest, standing } from '../../rigs/baby/front/rest';

/** The frames of her eyes: heavy, shut, and heavy again as they open. */
const lids = { heavy: 6, shut: 20, opening: 21 };
const yawn = { starts: 20, shut: 34, over: 54 };

const breathesIn = {
  ...head(-3.2, -4.6, -84),
  body: { sy: 1.07, y: 39.6 },
  dress: { y: 62.8 },
  leftArm: { y: 28.6 },
  rightArm: { y: 34.9 },
  leftForearm: { y: 69.8 },
  rightForearm: { y: 69.8 },
  leftHand: { y: 116.2 },
  rightHand: { y: 111 },
} satisfies Pose;
const small = { sx: 0.3, sy: 0.1 };

/** She hopes to be carried to bed, and smiles with heavy eyes. */
export const smilingSleepily = pose(rest, {
  ...calm,
  change: { mouth: { still: 1 }, eyes: { part: 'drowsyEyes' } },
});

export const yawning = act(rest, {
  bounds: standing,
  change: {
    eyes: {
      part: 'Eyefrontsleeping2',
      play: {
        0: { still: lids.heavy },
        [yawn.starts]: { synched: lids.heavy },
        [yawn.shut]: { still: lids.shut },
        [yawn.over]: { synched: lids.opening },
        [yawn.over + 14]: { still: lids.heavy },
      },
    },
    mouth: {
      turns: [
        {
          on: [
            [0, 19],
            [58, 90],
          ],
        },
        { part: 'Babymouth01copy1', still: 0, on: [20, 57] },
      ],
    },
  },
  beats: [
    [0, {}, 'inOut'],
    [10, head(1.5, 2.8, -81.4), 'inOut'],
    [20, { mouth: small }, 'inOut'],
    [34, breathesIn, 'inOut'],
    [46, breathesIn, 'inOut'],
    [57, { ...head(2.5, 4.8, -80), mouth: small }, 'inOut'],
    [58, { ...head(2.5, 4.8, -80) }, 'inOut'],
    [74, {}, 'inOut'],
    [90, {}],
  ],
});
