/** Bimsy looks at Zuli, who has wriggled in her cape, and then wriggles and cheers herself. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { bonesInCape, caped, movesInCape, standing } from '../../../rigs/friend/front/rest';
import { dipping, raised, raisedArm, tilted, waving } from '../../../rigs/friend/front/waving';

export const bimsyfrontlookatzuli = movesInCape({
  bounds: standing,
  change: { eyes: { part: 'bimsyLooksAtZuli' } },
  beats: [
    [0, {}],
    [9, { ...dipping, rightArm: 0, rightForearm: -dipping.leftForearm }],
    [18, tilted],
    [28, tilted],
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

/** While her arm swings up it is drawn as it hangs. */
const hanging = { liftedArm: caped.rightArm, liftedForearm: caped.rightForearm, liftedHand: caped.rightHand };
const wriggler = { ...raised, ...hanging };
const wriggles = skeleton(wriggler, {
  ...bonesInCape,
  ...raisedArm,
  liftedArm: { ...bonesInCape.rightArm, parts: ['liftedArm'] },
  liftedForearm: { ...bonesInCape.rightForearm, parts: ['liftedForearm'], on: 'liftedArm' },
  liftedHand: { ...bonesInCape.rightHand, parts: ['liftedHand'], on: 'liftedForearm' },
});
const lifted = { on: [0, 11] } as const;
const up = { on: [12, 64] } as const;

const swaying = { ...waving, body: 1.5, head: -1, rightForearm: { r: 42, sy: 1.1 }, rightHand: 15 };
const wriggle = (start: number) =>
  [
    [start, {}],
    [start + 7, { ...dipping, liftedArm: -5, liftedForearm: -10 }],
    [start + 14, { ...waving, liftedArm: -54, liftedForearm: -119 }],
    [start + 18, swaying],
    [start + 22, waving],
    [start + 26, swaying],
  ] as const;

/** She wriggles twice. Her arm stays up between the two, and in the end she stands as she then takes Zuli's hand. */
export const bimsyfrontsomemove = wriggles({
  frames: 33,
  from: 64,
  bounds: standing,
  order: Object.keys(raised).flatMap((name) => (name === 'dress' ? [...Object.keys(hanging), name] : name)),
  change: {
    ...{ liftedArm: lifted, liftedForearm: lifted, liftedHand: lifted },
    ...{ rightArm: up, rightForearm: up, rightHand: up },
    collar: { part: 'apron5copy' },
    lips: { still: { 0: 0, 3: 1, 28: 0, 35: 1, 58: 0 } },
    eyes: { part: 'bimsyLooksAtHerHand' },
  },
  beats: [...wriggle(0), ...wriggle(32), [64, waving]],
  scripts: {
    ...passes('moveCount1', 2, 32, ({ game }) => {
      game.endSound('bimsyCheerSND');
      game.showTalkHint('flydiag', { x: 216, y: 122 });
      game.currentBaby?.gotoAndStop('holdhand');
      game.currentGirl?.gotoAndStop('blank');
    }),
    1: ({ game }) => {
      game.startSound('bimsyCheerSND');
    },
  },
});
