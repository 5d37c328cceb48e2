import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    projects: [
      { test: { name: 'units', include: ['src/**/*.test.{ts,tsx}'], pool: 'threads', isolate: false } },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          pool: 'forks',
          maxWorkers: 4,
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
