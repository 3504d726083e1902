/** Bimsy's phone rings by the crib. She answers it, and has to say goodbye. */
import { expect, test } from 'vitest';
import { stageWith } from '../../../tools/lone-stage';
import { quietGame } from '../../../tools/quiet-game';
import { limbsOf, nearest, seen, watchHands } from '../level';

/** The room, in which the two play on by themselves. */
function room() {
  const log: string[] = [];
  let now = 0;
  const note = (what: string) => log.push(`${now}: ${what}`);
  const game = Object.assign(quietGame(), {
    startSound: (slot: string) => note(`${slot} starts`),
    endSound: (slot: string) => note(`${slot} ends`),
    showTalkHint: (words: string) => note(`balloon ${words}`),
    hideTalkHint: () => note('no balloon'),
    showHintF: () => {},
  });
  const stage = stageWith({}, 'Level4', { game });
  game.currentStep = stage.root;
  const bimsy = stage.root.part('cribfriend');
  const zuli = stage.root.part('radiozuli');
  Object.assign(game, { currentGirl: bimsy, currentBaby: zuli });
  // Left by earlier visits.
  game.talkCount = 5;
  const tick = () => {
    now++;
    const [hers, zulis] = [bimsy.currentLabel, zuli.currentLabel];
    stage.tick();
    if (bimsy.currentLabel !== hers) note(`Bimsy ${bimsy.currentLabel}`);
    if (zuli.currentLabel !== zulis) note(`Zuli ${zuli.currentLabel}`);
  };
  zuli.gotoAndStop('lookbimsy');
  return { bimsy, tick, log };
}

const ringing = ['Expnormalmobile', 'Exptensemobile', 'Expsobbingmobile', 'Exptensemobile'];

test('she talks, says goodbye three times, and then Zuli does', () => {
  const { bimsy, tick, log } = room();
  bimsy.gotoAndStop('receive');
  for (let ticks = 0; ticks < 230; ticks++) tick();
  const bye = 82;
  expect(log.filter((entry) => /balloon|Bimsy|girl|Zuli bye/.test(entry))).toEqual([
    `${bye}: balloon byediag`,
    `${bye}: Bimsy bye`,
    `${bye + 18}: girlByeSND starts`,
    `${bye + 121}: no balloon`,
    `${bye + 121}: Zuli bye`,
    `${bye + 140}: girlByeSND ends`,
    `${bye + 140}: Bimsy normal`,
  ]);
});

test.each([1, 2, 3, 4])('answered after %i moods: her hands never jump, and there is always one phone', (moods) => {
  const { bimsy, tick } = room();
  const scenes = [
    ['normal', 97],
    ...ringing.slice(0, moods).map((mood) => [mood, 90] as const),
    ['receive', 240],
  ] as const;
  const watch = watchHands(24);
  for (const [pose, ticks] of scenes) {
    bimsy.gotoAndStop(pose);
    for (let passed = 0; passed < ticks; passed++) {
      const { hands, wrists } = limbsOf(bimsy);
      const phones = ['_48', '_49'].flatMap((picture) => seen(bimsy, picture));
      const when = `${bimsy.currentLabel}, ${passed}`;
      expect([hands.length, wrists.length, phones.length], when).toEqual([2, 2, 1]);
      for (const hand of hands) expect(nearest(hand, wrists), when).toBeLessThan(6);
      watch(hands, when);
      tick();
    }
  }
});
