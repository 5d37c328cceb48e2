import { expect, test } from 'vitest'
import { errorText, stackText } from './errorText.ts'
import { redactLogLine } from './redactLogLine.ts'

test.each([
  [
    'opened https://x.example/auth/v1/verify?token=abc&type=signup now',
    'opened https://x.example/auth/v1/verify?<redacted> now',
  ],
  [
    'link versaloom-direct://auth/recovery#access_token=abc.def',
    'link versaloom-direct://auth/recovery?<redacted>',
  ],
  ['header {Authorization: Bearer abcdefgh12}', 'header {Authorization: Bearer <redacted>}'],
  ['key sb_publishable_ACJWlzQHlZjBrEguHvfOxg_3BJgxAaH end', 'key <redacted> end'],
  [
    'session eyJhbGciOiJIUzI1NiIsInR5cCI6IkpXVCJ9.eyJzdWIiOiIxMjM0NTY3ODkwIn0.dozjgNryP4J3jVmNHl0w5N_XgL0n3I9P',
    'session <redacted>',
  ],
  ['data key mJ7o0bR1kV5c8aZ2sT4xQ9wE6yU3iO0pL1kJ2hG3fD4=', 'data key <redacted>'],
  ['hash 9f86d081884c7d659a2feaa0c55ad015a3bf4f1b2b0b822cd15d6c15b0f00a08', 'hash <redacted>'],
  [
    'at file:///home/ann/versaloom/src/log/core/log.ts:12:3',
    'at file://~/versaloom/src/log/core/log.ts:12:3',
  ],
  ['in C:\\Users\\Ann\\Music and /srv/homes/ann/app', 'in ~\\Music and ~/app'],
])('what is private leaves the line: %s', (line, clean) => {
  expect(redactLogLine(line, '/srv/homes/ann')).toBe(clean)
})

test.each([
  '[sync] {song_id: 3b6fc5de-1111-4222-8333-444455556666, table: user_library_sync_state_extra1}',
  '[lifecycle] {session: 20260101T200000000_00ff}',
  'at draw (/assets/StartProblemScreen-B4x9kQ2a.js:1:2345)',
  'App version: 1.4 (0f3a9c21d)',
])('what tells support something stays: %s', (line) => {
  expect(redactLogLine(line)).toBe(line)
})

test.each([
  [
    Object.assign(new Error("ENOENT: no such file or directory, open '/home/ann/Amber Road.pdf'")),
    'Error: ENOENT: no such file or directory, open …',
  ],
  [
    new SyntaxError(`Unexpected token 'A', ..."he said "no" to Amber"... is not valid JSON`),
    'SyntaxError: Unexpected token …',
  ],
  [new Error('Not readable: /music/Amber Road.pdf is empty'), 'Error: Not readable: …'],
  [
    new TypeError("Cannot read properties of undefined (reading 'length')"),
    "TypeError: Cannot read properties of undefined (reading 'length')",
  ],
  [
    new Error(`duplicate key breaks "setlist_songs_pkey", it can't be`),
    `Error: duplicate key breaks "setlist_songs_pkey", it can't be`,
  ],
  [new Error('Expected\nAmber Road'), 'Error: Expected'],
])('an error is told without what it quotes: %s', (error, text) => {
  expect(errorText(error)).toBe(text)
})

test('a stack is told without the words above it', () => {
  const error = new Error('Amber Road\n    at the river')
  expect(stackText(error.stack!)).toMatch(/^ {4}at \S.*redactLogLine\.test\.ts:\d+:\d+/)
})
