/** Bimsy says goodbye to Zuli, who stands by the radio, and waves. */
import { passes } from '../../../craft/passes';
import { clip } from '../../../craft/symbol';
import { bends } from '../../../rigs/friend/side/arms';
import { bimsyLooks, sideEyes } from '../../../rigs/friend/side/eyes';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { headOverArm, leftArm, legs, reach, standing, stands } from '../../../rigs/friend/side/rest';

export const Symbol38 = clip({
  bounds: [-37.5, -12.6, 75, 25.2],
  layers: [
    { part: 'girliball', still: 0, at: [28.1, 2.4, 0.896, 0.93, -0.5] },
    { part: 'girliball', still: 0, at: [-27, -1.7] },
  ],
});
export const friendgirleyeszuli = sideEyes({ balls: [{ part: 'Symbol38', at: [-7, 7.8] }] });

/** Over to Zuli and back, each time while her eyes are shut. */
export const bimsyWatchesZuli = bimsyLooks(73, [
  [0, 'friendgirleyes', { synched: 0 }],
  [9, 'friendgirleyeszuli', { 9: { synched: 8 }, 18: { still: 0 }, 54: { synched: 2 } }],
  [61, 'friendgirleyes', { 61: { synched: 9 }, 72: { still: 0 } }],
]);

/** The frames between which she says it, three times over; and each "bye" that one hears then. */
const [says, again] = [19, 53];
const byes = [23, 31, 39, 47];

const ducked = { body: { r: -1.5 }, head: { r: -6.7, y: 2 }, ...reach('left', [-66, 22], 0, 60) };
const waves = (out: number) => ({
  head: 8.2,
  ...reach('left', [-73 - 9 * out, -62 + 6 * out], 82, 168 - 20 * out),
  rightArm: -6,
});

export const friendnormalBye = stands({
  bounds: standing,
  order: ['backHair', ...legs, 'hip', ...leftArm, 'dress', ...headOverArm],
  change: {
    ...ownDress,
    ...bends('left', { 0: 0, 5: 1, 67: 0 }),
    leftHand: { part: 'bimsyHand', still: { 0: 0, 5: 13, 66: 0 } },
    eyes: { part: 'bimsyWatchesZuli', synched: 0 },
    mouth: {
      still: {
        0: 0,
        9: 3,
        18: 0,
        ...Object.fromEntries(
          byes.flatMap((bye) => [
            [bye, 2],
            [bye + 4, 0],
          ]),
        ),
        61: 3,
        72: 0,
      },
    },
  },
  beats: [
    [0, {}],
    [9, ducked],
    [says, waves(0)],
    ...byes.flatMap((bye) => [[bye, waves(1)] as const, [bye + 4, waves(-1)] as const]),
    [again, waves(0)],
    [61, ducked],
    [72, {}],
  ],
  labels: { continuetalk: says },
  scripts: {
    18: ({ game }) => game.startSound('girlByeSND'),
    ...passes(
      'talkCount',
      3,
      again,
      ({ self, game }) => {
        game.hideTalkHint();
        game.currentBaby?.gotoAndStop('bye');
        self.play();
      },
      says,
    ),
    72: ({ self, game }) => {
      self.stop();
      game.endSound('girlByeSND');
      game.currentGirl?.gotoAndStop('normal');
    },
  },
});
