/** The whole library: every symbol that a file below `game/` exports, under its own name. */
import { add } from './before-levels';

add(import.meta.glob<object>('../levels/**/*.ts', { eager: true }));

export { isSymbol, library } from './before-levels';
