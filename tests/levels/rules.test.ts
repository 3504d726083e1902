/** Every level's table against its real scene: the names it uses exist, and following the hand wins the level. */
import { describe, expect, test } from 'vitest';
import { levels } from '../../game/controller/all-levels';
import type { Clip } from '../../game/game';
import type { Change, Rules, Step } from '../../game/levels/rules';
import { enterLevel } from './level';

/** Names, labels and frames in the table that the scene doesn't have. */
function mistakesIn(rules: Rules, scene: Clip): string[] {
  const { setUp, opening, timers = [], moods = {}, sounding = {}, steps } = rules;
  const mistakes: string[] = [];
  const find = (path: string) => {
    const found = path.split('.').reduce<Clip | undefined>((clip, name) => clip?.find(name), scene);
    if (!found) mistakes.push(`there is no '${path}'`);
    return found;
  };
  const checkFrame = (path: string, frame: string | number) => {
    const clip = find(path);
    const known = typeof frame === 'number' ? frame < (clip?.totalFrames ?? 0) : frame in (clip?.symbol.labels ?? {});
    if (clip && !known) mistakes.push(`'${path}' has no frame '${frame}'`);
  };
  const checkChange = ({ show = [], hide = [], move = {}, baby, friend, to = {} }: Change) => {
    for (const path of [...show, ...hide, ...Object.keys(move), baby ?? [], friend ?? []].flat()) find(path);
    for (const [path, frame] of Object.entries(to)) checkFrame(path, frame);
  };
  const checkStep = (step: Step) => {
    const bubbles = { baby: 'bubbleH.hint', mother: 'bubbleM.hint', friend: 'bubbleF.hint' } as const;
    for (const who of ['baby', 'mother', 'friend'] as const) {
      const wish = step[who];
      if (wish?.startsWith('h_')) checkFrame(bubbles[who], wish);
    }
    checkFrame('hand', step.hands ?? 0);
    for (const deed of [step.tap, step.drop, step.rub].flat()) {
      if (!deed) continue;
      const { hand = 0, takes = [], lifts = [] } = { ...deed } as { hand?: unknown; takes?: string; lifts?: string };
      for (const path of [deed.on, takes, lifts].flat()) find(path);
      if (typeof hand === 'number') checkFrame('hand', hand);
      checkChange(deed);
    }
    checkChange(step.rub?.meanwhile ?? {});
  };
  const poses = [...scene.parts().keys()].flatMap((name) => Object.keys(scene.find(name)?.symbol.labels ?? {}));
  for (const pose of [...Object.entries(moods).flat(), ...Object.keys(sounding)])
    if (!poses.includes(pose)) mistakes.push(`nobody has the pose '${pose}'`);
  for (const change of [setUp, opening ?? {}, ...timers.map(({ then }) => then)]) checkChange(change);
  steps.forEach(checkStep);
  return mistakes;
}

const numbered = levels.flatMap((rules, i) => ({ rules, level: i + 1 }));
describe.each(numbered)('level $level', ({ rules, level }) => {
  test('names only what its scene has', () => {
    expect(mistakesIn(rules, enterLevel(level).scene)).toEqual([]);
  });

  test('is won by doing what the hand and the bubbles ask for', () => {
    const { game, stage, tick, faults } = enterLevel(level);
    const seen = () => JSON.stringify([game.look(), game.moveTimer]);
    const isWon = () => Boolean(game.levelUp ?? game.youWin) || game.currentLevel > level;
    for (let ticks = 0; ticks < 20_000 && !isWon(); ticks++) {
      tick();
      const { taps, drops, rubs, fingertips } = game.look();
      // Where two hands point at two things, one of them is touched.
      for (const { x, y } of fingertips.slice(-1)) {
        const before = seen();
        const hand = `frame ${game.currentStep?.part('hand').currentFrame} of the hand`;
        if (rubs.length) stage.move(x, y);
        else stage.press(x, y);
        expect(seen(), `${hand} points beside what is wanted, at ${Math.round(x)}, ${Math.round(y)}`).not.toBe(before);
      }
      const next = [...drops, ...taps][0]?.at;
      if (next && !fingertips.length) stage.press(next.x, next.y);
      if (rubs[0]?.at) stage.move(rubs[0].at.x, rubs[0].at.y);
    }
    expect(faults).toEqual([]);
    expect(isWon(), `stuck at ${JSON.stringify(game.look())}`).toBe(true);
  });
});
