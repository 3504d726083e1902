import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    setupFiles: ['tests/setup.ts'],
    // Whole games are played here, sometimes on a busy machine.
    testTimeout: 600_000,
    expect: { poll: { timeout: 120_000 } },
  },
});
