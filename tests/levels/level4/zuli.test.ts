/** Zuli in the room that she and Bimsy tidy up: how her clips follow each other, and what they leave behind. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import { apart, enterLevel, seen, watchZuli } from '../level';

/** She stands in one of her places, and Bimsy behind the crib. */
function zuli(place: string, pose: string) {
  const level = enterLevel(4);
  const { game } = level;
  carryOut(game, {
    ...{ baby: place, friend: 'cribfriend', show: [place, 'cribfriend'], to: { [place]: pose, cribfriend: 'normal' } },
    hide: ['zuli', 'friend'].filter((other) => other !== place),
  });
  // Left by earlier visits and by others who count.
  Object.assign(game, { clapCount: 7, talkCount: 7 });
  return { ...level, her: thing(game, place), bimsy: thing(game, 'cribfriend') };
}

test.each([
  { place: 'zuli', pose: 'lookfloor', ticks: 58, next: 'afraid' },
  { place: 'zuli', pose: 'afraid', ticks: 21, next: 'Exptensesauce', wants: 'h_door' },
  { place: 'bathroomzuli', pose: 'coming', ticks: 19, next: 'lookwall' },
  { place: 'bathroomzuli', pose: 'lookwall', ticks: 52, next: 'normal', wants: 'h_cloth' },
  { place: 'wallzuli', pose: 'clean', ticks: 127, next: 'normal', bimsyWants: 'h_dustbin' },
  { place: 'radiozuli', pose: 'toy1', ticks: 23, next: 'normal' },
  { place: 'radiozuli', pose: 'toy2', ticks: 28, next: 'normal' },
  { place: 'radiozuli', pose: 'toy3', ticks: 23, next: 'normal' },
  { place: 'radiozuli', pose: 'clap', ticks: 40, next: 'lookbimsy' },
  { place: 'radiozuli', pose: 'bye', ticks: 40, next: 'normal', bimsyWants: 'h_door1' },
  { place: 'radiozuli', pose: 'think', ticks: 76 + 2 * 48, next: 'normal' },
])('$pose leads to $next after $ticks ticks', ({ place, pose, ticks, next, wants = '', bimsyWants = '' }) => {
  const { game, until, her, bimsy, looping } = zuli(place, 'blank');
  game.startSound('wallCleanSND', true);
  looping.delete('ingameSound4');
  her.gotoAndStop(pose);
  expect([until(() => her.currentLabel !== pose), her.currentLabel]).toEqual([ticks, next]);
  expect([game.nextActionH, game.nextActionF]).toEqual([wants, bimsyWants]);
  const rings = pose === 'clap';
  expect([looping.has('ringSound'), looping.has('talkSound')]).toEqual([rings, false]);
  expect(looping.has('wallCleanSound')).toBe(pose !== 'clean');
  expect(bimsy.currentLabel).toBe(rings ? 'Expnormalmobile' : 'normal');
});

/** How she stands, what she is sent to, and for how many ticks she then plays on by herself. */
test.each([
  ['zuli', 'normal', { lookfloor: 58 + 21 + 9 }],
  ['bathroomzuli', 'normal', { lookwall: 60 }],
  ['wallzuli', 'clean', { clean: 140 }],
  ['radiozuli', 'normal', { toy1: 26, toy2: 31, toy3: 23 + 40 + 99, bye: 45, think: 180 }],
] as const)('%s: her hands never jump', (place, stance, scenes) => {
  const { her, tick } = zuli(place, stance);
  tick();
  watchZuli(her, tick, scenes, 21);
});

test.each([
  ['toy1', 'the star', '_195', { x: 70, y: 70 }],
  ['toy2', 'the ball', '_194', { x: 51, y: 51 }],
  ['toy3', "the tube's opening", '_196', { x: 17, y: 10 }],
] as const)('%s: %s goes from her hand into the drawer, and is always in one place', (pose, _, picture, middle) => {
  const { scene, her, tick } = zuli('radiozuli', 'blank');
  const lies = () => [her, scene.part('drawer')].flatMap((place) => seen(place, picture, middle));
  her.gotoAndStop(pose);
  tick();
  let [before] = lies();
  for (let passed = 1; passed < 40; passed++) {
    tick();
    const now = lies();
    expect(now, `${passed}`).toHaveLength(1);
    expect(apart(now[0], before), `${passed}`).toBeLessThan(25);
    [before] = now;
  }
});
