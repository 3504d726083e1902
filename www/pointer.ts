/** Fingers and mouse on the canvas, as presses on the stage. */
import type { Game } from '../game/game';

/** Somewhere that no clip lies: a press that ends here is no click. */
const nowhere = -10_000;

export function followPointer(canvas: HTMLCanvasElement, { stage }: Pick<Game, 'stage'>): void {
  // Of several fingers the last one down leads: a palm may rest on the screen while a finger carries.
  let leader: number | undefined;
  const on = (event: 'pointerdown' | 'pointermove' | 'pointerup', tell: (x: number, y: number, id: number) => void) =>
    canvas.addEventListener(event, ({ clientX, clientY, pointerId }) => {
      const { left, top, width, height } = canvas.getBoundingClientRect();
      tell(((clientX - left) / width) * 800, ((clientY - top) / height) * 480, pointerId);
    });

  on('pointerdown', (x, y, id) => {
    leader = id;
    // A mouse that lets go outside the canvas, or the window, tells it all the same.
    canvas.setPointerCapture(id);
    stage.press(x, y, id);
  });
  on('pointermove', (x, y, id) => {
    if (leader === undefined || leader === id) stage.move(x, y);
    canvas.classList.toggle('on-button', stage.isOnButton);
  });
  on('pointerup', (x, y, id) => {
    if (leader === id) leader = undefined;
    stage.release(x, y, id);
  });
  canvas.addEventListener('pointerleave', () => stage.leave());
  canvas.addEventListener('pointercancel', ({ pointerId }) => {
    if (leader === pointerId) leader = undefined;
    stage.release(nowhere, nowhere, pointerId);
  });
}

/** The page is a toy, not a text: no menus, no selecting, no scrolling, no zooming. */
export function quietenBrowser(container: HTMLElement): void {
  const refuse = (event: Event) => event.preventDefault();
  for (const habit of ['contextmenu', 'selectstart', 'dragstart', 'gesturestart', 'touchmove'])
    window.addEventListener(habit, refuse, { passive: false });
  for (const part of ['#animation_container', '#portraitHint'])
    container.querySelector(part)?.addEventListener('touchstart', refuse, { passive: false });
}
