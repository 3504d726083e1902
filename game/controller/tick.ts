/** What a running level does on every tick, after its clips have moved. */
import { carryOut } from './change';
import type { Game } from './game';
import { hover } from './hover';
import { quieten, stepMoods } from './moods';
import { rulesOf } from './open-steps';
import { endSound } from './sounds';
import { openBubbles } from './wishes';

/** Ticks from the start of a scene to its first event, and from its happy ending to the panel. */
const firstPause = 10;
const lastPause = 50;

export function update(game: Game): void {
  if (game.levelupDone) return;
  hover(game);
  openBubbles(game);
  stepMoods(game);
  quieten(game, 'baby');
  quieten(game, 'friend');
  endHappily(game);
  begin(game);
  runTimers(game);
  rulesOf(game).eachTick?.(game);
}

function endHappily(game: Game): void {
  if (!game.isHappy) return;
  game.happyCnt++;
  const happy = [game.currentBaby, game.currentStep?.find('mom')].some((holder) => holder?.currentLabel === 'happy');
  if (game.happyCnt < lastPause || !happy) return;
  endSound(game, 'laughSND');
  game.isHappy = false;
  game.happyCnt = 0;
  game.showLevelup();
}

function begin(game: Game): void {
  if (!game.canShow) return;
  game.showCntr++;
  if (game.showCntr < firstPause) return;
  game.canShow = false;
  game.showCntr = 0;
  carryOut(game, rulesOf(game).opening ?? {});
}

function runTimers(game: Game): void {
  for (const { flag, count, ticks, then } of rulesOf(game).timers ?? []) {
    if (!game[flag]) continue;
    game[count]++;
    if (game[count] < ticks) continue;
    game[flag] = false;
    game[count] = 0;
    carryOut(game, then);
  }
}
