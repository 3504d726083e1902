// PixiJS looks at the browser's name while it loads; Node has none before version 21.
globalThis.navigator ??= { userAgent: 'node' } as Navigator;
