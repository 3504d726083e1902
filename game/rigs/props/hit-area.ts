/** The invisible places that take taps and drops. */
import { clip, type Layer, type Placement } from '../../craft/symbol';

/** Too faint to see, but drawn: whatever is drawn can be met. */
export const unseen = (path: string): Layer => ({ shape: { path, fill: '#000', alpha: 0.008 } });

/** Scenes stretch it over whatever is to be tapped. */
export const hit = clip({
  bounds: [-139.5, -136.6, 279.1, 273.3],
  whole: true,
  layers: [unseen('M-139.4-136.5H139.5V136.6H-139.4Z')],
});

/** One of them, by the name under which rules and scripts know it. */
export const place = (name: string, at: Placement): Layer => ({ name, part: 'hit', at });
