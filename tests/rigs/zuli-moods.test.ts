import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { library } from '../../game/library';
import { isOnFrame } from '../../stage';
import { timelineOf } from '../../stage/timeline';
import { stageWith } from '../../tools/lone-stage';
import { handsOf, watchHands } from '../levels/level';

test.each([
  ['bodyBabysobbing', 2, []],
  ['bodyBaby34sobingsauce', 2, []],
  ['bodyBaby34sobingcrayons', 1, [18]],
])('%s rubs her eyes with %i fists, and a hand that holds something goes on holding it', (name, fists, held) => {
  const shown = timelineOf(library[name]).tracks.filter((track) => track.shown?.[50] ?? 1);
  const picks = (part: string) =>
    shown
      .filter((track) => track.part === part)
      .map(({ plays: [{ play }] }) => typeof play === 'object' && 'still' in play && play.still);
  expect(picks('c_finger').filter((pick) => pick === 3)).toHaveLength(fists);
  expect(picks('bpaw')).toEqual(held);
});

test.each([
  ['on her feet', ['bodyBabynormal', 'bodyBabyhappy', 'bodyBabywatchtense', 'bodyBabysobbing']],
  ['seen from the side', ['bodyBaby34normal', 'bodyBaby34watch', 'bodyBaby34tense_', 'bodyBaby34sobing']],
  ['in her crib', ['bodyBabysleepstep4', 'bodyBabysleeptense', 'bodyBabysleepsobbing']],
  ['with a crayon', ['bodyBaby34normalwithcrayons', 'bodyBaby34tense_crayons', 'bodyBaby34sobingcrayons']],
  ['with her burger', ['bodyBaby34tenseburger', 'bodyBaby34sobingburger']],
  ['in her cape', ['bodyBabyapron', 'bodyBabywatchtenseapron', 'bodyBabysobbingapron']],
])('%s her hands never jump, whenever her mood changes', (_, moods) => {
  const order = [...moods, moods[moods.length - 2], moods[moods.length - 1]];
  const root = { frames: order.length, stops: true, layers: order.map((part, on) => ({ part, on })) } as const;
  const stage = stageWith({ root }, 'root');
  const watch = watchHands(24);
  for (let tick = 0; tick < 100 * order.length; tick++) {
    if (tick % 100 === 0) stage.root.gotoAndStop(tick / 100);
    stage.tick();
    watch(handsOf(stage.root), `${order[Math.floor(tick / 100)]}, tick ${tick % 100}`);
  }
});

test('her eyes blink together, at uneven times, and not as soon as they are seen', () => {
  const root = { layers: [{ part: 'bodyBaby34normal', name: 'zuli' }] };
  const stage = stageWith({ root }, 'root');
  const zuli = stage.root.part('zuli');
  const shows = (clip: Clip, lid: string): boolean =>
    (clip.children as Clip[]).some(
      (child) => isOnFrame(child) && (child.symbolName?.startsWith(lid) || shows(child, lid)),
    );
  const shut: number[] = [];
  for (let tick = 0; tick < 600; tick++) {
    stage.tick();
    const [left, right] = [shows(zuli, 'EyePatch3413'), shows(zuli, 'EyePatch3423')];
    expect(left).toBe(right);
    if (left) shut.push(tick);
  }
  const blinks = shut.filter((tick) => !shut.includes(tick - 1));
  const pauses = new Set(blinks.map((tick, i) => tick - (blinks[i - 1] ?? 0)));
  expect(blinks[0]).toBeGreaterThan(10);
  expect(pauses.size).toBeGreaterThan(2);
});
