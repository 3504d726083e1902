/** A soap bubble, as Zuli blows them. */
import { clip, type Shape } from '../../craft/symbol';

const round = 'M0-5C2.8-5 5-2.8 5 0S2.8 5 0 5-5 2.8-5 0-2.8-5 0-5Z';
/** Its rim shines in all colours, so that it also shows before a light wall. */
const sheen: Shape = {
  path: round,
  fill: {
    centre: [0, 0],
    radius: 5,
    stops: [
      [0, '#FFFFFF', 0.08],
      [0.62, '#E4F6FF', 0.2],
      [0.8, '#A9E2FF', 0.45],
      [0.9, '#F7B6EE', 0.65],
      [1, '#58AEF5', 0.9],
    ],
  },
};
const glints: readonly Shape[] = [
  { path: 'M-3.4-1.2C-3-2.6-1.9-3.5-.6-3.7', stroke: '#fff', width: 0.9, alpha: 0.95 },
  { path: 'M2.5 2.5L2.7 2.3', stroke: '#fff', width: 0.9, alpha: 0.9 },
];
export const soapBubble = clip({
  bounds: [-5.2, -5.2, 10.4, 10.4],
  layers: [{ part: 'bubble1' }, { shape: [sheen, ...glints] }],
});
