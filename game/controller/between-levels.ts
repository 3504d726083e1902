/** What comes between levels, and the way from one to the next: introduction pages, how to play, credits and the end. */
import { giveButtons, leadsTo } from './buttons';
import type { Game } from './game';
import { playTune } from './music';
import { putAlone } from './on-stage';
import { rulesOf, tapsOf } from './open-steps';

export function createInstruction(game: Game): void {
  const screen = putAlone(game, 'instruction', 'InstructionScreen');
  giveButtons(game, 'click', screen, { BtnBack: leadsTo(game, 'instruction', game.createWelcome) });
}

export function createCreditScreen(game: Game): void {
  const screen = putAlone(game, 'creditScreen', 'CreditScreen');
  screen.part('quilloURL').mouseEnabled = game.showLink;
  giveButtons(game, 'click', screen, {
    BtnBack: leadsTo(game, 'creditScreen', game.createWelcome),
    quilloURL: () => game.allBtnLinks('quilloURL'),
  });
}

/** The page of the current level. Its tune goes on into the level. */
export function createLevelInstruction(game: Game): void {
  const { page = 0, tune } = rulesOf(game);
  const screen = putAlone(game, 'levelInstruction', 'LevelInstruction');
  screen.gotoAndStop(page);
  playTune(game, tune);
  giveButtons(game, 'click', screen, { BtnStart: leadsTo(game, 'levelInstruction', game.startGame) });
}

function createWinScreen(game: Game): void {
  const screen = putAlone(game, 'youWin', 'YouWinScreen');
  playTune(game, ['winMSC', 1]);
  giveButtons(game, 'click', screen, {
    BtnPlayAgain() {
      game.playAd('interstitial', 'welcome');
      game.createWelcome();
    },
  });
}

/** What follows the current level: the next one, by its page if it has one, or the end. */
function sceneAfter({ currentLevel, levels }: Game): `Level${number}` | 'LevelInstruction' | 'YouWinScreen' {
  const next = levels[currentLevel];
  if (!next) return 'YouWinScreen';
  return next.page === undefined ? `Level${currentLevel + 1}` : 'LevelInstruction';
}

export function goOn(game: Game): void {
  const next = sceneAfter(game);
  game.currentLevel++;
  if (next === 'YouWinScreen') createWinScreen(game);
  else if (next === 'LevelInstruction') createLevelInstruction(game);
  else game.startGame();
}

/** The scene to which the next tap may lead, as soon as that is certain: its pictures can come early. */
export function sceneAhead(game: Game): string | undefined {
  const { currentLevel, currentStep, levelInstruction, levelupDone, open, welcome } = game;
  if (levelInstruction) return `Level${currentLevel}`;
  if (!currentStep) return welcome ? 'LevelInstruction' : 'Welcome';
  const isCertain = levelupDone || open.flatMap(tapsOf).some(({ goOn }) => goOn);
  return isCertain ? sceneAfter(game) : undefined;
}
