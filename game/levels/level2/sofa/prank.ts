/** Bimsy stands under her sheet and Zuli laughs. Out comes Bimsy and makes a face, until Zuli sobs with fright. */
import { atPass, passes } from '../../../craft/passes';
import { once } from '../../../craft/symbol';
import { standing } from '../../../rigs/baby/front/rest';
import { waves } from '../../../rigs/friend/front/waving';
import { groping, laughing, sheet, sheetOver, underTheSheet } from './landed';
import { bimsyMoves, handsBefore, left, pocket, right, zuliMoves, zuliReaches } from './on-floor';
import { onFloor, sideBySide } from './together';

const bounds = [-124.3, 53.3, 525.6, 472.9] as const;

/** How far both sway as Zuli laughs, each time a little differently. */
const sways = [1, 0, 0.7, 0.1, 1.1, -0.1, 0.8, 0.2, 1];
const beat = 8;
const through = <Pose>(sway: (much: number) => Pose) =>
  Object.fromEntries(sways.map((much, i) => [beat * i, sway(much)]));

export const bodyBabyremovebedsheet = sideBySide({
  frames: 2 * beat + 1,
  bounds,
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { mouth: { still: 7 }, eyes: { part: 'laughingEyes' } },
    beats: sways.map((much, i) => [beat * i, laughing(much)]),
  }),
  bimsy: waves({
    bounds: standing,
    order: underTheSheet,
    change: {
      leftLeg: { still: 1 },
      rightLeg: { still: 1 },
      cape: { still: 12, at: through(sheet.back) },
      sheet: { part: 'apron6copy', still: 16, at: through(sheet.front) },
    },
    beats: sways.map((much, i) => [beat * i, groping(much)]),
  }),
  scripts: atPass('laughCount', 4, 2 * beat, ({ game }) => {
    game.showHintF('h_remove', { x: 465, y: 190, scaleY: 1 });
  }),
});

/** Both hands are beside her cheeks and waggle, from out to in. */
const face = (inwards: number) => ({
  head: 1 - 3 * inwards,
  ...left([-66 + 18 * inwards, -26], 12, 20 * inwards - 10),
  ...right([66 - 18 * inwards, -26], 12, 20 * inwards - 10),
});

const faces = { eyes: { part: 'bimsyeyeexpression' }, leftHand: { still: 1 }, rightHand: { still: 1 } };

export const bodyBabyremove = sideBySide({
  bounds,
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { mouth: { still: 7 } },
    beats: [
      [0, laughing(1)],
      [9, laughing(0)],
      [18, laughing(1)],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    order: sheetOver(handsBefore),
    change: {
      ...faces,
      lips: { still: 3 },
      cape: {
        still: { 0: 12, 6: 10, 7: 8, 8: 6, 9: 4, 10: 2, 11: 0 },
        at: { 0: sheet.back(0.5), 6: { r: 0, sx: 1, sy: 1 } },
      },
      sheet: { part: 'apron6copy4', play: once(0), at: sheet.front(0.5) },
    },
    beats: [
      [0, { head: 1, ...right([74, -3], 5) }],
      [9, face(1)],
      [18, face(0)],
    ],
  }),
  scripts: {
    18: ({ self, game }) => {
      self.stop();
      game.startSound('scareSND');
      game.currentBaby?.gotoAndStop('tease');
    },
  },
});

/** Zuli leans away with her hands at her mouth. */
const afraid = {
  body: { r: -3 },
  head: { r: -5, y: 2 },
  ...zuliReaches('left', [-22, 22], 12, 190),
  ...zuliReaches('right', [22, 22], 12, -190),
};

export const bodyBabyremovelookather = sideBySide({
  bounds,
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { mouth: { still: { 0: 7, 18: 4 } }, eyes: { part: 'eyesOnBimsysFace' } },
    beats: [
      [0, laughing(1)],
      [9, { ...laughing(0), head: { r: 5, y: 3 } }],
      [18, { ...afraid, body: { r: -4, y: -4 } }],
      [27, afraid],
      [36, { ...afraid, body: { r: -3, y: -2 } }],
      [45, afraid],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    order: handsBefore,
    change: { ...faces, lips: { still: 3 } },
    beats: [
      [0, face(0)],
      [9, face(1)],
      [18, face(0)],
      [27, face(1)],
      [45, face(0)],
    ],
  }),
  scripts: {
    18: ({ game }) => game.endSound('laughSND'),
    20: ({ game }) => game.startSound('afraidSND'),
    45: ({ self, game }) => {
      self.stop();
      game.endSound('afraidSND');
      game.startSound('sobbingSND', true);
      game.currentBaby?.gotoAndStop('afraid');
    },
  },
});

export const sobs = { mouth: { still: 0, at: { sx: 1.25, sy: 1.25 } }, eyes: { part: 'Babycrysobing' } };

/** She rubs her eyes with her fists and heaves. */
export const sobbing = (heave: number) => ({
  body: { r: -2 - heave, y: -4 * heave },
  head: { r: -2 - 3 * heave, y: 5 - 4 * heave },
  ...zuliReaches('left', [-50 + 4 * heave, 4 - 4 * heave], 14, 215 + 14 * heave),
  ...zuliReaches('right', [50 - 4 * heave, 4 - 4 * heave], 14, -205 - 14 * heave),
});

/** One of Bimsy's hands is in her pocket. */
export const inPocket = { head: { r: -4, y: 4 }, ...left([-23, 43], 8) };

const pass = 18;

/** Bimsy goes on for a while. Then she sees what she has done, and feels in her pocket. */
export const bodyBabyafraid = sideBySide({
  frames: pass + 1,
  once: true,
  bounds: [-163.6, 53.3, 564.9, 472.9],
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { ...sobs, leftHand: { still: { 0: 0, 5: 3 } }, rightHand: { still: { 0: 0, 5: 3 } } },
    beats: [
      [0, afraid],
      [9, sobbing(0)],
      [15, sobbing(1)],
      [22, sobbing(0)],
      [28, sobbing(0.9)],
      [36, sobbing(0)],
      [42, sobbing(1)],
      [50, sobbing(0.1)],
      [64, sobbing(0)],
      [70, sobbing(1)],
      [77, sobbing(0)],
      [83, sobbing(0.8)],
      [90, sobbing(0)],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    order: [...handsBefore, 'pocket'],
    change: {
      lips: { still: { 0: 3, 48: 2 } },
      eyes: { part: 'bimsyRepents' },
      pocket: { ...pocket, on: [84, 90] },
      leftHand: { still: { 0: 1, 60: 0 } },
      rightHand: { still: { 0: 1, 60: 0 } },
    },
    beats: [
      [0, face(0)],
      [9, face(1)],
      [18, face(0)],
      [27, face(1)],
      [36, face(0)],
      [48, face(0.4)],
      [66, { head: { r: -3, y: 2 } }],
      [74, { head: { r: -4, y: 3 } }],
      [83, { head: { r: -4, y: 4 }, ...left([-30, 20], 14) }, 'linear'],
      [90, inPocket],
    ],
  }),
  scripts: passes('sobCount', 5, pass, ({ game }) => {
    game.endSound('scareSND');
    game.currentBaby?.gotoAndStop('offerchocolate');
  }),
});
