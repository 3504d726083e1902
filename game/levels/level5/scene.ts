/** The kitchen after the party. The rules reach its things by their names. */
import { clip, type Layer } from '../../craft/symbol';
import { place } from '../../rigs/props/hit-area';
import { fruitBowl } from '../../rigs/props/kitchen/fruit';
import { kitchen } from '../../rigs/props/kitchen/room';
import { linkBar } from '../../screens/link-bar';

/** What the player can carry waits right of the stage. */
const copies: readonly Layer[] = [
  { name: 'Dcloth', part: 'Symbol105', at: [1050.4, 82.9, 1.2, 1.2, 0, 0, 0, 0, 8] },
  { name: 'Dbroom', part: 'Symbol106', at: [1073.9, 182.7] },
  { name: 'Dglass', part: 'Symbol2', at: [993, 148.4, 1.4, 1.4] },
  { name: 'Dsauce', part: 'Symbol6', at: [900.7, 276.7, 1.26, 1.26, 0, 0, 0, 0.1, 0.1] },
  { name: 'Dbaby', part: 'Symbol18', at: [1199.1, 311.7, 0.88, 0.88] },
];

export const Level5 = clip({
  bounds: [-52.8, -218.6, 1331.6, 810.7],
  layers: [
    // Outside
    { part: 'Symbol5copy', at: [63.1, 155.1, 1, 1, 0, 0, 0, 74.6, 168] },
    { part: 'afternoonSky', at: [-5.4, -23, 1.17, 0.882] },
    { name: 'car', part: 'car2animaton', at: [438.4, 148.3, 1.257, 1.257, -0.7, 0, 0, 0.1, 0.1] },

    // Along the walls
    kitchen.backdrop,
    kitchen.dustbin,
    { part: 'Watch_step5', at: [651.4, 190.3] },
    { part: 'Symbol110', at: [430.9, 62.5, 0.867, 0.867, 0, 0, 0, 0.3, 0.1] },
    { name: 'door', part: 'Symbol3', at: [357.9, 68.7, 0.855, 0.855, 0, 0, 0, 0.2, 0.1] },
    kitchen.lowCabinet,
    kitchen.tallCupboard,
    { part: 'afternoonLight' },
    { part: 'Symbol62', at: [243.7, 160.8, 0.85, 0.85, 0, 0, 0, 21.6, 54.8] },
    { name: 'broom', part: 'Broom', at: [657.8, 251.2, 0.85, 0.85, -7.7] },
    { name: 'glass', part: 'gls', at: [668.7, 403.8, 0.858, 0.858, 0, 0, 0, 0.3, 0.1] },

    // Behind the table
    { name: 'zuli', part: 'Mc_Babystandingstep04aa', at: [544.4, 285.5, 0.632, 0.632, 0, 0, 0, 0.4] },
    { name: 'zuli1', part: 'Mc_Babystandingstep04aacopy', at: [409.7, 239.6, 0.589, 0.589, 0, 0, 0, 0, 0.4] },
    place('zulihit', [402.4, 234.9, 0.556, 1.106, 0, 0, 0.2]),

    // The table and what stands on it
    { name: 'table1', part: 'table21', at: [466.3, 434.5, 1.082, 1.082, 0, 0, 0, 176.3, 128.2] },
    { name: 'patch', part: 'Symbol76', at: [541.5, 338.2, 0.638, 0.638, 0, 0, 0, 0, 0.1] },
    { part: 'plate01copy4', at: [426.9, 348.5, 0.201, 0.201, 0, 0, 0, 0.8, 0.5] },
    { part: 'plate01copy4', at: [530.5, 367.3, 0.201, 0.201, 0, 0, 0, 0.8, 0.8] },
    { name: 'rightglass', part: 'glassOFwater', at: [584.2, 344.4, 0.58, 0.58, 0, 0, 0, 19.2, 25.4] },
    { part: 'handcursor', still: 2, at: [913.1, 117.7, 0.414, 0.414, -16.8] },
    { part: 'burger', still: 2, at: [537, 359.8, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },
    { part: 'burger', still: 0, at: [429.3, 337.8, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },
    ...fruitBowl(),
    { part: 'waterbotle', at: [537.9, 397.6, 1.343, 1.343] },
    { name: 'rightketchup', part: 'Symbol74', at: [475.5, 321.4, 0.858, 0.858, 0, 0, 0, 0.4, 0.1] },
    { name: 'sauce', part: 'sauc3e', at: [409, 402.8, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },
    { name: 'cloth', part: 'cloth', at: [452.1, 433.6, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },
    { part: 'frenchfries', still: 1, at: [373.5, 339.2, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },
    { part: 'juce', at: [364.8, 384.4, 0.858, 0.858, 0, 0, 0, 0.1, 0.1] },

    { name: 'hintArrow', part: 'bathroombtncopy2', at: [688.6, 90.1, 0.805, 0.805, 0, 0, 0, 0, 0.1] },
    { name: 'diagBox', part: 'Mc_Textformomst3', at: [416.9, 159.5, 0.858, 0.858, 0, 0, 180, -0.1, 0.1] },
    {
      name: 'bubbleH',
      part: 'hintanimationthinkingzuliste04a',
      at: [475.2, 200.1, 1.08, 1.08, 0, 0, 0, -3.6, 2.9],
    },
    ...linkBar,
    { name: 'hand', part: 'Step5hand' },
    ...copies,
    { name: 'bigHand', part: 'bighandprog', at: [989.7, 219.4, 1.441, 1.441, 2.5] },
  ],
});
