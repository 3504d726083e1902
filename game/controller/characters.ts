/** Where the game's state keeps what concerns each character. */
import type { Character } from '../words';

const fields = <Letter extends 'H' | 'M' | 'F'>(letter: Letter) =>
  ({
    bubble: `bubble${letter}`,
    wish: `nextAction${letter}`,
    pending: `showBubble${letter}`,
    count: `bubbleCnt${letter}`,
    waits: `isWaiting${letter}`,
    waited: `waitingTime${letter}`,
  }) as const;

export const characters = { baby: fields('H'), mother: fields('M'), friend: fields('F') };
export const everyone = Object.keys(characters) as Character[];

/** Whether the bubble has opened for the present wish. The mother never grows sad, so nobody asks. */
export const seen = { baby: 'zuliHintCalled', friend: 'friendHintCalled' } as const;
