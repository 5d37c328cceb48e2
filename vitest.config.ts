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
          sequence: { groupOrder: 0 },
          // Long enough for a machine that is busy with other things.
          testTimeout: 30_000,
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts', 'gallery/**/*.test.ts'],
          pool: 'forks',
          // After the units: a browser wants the machine for itself.
          sequence: { groupOrder: 1 },
          maxWorkers: 4,
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // A machine that is shared can stall a browser for seconds; what is broken fails twice.
          retry: process.env.CI ? 1 : 0,
        },
      },
    ],
  },
})
