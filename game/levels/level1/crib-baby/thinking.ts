/** The crib stands still again. Zuli wonders what to do next, and has an idea: to read a magazine. */
import { act, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { thinks } from '../../../rigs/baby/front/chin';
import { gripping, swayed } from './gripping';
import { calm } from './moods';
import { seated, sitting } from './sitting';

/** She lets go of the rail, and one hand goes up to her chin. */
const lettingGo = {
  leftArm: { kx: 10.1, ky: 5.8, sy: 1.08, x: -34.9, y: 30.2 },
  rightArm: { kx: -21.6, ky: -18.3, x: 35.8, y: 36.5 },
  leftForearm: { kx: 190, ky: 10, sy: 0.95, x: -57.4, y: 78.5 },
  rightForearm: { kx: 2, ky: 2, sy: 1, x: 55, y: 71.6 },
  leftHand: { kx: 184, ky: 4, x: -43, y: 33 },
  rightHand: { r: 0, x: 55.3, y: 112.9 },
} satisfies Pose;

export const bodyBabynormalholdincrib = act(gripping, {
  bounds: [-144.4, -184.7, 292.6, 423.7],
  change: { leftHand: { still: { 0: 0, 35: 9 } }, mouth: { still: { 0: 7, 34: 1 } } },
  beats: [
    [0, {}],
    [9, swayed],
    [19, {}],
    [29, swayed, 'inOut'],
    [39, lettingGo],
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
  change: { mouth: { part: 'talking', still: undefined } },
  scripts: passes('talkCount', 4, 24, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    game.showHintH('h_drawer');
    game.currentBaby?.gotoAndStop('normal');
  }),
});
