/** Zuli at the open drawer beside her: where it and its toys are in her clips, and how she reaches down to them. */
import { clip, type Placement } from '../../../craft/symbol';
import { bones, reach } from './joints';

/** The room's things as they look from her: mirrored, and larger. */
const size = 1.7434;
export const ofTable = (x: number, y: number, scale = 1): Placement => [
  -198.9 - size * x,
  210.5 + size * y,
  size * scale,
  size * scale,
  0,
  0,
  180,
];

/** The radio on the table. Her arm passes before it. */
export const radio = { name: 'radio', part: 'system01', at: [-140.7, 26.7, size, size, 0, 0, 180] } as const;
/** It hides her hand in the drawer. */
export const drawerFront = { part: '_347', at: ofTable(-100.5, -50.8, 0.461) } as const;

/** A toy as it lies in the drawer, and the place of her wrist when she has hold of it there. */
export interface Toy {
  lies: Placement;
  wrist: readonly [x: number, y: number];
}
export const star = { lies: [-78.6, 200, size, size, 0, 16, 196], wrist: [-80, 168] } as const satisfies Toy;
export const ball = { lies: [-125.7, 187.8, size, size, 0, -20, 160], wrist: [-116, 160] } as const satisfies Toy;
export const tube = { lies: [-132.6, 217.5, size, size, 0, 62, -118], wrist: [-156, 194] } as const satisfies Toy;

/** The tube of soapy water in her hand. On the first frame its wand stands in it, on the last one it lies beside it. */
export const tubeInHand = clip({
  frames: 8,
  bounds: [-20.9, -13, 66.4, 35.5],
  layers: [
    { part: 'stick', at: { 0: [25, 4.4, 1.66, 1.18, -100], 3: { x: 36, y: 8 }, 7: { x: 7.2, y: 26.2 } } },
    { part: 'bpaw', still: 20 },
  ],
});
/** As it hangs at her side. */
export const tubeAt = [...bones.leftHand.joint, 1.144, 1.144, 0, 0, 0, -10.2, -10.9] as const;

/** As if it hung from her hand at her side. */
export function inHand({ lies: [x, y, ...lie], wrist }: Toy): Placement {
  const [handX, handY] = bones.leftHand.joint;
  return [x + handX - wrist[0], y + handY - wrist[1], ...lie];
}

/** She bends her back until her hand is there. Her knees come forward under her dress; her feet stand still. */
export const bends = (r: number, x: number, y: number, wrist: Toy['wrist'], lift = 0, turn = 0) => {
  const knee = { x: 0.8 * r, y: (r * r) / 170 };
  const shin = 0.8 * r;
  return {
    body: { r, x, y },
    head: { r: -r / 2 },
    ...reach('left', [wrist[0] - x, wrist[1] - y], lift, turn, r),
    ...{ leftLeg: knee, leftShin: shin, leftFoot: -shin },
    ...{ rightLeg: knee, rightShin: shin, rightFoot: -shin },
  };
};
