export { Clip, type World } from './clip';
export { courseOf, placed } from './course';
export type { Pictures } from './drawing';
export type { Ease } from './ease';
export { boundsOf, draws, drawsNear, pressed, rectAround, toLocal, toStage } from './hits';
export { matrixOf } from './placing';
export { type Listener, type Pointer, Stage, ticksPerSecond } from './stage';
export type * from './symbol';
export type { Step } from './tweens';
