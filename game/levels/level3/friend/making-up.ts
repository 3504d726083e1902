/** Zuli has told her off. Bimsy sobs until Zuli thinks of the cookies; then she is all for it. */
import { skeleton } from '../../../craft/bones';
import { atPass } from '../../../craft/passes';
import { elbows } from '../../../rigs/friend/side/arms';
import { joints, legs, moody, reach, standing, stands } from '../../../rigs/friend/side/rest';
import { stained } from './moods';

const order = (...eyes: string[]) => [
  ...[...legs, 'hip', 'backHair', 'leftArm', 'rightArm', 'dress', 'face', 'mouth', ...eyes, 'frontHair'],
  ...['leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
];
const hands = { leftHand: { part: 'bimsyHand', still: 5 }, rightHand: { part: 'bimsyHand', still: 5 } };

/** In front of her, below the table. */
const folded = { ...reach('left', [-20, 9], 10, 70), ...reach('right', [12, 9], 10, -70) };
/** She rubs her eyes with her fists, and heaves. */
const rubbing = (turn: number, heave = 0) => ({
  ...{ body: { y: -heave }, head: { r: turn / 3 - 4, y: 6 } },
  ...reach('left', [-42 + turn / 3, -44 - turn / 3], 60, 170 + turn),
  ...reach('right', [34 - turn / 3, -46 - turn / 3], 60, -170 - turn),
});
const rubs = [
  [8, rubbing(0)],
  [14, rubbing(9, 3)],
  [21, rubbing(-3)],
  [27, rubbing(9, 3)],
  [34, rubbing(-3)],
  [50, rubbing(3, 1)],
  [68, rubbing(0)],
] as const;

export const friendsobbingshout = stands({
  frames: 20,
  from: 8,
  bounds: standing,
  order: order('eyes'),
  change: {
    ...{ ...stained, ...elbows(1), ...hands },
    mouth: { still: 4 },
    eyes: { part: 'friendgirleyessobbing' },
  },
  beats: [[0, folded], ...rubs],
  scripts: atPass('sobCount', 3, 19, ({ game }) => {
    game.showTalkHint('cookiediag');
    game.currentBaby?.gotoAndStop('askcookie');
  }),
});

const calmsDown = skeleton(
  { ...moody, wetEyes: { part: 'friendgirleyessobbing', at: moody.eyes.at } },
  { ...joints, head: { ...joints.head, parts: [...joints.head.parts, 'wetEyes'] } },
);
/** She takes her fists from her eyes, nods and says so. */
const nods = { head: { r: -3, y: 5 } };
export const friendsobbingsayokcopy = calmsDown({
  bounds: [-91, -146.3, 173.7, 281.9],
  order: order('wetEyes', 'eyes'),
  change: {
    ...stained,
    ...elbows({ 0: 1, 17: 0 }),
    leftHand: { part: 'bimsyHand', still: { 0: 5, 17: 0 } },
    rightHand: { part: 'bimsyHand', still: { 0: 5, 17: 0 } },
    mouth: { still: { 0: 4, 8: 0, 13: 2, 18: 0, 30: 2, 42: 0, 54: 2 } },
    wetEyes: { on: [0, 7], synched: 2 },
    eyes: { on: [8, 64] },
  },
  beats: [
    [0, rubbing(0)],
    [8, rubbing(9, 3)],
    [16, folded],
    [17, {}],
    [24, nods],
    [30, {}],
    [36, nods],
    [42, {}],
    [64, {}],
  ],
  scripts: {
    8: ({ game }) => game.endSound('girlSobbingSND'),
    64: ({ self, game }) => {
      self.stop();
      game.hideTalkHint();
      game.showHintH('h_zuli');
      game.currentGirl?.gotoAndStop('normalsauce');
    },
  },
});
