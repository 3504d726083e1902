/** Zuli in her cape, one hand in the air. */
import { skeleton, withMore } from '../../../craft/bones';
import type { Rig } from '../../../craft/rig';
import { bonesInCape, caped } from '../../../rigs/baby/front/joints';

/** Her hand as she waves is drawn from its other side than as it hangs. */
const palm = { part: 'c_finger', still: 14, at: [-57, 118.1, 1, 1, -30, 0, 0, 6.2, -14.3] } as const;

export const waver = { ...caped, leftPalm: palm } satisfies Rig;
export const bones = withMore(bonesInCape, { leftHand: ['leftPalm'] });
export const waves = skeleton(waver, bones);

/** Her arm is up beside her face. */
export const up = { leftArm: { r: 58, y: 4 }, leftForearm: 111 } as const;
