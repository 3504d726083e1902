/** The two paper planes: one flies to the wall, the other to the floor. Each lands where the nursery then shows it. */
import { show } from '../../../craft/scene';
import type { Game } from '../../../game';
import { foldsAndThrows } from './folding';

const takesOff = ({ game }: { game: Game }) => game.startSound('planeSND');

function lands(game: Game, plane: string): void {
  game.endSound('planeSND');
  show(game, plane);
}

export const bodyBabynormalmakesplane = foldsAndThrows(
  {
    55: { x: 163.6, y: 123.1, rx: 27.1, ry: 37.9 },
    59: { x: 351.6, y: 136.5, sy: 1.07, r: 94 },
    64: { x: 574.4, y: 83.5, sy: 1.17, r: 60 },
    65: { x: 572.4, y: 22.1, r: 0, kx: -20, ky: 160 },
    70: { x: 440.1, y: -115.2, sx: 1.09, sy: 0.96, kx: -45, ky: 135 },
    75: { x: 275.3, y: -177.8, sx: 0.85, sy: 0.75, kx: -75, ky: 105 },
    79: [108.9, -168, 0.665, 0.585, 0, -115.8, 61.7, 27.2, 37.9],
  },
  65,
  {
    50: takesOff,
    79: ({ self, game }) => {
      self.stop();
      lands(game, 'wallplane');
      game.showHintH('h_paper2');
      game.currentBaby?.gotoAndStop('Expnormalpaper');
    },
  },
);

export const bodyBabynormalmakesplane2 = foldsAndThrows(
  {
    55: { x: 102.6, y: 85.1, rx: 17.4, ry: 61.3 },
    59: { x: 222.2, y: 120.8, r: 100.3 },
    62: { x: 350.9, y: 151.9, r: 78.9 },
    66: { x: 575.7, y: 149.8, r: 2.9 },
    67: { x: 589.8, y: 136.2, sx: 1.3, sy: 1.17, r: 0, kx: -2, ky: 178 },
    70: { x: 590.6, y: 59.4, kx: -18, ky: 162 },
    75: { x: 515.9, y: -42.3, kx: -62, ky: 122 },
    79: [386.6, -56.8, 1.297, 1.167, 0, -101.9, 85, 18.2, 61.4],
  },
  67,
  {
    50: takesOff,
    79: ({ self, game }) => {
      self.stop();
      lands(game, 'floorplane');
      game.startSound('laughSND', true);
      for (const paper of ['paper1', 'paper2']) {
        const sheet = game.currentBaby?.part(paper);
        if (sheet) sheet.visible = false;
      }
      game.currentBaby?.gotoAndStop('specslaugh');
    },
  },
);
