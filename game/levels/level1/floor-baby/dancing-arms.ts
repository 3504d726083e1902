/** Zuli's arms while she dances: a clip of their own, which runs on from step to step and lowers them in the last one. */
import { act, type Beat, type Pose } from '../../../craft/acting';
import { onWrist } from '../../../craft/arms';
import { clip, type Layer, type Placement } from '../../../craft/symbol';
import { rest } from '../../../rigs/baby/front/rest';

/** How often she steps to both sides, and how long that takes. */
export const steps = { times: 4, length: 20 };
const end = steps.times * steps.length;
const lowers = end - 10;

const oneWay: Pose = {
  leftForearm: { kx: 138.7, ky: -41.3, x: -61.8, y: 79.9 },
  leftHand: { kx: 214.6, ky: 34.6, x: -89.6, y: 41.8 },
  rightForearm: { r: -67, x: 52.2, y: 73.8 },
  rightHand: { r: -69.3, x: 96.4, y: 84.8 },
};
const upright: Pose = {
  leftHand: { kx: 160, ky: -20, x: -97.9, y: 54.6 },
  rightHand: { r: -144.9, x: 88.8, y: 49.6 },
};
const otherWay: Pose = {
  leftForearm: { kx: 55.3, ky: -124.1, x: -52.7, y: 68.2 },
  leftHand: { kx: 71.6, ky: -108, x: -96.3, y: 88 },
  rightForearm: { r: -141.4, x: 61.5, y: 79.8 },
  rightHand: { r: -208.1, x: 85.6, y: 39.7 },
};

const { rightForearm, leftForearm, rightHand, leftHand } = rest;
const on = [0, lowers] as const;
const raised = {
  rightForearm: { ...rightForearm, on, at: [55, 80.1, 1, 1, -123, 0, 0, -0.1, -26.7] },
  leftForearm: { ...leftForearm, on, at: [-56, 76.3, 1, 1, 0, 112, -68, -0.1, -26.7] },
  rightHand: { ...rightHand, on, still: 2, at: [90.5, 49.7, 1, 1, -177.7, 0, 0, 6.2, -14.3] },
  leftHand: { ...leftHand, on, still: 2, at: [-96.1, 51.1, 1, 1, 0, 128.2, -51.8, 6.2, -14.3] },
} as const;

type Way = readonly [part: Layer, raised: Placement, hanging: Placement];

/** An arm on its way from the dance to her side. */
function sinking([forearm, ...swing]: Way, [hand, ...turn]: Way): Layer[] {
  const on = [lowers + 1, end] as const;
  const way = { [lowers]: swing[0], [end]: swing[1] };
  const wrist = onWrist({ [lowers]: turn[0], [end]: turn[1] }, way, end + 1);
  return [
    { ...forearm, on, at: way },
    { ...hand, on, still: { 0: 2, [lowers + 5]: 0 }, at: wrist },
  ];
}

const bounds = [-132.3, 19.6, 244.8, 71.4] as const;
const { layers } = act(raised, {
  bounds,
  beats: [
    ...Array.from({ length: steps.times }, (_, pass) => pass * steps.length).flatMap((start): Beat[] => [
      [start, {}, 'out'],
      [start + 5, oneWay, 'in'],
      [start + 10, upright, 'out'],
      [start + 15, otherWay, 'in'],
    ]),
    [end, {}],
  ],
});

export const dancingArms = clip({
  frames: end + 1,
  bounds,
  layers: [
    ...layers,
    // The forearms turn to their other side.
    ...sinking(
      [rightForearm, [55, 80.1, 1, 1, 0, -123, 57, -0.1, -26.7], rightForearm.at],
      [rightHand, [88.8, 49.6, 1, 1, -144.9, 0, 0, 6.2, -14.3], rightHand.at],
    ),
    ...sinking(
      [leftForearm, [-56, 76.3, 1, 1, 112, 0, 0, -0.1, -26.7], leftForearm.at],
      [leftHand, [-97.9, 54.6, 1, 1, 0, 160, -20, 6.2, -14.3], [-57, 118.1, 1, 1, 0, -14.1, -194.1, 6.2, -14.3]],
    ),
  ],
});
