/*
 * Searches the source of the page files for signals, effects and listeners made at the top level.
 */
import { globSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

/** Nobody imports them: they start a window, or a thread of it. */
const entries = ['src/app/page/main.tsx', 'src/*/page/*Worker.ts']

/**
 * With the m flag, ^ matches at each line start, so indented code inside a function does not
 * count.
 */
const state = /^(?:export )?(?:const|let) .*\b(?:signal|computed)(?:<.*>)?\(|^(?:effect|addEventListener)\(/m

test('importing a file of the page makes no state and starts nothing: a window does', () => {
  const files = globSync('src/*/page/**/*.{ts,tsx}', { exclude: ['**/*.test.*', ...entries] })
  // A pattern that matched no files would let the next check pass.
  expect(files.length).toBeGreaterThan(100)
  expect(files.filter((file) => state.test(readFileSync(file, 'utf8')))).toEqual([])
  expect(
    ['const open = signal(1)', 'export const all = computed(() => 1)'].every((line) => state.test(line)),
  ).toBe(true)
})
