import fs from 'node:fs';
import path from 'node:path';
import { defineConfig, type Plugin } from 'vite';
import type { Atlas } from './www/sheet';

const atlas = path.join(import.meta.dirname, 'built/atlas.json');

/** Asks for the title's pictures and tune as soon as the page is read, beside the script that will show them. */
const early: Plugin = {
  name: 'early',
  transformIndexHtml() {
    // While somebody is still drawing there may be no sheets.
    if (!fs.existsSync(atlas)) return [];
    const { sheets }: Atlas = JSON.parse(fs.readFileSync(atlas, 'utf8'));
    const files = sheets.filter(({ scenes }) => scenes[0] === 'Welcome').map(({ file }) => file);
    return [...files, 'sounds/WelcomeSound.mp3'].map((href) => ({
      tag: 'link',
      attrs: { rel: 'preload', as: 'fetch', href, crossorigin: true, fetchpriority: 'low' },
    }));
  },
};

export default defineConfig({
  root: 'www',
  plugins: [early],
  // Addresses are relative, so that the game runs from any folder of any server.
  base: './',
  publicDir: '../built',
  server: { host: '127.0.0.1', port: 5173 },
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    // tools/build.ts copies what the game loads; built/ holds more.
    copyPublicDir: false,
    assetsInlineLimit: 0,
    modulePreload: false,
    chunkSizeWarningLimit: 2000,
    // One script: it arrives whole, or the page says that it did not.
    rolldownOptions: { output: { codeSplitting: false } },
  },
});
