/*
 * Pins the layout of the report text and the cut at 100,000 characters, by splitting each built
 * report at its content heading and checking both halves.
 */
import { expect, test } from 'vitest'
import { buildAbuseReportText } from './abuseReport.ts'

// The last two rows sit on either side of the limit: 100,000 characters stay whole, 100,001 lose
// one and gain a note.
test.each<[string | undefined, string]>([
  [undefined, '(none — this report is about the account)\n'],
  [' \n', '(none — this report is about the account)\n'],
  ['x'.repeat(100_000), `${'x'.repeat(100_000)}\n`],
  ['x'.repeat(100_001), `${'x'.repeat(100_000)}\n… (1 more characters cut)\n`],
])('a report holds as much of the content as it has room for (%#)', (content, expected) => {
  const target = { context: 'connection', userId: 'eve', label: 'Eve' } as const
  const report = { id: '1', target, reason: 'harassment', description: '', alsoBlocks: false } as const
  const circumstances = { reporterId: undefined, appVersion: '1.0', platform: 'linux', content }
  const [facts, received] = buildAbuseReportText(report, circumstances).split(
    '\n\n--- reported content (as the reporter received it) ---\n',
  )
  // `slice(1)` drops the title line; the share and band fields are undefined here and so have no
  // line.
  expect(facts!.split('\n').slice(1)).toEqual([
    'reason:          harassment',
    'context:         connection',
    'reported_user:   eve',
    'reported_label:  Eve',
    'reporter_user:   (not signed in)',
    'also_blocked:    false',
    'app_version:     1.0',
    'platform:        linux',
  ])
  expect(received).toBe(expected)
})
