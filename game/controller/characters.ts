/** How the characters are told apart: by what the game's state keeps of each, and by their faces. */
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

/** Whose face it is, from the front and from the side, and how large it is on the figure that it belongs to. */
export const faces: Readonly<Record<string, readonly [who: Character, size: number]>> = {
  ...{ Babyface1: ['baby', 0.97], baby_face: ['baby', 1.54] },
  ...{ bimsyhead: ['friend', 1], friendface: ['friend', 0.98] },
  ...{ motherfacecopy: ['mother', 0.88], motherfacecopy2: ['mother', 0.88] },
};
