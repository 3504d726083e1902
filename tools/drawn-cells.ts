/** Where the pictures draw something. Whatever has been drawn since the last build is built first. */
import fs from 'node:fs';
import path from 'node:path';
import { readDrawnCells } from '../stage/drawn-cells';
import { buildPictures } from './pictures';

const file = 'built/drawn-cells.json';
const savedAt = (place: string) => fs.statSync(place, { throwIfNoEntry: false })?.mtimeMs ?? 0;
const builtAt = savedAt(file);
const art = fs.readdirSync('art', { recursive: true, encoding: 'utf8' });
if (art.some((name) => savedAt(path.join('art', name)) >= builtAt)) await buildPictures();

export const covers = readDrawnCells(JSON.parse(fs.readFileSync(file, 'utf8')));
