/** Looks at the game as a child does. */
import type { PointData } from 'pixi.js';
import { boundsOf, draws, isOnStage, Clip as StageClip, toStage } from '../../stage';
import type { Clip } from '../game';
import type { Spot, View } from '../words';
import { characters, everyone } from './characters';
import { isTapped, takesDrop, thing } from './find-in-scene';
import type { Game } from './game';
import { tapsOf } from './open-steps';

/** The tip of the finger in the pointing hand's own coordinates. */
const fingertip = { x: -8.9, y: -20 };

const leadingOn = {
  levelUp: 'BtnNext',
  welcome: 'BtnPlay',
  levelInstruction: 'BtnStart',
  instruction: 'BtnBack',
  creditScreen: 'BtnBack',
  youWin: 'BtnPlayAgain',
} as const;

export function look(game: Game): View {
  const scene = game.currentStep;
  if (!scene || game.levelupDone)
    return { button: buttonAhead(game), wishes: [], fingertips: [], taps: [], drops: [], rubs: [] };
  const { taken, dragObject, open } = game;
  const spots = (names: readonly string[], meets: typeof isTapped): Spot[] =>
    names.map((name) => ({ name, at: pointOn(thing(game, name), meets) }));
  const tapped = open.flatMap(tapsOf).map(({ on }) => on);
  const rubbed = open.flatMap(({ rub }) => rub?.on ?? []);

  return {
    wishes: everyone.flatMap((who) => {
      const bubble = scene.find(characters[who].bubble);
      const isOpen = bubble?.visible && bubble.currentLabel === 'canAct';
      return isOpen ? [{ who, picture: bubble.part('hint').currentLabel }] : [];
    }),
    fingertips: fingertips(scene.part('hand')),
    taps: dragObject ? [] : spots(tapped, isTapped),
    carried: dragObject?.name,
    drops: spots([taken?.step.drop?.on ?? []].flat(), takesDrop),
    rubs: dragObject ? spots(rubbed, takesDrop) : [],
  };
}

function buttonAhead(game: Game): PointData | undefined {
  for (const place of Object.keys(leadingOn) as (keyof typeof leadingOn)[]) {
    const screen = game[place];
    if (screen) return pointOn((screen.find('mc') ?? screen).part(leadingOn[place]), draws);
  }
  return undefined;
}

function fingertips(hand: Clip): PointData[] {
  if (!hand.currentFrame) return [];
  const shown = [...hand.parts().values()].filter((part) => part instanceof StageClip && part.onDisplay);
  return shown.map((part) => toStage(part, fingertip));
}

/** The middle of the thing, or the nearest point to it at which the thing is met. */
function pointOn(clip: Clip, meets: typeof isTapped): PointData | undefined {
  const [x, y, width, height] = boundsOf(clip) ?? clip.symbol.bounds ?? [0, 0, 0, 0];
  for (const [u, v] of fromTheMiddle) {
    const at = toStage(clip, { x: x + u * width, y: y + v * height });
    if (isOnStage(at) && meets(clip, at)) return at;
  }
  return undefined;
}

/** Points spread over a unit square, the middle first. */
const steps = Array.from({ length: 21 }, (_, i) => i / 20);
const fromTheMiddle = steps
  .flatMap((u) => steps.map((v) => [u, v] as const))
  .sort((a, b) => Math.hypot(a[0] - 0.5, a[1] - 0.5) - Math.hypot(b[0] - 0.5, b[1] - 0.5));
