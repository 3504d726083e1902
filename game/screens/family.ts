/** The end of the story: Mom is back, and Zuli has fallen asleep in her arms. Both breathe, each at her own pace. */
import { breathesInArms, rocksWithBag } from '../rigs/mother/holding';

export const momholdzuliyouwin = rocksWithBag({
  bounds: [-153, -310.6, 287.4, 623.3],
  change: { zuli: { part: 'normalholdby04bwin' } },
});

export const normalholdby04bwin = breathesInArms({
  bounds: [-176.1, -183.5, 291.5, 419.4],
  change: {
    hair: { part: 'bhair01copy' },
    rightEye: { part: 'Eyeblink0centercopy', still: 47 },
    leftEye: { part: 'Eyebkink0centercopy', still: 47 },
    // Beside her head, so that none crosses her face
    letters: { at: [92, -92, 1.5, 1.5, 4] },
  },
});
