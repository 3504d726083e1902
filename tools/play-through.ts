/**
 * Plays the game by itself, from the title to the end of the last level: `npm run play-through -- --games 100 --wild`
 *
 * --games N   how many      --seed S   the first one's seed; a seed repeats its game exactly
 * --level N   begins there, and ends when it is won
 * --wild      with a toddler's fingers all over the screen, pauses and turns of the device
 */
import { dice } from '../game/controller/chance';
import { asked } from './asked';
import { playOn } from './child';
import { calm, disturb, newGame } from './player';

const { games, seed: first, level, wild } = asked({ games: 1, seed: 0, level: 0, wild: false });

/** Ticks after which a game that has not ended counts as stuck: half an hour. */
const patience = 30 * 60 * 30;

let finished = 0;
const stuck: number[] = [];
for (let seed = first; seed < first + games; seed++) {
  const { ticks, faults, where } = playOne(seed);
  for (const fault of new Set(faults)) console.log(`seed ${seed}: ${fault}`);
  if (faults.length) process.exitCode = 1;
  if (ticks < patience) finished++;
  else {
    stuck.push(seed);
    console.log(`seed ${seed}: stuck at ${where}`);
  }
}
console.log(`${finished} finished, ${stuck.length} stuck`);
if (stuck.length) process.exitCode = 1;

function playOne(seed: number) {
  const play = newGame(seed, level);
  const { game, tick } = play;
  const chance = dice(seed);
  let ticks = 0;
  const isOver = () => game.youWin || (level && (game.levelupDone || game.currentLevel !== level));
  for (; ticks < patience && !isOver(); ticks++) {
    tick();
    if (wild && ticks % 3 === 0 && chance(0, 2) === 0) disturb(play, chance);
    if (wild && ticks % 25 === 24) calm(play);
    playOn(play.game, ticks);
  }
  const where = JSON.stringify({
    level: game.currentLevel,
    baby: game.currentBaby?.currentLabel,
    isHappy: game.isHappy,
    ...game.look(),
  });
  return { ticks, faults: play.faults, where };
}
