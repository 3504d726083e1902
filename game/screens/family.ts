/** The end of the story: Mom is back, and Zuli has fallen asleep in her arms. Both breathe, each at her own pace. */
import { breathesInArms, rocksWithBag } from '../rigs/mother/holding';

export const momholdzuliyouwin = rocksWithBag({
  bounds: [-152.9, -311.5, 300.1, 624.2],
  change: { zuli: { part: 'normalholdby04bwin' } },
});

export const normalholdby04bwin = breathesInArms({
  bounds: [-176.2, -183.6, 306.7, 419.5],
  change: {
    hair: { part: 'bhair01copy' },
    rightEye: { part: 'Eyeblink0centercopy', still: 47 },
    leftEye: { part: 'Eyebkink0centercopy', still: 47 },
    // Beside her head, so that none crosses her face
    letters: { at: [96, -92, 2.2, 2.2, 4] },
  },
});
