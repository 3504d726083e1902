/** Zuli's upper arms in her nightdress. Left and right are the viewer's. */
import { clip } from '../../../library/symbol';

export const babyhand02a = clip({
  bounds: [-12.8, -24.3, 27.2, 56.1],
  layers: [
    { part: '_13', at: [-12.8, -23.4, 0.336, 0.336] },
    { part: '_16', at: [14.4, -24.3, 0.348, 0.344, 0, 1, 178.8] },
  ],
});

export const Babyhand01a = clip({
  bounds: [-14.2, -30.1, 27.1, 60.7],
  layers: [
    { part: '_13', at: [12.9, -30.1, 0.328, 0.363, 0, 1.5, 177.3] },
    { part: '_16', at: [-13.4, -29.6, 0.338, 0.338] },
  ],
});
