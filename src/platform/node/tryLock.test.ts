/*
 * Checks that a second attempt gets nothing while the lock is held, and that closing it lets the
 * next one in.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { tryLock } from './tryLock.ts'

test('one at a time has the lock, whatever noise its file holds', () => {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-lock-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  const path = join(home, 'running.lock')
  // These 5000 bytes are no database, so `tryLock` has to empty the file first.
  writeFileSync(path, 'noise'.repeat(1000))
  const lock = tryLock(path)
  expect(tryLock(path)).toBeUndefined()
  lock?.close()
  const next = tryLock(path)
  expect(next).toBeDefined()
  next?.close()
})
