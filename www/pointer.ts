/** Fingers and mouse on the picture, as presses on the stage. */
import type { Game } from '../game/game';
import { stageSize } from '../stage';

/** Somewhere that no clip lies: a press that ends here is no click. */
const nowhere = -10_000;

/** Milliseconds from one move of a finger to the next. */
const moveTime = 1000 / 60;
/** Pixels of the page: less far a hand stirs that only rests on the screen. */
const stir = 12;

export function followPointer(area: HTMLElement, { stage, pointedBy }: Pick<Game, 'stage' | 'pointedBy'>): void {
  const leads = leadership();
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

  const press = (x: number, y: number, id: number) => {
    stage.press(x, y, id);
    // A mouse that lets go outside the picture, or the window, tells it all the same. Last, since browsers may refuse it.
    area.setPointerCapture(id);
  };
  on('pointerdown', press, (whole) => (leads(whole) ? [whole] : []));
  const evenly = sixtyASecond();
  const move = (x: number, y: number) => {
    stage.move(x, y);
    area.classList.toggle('on-button', stage.isOnButton);
  };
  on('pointermove', move, (whole) => (leads(whole) ? evenly(whole) : []));
  on('pointerup', (x, y, id) => stage.release(x, y, id));
  area.addEventListener('pointerleave', () => {
    stage.leave();
    pointedBy(undefined);
  });
  area.addEventListener('pointercancel', ({ pointerId }) => stage.release(nowhere, nowhere, pointerId));
}

/**
 * Of several fingers one leads: the last one down, until another moves while it rests. Whoever drags a thing may have a
 * palm on the screen, or a thumb that takes hold of the device.
 */
function leadership(): (event: PointerEvent) => boolean {
  let leader: number | undefined;
  /** Where each finger was when the leader last got anywhere. */
  const since = new Map<number, PointerEvent>();
  return (event) => {
    const { type, pointerId, clientX, clientY } = event;
    const from = since.get(pointerId) ?? event;
    since.set(pointerId, from);
    const moved = Math.hypot(clientX - from.clientX, clientY - from.clientY);
    if (type === 'pointerdown' || leader === undefined || moved > (leader === pointerId ? stir : 2 * stir)) {
      leader = pointerId;
      since.clear();
    }
    return leader === pointerId;
  };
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
