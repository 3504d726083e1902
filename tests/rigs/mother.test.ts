/** Zuli's mother moves by her joints. */
import { expect, test } from 'vitest';
import { eachFrame } from '../../game/craft/places';
import type { Course } from '../../game/craft/symbol';
import { library } from '../../game/library';
import { matrixOf } from '../../stage';

test.each(['momcomenormaltalk loop', 'momcomenormalcopy', 'momcomelaughing'])(
  'in %s her hand never leaves her arm',
  (name) => {
    const { layers, frames = 1 } = library[name];
    const [forearm, hand] = ['mh1', 'hand_1'].map((part) => {
      const at = layers.find((layer) => layer.part === part)?.at as Course;
      return eachFrame(at, frames).map(matrixOf);
    });
    /** Where the wrist lies, seen from the forearm. */
    const wrists = hand.map((lies, frame) => forearm[frame].applyInverse(lies.apply({ x: 9.7, y: -20.4 })));
    for (const { x, y } of wrists) expect(Math.hypot(x - wrists[0].x, y - wrists[0].y)).toBeLessThan(0.01);
  },
);
