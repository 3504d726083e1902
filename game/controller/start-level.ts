/** Starts the current level: builds its scene and makes it ready to be played. */
import type { Clip } from '../game';
import { freshLevel } from '../state';
import { followLink } from './buttons';
import { follow, restCopies } from './carry';
import { carryOut } from './change';
import { moveCursor } from './cursor';
import { freshRules, type Game } from './game';
import { playTune } from './music';
import { hear, putAlone } from './on-stage';
import { rulesOf } from './open-steps';
import { press, rub } from './steps';
import { update } from './tick';

/** Nothing of an earlier level is left: no wish, count, wait or carried thing. */
export function startGame(game: Game): void {
  const { tune, setUp } = rulesOf(game);
  Object.assign(game, freshLevel(), freshRules());
  const scene = putAlone(game, 'currentStep', `Level${game.currentLevel}`);
  playTune(game, tune);
  closeScenery(scene);
  restCopies(game);
  // In front of all that is carried: over its place, the pointing hand taps on it.
  for (const hand of ['hand', 'bigHand']) scene.addChild(scene.part(hand));
  // A press that did something in the scene is no click on the link beneath.
  let answered = false;
  hear(game, 'press', scene, (pointer) => {
    answered = press(game, pointer);
  });
  hear(game, 'click', scene, ({ target }) => {
    if (target && !answered && !game.levelupDone) followLink(game, target);
  });
  hear(game, 'move', scene, (pointer) => {
    moveCursor(game, pointer);
    follow(game, pointer);
    rub(game, pointer);
  });
  game.stage.onTick(scene, () => update(game));
  carryOut(game, setUp);
  game.canShow = true;
}

/**
 * Presses pass through the scenery to the link bar, which is what has its names already. Steps look for their things
 * themselves.
 */
function closeScenery(scene: Clip): void {
  for (const name of scene.parts().keys()) {
    const part = scene.find(name);
    if (!part || part.name) continue;
    part.name = name;
    part.mouseEnabled = false;
  }
}
