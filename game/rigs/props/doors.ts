/** The doors of the house room: shut on the first frame, open on the second. They swing from one to the other. */
import bathroom from '../../../art/room/_182.bathroom-door-open.svg?raw';
import main from '../../../art/room/_184.main-door-open-leaf.svg?raw';
import { pathsOf } from '../../craft/outlines';
import { clip, type GameSymbol, type Layer, type Placement, type Rect, type Shape } from '../../craft/symbol';
import { comesToRest, goes } from './comes-to-rest';
import { type Hinges, turnedTo } from './hinges';

const door = (bounds: Rect, layers: readonly Layer[]): GameSymbol =>
  clip({
    frames: 2,
    bounds,
    stops: true,
    whole: true,
    layers,
    scripts: { 0: goes('open', 'shut'), 1: goes('shut', 'open') },
  });

/** How far open a leaf is on each tick, in degrees. The wall throws it back a little. */
const opens = [10, 48, 87, 76, 86];
const shuts = [46, 9];

type Colours = Pick<Shape, 'fill' | 'stroke'>;
/** The picture of an open door, its leaf turned on its hinges. First comes the frame, in one line: holes are drawn filled. */
const ajar =
  (picture: string, at: Placement, hinges: Hinges, frame: Colours, ...leaf: readonly Colours[]) =>
  (degrees: number): Layer[] => {
    const [doorway, ...paths] = pathsOf(picture);
    const turn = turnedTo(90 - degrees, hinges);
    const shape = leaf.map((colours, i) => turn({ ...colours, path: paths[i], width: 1.3 }));
    return [{ at, shape: [{ ...frame, path: doorway, width: 1.2 }, ...shape] }];
  };
/** From the top of a leaf to its foot. */
const shaded = (light: string, base: string, dark: string): Shape['fill'] => ({
  from: [0, 20],
  to: [0, 340],
  stops: [
    [0, light],
    [0.5, base],
    [1, dark],
  ],
});
const frame = { fill: '#F9F1E7', stroke: '#CDB9A6' };

const bathroomLeaf: Placement = [-79.2, -133.4, 0.667, 0.657];
const bathroomPanel = { fill: '#CFE6F4', stroke: '#93B9D3' };
const bathroomAjar = ajar(
  bathroom,
  bathroomLeaf,
  { x: 80, eye: [-203, 138], grows: 0.0024 },
  frame,
  { fill: shaded('#DCEEF8', '#C3E0F1', '#A9CFE7'), stroke: '#7FA9C6' },
  bathroomPanel,
  bathroomPanel,
  { fill: '#FFE08A', stroke: '#B98022' },
);
const shutBathroom: Rect = [-28.4, -133.2, 57.4, 265.4];
export const bathroomdoor = door(shutBathroom, [
  { part: 'bathroomDoorShut', name: 'shut', on: 0 },
  { part: 'bathroomDoorOpen', name: 'open', on: 1 },
]);
export const bathroomDoorShut = comesToRest(
  shutBathroom,
  [{ part: '_181', at: [-28.4, -133.2, 0.667, 0.657] }],
  ...shuts.map(bathroomAjar),
);
export const bathroomDoorOpen = comesToRest(
  [-79.2, -133.4, 108, 265.4],
  [{ part: '_182', at: bathroomLeaf }],
  ...opens.map(bathroomAjar),
);

const mainLeaf: Placement = [-27, -143, 0.762, 0.741];
const mainPanel = { fill: '#8CCBBE', stroke: '#4E9688' };
const mainLight = { stroke: '#BFE5DC' };
const mainAjar = ajar(
  main,
  mainLeaf,
  { x: 73, eye: [362, 96], grows: 0.0017 },
  frame,
  { fill: shaded('#A9DCCF', '#8FCFC1', '#74B9AC'), stroke: '#3C7F74' },
  mainPanel,
  mainLight,
  mainPanel,
  mainLight,
  { fill: '#EAF9F5', stroke: '#4E9688' },
  { fill: '#FFCF4F', stroke: '#9A6414' },
);
const shutMain: Rect = [-26.5, -142.3, 57, 292.8];
export const roommaindoor = door(shutMain, [
  { part: '_185', at: [-23.6, -139, 0.755, 0.735] },
  { part: 'mainDoorShut', name: 'shut', on: 0 },
  { part: 'mainDoorOpen', name: 'open', on: 1 },
]);
export const mainDoorShut = comesToRest(
  shutMain,
  [{ part: 'Symbol41', at: [-26.5, -142.3, 1, 0.973] }],
  ...shuts.map(mainAjar),
);
export const mainDoorOpen = comesToRest(
  [-27, -143, 133.4, 293.6],
  [{ part: 'Symbol42', at: [-27, -143, 1, 0.973] }],
  ...opens.map(mainAjar),
);
