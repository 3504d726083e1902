/** The fan of three buttons that slides out of the title's settings button. */
import type { Clip } from '../game';
import type { Game } from './game';

/** How many button heights each comes to rest above the settings button. */
const rests = { BtnCredit: 1, BtnInstruction: 2, BtnSound: 3.03 };
const buttonHeight = 78;

export function moveFan(game: Game, title: Clip, open: boolean): void {
  game.setting_open = open;
  const home = title.part('BtnSetting').y;
  for (const [name, height] of Object.entries(rests)) {
    const button = title.part(name);
    if (open) button.visible = true;
    const y = open ? home - height * buttonHeight : home;
    // Quick taps start several glides. Only one that brings a button home to a shut fan may hide it.
    const hide = () => {
      if (!game.setting_open && button.y === home) button.visible = false;
    };
    game.stage.tweens.run(button, [{ to: { y }, in: 300, ease: open ? 'sineOut' : 'backIn' }], { then: hide });
  }
}
