/** Where the level-complete panel leads after each level that ends with one. Levels 4 to 6 are one chapter. */
import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { boundsOf, toStage } from '../../stage';
import { enterLevel } from './level';

/** A level has been won, and one of the panel's buttons is pressed. */
function press(level: number, button: string) {
  const { game, stage, ticks, looping } = enterLevel(level);
  // Whatever may follow one day, here the day ends with level 6.
  Object.assign(game, { levels: game.levels.slice(0, 6) });
  game.showLevelup();
  ticks(31);
  game.levelupLockUnlock();
  const clip = game.levelUp?.part('mc').part(button) as Clip;
  const [x, y, width, height] = boundsOf(clip) ?? [0, 0, 0, 0];
  const middle = toStage(clip, { x: x + width / 2, y: y + height / 2 });
  stage.press(middle.x, middle.y);
  ticks(7);
  const { currentLevel, levelInstruction, youWin, welcome, currentStep } = game;
  const page = levelInstruction && `page ${levelInstruction.currentFrame}`;
  const where =
    page ??
    (youWin && `win, then level ${currentLevel}`) ??
    (welcome && 'title') ??
    (currentStep && `level ${currentLevel}`);
  return [where, ...[...looping].filter((id) => id !== 'sleepSound')];
}

test.each([
  { level: 1, again: ['level 1', 'ingameSound1'], next: ['page 1', 'ingameSound2'] },
  { level: 2, again: ['level 2', 'ingameSound2'], next: ['page 2', 'ingameSound3'] },
  { level: 3, again: ['level 3', 'ingameSound3'], next: ['page 3', 'ingameSound4'] },
  { level: 6, again: ['level 4', 'ingameSound4'], next: ['win, then level 7', 'winSound'] },
])('after level $level', ({ level, again, next }) => {
  expect(press(level, 'BtnReplay')).toEqual(again);
  expect(press(level, 'BtnNext')).toEqual(next);
  expect(press(level, 'BtnHome')).toEqual(['title', 'welcomeSound']);
});
