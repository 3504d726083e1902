import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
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
