/** A finger that only taps: whoever it puts down comes over from the other end of the room. */
import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { shownIn, toStage } from '../../stage';
import { nextTouch } from '../../tools/child';
import { newGame } from '../../tools/player';

/** Plays on until somebody has just been put down there. */
function putDown(level: number, copy: string, place: string) {
  const { game, stage, tick } = newGame(1, level);
  const put = () => game.currentStep?.part(place) as Clip;
  const parts = game.currentStep?.children ?? [];
  const order = [...parts];
  for (let now = 1; now < 3000; now++) {
    tick();
    const at = now % 25 ? undefined : nextTouch(game.look());
    if (!at) continue;
    const carried = game.dragObject?.name;
    stage.press(at.x, at.y);
    stage.release(at.x, at.y);
    if (carried === copy && !game.dragObject && put().visible) break;
  }
  tick();
  return { tick, put, parts, order };
}

test('the drawer at which Zuli is put down stays where it is', () => {
  const { tick, put } = putDown(2, 'Dbaby', 'radiozuli');
  const radio = () => {
    const clip = put()
      .children.flatMap(({ children }) => children)
      .find((part) => (part as Clip).symbolName === 'system01');
    return toStage(clip as Clip, { x: 0, y: 0 });
  };
  const first = radio();
  for (let i = 0; i < 10; i++) tick();
  expect(first).toEqual(radio());
});

test.each([
  ['Zuli rises out of her crib into her mother’s arms', 6, 'Dbaby1', 'mom', 'cribWithBedding'],
  ['Bimsy gets off the swing and goes to Zuli', 2, 'Dgirl', 'radiozuli', 'swing1'],
])('%s, not from behind it', (_, level, copy, place, leaves) => {
  const { tick, put, parts, order } = putDown(level, copy, place);
  const left = parts.find((part) => (part as Clip).symbolName === leaves) as Clip;
  expect(parts.indexOf(put())).toBeGreaterThan(parts.indexOf(left));
  for (let i = 0; i < 10; i++) tick();
  expect(parts).toEqual(order);
});

test('her mother’s hands close round Zuli once she is there, and never cross her face', () => {
  const { tick, put } = putDown(6, 'Dbaby1', 'mom');
  const [zuli] = shownIn(put(), ({ symbolName }) => symbolName === 'normalholdby04b');
  const parts = zuli.parent?.children ?? [];
  const hand = parts.find((part) => (part as Clip).symbolName === 'mh2copy3') as Clip;
  const isInFront = () => parts.indexOf(zuli) > parts.indexOf(hand);
  expect(isInFront()).toBe(true);
  for (let i = 0; i < 10; i++) tick();
  expect(isInFront()).toBe(false);
});
