/** Carries out what a level's table says. */
import type { Change } from '../levels/rules';
import type { Character, Wish } from '../words';
import { goOn } from './between-levels';
import { park } from './carry';
import { thing } from './find-in-scene';
import type { Game } from './game';
import { endSound, startSound } from './sounds';
import { ask, invite, showTalkHint } from './wishes';

export function carryOut(game: Game, change: Change): void {
  if (change.park) park(game);
  for (const slot of change.stop ?? []) endSound(game, slot);
  for (const name of change.show ?? []) thing(game, name).visible = true;
  for (const name of change.hide ?? []) thing(game, name).visible = false;
  for (const [name, [x, y, scaleX]] of Object.entries(change.move ?? {})) {
    const clip = thing(game, name);
    clip.x = x;
    clip.y = y;
    if (scaleX !== undefined) clip.scaleX = scaleX;
  }
  if (change.baby) game.currentBaby = thing(game, change.baby);
  if (change.friend) game.currentGirl = thing(game, change.friend);
  for (const [name, frame] of Object.entries(change.to ?? {})) thing(game, name).gotoAndStop(frame);
  for (const slot of change.play ?? []) startSound(game, slot);
  for (const slot of change.loop ?? []) startSound(game, slot, true);
  if (change.click) game.playSound('clickSound');
  change.also?.(game);
  if (change.say) showTalkHint(game, change.say);
  for (const [who, wish] of Object.entries(change.ask ?? {})) ask(game, who as Character, wish as Wish);
  if (change.invite) invite(game, change.invite);
  if (change.goOn) goOn(game);
}
