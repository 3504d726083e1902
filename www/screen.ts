/** Draws the stage on the page's canvas: by the graphics chip where there is one, else by the browser's own brush. */
import 'pixi.js/graphics';
import 'pixi.js/text';
import 'pixi.js/unsafe-eval';
import { type Container, Matrix, WebGLRenderer } from 'pixi.js';
import { Brush } from './brush';
import type { Keeper } from './sheet';

export interface Screen {
  canvas: HTMLCanvasElement;
  /** How many pixels it can afford for each of the page's, across and down. More than two nobody sees. */
  mostPixels: 1 | 2;
  /** Gives the canvas this many pixels, and the stage its scale on them. */
  resize(width: number, height: number, scaleX: number, scaleY: number): void;
  draw(root: Container): void;
  keep: Keeper;
  /** Off while the chip has forgotten all pictures: nothing can be drawn. */
  isReady: boolean;
  /**
   * `cover` is called when that happens, and `restore` when the chip is back. If it stays away, the brush takes over, on a
   * canvas that has yet to get its size.
   */
  onForgotten(cover: () => void, restore: () => Promise<void>): void;
}

/** Seconds after which nobody waits for the chip any longer. */
const patience = 10;

export async function openScreen(canvas: HTMLCanvasElement): Promise<Screen> {
  const renderer = await openRenderer(canvas);
  return renderer ? byChip(renderer) : byBrush(canvas);
}

function byChip(renderer: WebGLRenderer): Screen {
  const transform = new Matrix();
  const screen: Screen = {
    canvas: renderer.canvas,
    mostPixels: 2,
    resize(width, height, scaleX, scaleY) {
      renderer.resize(width, height);
      transform.set(scaleX, 0, 0, scaleY, 0, 0);
    },
    draw(root) {
      renderer.render({ container: root, transform });
    },
    keep(picture) {
      renderer.texture.initSource(picture);
      return true;
    },
    isReady: true,
    onForgotten(cover, restore) {
      let wait: ReturnType<typeof setInterval> | undefined;
      let losses = 0;
      const goOn = async () => {
        clearInterval(wait);
        const loss = losses;
        await restore();
        // Short of it as the browser is, it may have taken the chip away again meanwhile.
        if (loss === losses) screen.isReady = true;
      };
      // The browser takes the chip away when it is short of it, and gives it back later: to a hidden page much later.
      renderer.canvas.addEventListener('webglcontextlost', () => {
        // The brush has taken over.
        if (screen.canvas !== renderer.canvas) return;
        losses++;
        screen.isReady = false;
        cover();
        let seconds = 0;
        clearInterval(wait);
        wait = setInterval(() => {
          seconds = document.hidden ? 0 : seconds + 1;
          if (seconds < patience) return;
          Object.assign(screen, byBrush(renderer.canvas), { isReady: false });
          void goOn();
        }, 1000);
      });
      renderer.canvas.addEventListener('webglcontextrestored', goOn);
    },
  };
  return screen;
}

function byBrush(canvas: HTMLCanvasElement): Screen {
  // A canvas that WebGL has touched takes no other brush.
  const fresh = canvas.cloneNode() as HTMLCanvasElement;
  canvas.replaceWith(fresh);
  const brush = new Brush(fresh);
  const transform = new Matrix();
  return {
    canvas: fresh,
    mostPixels: 1,
    resize(width, height, scaleX, scaleY) {
      brush.resize(width, height);
      transform.set(scaleX, 0, 0, scaleY, 0, 0);
    },
    draw: (root) => brush.draw(root, transform),
    keep: () => false,
    isReady: true,
    onForgotten() {},
  };
}

async function openRenderer(canvas: HTMLCanvasElement): Promise<WebGLRenderer | undefined> {
  try {
    if (!hasGraphicsChip()) return undefined;
    const renderer = new WebGLRenderer();
    await renderer.init({ canvas, backgroundAlpha: 0, antialias: true, skipExtensionImports: true });
    return renderer;
  } catch (error) {
    console.warn('WebGL was refused.', error);
    return undefined;
  }
}

/** Where WebGL is only imitated, the brush is three times as fast. Not every browser admits it when asked. */
function hasGraphicsChip(): boolean {
  const context = document.createElement('canvas').getContext('webgl', {
    failIfMajorPerformanceCaveat: true,
    stencil: true,
  });
  if (!context?.getContextAttributes()?.stencil) return false;
  let name = String(context.getParameter(context.RENDERER));
  // Firefox has told it by now, and complains on the console of either extension that others need.
  if (name === 'WebKit WebGL') {
    const naming = context.getExtension('WEBGL_debug_renderer_info');
    if (naming) name = String(context.getParameter(naming.UNMASKED_RENDERER_WEBGL));
    context.getExtension('WEBGL_lose_context')?.loseContext();
  }
  return !/swiftshader|llvmpipe|softpipe|software|basic render/i.test(name);
}
