/**
 * Prints the library as JSON, to compare changes: `npm run symbols [-- NAME…]`
 * `npm run symbols -- --check [NAME… | FILE…]` says instead what is wrong with them, and with the rules of levels.
 */
import fs from 'node:fs';
import path from 'node:path';
import { levels } from '../game/controller/all-levels';
import { library } from '../game/library';
import { boundsOf } from '../stage';
import { timelineOf } from '../stage/timeline';
import { asked } from './asked';
import { examine, hintFor, unshown } from './faults';
import { show } from './lone-stage';
import { examineRules } from './rule-faults';
import { homeOf, located } from './sources';

const { names: wanted, check: isCheck } = asked({ check: false }, true);
const meant = wanted.flatMap((arg) => (fs.existsSync(arg) ? filesIn(arg).flatMap(exportsOf) : [known(arg)]));
// What a waiting clip repeats is a symbol of its own.
const names = wanted.length
  ? meant.flatMap((name) => [name, `${name} loop`]).filter((name) => library[name])
  : Object.keys(library);

if (isCheck) check();
else console.log(JSON.stringify(Object.fromEntries(names.map((name) => [name, summaryOf(name)])), null, 1));

function known(name: string): string {
  if (!library[name]) console.log(`There is no symbol '${name}'${hintFor(name)}`);
  return name;
}

function check() {
  const rules = levels
    .map((_, i) => ({ level: i + 1, file: `game/levels/level${i + 1}/rules.ts` }))
    .filter(({ file }) => !wanted.length || wanted.flatMap(filesIn).includes(path.resolve(file)));
  const findings = [
    ...names.map((name) => ({ place: name, faults: examine(name) })),
    ...rules.map(({ level, file }) => ({ place: file, faults: examineRules(level) })),
  ];
  for (const { place, faults } of findings) for (const fault of faults) console.log(located(`${place}: ${fault}`));
  if (!wanted.length) console.log(`pictures that nothing shows: ${unshown().join(' ') || 'none'}`);
  const faulty = findings.filter(({ faults }) => faults.length).length;
  const counts = { symbols: names.length, 'tables of rules': rules.length };
  const checked = Object.entries(counts).flatMap(([what, count]) => (count ? `${count} ${what}` : []));
  console.log(checked.length ? `${checked.join(' and ')}, ${faulty} with faults` : 'There is nothing to check.');
  if (faulty || !findings.length) process.exitCode = 1;
}

function summaryOf(name: string) {
  const symbol = library[name];
  const { stage, clip } = show(name);
  stage.tick();
  const { frames, tracks } = timelineOf(symbol);
  return {
    file: homeOf(name),
    frames,
    labels: symbol.labels ?? {},
    scripted: Object.keys(symbol.scripts ?? {}).map(Number),
    stops: symbol.stops ?? [],
    bounds: symbol.bounds ?? null,
    measured: boundsOf(clip)?.map((n) => Math.round(n * 10) / 10) ?? null,
    children: tracks.map(({ name, part, rest, shown, plays }) => ({
      name,
      part,
      first: shown ? shown.indexOf(1) : 0,
      at: Object.values(rest),
      play: plays[0].play,
    })),
  };
}

function filesIn(place: string): string[] {
  if (!fs.existsSync(place)) return [];
  const files = fs.statSync(place).isDirectory()
    ? fs.readdirSync(place, { recursive: true, encoding: 'utf8' }).map((name) => path.resolve(place, name))
    : [path.resolve(place)];
  return files.filter((name) => name.endsWith('.ts'));
}

function exportsOf(file: string): string[] {
  const exported = fs.readFileSync(file, 'utf8').matchAll(/^export const (\w+|\[.+?\])/gm);
  return [...exported].flatMap(([, names]) => names.match(/\w+/g) ?? []);
}
