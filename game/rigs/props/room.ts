/** The room of the house: what stands in the same place whenever a level plays in it. */
import type { Layer } from '../../craft/symbol';

export const room = {
  background: { part: 'BGStep1', at: [-4.8, -0.6] },
  shadows: { part: 'Symbol10', at: [498.1, 111.5, 1, 1, 0, 0, 0, 257.5, 109.1] },
  flowerPicture: { part: 'Symbol7', at: [265.7, 67.6, 1, 1, 0, 0, 0, 23.3, 20.4] },
  butterflyPicture: { part: 'Symbol7copy', at: [508.2, 67.6, 1, 1, 0, 0, 180, 23.3, 20.4] },
  landscape: { part: '_265', at: [-2.6, 106, 0.769, 0.724] },
  bathroomDoor: { part: 'bathroomdoor', at: [625.5, 132.7, 1.014, 1] },
  plant: { part: 'pot_01', at: [260.8, 182, 1.151, 1.151, 0, 0, 0, 16, 18.6] },
  window: { part: 'window_001', at: [388.2, 83.2, 0.78, 0.78] },
  sofa: { part: 'sofa01', at: [383.9, 165.7, 0.938, 0.938, 0, 0, 0, 113.4, 55.3] },
  sideTable: { part: 'table1', at: [536.3, 190.1, 1, 1, 0, 0, 0, 29.9, 30.1] },
  lamp: { part: 'Symbol11', at: [538.9, 140.2, 1, 1, 0, 0, 0, 18, 26.8] },
  phone: { name: 'phone', part: 'mobile', at: [528.1, 166.4, 0.181, 0.181, -6.3] },
  drawer: { name: 'drawer', part: 'table', at: [713.3, 311.8, 0.931, 0.931] },
  radio: { name: 'radio', part: 'system01', at: [682.2, 213.7, 0.931, 0.931] },
  spectacles: { name: 'specs', part: 'Symbol22', at: [728, 250, 1.138, 1.138, 10.7] },
  rug: { part: 'Symbol40', at: [394.9, 300.8, 1, 1, 0, 0, 0, 149.1, 63.3] },
} as const satisfies Record<string, Layer>;
