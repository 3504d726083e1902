/** Where the pictures draw something. Whatever has been drawn since the last build is built first. */
import fs from 'node:fs';
import { readDrawnCells } from '../stage/drawn-cells';
import { buildPictures } from './pictures';

await buildPictures();

export const covers = readDrawnCells(JSON.parse(fs.readFileSync('built/drawn-cells.json', 'utf8')));
