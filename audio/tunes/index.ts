import type { Sound } from '../sound';
import type { SoundId } from '../sound-ids';
import { ingame1 } from './ingameSound1';
import { ingame2 } from './ingameSound2';
import { ingame3 } from './ingameSound3';
import { ingame4 } from './ingameSound4';
import { ingame5 } from './ingameSound5';
import { levelUp } from './levelUpSound';
import { monkey } from './monkeySound';
import { radio } from './radioSound';
import { welcome } from './welcomeSound';
import { win } from './winSound';

/** All music, by the name it is played under. */
export const tunes = {
  welcomeSound: welcome,
  winSound: win,
  ingameSound1: ingame1,
  ingameSound2: ingame2,
  ingameSound3: ingame3,
  ingameSound4: ingame4,
  ingameSound5: ingame5,
  levelUpSound: levelUp,
  levelupSound: levelUp,
  monkeySound: monkey,
  radioSound: radio,
} satisfies Partial<Record<SoundId, Sound>>;
