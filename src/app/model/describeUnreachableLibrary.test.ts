/*
 * Checks that the path decides before the error code does: three rows share EIO, yet the two in
 * synced folders get advice of their own.
 */
import { expect, test } from 'vitest'
import { english } from '../../l10n/model/messages.ts'
import { describeUnreachableLibrary } from './describeUnreachableLibrary.ts'

test.each([
  ['/home/ann/documents/vellario.db', 'EACCES', "can't be read right now"],
  ['/media/stick/documents/vellario.db', 'EIO', "drive isn't connected"],
  ['/home/ann/Dropbox/documents/vellario.db', 'EIO', 'cloud-synced folder'],
  ['C:\\Users\\Ann\\OneDrive\\documents\\vellario.db', 'EIO', 'Start OneDrive'],
])('%s with %s: a musician reads what she can do', (path, code, words) => {
  expect(describeUnreachableLibrary(english, { path, code })).toContain(words)
})
