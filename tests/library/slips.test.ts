/** Slips of the finger as they happen when a clip is written: the look over the library notices them. */
import { expect, test } from 'vitest';
import { type Difference, pose } from '../../game/craft/rig';
import { library } from '../../game/library';
import { rest, standing } from '../../game/rigs/baby/front/rest';
import { examine } from '../../tools/faults';

/** Zuli stands still, except for what differs. */
function faultsOf(difference: Partial<Difference>): string[] {
  Object.assign(library, { slip: pose(rest, { beat: [11], bounds: standing, ...difference }) });
  return examine('slip');
}

test.each<[slip: string, fault: string, Partial<Difference>]>([
  ['a hand just off its wrist', 'the hand comes off on frame 0', { change: { rightHand: { at: { x: 76.3 } } } }],
  ['one that holds something', 'comes off', { change: { rightHand: { part: 'tubeInHand', at: { x: 84.3 } } } }],
  ['a forearm on the wrong side', 'comes off', { change: { rightForearm: { at: { x: -61.7 } } } }],
  ['a mouth on the forehead', 'comes off', { change: { mouth: { at: { y: -43 } } } }],
  ['one keyframe of the eyes', 'comes off on frame 6', { change: { eyes: { at: { 6: { x: 43 }, 11: 'rest' } } } }],
  ['a keyframe that leaps', 'leaps away and back', { change: { dress: { at: { 5: {}, 6: { r: 71 }, 7: 'rest' } } } }],
  ['the last keyframe', 'jumps as the clip starts over', { change: { body: { at: { 11: { y: 14.4 } } } } }],
  ['layers from front to back', 'lies behind the face', { order: Object.keys(rest).reverse() }],
  ['an empty frame of a sheet', 'picks frame 2, which draws nothing', { change: { mouth: { still: 2 } } }],
  ['a frame past the end of a sheet', 'picks frame 70', { change: { mouth: { still: 70 } } }],
  ['a still picture of a clip that runs on', 'in vain', { change: { mouth: { part: 'momcomenormaltalk', still: 0 } } }],
  ['a keyframe past the end', 'names frame 21 of 12', { change: { body: { at: { 21: { y: 40 } } } } }],
  [
    'a gap where eyes take turns',
    'flickers: on frame 5 alone a part is missing',
    { change: { eyes: { on: [0, 4] }, others: { ...rest.eyes, on: [6, 11] } } },
  ],
  ['a misspelt part', "there is no 'c_bodi'. Did you mean 'c_body'?", { change: { body: { part: 'c_bodi' } } }],
  ['a leg too long', 'but shows', { change: { leftLeg: { at: { sy: 1.9 } } } }],
  ['a dress for a foot', 'but shows', { change: { rightFoot: { part: 'swimdress01', still: undefined } } }],
])('%s', (_, fault, difference) => {
  expect(faultsOf(difference).join('\n')).toContain(fault);
});

test('a sound clip has no faults', () => {
  expect(faultsOf({})).toEqual([]);
});
