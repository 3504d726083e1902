/** Zuli is tired: her lids are heavy, and she yawns. */
import { skeleton } from '../../craft/bones';
import { pose } from '../../craft/rig';
import { bones } from '../../rigs/baby/front/joints';
import { calm } from '../../rigs/baby/front/poses';
import { rest, standing } from '../../rigs/baby/front/rest';

/** The frames of her eyes: heavy, shut, and heavy again as they open. */
const lids = { heavy: 6, shut: 20, opening: 21 };
const yawn = { starts: 20, shut: 34, over: 54 };

/** She hopes to be carried to bed, and smiles with heavy eyes. */
export const smilingSleepily = pose(rest, {
  ...calm,
  change: { mouth: { still: 1 }, eyes: { part: 'drowsyEyes' } },
});

/** Her mouth opens and shuts on its own. */
const yawns = skeleton(rest, {
  ...bones,
  head: { ...bones.head, parts: ['head', 'eyes'] },
  mouth: { joint: [-1.9, -4.3], parts: ['mouth'], on: 'head' },
});
const small = { sx: 0.31, sy: 0.1 };
const breathesIn = { body: { y: -1.5, sy: 1.02 }, head: { r: -3.2, y: -1 } };
const nods = { head: { r: 2.5, y: 1.5 } };

export const yawning = yawns({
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
    [0, {}],
    [10, { head: 1.5 }],
    [20, { mouth: small }],
    [34, breathesIn],
    [46, breathesIn],
    [57, { ...nods, mouth: small }],
    [58, nods],
    [74, {}],
    [90, {}],
  ],
});
