/** The kitchen, with the table laid for two. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { place } from '../../rigs/props/hit-area';
import { fruitBowl } from '../../rigs/props/kitchen/fruit';
import { kitchen } from '../../rigs/props/kitchen/room';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  // Held by the waist: higher up, they would sink as they are lifted, and the pointing hand would hide Zuli's mouth. Bimsy
  // hangs left of the finger, so that she hides as little of Zuli as she can.
  { name: 'Dgirl', part: 'friendhntcopy', at: [1036.8, 417.8, 0.946, 0.946, 0, 0.2, -179.8, -20, 50] },
  { name: 'Dbaby', part: 'bodyhintcopy', at: [1219.3, 459.3, 0.612, 0.612, -0.5, 0, 0, 0, 100] },
  { name: 'Dglass', part: 'Symbol98copy', at: [1001.1, 219.8, 1.2, 1.2] },
  { name: 'Dcloth', part: 'Symbol105', at: [887.1, 76, 1.2, 1.2] },
  { name: 'Dspoon', part: 'Symbol136', at: [1142.4, 184.7] },
  { name: 'Dsauce', part: 'Symbol137', at: [1049.9, 73.9, 1.2, 1.2] },
  { name: 'Djuice', part: 'Symbol138', at: [1071.7, 179.1, 1.2, 1.2] },
  { name: 'Dburger', part: 'Symbol139', at: [945.1, 146.5, 1.2, 1.2] },
  { name: 'Dfries', part: 'Symbol140', at: [993.7, 85.2, 1.8, 1.35, 0, 0, 0, 0, -20] },
];

export const Level3 = clip({
  bounds: [-52.8, -207.8, 1348.2, 796.1],
  layers: [
    // Along the walls
    { part: 'Symbol5', at: [-10.5, -3.8] },
    kitchen.backdrop,
    kitchen.dustbin,
    { name: 'alarm', part: 'watchcopy', at: [651.4, 191.3, 0.85, 0.85] },
    { name: 'fallglass', part: 'fallgals', at: [598.5, 401.8, 0.85, 0.85] },
    kitchen.tallCupboard,
    { part: 'Symbol3copy', at: [357.9, 68.5, 0.851, 0.851] },
    { name: 'door', part: 'Symbol3_1', at: [357.9, 68.5, 0.851, 0.851] },

    // Under the shelf. What falls from it comes down before both children.
    { name: 'friend1', part: 'Mc_friendstep3copy', at: [347.9, 242.8, 0.804, 0.804, 0, -0.3, 179.7] },
    { name: 'zuli1', part: 'Mc_Babystanding34step2copy', at: [464.1, 253.1, 0.536, 0.536, 0, 0, 0, 0.1] },
    { name: 'flour', part: 'Symbol110', at: [435.2, 87.8, 0.867, 0.867, 0, 0, 0, 0.1, 0.1] },
    { name: 'swingingDoor', part: 'swingingDoor', at: [357.9, 68.5, 0.851, 0.851] },

    // Behind the table
    { name: 'friend', part: 'Mc_friendstep3', at: [389.2, 302.7, 0.877, 0.877, 0, -7.5, 172.5] },
    kitchen.lowCabinet,
    { name: 'spoon', part: 'Symbol143', at: [241.5, 160.9] },
    { part: 'Broom', still: 0, at: [657.8, 252, 0.85, 0.85, -7.7] },
    { name: 'zuli', part: 'Mc_Babystanding34step2', at: [556.2, 313.1, 0.573, 0.573, 5.7, 0, 0, 0.1] },

    // The table and what stands on it
    { part: 'table21', at: [467.9, 432.3, 1.072, 1.072, 0, 0, 0, 176.5, 128.3] },
    { name: 'saucepatch', part: 'saucept', at: [542.2, 336.9, 0.85, 0.85] },
    { name: 'fries', part: 'frenchfries', at: [375.7, 337.8, 0.85, 0.85] },
    { part: 'plate01copy4', at: [428.5, 347.1, 0.2, 0.2] },
    { part: 'plate01copy4', at: [521.6, 350.7, 0.2, 0.2] },
    { name: 'burger', part: 'burgercopy2', at: [524.8, 341.2, 0.85, 0.85] },
    { part: 'burger', still: 0, at: [430.9, 336.4, 0.85, 0.85] },
    { name: 'juice', part: 'juce', at: [367.1, 382.5, 0.85, 0.85] },
    { name: 'water', part: 'waterbotle', at: [538.6, 395.7, 1.33, 1.33] },
    ...fruitBowl(0.991, 5.8, 1.7),
    { name: 'glass', part: 'glasss', at: [584, 407.5, 0.85, 0.85] },
    { name: 'cloth', part: 'cloth', at: [453.5, 431.3, 0.85, 0.85] },
    { name: 'hintArrow', part: 'bathroombtncopy', at: [640.6, 100.9, 0.805, 0.805, 0, 0, 0, 0, 0.1] },
    { name: 'sauce', part: 'sauce', at: [397.8, 400.6, 0.85, 0.85] },

    place('flourhit', [458.8, 196.1, 0.284, 0.25, 0, 0, -1.8, 0.2]),
    place('flourhit1', [355.1, 202, 0.235, 0.182, 0, 0, -1.8, 0.2]),
    place('zulihit', [566.7, 268.1, 0.474, 0.622, 0, 0, 1.1, 0, 0.1]),
    place('fhit', [394.8, 266.6, 0.43, 0.529]),
    // The ketchup that Bimsy holds
    place('fhit2', [465, 267.5, 0.251, 0.311]),

    { name: 'diagBox', part: 'Mc_Textformomst3', at: [469.7, 190.3, 1, 1, 0, 0, 180] },
    { name: 'bubbleH', part: 'hintanimationthinkingzuliste03', at: [592, 182, 1, 1, 0, 0, 0, -3.6, 2.8] },
    { name: 'bubbleF', part: 'hintanimationthinkingbimsy3', at: [326.1, 233.7, 1, 1, 0, 0, 0, -3.6, 2.9] },
    ...linkBar,
    { name: 'hand', part: 'Step3hand' },
    ...copies,
    { name: 'bigHand', part: 'bighandprog', at: [930.2, 267, 1.441, 1.441, 2.5] },
  ],
});
