/** Where the pictures draw something. On a fresh clone they are built first. */
import fs from 'node:fs';
import { readOutlines } from '../stage/outline';
import { buildAssets } from './assets';

const file = 'built/outlines.json';
if (!fs.existsSync(file)) await buildAssets();

export const { covers } = readOutlines(JSON.parse(fs.readFileSync(file, 'utf8')));
