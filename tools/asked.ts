/** What somebody asks of a tool on the command line. */
import { parseArgs } from 'node:util';

/** A tool can't do what it was asked to do. Nothing is wrong with the code: tools/run.mjs says why in one line. */
export class Refusal extends Error {
  override name = 'Refusal';
}

/** What stands after an option of each kind. */
const values = { number: ' N', string: ' …', boolean: '' };

type Kinds<Known> = {
  [Name in keyof Known]: Known[Name] extends number ? number : Known[Name] extends string ? string : boolean;
};

/**
 * The options that a tool knows, each given with what holds if nobody names it: `false` for a switch. Whatever else stands
 * there are names, if it takes any. A number may be 0 only where it is so anyway: no columns would show nothing.
 */
export function asked<Known extends Record<string, number | string | boolean>>(known: Known, takesNames = false) {
  const kinds = Object.entries(known).map(([name, usual]) => [name, typeof usual as keyof typeof values] as const);
  const { values: given, positionals: names } = parseArgs({
    options: Object.fromEntries(kinds.map(([name, kind]) => [name, { type: kind === 'boolean' ? kind : 'string' }])),
    allowPositionals: true,
    strict: false,
  });
  const wishes: Record<string, unknown> = { ...known };
  const strays = takesNames ? [] : [...names];
  for (const [name, value] of Object.entries(given)) {
    const usual = known[name];
    const wish = typeof usual === 'number' && value !== true ? Number(value) : value;
    wishes[name] = wish;
    const isUnderstood = typeof wish === typeof usual && (typeof wish !== 'number' || wish > 0 || wish === usual);
    if (!isUnderstood) strays.unshift(value === true ? `--${name}` : `--${name} ${value}`);
  }
  if (!strays.length) return { ...wishes, names } as Kinds<Known> & { names: string[] };
  const all = kinds.map(([name, kind]) => `--${name}${values[kind]}`).join(' ');
  throw new Refusal(`There is no '${strays[0]}'. After a lone -- this tool takes: ${all}`);
}
