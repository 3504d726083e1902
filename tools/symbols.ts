/**
 * Prints the library as JSON, to compare changes: `npm run symbols [-- NAME…]`
 * `npm run symbols -- --check [NAME… | FILE…]` says instead what is wrong with them.
 */
import fs from 'node:fs';
import { library } from '../game/library';
import { boundsOf } from '../stage';
import { timelineOf } from '../stage/course';
import { show } from './atelier';
import { examine, hintFor, unshown } from './faults';
import { homeOf, located } from './homes';

const args = process.argv.slice(2);
const wanted = args.filter((arg) => !arg.startsWith('--'));
const asked = wanted.flatMap((arg) => (fs.existsSync(arg) ? exportsOf(arg) : [known(arg)]));
// What a waiting clip repeats is a symbol of its own.
const names = wanted.length
  ? asked.flatMap((name) => [name, `${name} loop`]).filter((name) => library[name])
  : Object.keys(library);

if (args.includes('--check')) check();
else console.log(JSON.stringify(Object.fromEntries(names.map((name) => [name, outline(name)])), null, 1));

function known(name: string): string {
  if (!library[name]) console.log(`There is no symbol '${name}'${hintFor(name)}`);
  return name;
}

function check() {
  const findings = names.map((name) => ({ name, faults: examine(name) }));
  for (const { name, faults } of findings) for (const fault of faults) console.log(located(`${name}: ${fault}`));
  if (!wanted.length) console.log(`pictures that nothing shows: ${unshown().join(' ') || 'none'}`);
  const faulty = findings.filter(({ faults }) => faults.length).length;
  console.log(names.length ? `${names.length} symbols, ${faulty} with faults` : 'There is nothing to check.');
  if (faulty || !names.length) process.exitCode = 1;
}

function outline(name: string) {
  const symbol = library[name];
  const { stage, clip } = show(name);
  stage.tick();
  const { frames, courses } = timelineOf(symbol);
  return {
    file: homeOf(name),
    frames,
    labels: symbol.labels ?? {},
    scripted: Object.keys(symbol.scripts ?? {}).map(Number),
    stops: symbol.stops ?? [],
    bounds: symbol.bounds ?? null,
    measured: boundsOf(clip)?.map((n) => Math.round(n * 10) / 10) ?? null,
    children: courses.map(({ name, part, rest, shown, plays }) => ({
      name,
      part,
      first: shown ? shown.indexOf(1) : 0,
      at: Object.values(rest),
      play: plays[0].play,
    })),
  };
}

function exportsOf(file: string): string[] {
  const files = fs.statSync(file).isDirectory()
    ? fs.readdirSync(file, { recursive: true, encoding: 'utf8' }).map((name) => `${file}/${name}`)
    : [file];
  return files
    .filter((name) => name.endsWith('.ts'))
    .flatMap((name) => [...fs.readFileSync(name, 'utf8').matchAll(/^export const (\w+|\[.+?\])/gm)])
    .flatMap(([, names]) => names.match(/\w+/g) ?? []);
}
