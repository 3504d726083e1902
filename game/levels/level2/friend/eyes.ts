/** Bimsy's eyes that look elsewhere: down, and to both sides while she waits on the sofa. */
import { clip, copy } from '../../../craft/symbol';
import { sideEyes } from '../../../rigs/friend/side/eyes';

/** From the side, down at what she holds. */
export const friendgirleyesdown = sideEyes({ glance: { 0: [0, 3.5] } });

/** From the front, both eyeballs in one piece, which glides as she glances. Each way and each stop has its own. */
export const Tween17 = clip({
  bounds: [-30.4, -6.8, 60.9, 13.8],
  layers: [
    { part: 'BimsyEyeBall2', at: [-23.3, 0] },
    { part: 'BimsyEyeBall2', at: [23.3, 0] },
  ],
});
export const Tween10 = copy(Tween17);
export const Tween11 = copy(Tween17);
export const Tween12 = copy(Tween17);
export const Tween13 = copy(Tween17);
export const Tween15 = copy(Tween17);
export const Tween16 = copy(Tween17);
