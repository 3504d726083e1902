/** Bimsy's moods while she waits on the sofa, first without and then with the sheet that she wears as a cape. */
import { caped, handsInFront, moves, movesInCape, rest, standing } from '../../../rigs/friend/front/rest';

/** She breathes, and shifts her weight now and then. */
const calm = {
  bounds: standing,
  beats: [
    [0, {}],
    [20, { body: { y: -1.2 }, head: -2.2, leftArm: -1, rightArm: 1 }],
    [46, {}],
    [68, { body: { r: 0.6, y: -1.2 }, head: 1.8, leftArm: -1, rightArm: 1 }],
    [94, {}],
  ],
} as const;
export const bimsyfrontnormal = moves(calm);
export const bimsyfrontnormalapron = movesInCape(calm);
export const bimsyfrontWatch = moves({ ...calm, change: { eyes: { part: 'bimsyeyeWatch' } } });
export const bimsyfrontnormallookcrib = moves({ ...calm, change: { eyes: { part: 'bimsyeyelookdown' } } });

/** Her head has sunk between her shoulders. */
const slumped = { head: { r: 3, y: 5.5 }, leftArm: { r: -7, y: -4 }, rightArm: { r: 7, y: -4 } };

/** She sighs. */
const tense = {
  bounds: [-99.7, -162.8, 214.3, 298.5],
  change: { eyes: { part: 'bimsyeyetense' }, lips: { still: 2 } },
  beats: [
    [0, slumped],
    [15, { ...slumped, body: { y: -2 }, head: { r: 0, y: 5 } }],
    [34, slumped],
    [46, { ...slumped, body: { y: -2 }, head: { r: 5, y: 5 } }],
    [60, slumped],
    [76, { ...slumped, body: { y: -2 }, head: { r: -1, y: 5 } }],
    [98, slumped],
  ],
} as const;
export const bimsyfrontTense = moves(tense);
export const bimsyfrontTenseapron = movesInCape(tense);

/** Her fists are at her eyes, her forearms upside down: on their way up they point at the viewer. */
const rubbing = (turned: number) => ({
  leftArm: { y: -3 },
  rightArm: { y: -3 },
  leftForearm: { r: turned, sy: -0.88 },
  rightForearm: { r: -turned, sy: -0.88 },
  leftHand: { r: -195, x: 11 },
  rightHand: { r: 195, x: -11 },
});
const sinking = { head: { y: 6 }, ...rubbing(28) };
const heaving = { body: { y: -3.5 }, head: { r: -3, y: 5 }, ...rubbing(35) };
const fists = { still: { 0: 0, 4: 2, 86: 0 } };

/** She rubs her eyes and heaves, and lets her hands sink when her mood is about to change. */
const sobbing = {
  bounds: [-100.1, -162.8, 214.3, 298.5],
  change: { eyes: { part: 'bimsyeyeSobbing' }, lips: { still: 2 }, leftHand: fists, rightHand: fists },
  beats: [
    [0, slumped],
    [8, sinking],
    [14, heaving],
    [20, sinking],
    [26, heaving],
    [34, sinking],
    [40, heaving],
    [46, sinking],
    [60, sinking],
    [66, heaving],
    [72, sinking],
    [81, heaving],
    [89, slumped],
  ],
} as const;
export const bimsyfrontSobbing = moves({ ...sobbing, order: handsInFront(rest) });
export const bimsyfrontSobbingapron = movesInCape({ ...sobbing, order: handsInFront(caped) });

export const bimsyfrontHappy = moves({
  bounds: standing,
  change: { lips: { still: 1 } },
  beats: [
    [0, {}],
    [6, { body: { y: -1 }, head: 5, leftArm: 2, rightArm: -2 }],
    [12, {}],
  ],
});

/** Her hands meet before her chest, once a pass. */
const clapping = (apart: number) => ({
  leftArm: 25,
  rightArm: -25,
  leftForearm: { r: apart - 125, sy: 0.85 },
  rightForearm: { r: 125 - apart, sy: 0.85 },
});
export const bimsyfrontclap = moves({
  bounds: standing,
  order: handsInFront(rest),
  change: { leftHand: { still: 1 }, rightHand: { still: 1 } },
  beats: [
    [0, clapping(30)],
    [5, { body: { y: -1 }, head: -4, ...clapping(0) }],
    [11, clapping(30)],
  ],
});
