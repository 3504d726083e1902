/** Pictures of what Zuli and Bimsy wish for, as they then see it in the room. */
import { clip, type Layer } from '../../craft/symbol';
import { waves as bimsyWaves, raised, waving } from '../../rigs/friend/front/waving';
import { beforeBedding, behindBedding, mattress, pillow } from '../../rigs/props/crib';
import { room } from '../../rigs/props/room';
import { unshadowed } from './sofa/together';
import { up, waves } from './sofa/waving';

/** To jump on the sofa. */
const aloft = {
  bimsy: { part: 'bimsyfrontjumping', still: 7, at: [416.1, 106.2, 0.527, 0.527] },
  zuli: { part: 'bodyBabyjumping', still: 7, at: [338.7, 88.8, 0.349, 0.349] },
} as const;
const onSofa = (...jumping: readonly Layer[]) =>
  clip({ bounds: [277.6, 2, 212.5, 215.9], layers: [room.sofa, ...jumping] });
export const bimsyOnSofa = onSofa(aloft.bimsy);
export const bothOnSofa = onSofa(aloft.zuli, aloft.bimsy);

/** To fly, in a cape that spreads in the wind. */
export const zuliFlies = waves({
  bounds: [-131.3, -184.7, 261, 432.1],
  change: { leftHand: { on: [] }, mouth: { still: 7 }, cape: { still: 12, at: { sx: 1.5, sy: 0.9 } } },
  beats: [[0, { ...up, rightArm: -30, rightForearm: -20, leftLeg: 10, rightLeg: -10, leftFoot: -10, rightFoot: 10 }]],
});
export const bimsyFlies = bimsyWaves({
  bounds: [-99.5, -170.4, 218.2, 307.1],
  order: unshadowed(raised),
  change: { lips: { still: 1 }, cape: { at: { sx: 1.2, sy: 0.95 } } },
  beats: [[0, { ...waving, leftArm: 18, leftForearm: 12, leftThigh: 10, rightThigh: -10 }]],
});

/** The crib as it stands in the room, with what is wanted in it and nothing else. */
const cribWith = (...bedding: readonly Layer[]) =>
  clip({ bounds: [-84, -140.1, 196.4, 290.7], layers: [...behindBedding, ...bedding, ...beforeBedding] });
export const cribWithSheet = cribWith({ ...mattress, still: 0 }, pillow);
export const cribWithBlanket = cribWith({ ...mattress, still: 1 }, pillow, {
  part: 'blanketUp',
  at: [14, 43, 0.84, 0.86, 0, 0, 0, -7.1, 0.8],
});
