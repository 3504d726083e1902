/** The title screen. Whoever comes here starts a new game. */
import type { Clip } from '../game';
import { freshGame } from '../state';
import { createCreditScreen, createInstruction, createLevelInstruction } from './between-levels';
import { dip, giveButtons, leadsTo } from './buttons';
import { moveFan } from './fan';
import type { Game } from './game';
import { playTune } from './music';
import { putAlone } from './on-stage';
import { setLoudness } from './volume';

export function createWelcome(game: Game): void {
  Object.assign(game, freshGame());
  playTune(game, ['welcomeMSC', 1]);
  if (game.welcome) return;
  const title = putAlone(game, 'welcome', 'Welcome');
  const buttons = {
    BtnPlay: leadsTo(game, 'welcome', createLevelInstruction),
    BtnInstruction: leadsTo(game, 'welcome', createInstruction),
    BtnCredit: leadsTo(game, 'welcome', createCreditScreen),
    BtnSound: (button: Clip) => dip(game, button, () => toggleSound(game, title)),
    BtnSetting(button: Clip) {
      game.playSound('clickSound');
      dip(game, button);
      moveFan(game, title, !game.setting_open);
    },
  };
  giveButtons(game, 'click', title, buttons, () => {
    if (game.setting_open) moveFan(game, title, false);
  });
  showSoundSetting(game, title);
  pulse(game, title.part('BtnPlay'));
  game.loadAd('rewardvideo', false);
}

function pulse(game: Game, button: Clip): void {
  const steps = [0.9, 1].map((scale) => ({ to: { scaleX: scale, scaleY: scale }, in: 700, ease: 'inOut' as const }));
  game.stage.tweens.run(button, steps, { endless: true });
}

function toggleSound(game: Game, title: Clip): void {
  game.isSound = !game.isSound;
  setLoudness(game);
  showSoundSetting(game, title);
}

function showSoundSetting(game: Game, title: Clip): void {
  const button = title.part('BtnSound');
  button.part('s1').visible = game.isSound;
  button.part('s2').visible = !game.isSound;
}
