/** Buttons on screens and on the level-complete panel. */
import type { Pointer } from '../../stage';
import type { Clip } from '../game';
import { linkBar } from '../screens/link-bar';
import type { ScreenName } from '../state';
import type { Game } from './game';
import { hear } from './on-stage';

type Press = (button: Clip) => void;

const links = linkBar.map(({ name }) => name);

/** What each button does, and what a press elsewhere does. The link bar sees to itself. */
export function giveButtons(
  game: Game,
  kind: Pointer['kind'],
  screen: Clip,
  buttons: Record<string, Press>,
  elsewhere?: Press,
): void {
  for (const name in buttons) screen.part(name).name = name;
  hear(game, kind, screen, ({ target }) => {
    if (!target || followLink(game, target)) return;
    const press = buttons[target.name] ?? elsewhere;
    press?.(target);
  });
}

/** Whether the press went to the link bar. */
export function followLink(game: Game, { name }: Clip): boolean {
  const isLink = links.includes(name);
  if (isLink) game.allBtnLinks(name);
  return isLink;
}

/** The button dips and comes back; then it acts. */
export function dip(game: Game, button: Clip, then?: () => void): void {
  const steps = [
    { to: { scaleX: 0.9, scaleY: 0.9 }, in: 100 },
    { to: { scaleX: 1, scaleY: 1 }, in: 100, ease: 'backOut' },
  ] as const;
  game.stage.tweens.run(button, steps, { then });
}

/** A button that leads away closes its whole screen to further presses: two buttons never both act. */
export const leadsTo =
  (game: Game, screen: ScreenName, there: (game: Game) => void): Press =>
  (button) => {
    game.playSound('clickSound');
    (game[screen] as Clip).mouseEnabled = false;
    dip(game, button, () => there(game));
  };
