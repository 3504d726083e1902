/** The crib stands still again. Zuli wonders what to do next, and has an idea: to read a magazine. */
import { act, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { pose } from '../../../craft/rig';
import { armAtChin } from '../../../rigs/baby/front/chin';
import { gripping, swayed } from './gripping';
import { calm } from './moods';
import { head, inhaled, seated, sitting, swaying } from './sitting';

/** She lets go of the rail, and one hand goes up to her chin. */
const lettingGo = {
  leftArm: { kx: 18.1, ky: 13.8, x: -34.9, y: 30.2 },
  rightArm: { kx: -21.6, ky: -18.3, x: 35.8, y: 36.5 },
  leftForearm: { kx: 185.5, ky: 5.5, sy: 1, x: -65.2, y: 84.4 },
  rightForearm: { kx: 2, ky: 2, sy: 1, x: 55, y: 71.6 },
  leftHand: { kx: 187.3, ky: 7.3, x: -55.2, y: 39.1 },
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

const thinks = { times: 5, half: 9, length: 18 };

export const thinkingArmInCrib = armAtChin({
  ...thinks,
  bounds: [-77.9, 10.6, 43.3, 75.5],
  already: true,
  base: { forearm: [-65.2, 84.4, 1, -1, 5.5, 0, 0, -0.1, -26.8], hand: [-55.2, 39.1, -172.7] },
  peak: { forearm: [-64.8, 83.6, 1, -1, 1.3, 0, 0, -0.1, -26.8], hand: [-58.1, 37.8, -203.3] },
});

const { leftForearm, leftHand, ...others } = sitting;
export const bodyBabythink = act(
  {
    ...others,
    eyes: { ...others.eyes, part: 'Eyefrontblinkback' },
    mouth: { ...others.mouth, still: 8 },
    arm: { part: 'thinkingArmInCrib', at: [0, 0] },
  },
  {
    bounds: seated,
    beats: swaying(thinks.half, { ...inhaled, ...head(5.4, 9.8, -81) }),
    scripts: passes('thinkCount', thinks.times, thinks.length, ({ game }) => {
      game.showTalkHint('magzinediag');
      game.startSound('talkSND', true);
      game.currentBaby?.gotoAndStop('talk');
    }),
  },
);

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
