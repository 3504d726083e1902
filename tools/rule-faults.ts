/** Looks over a level's rules for names, labels and frames that its scene doesn't have. */
import { levels } from '../game/controller/all-levels';
import type { Change, Step } from '../game/levels/rules';
import { library } from '../game/library';
import { alike } from './lone-stage';
import { newGame } from './player';

/** What is wrong with the rules of the level of this number. */
export function examineRules(level: number): string[] {
  const { page = 0, setUp, opening, timers = [], moods = {}, sounding = {}, steps } = levels[level - 1];
  const scene = newGame(1, level).game.currentStep;
  if (!scene) return [`there is no symbol 'Level${level}'`];
  const faults: string[] = [];

  const find = (path: string) => {
    let clip = scene;
    let known = '';
    for (const name of path.split('.')) {
      const part = clip.find(name);
      if (!part) {
        const names = [...clip.parts().keys()].map((name) => known + name);
        faults.push(`there is no '${path}'${alike(path, names)}`);
        return undefined;
      }
      clip = part;
      known += `${name}.`;
    }
    return clip;
  };
  const checkFrame = (path: string, frame: string | number) => {
    const clip = find(path);
    if (!clip) return;
    const labels = clip.symbol.labels ?? {};
    if (typeof frame === 'number' ? frame >= clip.totalFrames : !(frame in labels))
      faults.push(`'${path}' has no frame '${frame}'${alike(`${frame}`, Object.keys(labels))}`);
  };
  const checkChange = ({ show = [], hide = [], move = {}, baby, friend, to = {} }: Change) => {
    for (const path of [...show, ...hide, ...Object.keys(move), baby ?? [], friend ?? []].flat()) find(path);
    for (const [path, frame] of Object.entries(to)) checkFrame(path, frame);
  };
  const checkStep = (step: Step) => {
    const bubbles = { baby: 'bubbleH.hint', mother: 'bubbleM.hint', friend: 'bubbleF.hint' } as const;
    for (const who of ['baby', 'mother', 'friend'] as const) {
      const wish = step[who];
      if (wish?.startsWith('h_')) checkFrame(bubbles[who], wish);
    }
    checkFrame('hand', step.hands ?? 0);
    for (const deed of [step.tap, step.drop, step.rub].flat()) {
      if (!deed) continue;
      const { hand = 0, takes = [], lifts = [] } = { ...deed } as { hand?: unknown; takes?: string; lifts?: string };
      for (const path of [deed.on, takes, lifts].flat()) find(path);
      if (typeof hand === 'number') checkFrame('hand', hand);
      checkChange(deed);
    }
    checkChange(step.rub?.meanwhile ?? {});
  };

  const poses = [...scene.parts().keys()].flatMap((name) => Object.keys(scene.find(name)?.symbol.labels ?? {}));
  for (const pose of [...Object.entries(moods).flat(), ...Object.keys(sounding)])
    if (!poses.includes(pose)) faults.push(`nobody has the pose '${pose}'${alike(pose, poses)}`);
  for (const change of [setUp, opening ?? {}, ...timers.map(({ then }) => then)]) checkChange(change);
  steps.forEach(checkStep);
  const { frames: pages = 1 } = library.LevelInstruction;
  if (page >= pages) faults.push(`there is no introduction page ${page}: they go from 0 to ${pages - 1}`);
  return [...new Set(faults)];
}
