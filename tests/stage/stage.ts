/** A bare stage for tests: symbols made up on the spot, pictures as plain squares. */
import { type Clip, type ClipSymbol, Stage } from '../../stage';

export interface Log {
  seen: string[];
}

/** Puts the symbol `root` on a stage. What scripts push to `game.seen` can be read back. */
export function stageOf(library: Record<string, ClipSymbol<Log>>): {
  stage: Stage<Log>;
  root: Clip<Log>;
  seen: string[];
} {
  const game: Log = { seen: [] };
  const pictures = {
    size: (id: string) => (id.startsWith('_') ? ([100, 50] as const) : undefined),
    texture: () => undefined,
    covers: (_: string, x: number, y: number) => x >= 0 && y >= 0 && x < 100 && y < 50,
  };
  const fault = (message: string) => {
    throw new Error(message);
  };
  const stage = new Stage<Log>({ library, pictures, game, fault }, 'root');
  return { stage, root: stage.root, seen: game.seen };
}

/** The frame a clip shows after each of so many ticks. */
export function framesShown(stage: Stage<Log>, clip: () => Clip<Log>, ticks: number): number[] {
  return Array.from({ length: ticks }, () => {
    stage.tick();
    return clip().currentFrame;
  });
}
