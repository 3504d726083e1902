/** Bimsy's eyes that look elsewhere: down, to both sides while she waits on the sofa, and at Zuli; and those that cry. */
import { type Course, clip, copy, type Layer } from '../../../craft/symbol';
import { bimsyLooks, frontEyes } from '../../../rigs/friend/front/eyes';
import { sideEyes } from '../../../rigs/friend/side/eyes';

/** From the side, down at what she holds. */
export const friendgirleyesdown = sideEyes({ glance: { 0: [0, 3.5] } });

/** From the front: where her left and her right eyeball lie. */
const looking = (leftX: number, rightX: number, y: number): Layer[] => [
  { part: 'BimsyEyeBall2', at: [leftX, y] },
  { part: 'BimsyEyeBall2', at: [rightX, y] },
];

/** Zuli is at the viewer's left. */
export const bimsyeyeR = frontEyes({ balls: looking(-27.5, 19.1, 7.4) });
/** Away from Zuli, up at the hand that she raises. */
export const bimsyeyeL = frontEyes({ balls: looking(-19.5, 27.1, 5.7) });
export const bimsyeyelookdown = frontEyes({ balls: looking(-24.3, 22.3, 10.4) });
/** Further down, at the knot before her chest. */
export const bimsyeyeDOWN = frontEyes({ balls: looking(-23.5, 23.1, 12) });
/** She squints as she makes a face. */
export const bimsyeyeexpression = frontEyes({ balls: looking(-17.5, 17.4, 8.5) });

/** Her brows upside down, their inner ends raised. */
const worried = {
  at: [
    [-24.2, -10.5, 0.805, 0.835, -12, -168.3, 7.7, -0.7, -0.6],
    [24.3, -10.5, 0.805, 0.835, 12, 168.3, 172.3, -0.7, -0.6],
  ],
  sink: [0.6, 1.2, 1.8, 0.6],
} as const;
export const bimsyeyetense = frontEyes({ bounds: [-43.6, -17.7, 87.3, 32.1], brows: worried });
/** She looks down at the chocolate that she holds out. */
export const bimsyeyetensecopy = frontEyes({
  bounds: [-43.6, -17.7, 87.3, 32.1],
  balls: looking(-24.3, 22.3, 10.4),
  brows: worried,
});
/** She looks at Zuli and hopes. */
export const bimsyIsSorry = frontEyes({
  bounds: [-43.6, -17.7, 87.3, 32.1],
  balls: looking(-27.5, 19.1, 7.4),
  brows: worried,
});
/** She squeezes them shut for a long time. */
export const bimsyeyeSobbing = frontEyes({
  bounds: [-43.6, -17.7, 87.3, 40.7],
  opens: 24,
  brows: worried,
  tears: [
    { part: 'sobingdrop', at: [-20.2, 15.9, 0.585, 0.584, 0, 0, -3.6] },
    { part: 'sobingdrop', at: [20, 15.8, 0.585, 0.584, 0, 0, -177] },
  ],
});

/** Both eyeballs in one piece, which glides as she glances. Each way and each stop has its own. */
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

const glances: Course = {
  29: [-0.2, 7.4],
  ...{ 34: { x: -3.4 }, 46: { x: -3.4 }, 51: { x: -0.2 } },
  ...{ 63: { x: -0.2 }, 67: { x: 4 }, 78: { x: 4 }, 82: { x: -0.2 } },
};

/** She waits: looks at Zuli, then the other way. */
export const bimsyeyeWatch = frontEyes({
  frames: 90,
  balls: [
    ...looking(-23.5, 23.1, 7.4).map(
      (ball): Layer => ({
        ...ball,
        on: [
          [0, 7],
          [11, 28],
        ],
      }),
    ),
    { part: 'Tween10', at: glances, on: [29, 33] },
    { part: 'Tween11', at: glances, on: [34, 45] },
    { part: 'Tween12', at: glances, on: [46, 50] },
    { part: 'Tween13', at: glances, on: [51, 62] },
    { part: 'Tween15', at: glances, on: [63, 66] },
    { part: 'Tween16', at: glances, on: [67, 81] },
    { part: 'Tween17', at: glances, on: [82, 89] },
  ],
});

/**
 * Her eyes turn elsewhere and back again, each time while they are shut. Those that look ahead come first and take over
 * in the end.
 */
const turning = (eyes: string, back: number) =>
  bimsyLooks(back + 9, [
    [0, 'bimsyeye', { synched: 0 }],
    [9, eyes, { 9: { synched: 8 }, [back]: { synched: 0 } }],
  ]);
export const bimsyLooksAtZuli = turning('bimsyeyeR', 29);
export const bimsyLooksAtHerHand = turning('bimsyeyeL', 56);

/** She looks down at the knot that she ties, and up as it is done. */
export const bimsyLooksAtTheKnot = bimsyLooks(26, [
  [0, 'bimsyeyeDOWN', { 0: { still: 0 }, 9: { synched: 0 } }],
  [18, 'bimsyeye', { synched: 8 }],
]);
