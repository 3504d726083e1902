/** What Zuli does by herself between two wishes, at the wall and on the floor of the nursery. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import type { Clip } from '../../../game/game';
import { draws, toStage } from '../../../stage';
import { flat, stageWith } from '../../../tools/lone-stage';
import { enterLevel, handsOf, nearest, seen, watchZuli } from '../level';

function nursery(holder: string, pose: string) {
  const level = enterLevel();
  const { game, ticks, looping } = level;
  ticks(30);
  game.endSound('sleepSND');
  looping.clear();
  const zuli = thing(game, holder);
  game.currentBaby = zuli;
  zuli.visible = true;
  zuli.gotoAndStop(pose);
  return { ...level, zuli };
}

test.each([
  { who: 'wallzuli', from: 'lookcrayon', poses: 'think normal', ticks: 135, wish: 'h_crayon' },
  { who: 'wallzuli', from: 'painting', poses: 'laugh lookcenter normal', ticks: 246, wish: 'h_zuli2' },
  { who: 'zuli', from: 'plane', poses: 'lookclock dance laugh think normal', ticks: 666, wish: 'h_phone' },
  { who: 'zuli', from: 'phone', poses: 'talking listening phoneend happy', ticks: 417, still: ['laughSound'] },
])(
  '$who goes on from $from to $poses, as often as she comes there',
  ({ who, from, poses, ticks, wish, still = [] }) => {
    const { game, tick, zuli, looping } = nursery(who, from);
    // Left by an earlier visit
    Object.assign(game, { thinkCount: 2, talkCount: 2, danceCount: 2, laughCount: 2, listenCount: 2 });
    game.nextActionH = '';
    const seen = [from];
    let passed = 0;
    for (; seen.length <= poses.split(' ').length && passed < 2000; passed++) {
      tick();
      if (zuli.currentLabel !== seen[seen.length - 1]) seen.push(`${zuli.currentLabel}`);
      // Her words stay for as long as she is heard.
      if (looping.has('talkSound')) expect(thing(game, 'diagBox').visible).toBe(true);
    }
    expect(seen.slice(1).join(' ')).toBe(poses);
    expect(passed).toBe(ticks);
    expect(game.nextActionH).toBe(wish ?? '');
    expect([...looping]).toEqual(still);
  },
);

test.each([
  { who: 'sleepzuli', from: 'holdcrib', to: 'thinking' },
  { who: 'sleepzuli', from: 'thinking', to: 'talk' },
  { who: 'wallzuli', from: 'lookcrayon', to: 'think' },
  { who: 'wallzuli', from: 'think', to: 'normal' },
  { who: 'wallzuli', from: 'painting', to: 'laugh' },
  { who: 'zuli', from: 'lookclock', to: 'dance' },
  { who: 'zuli', from: 'dance', to: 'laugh' },
  { who: 'zuli', from: 'laugh', to: 'think' },
  { who: 'zuli', from: 'think', to: 'normal' },
])('$who: no hand jumps from $from to $to', ({ who, from, to }) => {
  const { tick, zuli } = nursery(who, from);
  let before = handsOf(zuli);
  while (zuli.currentLabel === from) {
    before = handsOf(zuli);
    tick();
  }
  expect(zuli.currentLabel).toBe(to);
  const after = handsOf(zuli);
  expect([before.length, after.length]).toEqual([2, 2]);
  for (const [i, { x, y }] of after.entries()) expect(Math.hypot(x - before[i].x, y - before[i].y)).toBeLessThan(8);
});

test.each([
  { who: 'wallzuli', given: 'painting', ticks: 126 },
  { who: 'zuli', given: 'plane', ticks: 20 },
  { who: 'zuli', given: 'phone', ticks: 34 },
])('$who: her hands come up from her sides for what she is given: $given', ({ who, given, ticks }) => {
  const { tick, zuli } = nursery(who, 'normal');
  watchZuli(zuli, tick, { normal: 5, [given]: ticks }, 15);
});

test('the crayon is always in one place, and falls from her hand onto the pile', () => {
  const { game, tick, zuli } = nursery('wallzuli', 'normal');
  thing(game, 'crayon').gotoAndStop(1);
  zuli.gotoAndStop('painting');
  let before = crayons();
  for (let passed = 0; passed < 135; passed++) {
    tick();
    const now = crayons();
    expect(now, `tick ${passed}`).toHaveLength(1);
    expect(nearest(now[0], before), `tick ${passed}`).toBeLessThan(45);
    before = now;
  }
  function crayons() {
    return [zuli, thing(game, 'crayon')].flatMap((place) => seen(place, '_88', { x: 36, y: 54 }));
  }
});

test('the cat on the wall grows behind the crayon and ends as the drawing that stays', () => {
  const layers = ['bodyBaby34drawcatface', 'bodyBaby34drawcatfacecopy'].map((part) => ({ part, name: part }));
  // Only lines count.
  const stage = stageWith({ root: { layers } }, 'root', { pictures: { ...flat, covers: () => false } });
  const [growing, done] = layers.map(({ name }) => stage.root.part(name));
  const spots = { leftCheek: [-131, 40], ear: [-112, -12], rightCheek: [-76, 40], chin: [-106, 83], nose: [-103, 57] };
  const drawn = (clip: Clip) =>
    Object.entries(spots).flatMap(([name, [x, y]]) => (draws(clip, toStage(clip, { x, y })) ? name : []));
  const after = (frame: number) => {
    for (let now = growing.currentFrame; now < frame; now++) stage.tick();
    return drawn(growing).join(' ');
  };
  expect(after(20)).toBe('');
  expect(after(21)).toBe('');
  expect(after(34)).toBe('leftCheek');
  expect(after(50)).toBe('leftCheek ear');
  expect(after(70)).toBe('leftCheek ear rightCheek');
  expect(after(90)).toBe('leftCheek ear rightCheek chin');
  expect(after(126)).toBe('leftCheek ear rightCheek chin nose');
  expect(drawn(done)).toEqual(Object.keys(spots));
});
