/** Tells where each symbol and picture is made: to whoever looks at one, and in messages. Nothing of it reaches players. */
import { isSymbol } from '../game/library';

const files = import.meta.glob<object>('../game/{library,screens,rigs,levels}/**/*.ts', { eager: true });
const drawings = import.meta.glob('../art/*/*.svg');

const homes = new Map([
  ...Object.keys(drawings).map((file) => [file.split(/[/.]+/).at(-3), file] as const),
  ...Object.entries(files).flatMap(([file, exported]) =>
    Object.entries(exported).flatMap(([name, value]) => (isSymbol(value) ? [[name, file] as const] : [])),
  ),
]);

/** The file of a symbol, or of the one with whose name a text begins. A clip's loop is written with the clip. */
export const homeOf = (text: string) => homes.get(text.match(/^\w+/)?.[0])?.replace('../', '') ?? '';

/** A message about a symbol, behind the name of its file. */
export const located = (message: string) => `${homeOf(message)} ${message}`.trim();
