/** Buttons with a look for each state: at rest, under the mouse, pressed. */
import { Clip } from './clip';
import { putOnFrame } from './on-frame';

const looks = { rest: 0, over: 1, down: 2, area: 3 };

const areas = new WeakMap<Clip, Clip>();

/** What the pointer has to meet, whatever the button shows at the moment. It lies unseen in the button and goes with it. */
export function areaOf(button: Clip): Clip {
  const known = areas.get(button);
  if (known) return known;
  const area = new Clip(button.symbolName, button.symbol, button.world);
  area.gotoAndStop(looks.area);
  putOnFrame(area, false);
  areas.set(button, button.addChild(area));
  return area;
}

/** Keeps the one button that the pointer is on in its look; all others are at rest. */
export class Buttons {
  /** The button that the pointer is on. */
  lit: Clip | undefined;

  meet(target: Clip | undefined, isDown = false): void {
    const button = target?.symbol.button ? target : undefined;
    if (button !== this.lit) this.lit?.gotoAndStop(looks.rest);
    this.lit = button;
    button?.gotoAndStop(isDown ? looks.down : looks.over);
  }

  /** One that was taken away is forgotten, one that has been closed to the pointer rests at once. */
  tick(): void {
    if (this.lit?.destroyed) this.lit = undefined;
    if (this.lit && !this.lit.mouseEnabled) this.meet(undefined);
  }
}
