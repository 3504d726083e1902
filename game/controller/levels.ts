/** The rules of all levels: whoever saves `levels/level2/rules.ts` has made level 2. */
import type { Rules } from '../levels/rules';

const files = import.meta.glob<{ rules: Rules }>('../levels/level*/rules.ts', { eager: true });

export const levels = Object.keys(files)
  .sort()
  .map((file) => files[file].rules);
