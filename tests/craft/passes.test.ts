/** Clips that repeat: after so many passes something happens, counted anew whenever the clip comes into view. */
import { expect, test } from 'vitest';
import { atPass, passes } from '../../game/craft/passes';
import { stageWith } from '../../tools/lone-stage';

/** She claps in frames 0 to 4 of her clip, and after the third pass something happens. Tells on which ticks. */
function clapping(repeats: typeof passes) {
  const ticks: number[] = [];
  const clap = { frames: 5, layers: [], scripts: repeats('clapCount', 3, 4, () => void ticks.push(stage.now)) };
  const root = { frames: 2, stops: true, layers: [{ part: 'clap', name: 'clap', on: 0 }] } as const;
  const stage = stageWith({ root, clap }, 'root');
  const play = (count: number) => {
    for (let i = 0; i < count; i++) stage.tick();
  };
  return { ticks, play, root: stage.root, clap: stage.root.part('clap') };
}

test.each([
  ['passes hands over and stays', passes, false],
  ['atPass acts once and plays on', atPass, true],
])('%s', (_, repeats, playsOn) => {
  const { ticks, play, root, clap } = clapping(repeats);
  play(6);
  root.gotoAndStop(1);
  play(1);
  root.gotoAndStop(0);
  play(60);
  // Three passes of four ticks, all since she came back.
  expect(ticks).toEqual([7 + 12]);
  expect(clap.isPlaying).toBe(playsOn);
});
