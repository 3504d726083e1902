/** The crib stands still again. Zuli wonders what to do next, and has an idea: to read a magazine. */
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { atChin, thinks, withFinger } from '../../../rigs/baby/front/chin';
import { reach } from '../../../rigs/baby/front/joints';
import { calm } from './moods';
import { seated, sitting } from './sitting';

const onRail = { ...reach('left', [-115, 67], 13, 80), ...reach('right', [116, 58], 18, -100) };
const swayed = { ...onRail, body: { y: -1 }, head: 5.7 };
/** On this frame she puts out a finger. */
const finger = 36;

/** She lets go of the rail, and one hand goes up to her chin. */
export const bodyBabynormalholdincrib = withFinger(sitting)({
  bounds: [-144.4, -184.7, 292.6, 423.7],
  change: {
    leftHand: { on: [0, finger - 1] },
    finger: { on: [finger, 39] },
    mouth: { still: { 0: 7, 34: 1 } },
  },
  beats: [
    [0, onRail],
    [9, swayed],
    [19, onRail],
    [29, swayed],
    [39, atChin()],
  ],
  scripts: {
    39: ({ self, game }) => {
      self.stop();
      game.showTalkHint('whatdiag');
      game.currentBaby?.gotoAndStop('thinking');
    },
  },
});

export const bodyBabythink = thinks(sitting, 5 * 18, {
  frames: 19,
  bounds: seated,
  already: true,
  scripts: passes('thinkCount', 5, 18, ({ game }) => {
    game.showTalkHint('magzinediag');
    game.startSound('talkSND', true);
    game.currentBaby?.gotoAndStop('talk');
  }),
});

export const bodyBabynormaltalk = pose(sitting, {
  ...calm,
  beat: [12, 24],
  change: { mouth: { part: 'talking', still: undefined } },
  scripts: passes('talkCount', 4, 24, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    game.showHintH('h_drawer');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
