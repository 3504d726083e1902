/** Bimsy looks at Zuli, who has wriggled in her cape, and then wriggles and cheers herself. */
import { act, type Beat, type Change, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { rightArm, swinging } from '../../../rigs/friend/front/arms';
import { caped, head, standing } from '../../../rigs/friend/front/rest';
import { dipping, raised, tilted, waving } from '../../../rigs/friend/front/waving';

/** Her eyes turn elsewhere while they are shut. Those that look ahead again take over as they are shut once more. */
const turningTo = (eyes: string, back: number): Change => ({
  turns: [
    { part: 'bimsyeye', on: [0, 8], synched: 0 },
    { part: eyes, on: [9, back + 8], play: { 9: { synched: 8 }, [back]: { synched: 0 } } },
  ],
});

export const bimsyfrontlookatzuli = act(caped, {
  bounds: standing,
  change: { eyes: turningTo('bimsyeyeR', 29) },
  beats: [
    [0, {}, 'inOut'],
    [9, { ...dipping, ...rightArm(28.1, -9.2, -5) }, 'inOut'],
    [18, tilted, 'inOut'],
    [28, tilted, 'inOut'],
    [37, {}],
  ],
  scripts: {
    37: ({ self, game }) => {
      self.stop();
      game.currentGirl?.gotoAndStop('Expnormalblanket');
      game.invite('wriggleToo');
    },
  },
});

/** Ticks from one wriggle to the next. */
const pass = 32;

/** Her arm is drawn hanging while it swings up, and raised from this frame on. */
const up = 12;
const swing = swinging('right', up, { 0: [[28.1, -12.6], 'inOut'], [up - 1]: [[27.5, -10.5, -35, -89]] });
const hanging = {
  hangingArm: { ...caped.rightArm, ...swing.rightArm, on: [0, up - 1] },
  hangingForearm: { ...caped.rightForearm, ...swing.rightForearm, on: [0, up - 1] },
  hangingHand: { ...caped.rightHand, ...swing.rightHand, on: [0, up - 1] },
} as const;
const fromThenOn = { on: [up, 2 * pass] } as const;

const swaying: Pose = {
  ...waving,
  ...head(-1, 0.6, -16),
  dress: { kx: 4 },
  rightForearm: { ...waving.rightForearm, r: 8 },
  rightHand: { ...waving.rightHand, x: 81.4, y: -34.3, r: 20 },
};
const wriggle = (start: number): Beat[] => [
  [start, {}, 'inOut'],
  [start + 7, dipping, 'inOut'],
  [start + 14, waving, 'inOut'],
  [start + 18, swaying, 'inOut'],
  [start + 22, waving, 'inOut'],
  [start + 26, swaying, 'inOut'],
];

/** Both wriggles in one: her arm stays up between them, and in the end she stands as she then takes Zuli's hand. */
export const bimsyWriggles = act(raised, {
  bounds: standing,
  order: Object.keys(raised).flatMap((name) => (name === 'dress' ? [...Object.keys(hanging), name] : name)),
  change: {
    ...hanging,
    rightArm: fromThenOn,
    rightForearm: fromThenOn,
    rightHand: fromThenOn,
    collar: { part: 'apron5copy' },
    lips: { still: { 0: 0, 3: 1, 28: 0, 35: 1, 58: 0 } },
    eyes: turningTo('bimsyeyeL', 2 * pass - 8),
  },
  beats: [...wriggle(0), ...wriggle(pass), [2 * pass, waving]],
});

export const bimsyfrontsomemove = clip({
  frames: pass + 1,
  bounds: standing,
  layers: [{ part: 'bimsyWriggles' }],
  scripts: {
    ...passes('moveCount1', 2, pass, ({ game }) => {
      game.endSound('bimsyCheerSND');
      game.showTalkHint('flydiag');
      const balloon = game.currentStep?.part('diagBox');
      if (balloon) Object.assign(balloon, { x: 240, y: 150 });
      game.currentBaby?.gotoAndStop('holdhand');
      game.currentGirl?.gotoAndStop('blank');
    }),
    1: ({ game }) => {
      game.startSound('bimsyCheerSND');
    },
  },
});
