/** Zuli dances to the tune of the monkey clock, a step to each side, with her arms in the air. */
import { passes } from '../../../craft/passes';
import { forearms, moves } from '../../../rigs/baby/front/joints';

/** How often she steps to both sides, and how long that takes. */
const [times, length] = [4, 20];
const last = times * length;

/** Her hips swing to one side, and the heel on the other one comes up. */
const oneWay = {
  ...{ body: { r: 3, x: 3, y: -3 }, head: 6 },
  ...{ leftLeg: { r: -4, sy: 0.91 }, leftFoot: -34, rightLeg: -2, rightFoot: 2 },
  ...forearms(200, 280),
};
const otherWay = {
  ...{ body: { r: -3, x: -3, y: -3 }, head: -6 },
  ...{ rightLeg: { r: 4, sy: 0.91 }, rightFoot: 34, leftLeg: 2, leftFoot: -2 },
  ...forearms(280, 200),
};
const upright = forearms(217);
const steps = (from: number) =>
  [
    [from, upright, 'out'],
    [from + 5, oneWay, 'in'],
    [from + 10, upright, 'out'],
    [from + 15, otherWay, 'in'],
  ] as const;

const spread = { still: { 0: 2, [last - 3]: 0 } };

export const bodyBabydance = moves({
  frames: length + 1,
  from: last - length,
  bounds: [-132.7, -184.7, 262.5, 434.8],
  change: {
    mouth: { still: 7 },
    eyes: { part: 'laughingEyes' },
    leftHand: spread,
    rightHand: spread,
  },
  beats: [
    ...Array.from({ length: times }, (_, pass) => pass * length).flatMap(steps),
    // With the last step her arms come down.
    [last - 5, { ...otherWay, ...forearms(300) }],
    [last, forearms(360)],
  ],
  scripts: {
    ...passes('danceCount', times, length, ({ game }) => {
      game.endSound('monkeySND');
      game.currentStep?.part('clock').gotoAndStop(2);
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    }),
    // The monkey is back in its clock just before the door shuts.
    11: ({ game }) => {
      if (game.danceCount === times) game.currentStep?.part('clock').find('monkey')?.gotoAndPlay('home');
    },
  },
});
