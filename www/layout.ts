/** Fits the stage to the page, and tells the game when the device is held upright. */
import type { Game } from '../game/game';
import { stageSize } from '../stage';
import type { Screen } from './screen';

/** 'fit' shows the whole stage in its shape, 'fill' as much as covers the page, 'stretch' gives it the page's shape. */
type Scaling = 'fit' | 'fill' | 'stretch';

const { width: stageWidth, height: stageHeight } = stageSize;

export interface Layout {
  /** Holds from now on, and for every later size of the page. */
  makeResponsive(scaling: Scaling): void;
  /** Happens by itself whenever the page changes its size. */
  resizeCanvas(): void;
}

export function layOut(game: Game, screen: Screen, container: HTMLElement, redraw: () => void): Layout {
  const area = screen.canvas.parentElement as HTMLElement;
  const hint = container.querySelector('#portraitHint') as HTMLElement;
  let scaling: Scaling = game.isMobile ? 'stretch' : 'fit';

  const resizeCanvas = () => {
    const { clientWidth, clientHeight } = container;
    const isUpright = clientHeight > clientWidth;
    const { paddingTop, paddingLeft, paddingRight } = getComputedStyle(container);
    const across = (clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight)) / stageWidth;
    const down = (clientHeight - Number.parseFloat(paddingTop)) / stageHeight;
    const scale = scaling === 'fit' ? Math.min(across, down) : Math.max(across, down);
    const [x, y] = scaling === 'stretch' ? [across, down] : [scale, scale];
    const pixels = Math.min(window.devicePixelRatio || 1, screen.mostPixels);
    area.style.width = `${stageWidth * x}px`;
    area.style.height = `${stageHeight * y}px`;
    screen.resize(Math.round(stageWidth * x * pixels), Math.round(stageHeight * y * pixels), x * pixels, y * pixels);
    hint.hidden = !isUpright;
    game.turned(isUpright);
    redraw();
  };
  new ResizeObserver(resizeCanvas).observe(container);
  resizeCanvas();

  return {
    makeResponsive(wanted) {
      scaling = wanted;
      resizeCanvas();
    },
    resizeCanvas,
  };
}
