/*
 * Waits for the restore script to end; `execFileSync` throws if it exits with an error, before any
 * output is compared.
 */
import { execFileSync } from 'node:child_process'
import { expect, test } from 'vitest'

test('an app that is killed while it restores a backup opens one whole library', () => {
  const output = execFileSync(process.execPath, ['scripts/crashRestore.ts', '4'], { encoding: 'utf8' })
  expect(output).toContain('always one whole library')
})
