/*
 * Pins the whole log for a skipped and an unreadable file, down to the blank line after each.
 */
import { expect, test } from 'vitest'
import { buildImportErrorLog } from './buildImportErrorLog.ts'

test('the log names each file and why it failed, in English', () => {
  // `as const` keeps each `kind` a literal, as the union of problems needs.
  const outcomes = [
    { path: 'Old/a.cho', problem: { kind: 'alreadyInLibrary', title: 'Song', artist: 'Ada' } },
    { path: 'b.txt', problem: { kind: 'readFailed', error: 'permission denied' } },
  ] as const
  expect(buildImportErrorLog(outcomes, '2025-03-07 18:04:05.123')).toEqual({
    name: 'import_errors_2025-03-07.txt',
    text: `Versaloom — Import Error Log
Generated: 2025-03-07 18:04:05.123
────────────────────────────────────────────────────────────
Old/a.cho
  → Skipped — "Song" by "Ada" is already in your library.

b.txt
  → Could not read file: permission denied

`,
  })
})
