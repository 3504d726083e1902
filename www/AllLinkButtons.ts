/** The link bar of every screen and scene. No link leads anywhere: nobody sends a small child to other pages. */
import type { Game } from '../game/game';
import type { Host } from '../game/host';
import { linkBar } from '../game/screens/link-bar';
import { checkLinkStatus } from '../platform/links';

type LinkButtons = Pick<Host, 'allBtnName' | 'allBtnLinks' | 'toogleFullScreenBtn'>;

export const linkButtons = (game: Game): LinkButtons => ({
  /** Where links may show, the logo answers the pointer. Where they may not, it rests, and the flower joins it. */
  allBtnName() {
    const { currentScreen, showLink } = game;
    for (const { name } of linkBar) {
      const button = name && currentScreen?.find(name);
      if (!button) continue;
      button.name = name;
      button.mouseEnabled = showLink;
      if (name === 'BtnFacebook' || (showLink && name !== 'BtnBrand')) button.visible = false;
    }
  },
  allBtnLinks() {},
  toogleFullScreenBtn() {
    const button = game.currentScreen?.find('fullScreenBtn');
    if (button) button.visible = false;
  },
});

/** Asked once, while the game loads. The answer holds from the next screen on. */
export const askForLinks = (): Promise<boolean | undefined> =>
  checkLinkStatus(window.parent === window ? location.href : document.referrer);
