/** The title screen. */
import { clip } from '../craft/symbol';
import { linkBar } from './link-bar';

export const Welcome = clip({
  bounds: [-8, -4.8, 816, 489.6],
  layers: [
    { part: 'BGwelcomegdfgs', at: [-8, -4.8, 1.02, 1.02] },
    { part: 'system01copy2', at: [658.2, 336.7, 1.151, 1.151, 0, 0, 0, 0.1, 0.2] },
    // Three buttons wait under the one for the settings, which fans them out.
    { name: 'BtnSound', part: 'Sound', at: [755, 433.7] },
    { name: 'BtnCredit', part: 'Symbol120', at: [757.2, 436.8] },
    { name: 'BtnInstruction', part: 'Symbol119', at: [757.2, 436.8] },
    { name: 'BtnSetting', part: 'Symbol118', at: [757.2, 436.8] },
    { name: 'BtnPlay', part: 'Symbol53', at: [145.9, 275.3] },
    { part: '_51', at: [282.8, 452.8, 0.36, 0.36] },
    { part: 'bodyBabysomemove1wel', at: [313.7, 316.2, 0.622, 0.622, 0, 0, 0, 0.1, -0.1] },
    { part: 'bimsyfrontsomezxzxz', at: [469.9, 340.7, 0.939, 0.939] },
    { part: 'Titl', at: [202.2, 71.3, 0.5, 0.5] },
    { part: 'starwin', at: [473.1, 97.6, 1.11, 1.11, 0, 0, 0, 0.3, 0.2] },
    ...linkBar,
  ],
});

/** The star on the title rocks. */
export const starwin = clip({
  frames: 37,
  bounds: [-23.6, -23.9, 46, 46],
  layers: [
    {
      part: 'starring',
      at: { 0: [-1.6, 0.1, 0.489, 0.489, 90], 15: { r: 180, x: -1.7, y: 0.2 }, 36: 'rest' },
    },
  ],
});

/** A radio that plays, by the look of it: what can be heard is the title's own tune. */
export const system01copy2 = clip({
  bounds: [-37.2, -110.1, 84.5, 154.4],
  layers: [{ part: '_211', at: [-30.4, 6, 0.559, 0.559] }, { part: 'Symbol80_1' }],
});
