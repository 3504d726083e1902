/** How Zuli stands in the three-quarter view when nothing happens: the layout that all her poses start from. */
import { type Rig, together } from '../../../craft/rig';

// Left and right are the viewer's. Her far arm, at the left, hangs behind her dress.
export const rest = {
  leftThigh: { part: 'B_leg1copy', still: 0, at: [-17.3, 93.2, 1.198, 1.173, 0, -34.5, -40.4, 23.3, -22.6] },
  leftShin: { part: 'B_leg2copy', still: 0, at: [-44, 152, 1.072, 1.074, 0, -9.2, -10.7, -9.4, -28.4] },
  leftFoot: { part: 'babylegL', still: 3, at: [-44, 203.7, 1.277, 1.279, 0, 16.3, 19.6] },
  rightThigh: { part: 'B_leg1copy', still: 0, at: [29.4, 95, 1.198, 1.173, 0, -36.4, -42.3, 23.3, -22.6] },
  rightShin: { part: 'B_leg2copy', still: 0, at: [10.9, 156.1, 1.04, 1.042, 0, -8.9, -10.4, -9.3, -28.6] },
  rightFoot: { part: 'babylegL', still: 4, at: [10.8, 207, 1.315, 1.315, 16.7] },
  leftArm: { part: 'barm', still: 4, at: [-38, 33.2, 0.942, 1.228, 0, 6.2, 0.6, 0, -25.4] },
  leftForearm: { part: 'bhand', still: 0, at: [-41, 77.9, 0.994, 0.973, 0, 28.5, -150.7, -1.9, -25.5] },
  leftHand: { part: 'bpaw', still: 14, at: [-62.2, 109.4, 1.144, 1.144, 0, 0.7, -179.3, -10.2, -10.9] },
  body: { part: 'bclbodycopy', at: [14.9, 129.1, 1.191, 1.184, 0, -13.7, -176.7, -1.6, 57.1] },
  dress: { part: 'Baby34Dress', at: [1.6, 111.4, 1.56, 1.512, 0, 1.3, 0.8] },
  rightArm: { part: 'barm', still: 4, at: [33.8, 28.8, 1.082, 1.229, 0, -17.9, 162.1, 0, -26.8] },
  rightForearm: { part: 'bhand', still: 3, at: [56, 71.1, 1.094, 1.211, 0, 9.1, -170.1, -0.2, -24.9] },
  rightHand: { part: 'bpaw', still: 0, at: [43.5, 114.3, 1.204, 1.173, 0, 18.9, -161.1, -0.5, -13.5] },
  face: { part: 'baby_face', at: [-1.4, -73.6, 1.56, 1.52, 1.5] },
  mouth: { part: 'leaps34', still: 0, at: [-19.2, -9.7, 1.336, 1.173, 0, 16.9, -165] },
  hair: { part: 'bhair01copy', at: [-5.2, -99.5, 1.082, 0.938, 0, -8.2, 172.2, 0.2, 0.1] },
  leftEye: { part: 'Eyebkink001', at: [-57.5, -49.7, 0.907, 0.967, 0, -9.1, -6.2] },
  rightEye: { part: 'Eyeblink002', at: [17.5, -51.7, 1.043, 1.017, 0, 1.9, -178.1] },
} satisfies Rig;

/** The whole figure as most moods show it. */
export const standing = [-143.3, -186.2, 268.4, 431.4] as const;

/** Her head turned to an angle and moved to a place, with all that lies on it. */
export const face = together(rest, ['face', 'mouth', 'hair', 'leftEye', 'rightEye']);
