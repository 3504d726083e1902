/** The controller: builds the one object that clips, rules and page share, and puts the game on a stage. */
import { type Library, type Pictures, Stage } from '../../stage';
import type { Game as Seen, SoundSlot } from '../game';
import type { Host } from '../host';
import type { Rules } from '../levels/rules';
import { freshGame, freshHost, type GameState } from '../state';
import { levels as allLevels } from './all-levels';
import { sceneAhead } from './between-levels';
import { dice } from './chance';
import { eventsOf } from './device';
import { freshRules, type Game } from './game';
import { quieten } from './moods';
import { rulesOf, setHand } from './open-steps';
import { levelupLockUnlock, showLevelup } from './panel';
import { addSlots, endSound, startSound } from './sounds';
import { startGame } from './start-level';
import { noteTap } from './taps';
import { createWelcome } from './title';
import { look } from './view';
import { standsStill } from './volume';
import { act, ask, hideTalkHint, invite, showTalkHint, withdraw } from './wishes';

interface World {
  library: Library<Seen>;
  pictures: Pictures;
  /** Told of mistakes in the content. The game goes on. */
  fault(message: string): void;
}

interface Options {
  /** The same seed and the same presses give the same game. */
  seed?: number;
  levels?: readonly Rules[];
}

/**
 * The page calls `game.start()` when all is loaded, then `tick()` 30 times a second, and passes the pointer on with
 * `stage.press`, `release` and `move`. A test does the same, as fast as it likes.
 */
export function createGame(host: Host, world: World, { seed = 1, levels = allLevels }: Options = {}) {
  const game = { ...freshGame(), ...freshRules(), ...freshHost(), ...host } as Game;
  addSlots(game);
  const stage = new Stage<Seen>({ ...world, game }, 'tumblewick');
  Object.assign(game, callsOf(game), { stage, root: stage.root, levels, maxLevel: levels.length, random: dice(seed) });
  stage.onPointer('press', stage.root, (pointer) => noteTap(game, pointer));
  Object.defineProperty(game, 'active', { get: () => game.inForeground && game.pageVisible });

  /** One thirtieth of a second. While the game is paused or the device upright, none goes by. */
  const tick = () => {
    if (!standsStill(game)) stage.tick();
  };
  return { game, stage, tick, sceneAhead: () => sceneAhead(game) };
}

type Given = 'stage' | 'root' | 'maxLevel' | 'active' | 'random';

/** Everything that clips and page can call. */
export function callsOf(game: Game): Omit<Seen, keyof GameState | SoundSlot | keyof Host | Given> {
  return {
    ...eventsOf(game),
    levelupLockUnlock: () => levelupLockUnlock(game),

    stopSound: (sound) => sound?.stop(),
    startSound: (slot, loop) => startSound(game, slot, loop),
    endSound: (slot) => endSound(game, slot),

    showHintH: (wish, place) => ask(game, 'baby', wish, place),
    showHintM: (wish, place) => ask(game, 'mother', wish, place),
    showHintF: (wish, place) => ask(game, 'friend', wish, place),
    resetHintH: () => withdraw(game, 'baby'),
    resetHintM: () => withdraw(game, 'mother'),
    resetHintF: () => withdraw(game, 'friend'),
    actHintH: () => act(game, 'baby'),
    actHintM: () => act(game, 'mother'),
    actHintF: () => act(game, 'friend'),
    invite: (cue) => invite(game, cue),
    SetHand: () => setHand(game),
    showTalkHint: (caption, place) => showTalkHint(game, caption, place),
    hideTalkHint: () => hideTalkHint(game),
    checkComplete: () => rulesOf(game).checkComplete?.(game),
    stopZuliLoopSounds: () => quieten(game, 'baby'),

    createWelcome: () => createWelcome(game),
    startGame: () => startGame(game),
    showLevelup: () => showLevelup(game),
    look: () => look(game),
  };
}
