import { expect, test } from 'vitest';
import type { Layer } from '../../game/craft/symbol';
import { type Clip, toStage } from '../../stage';
import { Sheet } from '../../tools/draw';
import { stageWith } from '../../tools/lone-stage';
import { quietGame } from '../../tools/quiet-game';

/** A live scene with these things in it, and notes of what they do to the rest of the game. */
function sceneWith(...layers: Layer[]) {
  const log: string[] = [];
  const game = Object.assign(quietGame(), {
    endSound: (slot: string) => log.push(`end ${slot}`),
    showHintH: (key: string) => log.push(`ask ${key}`),
  });
  const copies = { layers: layers.map((layer) => ({ ...layer, name: `copy of ${layer.name}` })) };
  const root = { layers: [...layers, { part: 'copies', name: 'copies' }] };
  const stage = stageWith({ root, copies }, 'root', { game, fault: (text) => log.push(text) });
  game.currentStep = stage.root;
  stage.tick();
  log.length = 0;
  return { stage, scene: stage.root, game, log };
}

test.each([
  ['system01', 1, 0, 'radioSND'],
  ['bellanimation', 1, 0, 'bellSND'],
  ['M_Clock', 1, 2, 'monkeySND'],
])('%s put to rest ends its own sound; a copy in a picture never does', (part, sounding, rest, slot) => {
  const { scene, log } = sceneWith({ part, name: 'it' });
  for (const prop of [scene.part('copies').part('copy of it'), scene.part('it')]) {
    log.push(prop === scene.part('it') ? 'scene' : 'copy');
    prop.gotoAndStop(sounding);
    prop.gotoAndStop(rest);
  }
  expect(log).toEqual(['copy', 'scene', `end ${slot}`]);
});

test('the doorbell rings twice, then Zuli wants the door opened, once', () => {
  const { stage, scene, game, log } = sceneWith({ part: 'bellanimation', name: 'bell' });
  game.bellCount = 1; // left by an earlier visit
  scene.part('bell').gotoAndStop(1);
  for (let tick = 0; tick < 19; tick++) stage.tick();
  expect(log).toEqual([]);
  for (let tick = 0; tick < 40; tick++) stage.tick();
  expect(log).toEqual(['ask h_door', 'end eatSND']);
});

test.each([
  ['roommaindoor', 1],
  ['eveningDoor', 1],
  ['bathroomdoor', 1],
  ['dustbin', 1],
  ['table', 1],
  ['table', 2],
  ['table_stp1', 2],
])('%s moves on its way to frame %i and back, but not when a scene begins with it open', (part, open) => {
  const { stage, scene } = sceneWith(
    { part, name: 'it' },
    ...[0, open].map((still) => ({ part, name: `${still}`, still })),
  );
  const looks = (name: string) => new Sheet().draw(scene.part(name));
  const it = scene.part('it');
  it.gotoAndStop(open);
  expect(looks('it')).toBe(looks(`${open}`));
  for (const frame of [0, open]) {
    stage.tick();
    it.gotoAndStop(frame);
    const way = Array.from({ length: 9 }, () => {
      const seen = looks('it');
      stage.tick();
      return seen;
    });
    expect(new Set(way).size).toBeGreaterThan(2);
    expect(way.at(-1)).toBe(looks(`${frame}`));
  }
});

/** Where a point one unit to the right of the clip's origin lies from it on the stage. */
const rightOf = (clip: Clip | Parameters<typeof toStage>[0]) =>
  toStage(clip, { x: 1, y: 0 }).x - toStage(clip, { x: 0, y: 0 }).x;

test.each([
  { stands: 'plain', mirror: 0, scale: 1, written: undefined, looks: 1 },
  { stands: 'plain', mirror: 0, scale: 1, written: -1, looks: -1 },
  { stands: 'smaller', mirror: 0, scale: 0.902, written: -1, looks: -0.902 },
  { stands: 'mirrored', mirror: 180, scale: 0.858, written: undefined, looks: -0.858 },
  { stands: 'mirrored', mirror: 180, scale: 1, written: -1, looks: 1 },
])('a balloon that stands $stands, with a scale of $written, looks $looks wide and can be read', (balloon) => {
  const { mirror, scale, written, looks } = balloon;
  const { stage, scene } = sceneWith({
    part: 'Mc_Textformomst3',
    name: 'diagBox',
    at: [400, 200, scale, scale, 0, 0, mirror],
  });
  const diagBox = scene.part('diagBox');
  if (written) diagBox.scaleX = written;
  diagBox.part('box').gotoAndStop('clockdiag');
  diagBox.gotoAndPlay(1);
  for (let tick = 0; tick < 8; tick++) stage.tick();
  expect(rightOf(diagBox)).toBeCloseTo(looks);
  const words = diagBox.part('box').parts().get('clockdiag');
  expect(words && rightOf(words)).toBeCloseTo(0.62 * scale);
});

test("the pointing hand touches its spot, draws back by a finger's breadth and taps it again", () => {
  const { stage, scene } = sceneWith({ part: 'handCursor', name: 'hand' });
  const glove = scene.part('hand').children.find((part) => (part as Clip).symbolName === 'pointingGlove') as Clip;
  const away = Array.from({ length: 20 }, () => {
    const away = Math.hypot(glove.x + 8.9, glove.y + 20);
    stage.tick();
    return away;
  });
  expect([away[0], ...away.slice(9)]).toEqual(Array.from({ length: 12 }, () => 0));
  expect(Math.max(...away)).toBeGreaterThan(10);
});
