/*
 * Runs the crash script in a Node process of its own and looks for its verdict in the output.
 */
import { execFileSync } from 'node:child_process'
import { expect, test } from 'vitest'

test('a writer that is killed loses nothing that it had reported', () => {
  const output = execFileSync(process.execPath, ['scripts/crashLibrary.ts', '8'], { encoding: 'utf8' })
  expect(output).toContain('none lost')
})
