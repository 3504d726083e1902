/** How Zuli stands from the front when nothing happens: the layout that all her poses start from. */
import { type Rig, together } from '../../../craft/rig';

export const rest = {
  leftLeg: { part: 'legfull01', at: [-28, 166.6, 1, 1.001, 0, 2.8] },
  leftFoot: { part: 'B_leg3', still: 1, at: [-42.1, 211.4, 1.255, 1.255, 22] },
  rightLeg: { part: 'legfull01', at: [28.8, 166.6, 1, 1.001, 0, -2.8, 180] },
  rightFoot: { part: 'B_leg3', still: 1, at: [42.8, 211.4, 1.255, 1.255, 0, -22, 158] },
  body: { part: 'c_body', at: [-4.1, 41.4, 1.172, 1.051] },
  leftArm: { part: 'babyhand02copy', at: [-34.9, 30.2, 0.999, 0.999, 0, 18.1, 13.8, 9.7, -27.9] },
  rightArm: { part: 'Babyhand01copy', at: [35.8, 36.5, 0.998, 0.997, 0, -21.6, -18.3, -7.9, -25.9] },
  dress: { part: 'swimdress01', at: [-0.1, 64.4, 0.99, 0.99] },
  head: { part: 'Babyface1', still: 6, at: [0, -81.5, 0.966, 0.966] },
  mouth: { part: 'Babymouth01', still: 1, at: [-1.9, -4.3, 0.966, 0.966] },
  eyes: { part: 'Eyefrontblink', at: [4.3, -56.9, 1.387, 1.387] },
  rightForearm: { part: 'hand', still: 1, at: [61.7, 71.6, 1, 1, 0, 0, 180, -0.1, -26.7] },
  leftForearm: { part: 'hand', still: 1, at: [-63.9, 71.6, 1, 1, 0, 0, 0, -0.1, -26.7] },
  // `npm run sheet -- c_finger` shows all her hands.
  rightHand: { part: 'c_finger', still: 0, at: [55.3, 112.9, 1, 1, 0, 0, 0, 6.3, -14.2] },
  leftHand: { part: 'c_finger', still: 0, at: [-57, 118.1, 1, 1, 0, -14.1, 165.9, 6.2, -14.3] },
} satisfies Rig;

/** The whole figure with arms hanging. */
export const standing = [-131.3, -184.7, 261, 434.8] as const;

/** What every standing pose draws first. */
export const lowerBody = ['leftLeg', 'leftFoot', 'rightLeg', 'rightFoot', 'body'] as const;

/** Her head turned by an angle and moved to a place, with all that lies on it. */
export const head = together(rest, ['head', 'mouth', 'eyes']);

/** The head when it turns about the neck. */
export const headOnNeck = { still: 6, at: [-0.8, 25.4, 0.966, 0.966, 0, 0, 0, -0.9, 110.7] } as const;
/** Faces that laugh have a nose of their own. */
export const nose = { part: 'nose01copy', at: [-0.6, -26.8] } as const;

/** Her hands as she claps, each drawn from its own side. */
export const palms = {
  rightHand: { part: 'c_finger', still: 1, at: [55.3, 112.9, 1, 1, 29, 0, 0, 6.2, -14.3] },
  leftHand: { part: 'c_finger', still: 5, at: [-57, 118.1, 1, 1, -106, 0, 0, 6.3, -14.3] },
} satisfies Rig;
