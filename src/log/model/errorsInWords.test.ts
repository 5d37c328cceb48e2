/*
 * Checks three ways of putting an error into words: the general text for a musician, the text on
 * account screens, and the few fields a log receives. Each thrown value is built by one helper, so
 * a row shows just the name, message, code or errno that matters to it.
 */
import { expect, test } from 'vitest'
import { english as t } from '../../l10n/model/messages.ts'
import { describeErrorForUser } from './describeErrorForUser.ts'
import { classifyErrorKind, errorLogFields } from './errorKind.ts'
import { userFacingErrorText } from './userFacingErrorText.ts'

/**
 * Assigning the name matters, since the functions under test tell errors apart by it and not by
 * class.
 */
const error = (name: string, message = '', code?: string | number, errno?: number) =>
  Object.assign(new Error(message), { name, code, errno })

const unknown = 'Something went wrong. Please try again.'

// The rows with "Invite_Expired" and "toString" guard the lookups: a code in other capitals must
// not match, nor may a name that plain objects inherit.
test.each([
  [error('InviteError', '', 'invite_expired'), 'Invite code has expired.'],
  [error('InviteError', '', 'Invite_Expired'), unknown],
  [error('BandPermissionDeniedError', '', 'updateBand'), "Only the band's owner or admin can do this."],
  [error('BandPermissionDeniedError', '', 'leaveBand'), 'You do not have permission for this action.'],
  [
    error('PostgrestError', 'new row violates Row-Level Security'),
    'You do not have permission for this action.',
  ],
  [error('PostgrestError', 'boom', '500'), 'Sync service is currently unavailable. Please try again later.'],
  [error('Error', 'x', 'EROFS'), 'No permission to write here — choose a different location.'],
  [error('Error', 'x', 'EBUSY'), 'The file could not be written — try a different location.'],
  [error('Error', 'x', 'ECONNRESET'), 'Could not reach the server. Check your internet connection.'],
  [error('Error', 'database or disk is full'), /^Not enough free space/],
  [error('TypeError', 'fetch failed'), 'Could not reach the server. Check your internet connection.'],
  [
    error('TypeError', 'Failed to fetch dynamically imported module: /a.js'),
    /^This window can no longer reach/,
  ],
  [error('Error', 'Encryption is locked'), 'Please enter your password to unlock encrypted cloud data.'],
  [error('toString'), unknown],
  [undefined, unknown],
])('what the musician reads: %s', (thrown, text) => {
  // toMatch takes a string as a part to be found and a pattern as a test, so long sentences need
  // only their beginning.
  expect(userFacingErrorText(t, thrown)).toMatch(text)
})

// Every row that expects "No sign-in" must end in the fallback passed below.
test.each([
  [error('AuthFailure', '', 'wrongCredentials'), 'Wrong email or password.'],
  [error('AuthFailure', '', 'unmapped'), 'No sign-in'],
  [error('CurrentPasswordIncorrectError'), 'The current password is incorrect.'],
  [error('Error', 'The server closes at ten.'), 'The server closes at ten.'],
  [error('Error', 'AuthApiError: 500'), 'No sign-in'],
  [error('TypeError', "Cannot read properties of undefined (reading 'id')"), 'No sign-in'],
  [error('Error', '  '), 'No sign-in'],
  [error('Error', unknown), 'No sign-in'],
])('what an account screen says: %s', (thrown, text) => {
  expect(describeErrorForUser(t, thrown, 'No sign-in')).toBe(text)
})

test('a log learns the kind of an error and not its words', () => {
  // The text fits both the timeout and the network pattern; timeout wins because it stands earlier
  // in the list.
  expect(classifyErrorKind(error('Error', 'timeout while the connection opened'))).toBe('timeout')
  // The message names no cause, so the kind can come only from the code.
  expect(errorLogFields(error('Error', 'My secret song', 'EACCES', -13))).toEqual({
    kind: 'permission',
    os_status: -13,
    code: 'eacces',
  })
  // "!?" shrinks to one underscore, which is then stripped, so no code is left to report.
  expect(errorLogFields(error('Error', 'x', '!?'))).toEqual({ kind: 'other' })
})
