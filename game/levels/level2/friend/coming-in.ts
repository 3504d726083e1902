/** Bimsy hops in at the door, which shuts behind her. */
import { skeleton } from '../../../craft/bones';
import { clip } from '../../../craft/symbol';
import { joints, moody } from '../../../rigs/friend/side/rest';

/** In her outdoor shoes. */
const hops = skeleton(
  {
    ...moody,
    rightShoe: { ...moody.rightShoe, part: 'friendshoseinleg' },
    leftShoe: { ...moody.leftShoe, part: 'friendshose1leg' },
  },
  {
    ...joints,
    leftThigh: { joint: [-14.8, 66], parts: ['leftThigh'] },
    leftShin: { joint: [-17, 94], parts: ['leftShin'], on: 'leftThigh' },
    leftShoe: { joint: [-18.5, 119], parts: ['leftShoe'], on: 'leftShin' },
    rightThigh: { joint: [12, 66], parts: ['rightThigh'] },
    rightShin: { joint: [14, 94], parts: ['rightShin'], on: 'rightThigh' },
    rightShoe: { joint: [15.5, 119], parts: ['rightShoe'], on: 'rightShin' },
  },
);

/** How far each leg swings forward, and how far she spreads her arms. */
const aloft = (left: number, right: number, arms: number) => ({
  body: { y: -13, r: -2 },
  head: { r: 2, y: -1 },
  ...{ leftThigh: { y: -13, r: left }, leftShin: { r: -30, sy: 0.85 }, leftShoe: -12 },
  ...{ rightThigh: { y: -13, r: right }, rightShin: { r: -30, sy: 0.85 }, rightShoe: -12 },
  ...{ leftArm: arms, leftForearm: 0.6 * arms, rightArm: -arms, rightForearm: -0.6 * arms },
});
const landed = { body: { y: 3, sy: 0.97 }, head: { r: -2, y: 1 }, leftArm: 5, rightArm: -5 };

export const friendnormalcoming = hops({
  bounds: [-91.5, -156.9, 182.4, 289.2],
  change: { mouth: { still: { 0: 3, 14: 0 } } },
  beats: [
    [0, {}, 'out'],
    [4, aloft(12, -4, 24), 'in'],
    [7, landed, 'out'],
    [11, aloft(-4, 12, 16), 'in'],
    [14, {}],
    [19, {}],
  ],
});

export const come1 = clip({
  frames: 15,
  bounds: [88.8, -159.9, 2.4, 289.2],
  layers: [
    // She comes into view at the edge of the door.
    { mask: 'indoors', shape: { path: 'M-200-350H91.2V300H-200Z', fill: '#fff' } },
    {
      part: 'FriendWalkShadow',
      inside: 'indoors',
      on: [4, 14],
      at: {
        0: [174.9, 124.4],
        4: { x: 121, sx: 0.8, sy: 0.8 },
        7: { x: 80.7, sx: 1, sy: 1 },
        11: { x: 26.8, sx: 0.8, sy: 0.8 },
        14: { x: -13.6, sx: 1, sy: 1 },
      },
    },
    { part: 'come_1', inside: 'indoors', at: { 0: [180.4, -3.5], 14: { x: 0 } }, on: [0, 13] },
    { part: 'comecopy', inside: 'indoors', at: [0, -3.5], on: 14 },
  ],
  scripts: {
    14: ({ self, game }) => {
      self.stop();
      game.endSound('appearSND');
      const scene = game.currentStep;
      if (scene) scene.part('shoes').visible = true;
      scene?.part('door').gotoAndStop(0);
      game.startSound('doorCloseSND');
      game.showHintH('h_friend');
      game.currentBaby?.gotoAndStop('lookfrnd');
      game.currentGirl?.gotoAndStop('normal');
    },
  },
});
