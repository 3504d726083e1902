/** The level-complete panel: home, the same level again, or on to the next once a rewarded video has started. */
import type { Clip } from '../game';
import { goOn } from './between-levels';
import { giveButtons, leadsTo } from './buttons';
import { restCursor } from './cursor';
import type { Game } from './game';
import { stopTunes } from './music';
import { put } from './on-stage';
import { rulesOf } from './open-steps';
import { endSound, startSound } from './sounds';
import { isMeant } from './taps';

/** Ticks in which it falls into its place. */
const fall = 30;

export function showLevelup(game: Game): void {
  game.levelupDone = true;
  restCursor(game);
  endSound(game, 'laughSND');
  endSound(game, 'sleepSND');
  startSound(game, 'levelupSND');
  const overlay = put(game, 'levelUp', 'Levelup');
  const panel = overlay.part('mc');
  slideIn(game, panel, overlay.part('alphaPatch'));
  const settled = game.stage.now + fall;

  const quietly = (press: (button: Clip) => void) => (button: Clip) => {
    if (!isMeant(game, button, settled)) return;
    stopTunes(game);
    endSound(game, 'levelupSND');
    press(button);
  };
  const next = leadsTo(game, 'levelUp', goOn);
  giveButtons(game, 'press', panel, {
    BtnHome: quietly(leadsTo(game, 'levelUp', game.createWelcome)),
    BtnReplay: quietly(leadsTo(game, 'levelUp', replay)),
    BtnNext(button) {
      if (!isMeant(game, button, settled)) return;
      if (panel.part('lockMC').currentLabel === 'unlock') return next(button);
      endSound(game, 'levelupSND');
      game.playAd('rewardvideo', 'levelup');
    },
  });
}

/** Called when a rewarded video starts. */
export function levelupLockUnlock(game: Game): void {
  game.levelUp?.part('mc').part('lockMC').gotoAndStop('unlock');
}

function slideIn(game: Game, panel: Clip, veil: Clip): void {
  game.stage.tweens.run(panel, [{ to: { y: 0 }, in: 1000, ease: 'backOut' }]);
  game.stage.tweens.run(veil, [{ to: { alpha: 0.5 }, in: 500, ease: 'backOut' }]);
}

/** Levels that follow on from another are played again from the one that opened them. */
function replay(game: Game): void {
  while (game.currentLevel > 1 && rulesOf(game)?.page === undefined) game.currentLevel--;
  game.startGame();
}
