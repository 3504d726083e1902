/** Bimsy on the sofa, as she plays on by herself. */
import { expect, test } from 'vitest';
import { holder } from '../../../game/craft/symbol';
import type { Clip } from '../../../game/game';
import { shownIn, toStage } from '../../../stage';
import { stageWith } from '../../../tools/lone-stage';
import { quietGame } from '../../../tools/quiet-game';
import { nearest } from '../level';

const poses = {
  ...{ normal: 'bimsyfrontnormal', watch: 'bimsyfrontWatch', tense: 'bimsyfrontTense', sobbing: 'bimsyfrontSobbing' },
  ...{ jump: 'bimsyfrontjumping', blanket: 'bimsyfrontblanket' },
  ...{ Expnormalblanket: 'bimsyfrontnormalapron', Exptenseblanket: 'bimsyfrontTenseapron' },
  ...{ Expsobbingblanket: 'bimsyfrontSobbingapron', lookzuli: 'bimsyfrontlookatzuli', somemove: 'bimsyfrontsomemove' },
};
type Label = keyof typeof poses;

function sofa(label: Label, zulis = 'lookcrib') {
  const log: string[] = [];
  const note = (what: string) => (which: string) => void log.push(`${what} ${which}`);
  const game = Object.assign(quietGame(), {
    invite: note('invites'),
    showTalkHint: note('says'),
    startSound: note('sounds'),
    moveCount1: 7, // left by an earlier visit
  });
  const zuli = ['Expnormalblanket', 'lookcrib', 'holdhand'].map((name) => [name] as const);
  const scene = {
    bimsy: holder({ bounds: null, at: [0, 0], poses: [...Object.entries(poses), ['blank']] }),
    zuli: holder({ bounds: null, at: [0, 0], poses: zuli }),
    diagBox: { layers: [] },
  };
  const root = { layers: Object.keys(scene).map((part) => ({ part, name: part })) };
  const stage = stageWith({ ...scene, root }, 'root', { game, fault: note('fault:') });
  game.currentStep = stage.root;
  game.currentBaby = stage.root.part('zuli');
  game.currentBaby.gotoAndStop(zulis);
  const bimsy = stage.root.part('bimsy');
  game.currentGirl = bimsy;
  bimsy.gotoAndStop(label);
  return { bimsy, log, tick: () => stage.tick() };
}

test.each([
  { label: 'blanket', ticks: 25, next: 'Expnormalblanket', log: [] },
  { label: 'blanket', zulis: 'Expnormalblanket', ticks: 25, next: 'Expnormalblanket', log: ['invites wriggle'] },
  { label: 'lookzuli', ticks: 37, next: 'Expnormalblanket', log: ['invites wriggleToo'] },
  {
    label: 'somemove',
    ticks: 64,
    next: 'blank',
    log: ['sounds bimsyCheerSND', 'sounds bimsyCheerSND', 'says flydiag'],
  },
] as const)(
  '$label, while Zuli is at $zulis, leads to $next after $ticks ticks',
  ({ label, ticks, next, log, ...zuli }) => {
    const on = sofa(label, 'zulis' in zuli ? zuli.zulis : undefined);
    let passed = 0;
    while (on.bimsy.currentLabel === label && passed++ < 200) on.tick();
    expect([passed, on.bimsy.currentLabel, on.log]).toEqual([ticks, next, log]);
  },
);

/** Her forearms or hands. */
const limbs = (clip: Clip, part: string) => shownIn(clip, ({ symbolName }) => symbolName === part);

test.each(Object.keys(poses) as Label[])('%s: each hand stays on its wrist', (label) => {
  const { bimsy, tick } = sofa(label);
  for (let passed = 0; passed < 100 && bimsy.currentLabel === label; passed++, tick()) {
    const wrists = limbs(bimsy, 'bimsyhand').map((forearm) => toStage(forearm, { x: 9.5, y: 19 }));
    const hands = limbs(bimsy, 'bimsyplam').map((hand) => toStage(hand, { x: 3, y: -9 }));
    expect([wrists.length, hands.length]).toEqual([2, 2]);
    for (const hand of hands) expect(nearest(hand, wrists), `${passed}`).toBeLessThan(8);
  }
});

test.each([
  ['jump', 'normal', 16],
  ['normal', 'watch', 90],
  ['watch', 'tense', 90],
  ['tense', 'sobbing', 90],
  ['sobbing', 'tense', 90],
  ['normal', 'blanket', 90],
  ['blanket', 'Expnormalblanket', 24],
  ['Expnormalblanket', 'lookzuli', 90],
  ['lookzuli', 'Expnormalblanket', 36],
  ['Expnormalblanket', 'somemove', 90],
  ['Exptenseblanket', 'Expsobbingblanket', 90],
  ['Expsobbingblanket', 'Exptenseblanket', 90],
] as const)('no hand jumps from %s to %s', (from, to, ticks) => {
  const { bimsy, tick } = sofa(from);
  const hands = () => limbs(bimsy, 'bimsyplam').map((hand) => toStage(hand, { x: 3, y: -9 }));
  for (let passed = 0; passed < ticks; passed++) tick();
  const before = hands();
  bimsy.gotoAndStop(to);
  tick();
  for (const hand of hands()) expect(nearest(hand, before)).toBeLessThan(15);
});
