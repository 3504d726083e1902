/** What stands on the stage: one screen or scene at a time, and the level-complete panel over its scene. */
import type { Pointer } from '../../stage';
import type { Clip } from '../game';
import { type ScreenName, screens } from '../state';
import type { Game } from './game';
import { endEffects } from './sounds';
import { setLoudness, standsStill } from './volume';

export function put(game: Game, screen: ScreenName, symbol: string): Clip {
  const clip = game.stage.build(symbol);
  game.root.add(clip);
  game[screen] = clip;
  return clip;
}

/** A screen or scene of its own: everything else goes, and its link bar is set up. */
export function putAlone(game: Game, screen: ScreenName, symbol: string): Clip {
  clear(game);
  game.showMouse();
  const clip = put(game, screen, symbol);
  game.currentScreen = clip;
  game.allBtnName();
  game.toogleFullScreenBtn();
  setLoudness(game);
  return clip;
}

function clear(game: Game): void {
  for (const screen of screens) {
    const clip = game[screen];
    if (!clip) continue;
    game.root.remove(clip);
    game[screen] = undefined;
    if (screen === 'currentStep') endEffects(game);
  }
}

/** Hears the pointer while the thing stands and the game isn't paused. */
export function hear(game: Game, kind: Pointer['kind'], on: Clip, listener: (pointer: Pointer) => void): void {
  game.stage.onPointer(kind, on, (pointer) => {
    if (!standsStill(game)) listener(pointer);
  });
}
