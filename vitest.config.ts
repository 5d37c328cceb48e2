import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'units',
          include: ['{src,lint}/**/*.test.{ts,tsx}'],
          setupFiles: ['src/app/model/features.ts'],
          pool: 'threads',
          isolate: false,
          // It only ends what hangs: how long a pure function takes says how busy the machine is.
          testTimeout: 300_000,
          hookTimeout: 300_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
      {
        test: {
          name: 'backend',
          include: ['backend/**/*.test.ts'],
          setupFiles: ['src/app/model/features.ts'],
          pool: 'forks',
          // Each test starts a database.
          maxWorkers: 4,
          testTimeout: 300_000,
          hookTimeout: 300_000,
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts', 'gallery/**/*.test.ts'],
          pool: 'forks',
          maxWorkers: 4,
          // Other work on the machine can stall a browser for many seconds.
          testTimeout: 300_000,
          hookTimeout: 300_000,
          expect: { poll: { timeout: 60_000 } },
          // A machine that is shared can stall a browser for seconds; what is broken fails twice.
          retry: process.env.CI ? 1 : 0,
        },
      },
    ],
  },
})
