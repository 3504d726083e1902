import { defineConfig } from 'vite';

export default defineConfig({
  root: 'www',
  // Addresses are relative, so that the game runs from any folder of any server.
  base: './',
  publicDir: '../built',
  server: { host: '127.0.0.1', port: 5173 },
  plugins: [
    {
      name: 'without-extras',
      apply: 'build',
      // PixiJS fetches filters, events and more of itself where a game asks for it. This one doesn't, and its one script would
      // hold all that. What it does need is imported by www/screen.ts.
      transform: {
        filter: { id: /pixi\.js/, code: 'import(' },
        handler: (code) => code.replace(/import\(.*?\)/g, '{}'),
      },
    },
  ],
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    // tools/build.ts copies what the game loads; built/ holds more.
    copyPublicDir: false,
    assetsInlineLimit: 0,
    // Of the packages in the script; tools/build.ts adds those of fonts and instruments.
    license: { fileName: 'licenses.md' },
    modulePreload: false,
    chunkSizeWarningLimit: 2000,
    // One script: it arrives whole, or the page says that it did not.
    rolldownOptions: { output: { codeSplitting: false } },
  },
});
