/** Fingers and mouse on the picture, as presses on the stage. */
import type { Game } from '../game/game';
import { stageSize } from '../stage';

/** Somewhere that no clip lies: a press that ends here is no click. */
const nowhere = -10_000;

/** Milliseconds from one move of a finger to the next. */
const moveTime = 1000 / 60;

export function followPointer(area: HTMLElement, { stage, pointedBy }: Pick<Game, 'stage' | 'pointedBy'>): void {
  // Of several fingers the last one down leads: a palm may rest on the screen while a finger carries.
  let leader: number | undefined;
  const on = (
    event: 'pointerdown' | 'pointermove' | 'pointerup',
    tell: (x: number, y: number, id: number) => void,
    parts = (whole: PointerEvent) => [whole],
  ) =>
    area.addEventListener(event, (whole) => {
      pointedBy(whole.pointerType);
      const { left, top, width, height } = area.getBoundingClientRect();
      for (const { clientX, clientY, pointerId } of parts(whole))
        tell(((clientX - left) / width) * stageSize.width, ((clientY - top) / height) * stageSize.height, pointerId);
    });

  on('pointerdown', (x, y, id) => {
    leader = id;
    stage.press(x, y, id);
    // A mouse that lets go outside the picture, or the window, tells it all the same. Last, since browsers may refuse it.
    area.setPointerCapture(id);
  });
  const evenly = sixtyASecond();
  const move = (x: number, y: number) => {
    stage.move(x, y);
    area.classList.toggle('on-button', stage.isOnButton);
  };
  on('pointermove', move, (whole) => (leader === undefined || leader === whole.pointerId ? evenly(whole) : []));
  on('pointerup', (x, y, id) => {
    if (leader === id) leader = undefined;
    stage.release(x, y, id);
  });
  area.addEventListener('pointerleave', () => stage.leave());
  area.addEventListener('pointercancel', ({ pointerId }) => {
    if (leader === pointerId) leader = undefined;
    stage.release(nowhere, nowhere, pointerId);
  });
}

/**
 * As many of a finger's moves as the game expects, so that rubbing takes equally long on every phone. The browser tells
 * one a frame, in which it has joined all that came since the last: a slow phone draws few frames, and some feel a finger
 * 240 times a second.
 */
function sixtyASecond(): (whole: PointerEvent) => PointerEvent[] {
  let due = 0;
  return (whole) => {
    // The drawn hand and the buttons follow a mouse exactly.
    if (whole.pointerType === 'mouse') return [whole];
    const joined = whole.getCoalescedEvents?.() ?? [];
    return (joined.length ? joined : [whole]).filter(({ timeStamp }) => {
      // They don't come quite evenly: one may be early by half its time.
      if (timeStamp < due - moveTime / 2) return false;
      due = Math.max(due, timeStamp) + moveTime;
      return true;
    });
  };
}

/** The page is a toy, not a text: no menus, no selecting, no scrolling, no zooming. */
export function quietenBrowser(container: HTMLElement): void {
  const refuse = (event: Event) => event.preventDefault();
  for (const habit of ['contextmenu', 'selectstart', 'dragstart', 'gesturestart', 'touchmove'])
    window.addEventListener(habit, refuse, { passive: false });
  for (const part of ['#animation_container', '#portraitHint'])
    container.querySelector(part)?.addEventListener('touchstart', refuse, { passive: false });
}
