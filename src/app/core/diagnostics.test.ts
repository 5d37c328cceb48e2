/*
 * Makes the disk fail while a run closes: close() must pass the error on and still record a good
 * ending, which a second openDiagnostics on the same platform reads back.
 */
import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openDiagnostics } from './diagnostics.ts'

test('a run that was closed has ended well, even when its last preferences could not be stored', async () => {
  const platform = createMemoryPlatform()
  const open = () => openDiagnostics({ platform, appVersion: '1.0', print: () => {} })
  const run = open()
  const { support } = platform.files
  const write = support.write
  support.write = async () => {
    throw new Error('The disk is full')
  }
  // Caught here, since an unhandled rejection would fail the test run.
  run.store.set('theme', 'dark').catch(() => {})
  run.startClosing()
  await expect(run.close()).rejects.toThrow('full')

  support.write = write
  expect(open().runEnding.previousEnding).toBe('well')
})
