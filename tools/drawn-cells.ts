/** Where the pictures draw something. On a fresh clone they are built first. */
import fs from 'node:fs';
import { readDrawnCells } from '../stage/drawn-cells';
import { buildAssets } from './assets';

const file = 'built/drawn-cells.json';
if (!fs.existsSync(file)) await buildAssets();

export const { covers } = readDrawnCells(JSON.parse(fs.readFileSync(file, 'utf8')));
