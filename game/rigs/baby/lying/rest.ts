/** How Zuli lies on her back in the crib: the layout that all her clips there start from. */
import { type Rig, together } from '../../../craft/rig';

// Left and right are the viewer's.
export const asleep = {
  leftThigh: { part: 'B_leg1copy', still: 0, at: [6, 139.9, 0.928, 0.837, 0, 8.3, 10.5, 23.3, -22.4] },
  leftShin: { part: 'B_leg2copy', still: 0, at: [-37.5, 161.5, 0.793, 0.794, 0, -13.7, -15.2, -9.3, -28.3] },
  rightThigh: { part: 'B_leg1copy', still: 0, at: [10, 138.8, 0.917, 0.859, 0, -11.5, 171.7, 23.3, -22.6] },
  rightShin: { part: 'B_leg2copy', still: 0, at: [54.2, 162.9, 0.791, 0.78, 0, 15.1, -160.8, -9.4, -28.4] },
  rightFoot: { part: 'B_leg3', still: 0, at: [47.2, 211, 0.915, 0.915, 0, 4.3, -175.7] },
  leftFoot: { part: 'B_leg3', still: 0, at: [-31.8, 209.2, 0.915, 0.915, -1.3] },
  leftArm: { part: 'babyhand02a', at: [-20.3, 74.1, 0.771, 0.771, 0, 18.1, 13.8, 9.7, -27.8] },
  rightArm: { part: 'Babyhand01a', at: [34.2, 78.8, 0.77, 0.77, 0, -21.6, -18.3, -8, -25.9] },
  body: { part: 'c_body', at: [3.5, 82.3, 0.904, 0.811] },
  innerSkirt: { part: 'swimdress03', at: [6.2, 146.5, 0.756, 0.756] },
  dress: { part: 'sleepingdress21', still: 0, at: [6.6, 100.1, 0.764, 0.764] },
  leftForearm: { part: 'hand', still: 1, at: [-39.8, 104.2, 0.772, 0.772, 28.4, 0, 0, -0.2, -26.7] },
  rightForearm: { part: 'hand', still: 1, at: [50.9, 105.6, 0.772, 0.772, 0, -35.4, 144.6, 0, -26.8] },
  rightHand: { part: 'c_finger', still: 0, at: [65.3, 134.6, 0.772, 0.772, -35.4, 0, 0, 6, -14] },
  head: { part: 'Babyface1', still: 6, at: [8.1, -5.8, 0.72, 0.72] },
  mouth: { part: 'Babymouth01', still: 1, at: [6.7, 51.8, 0.72, 0.72] },
  eyes: { part: 'Eyefrontsleeping2', still: 20, at: [11.3, 12.6, 1.034, 1.034] },
  leftHand: { part: 'c_finger', still: 0, at: [-50, 135.2, 0.772, 0.772, 0, 34.4, -145.6, 6, -14.1] },
} satisfies Rig;

const { innerSkirt, ...others } = asleep;
export const awake = { ...others, eyes: { part: 'Eyefrontblink', at: asleep.eyes.at } } satisfies Rig;

/** The whole figure. */
export const lying = [-89.8, -82.7, 194.6, 313.3] as const;

/** Her head turned by an angle and moved to a place, with all that lies on it. */
export const head = together(awake, ['head', 'mouth', 'eyes']);
