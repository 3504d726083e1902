/** Zuli in her crib plays on by herself until she wants something. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import type { Clip } from '../../../game/game';
import { isOnFrame, toStage } from '../../../stage';
import { nextTouch, playOn } from '../../../tools/child';
import { newGame } from '../../../tools/player';
import { apart, enterLevel, seen } from '../level';

function nursery(label: string) {
  const level = enterLevel();
  level.game.endSound('sleepSND');
  level.heard.clear();
  const zuli = thing(level.game, 'sleepzuli');
  zuli.gotoAndStop(label);
  return { ...level, zuli };
}

/** The clip that her holder shows now. */
const played = (zuli: Clip) => zuli.children.find((child) => isOnFrame(child) && isPose(child)) as Clip;
const isPose = (child: unknown) => (child as Clip).symbolName?.startsWith('bodyBaby');

test.each([
  ['holdcrib', 39, 'thinking', '', []],
  ['thinking', 5 * 18, 'talk', '', ['talkSound']],
  ['talk', 4 * 24, 'normal', 'h_drawer', []],
  ['readbook', 3 * 28, 'findpaper', '', []],
  ['findpaper', 56, 'lookpaper', '', []],
  ['lookpaper', 94 + 45, 'Expnormalpaper', 'h_paper1', []],
  ['makeplane1', 79, 'Expnormalpaper', 'h_paper2', []],
  ['makeplane2', 79, 'specslaugh', '', ['laughSound']],
  ['specslaugh', 4 * 15, 'Expnormalpaper', 'h_specs1', []],
  ['lookwall', 54, 'normal', 'h_zuli1', []],
])('%s: after %i ticks comes %s', (label, ticks, next, wish, sounds) => {
  const { game, tick, ticks: wait, zuli, heard } = nursery(label);
  wait(ticks - 1);
  expect(zuli.currentLabel).toBe(label);
  tick();
  expect(zuli.currentLabel).toBe(next);
  expect(game.nextActionH).toBe(wish);
  expect([...heard].filter((sound) => !sound.startsWith('ingame'))).toEqual(sounds);
});

test.each([
  ['makeplane1', 'wallplane'],
  ['makeplane2', 'floorplane'],
])('%s: the plane lands where the nursery then shows it', (label, prop) => {
  const { game, zuli } = nursery(label);
  const clip = played(zuli);
  clip.follow(clip.totalFrames - 1);
  const plane = clip.children.find(
    (child) => isOnFrame(child) && (child as Clip).symbolName === 'Symbol30copy',
  ) as Clip;
  for (const corner of [
    { x: 0, y: 17 },
    { x: 40, y: 90 },
  ]) {
    const [landed, lies] = [toStage(plane, corner), toStage(thing(game, prop), corner)];
    expect(Math.hypot(landed.x - lies.x, landed.y - lies.y)).toBeLessThan(0.5);
  }
});

test('the book falls out of the crib and comes to lie in its place', () => {
  const { game, ticks } = nursery('lookpaper');
  const book = thing(game, 'fallbook');
  const place = { x: book.x, y: book.y };
  ticks(20);
  expect(book.visible).toBe(true);
  expect(book.x).toBeGreaterThan(place.x + 50);
  ticks(15);
  expect({ x: book.x, y: book.y }).toEqual(place);
});

test('in each of her poses she has one pair of eyes', () => {
  const { zuli } = nursery('normal');
  const isEyes = (child: unknown) => /^(Eyefront|Babyst4|Babycry|laughingEyes)/.test((child as Clip).symbolName);
  const loopOf = (pose: Clip) => pose.children.find(isPose) as Clip | undefined;
  for (const shown of zuli.children.filter(isPose) as Clip[]) {
    shown.parts();
    const pose = loopOf(shown) ?? shown;
    for (let frame = 0; frame < pose.totalFrames; frame++) {
      pose.follow(frame);
      pose.parts();
      const eyes = pose.children.filter((child) => isOnFrame(child) && isEyes(child));
      expect(eyes, `${pose.symbolName} ${frame}`).toHaveLength(1);
    }
  }
});

test('her spectacles come into the hand from her nose', () => {
  const { game, stage, tick } = newGame(1, 1);
  for (let now = 0; now < 9000 && !game.open.some(({ baby }) => baby === 'h_specs1'); now++) {
    playOn(game, now);
    tick();
  }
  const [worn] = seen(thing(game, 'sleepzuli'), '_148');
  const at = nextTouch(game.look())!;
  stage.press(at.x, at.y);
  const [taken] = seen(game.dragObject!, '_148');
  expect(apart(worn, taken)).toBeLessThan(5);
});
