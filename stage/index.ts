/** What a game needs to know of the stage. What draws, builds and checks looks into its files, too. */
export { Clip } from './clip';
export type { Pictures } from './drawing';
export { type Ease, eased } from './ease';
export { boundsOf, draws, drawsNear, picturesIn, rectAround, shownIn, toLocal, toStage } from './hits';
export { journey, type Mark, markOf } from './journey';
export { isDrawn, isOnFrame } from './on-frame';
export { matrixOf } from './placing';
export { isOnStage, type Pointer, Stage, stageSize, ticksPerSecond, tickTime } from './stage';
export type * from './symbol';
export { isPlacement, placed, showingOn, trackOf } from './timeline';
