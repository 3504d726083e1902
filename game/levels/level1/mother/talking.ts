/** The mother says that she will go shopping, and then asks for her bag. */
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { motherEyes } from '../../../rigs/mother/eyes';
import { breath, standing, upright } from '../../../rigs/mother/standing';

/** She looks down at the crib. */
export const mom_eye_01copy2 = motherEyes({ left: [-24.4, 10.6], right: [31.7, 11.7] });

export const momcomenormaltalk = pose(standing, {
  frames: 16,
  bounds: upright,
  change: { eyes: { part: 'mom_eye_01copy2' }, mouth: { still: { 0: 0, 3: 1, 7: 0, 11: 1, 15: 0 } } },
  beat: [7, 15],
  peak: breath,
  scripts: passes('talkCount', 7, 15, ({ game }) => {
    game.hideTalkHint();
    const bubble = game.currentStep?.part('bubbleM');
    if (bubble) Object.assign(bubble, { scaleX: -1, x: 300, y: 195 });
    game.showHintM('h_bag');
    game.currentStep?.part('mom').gotoAndStop('normal');
  }),
});
