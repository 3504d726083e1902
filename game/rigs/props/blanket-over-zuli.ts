/** The crib's blanket, pulled up over Zuli. */
import { clip, once, type Placement, type Script } from '../../craft/symbol';

/** Stretched over her as far as the crib is wide. */
export const drawnUp: Placement = [9, -14, 1.05, 1.72, 0, -5.4, -6.6];

/** Lying still over her. */
export const blanketUp = clip({
  bounds: [-76.6, -83.3, 156.4, 143.7],
  layers: [{ part: 'Symbol14', still: 19, at: drawnUp }],
});

/** It is drawn up from her feet to her chin, stays there, and then something happens. */
export const pulledUp = (then: Script) =>
  clip({
    frames: 20,
    bounds: [-76, -29.2, 138, 66.7],
    layers: [{ part: 'Symbol14', play: once(0), at: { 0: [0, 0], 19: drawnUp } }],
    scripts: {
      19: (on) => {
        on.self.stop();
        then(on);
      },
    },
  });
