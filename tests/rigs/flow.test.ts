import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { shownIn, toLocal, toStage } from '../../stage';
import { stageWith } from '../../tools/lone-stage';
import { apart, handsOf, limbsOf, watchHands } from '../levels/level';

const bimsysHands = (clip: Clip) => limbsOf(clip).hands;

test.each([
  ['Zuli from the front', 'Mc_Babystandingstep02', handsOf],
  ['Zuli from the side', 'Mc_Babystandingstep04A', handsOf],
  ['Bimsy', 'Mc_friendstep2', bimsysHands],
])('%s takes her hands from her eyes when she is answered, and keeps nothing of it', (_, holder, handsOf) => {
  const inPose = (pose: string) => {
    const stage = stageWith({}, holder);
    stage.root.gotoAndStop(pose);
    return stage;
  };
  const sad = inPose('sobbing');
  for (let tick = 0; tick < 50; tick++) sad.tick();
  const watch = watchHands(50);
  const before = handsOf(sad.root);
  watch(before, 'sobbing');
  sad.root.gotoAndStop('normal');
  const calm = inPose('normal');
  const ways: number[] = [];
  for (let tick = 0; tick < 8; tick++) {
    for (const stage of [sad, calm]) stage.tick();
    const [hands, others] = [sad, calm].map(({ root }) => handsOf(root));
    watch(hands, `tick ${tick}`);
    ways.push(Math.max(...hands.map((hand, i) => apart(hand, others[i]))));
  }
  expect(ways[0]).toBeGreaterThan(50);
  expect(ways.at(-1)).toBeLessThan(0.01);
});

const moods = ['tense', 'normal'] as const;
test.each([
  ['Zuli from the front', 'Mc_Babystandingstep02', moods, 'Babyface1', ['Babymouth01', 'Eyefrontblink']],
  ['Zuli from the side', 'Mc_Babystanding34step2', moods, 'baby_face', ['leaps34', 'bhair01copy', 'Eyeblink002']],
  ['Bimsy', 'Mc_friendstep2', moods, 'friendface', ['bimsysSmile', 'friendhairf', 'friendhairb', 'friendgirleyes']],
  ['Bimsy on the swing', 'swing1', moods, 'friendface', ['girllips', 'friendhairfcopy', 'friendgirleyes']],
  ['Mom', 'mc_mom_step01', ['withbaby', 'normal'], 'mom_hair_01', ['mom_eye_01', 'motherfacecopy']],
  ['Zuli, beside Bimsy', 'Mc_Babystandingsofa', ['jumplaugh', 'removecloth'], 'Babyface1', ['Babymouth01']],
] as const)(
  '%s: her head comes along into the next pose, and her face stays on it',
  (_, holder, poses, face, features) => {
    const [before, after] = poses;
    const [moved, fresh] = [1, 2].map(() => stageWith({}, holder));
    const middle = { x: 0, y: 0 };
    const find = ({ root }: typeof moved, name: string) => shownIn(root, ({ symbolName }) => symbolName === name)[0];
    const headOf = (stage: typeof moved) => toStage(find(stage, face), middle);
    const onHead = (stage: typeof moved) =>
      features.map((name) => toLocal(find(stage, face), toStage(find(stage, name), middle)));
    moved.root.gotoAndStop(before);
    for (let tick = 0; tick < 60; tick++) moved.tick();
    const last = headOf(moved);
    for (const { root } of [moved, fresh]) root.gotoAndStop(after);
    expect(apart(headOf(moved), last)).toBeLessThan(2);
    expect(apart(headOf(fresh), last)).toBeGreaterThan(5);
    for (let tick = 0; tick < 6; tick++) {
      for (const [i, at] of onHead(moved).entries())
        expect(apart(at, onHead(fresh)[i]), features[i]).toBeLessThan(0.01);
      for (const stage of [moved, fresh]) stage.tick();
    }
    expect(apart(headOf(moved), headOf(fresh))).toBeLessThan(0.01);
  },
);
