/** The rules of all levels: whoever saves `levels/level7/rules.ts` has made level 7. */
import type { Rules } from '../levels/rules';

const files = import.meta.glob<{ rules: Rules }>('../levels/level*/rules.ts', { eager: true });

/** From the first on. */
export const levels: Rules[] = [];
for (const [file, { rules }] of Object.entries(files)) levels[Number(file.match(/\d+/)) - 1] = rules;
