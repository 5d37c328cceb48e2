/*
 * Pins down the wording of a diagnostic report, the summary of changed looks, and the way an
 * incident takes. The facts are picked to reach the fallbacks and edge cases of the report. The
 * looks are compared line by line, so a change of wording or order there breaks the test on
 * purpose or not.
 */
import { expect, test } from 'vitest'
import { defaultPrintOptions } from '../../print/model/printExportOptions.ts'
import { copySongBlockStyleWith } from '../../song/model/songBlockStyle.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { describeDisplayAndPrint } from './describeDisplayAndPrint.ts'
import { buildDiagnosticReport, describeScreen, type ReportFacts } from './diagnosticReport.ts'
import { routeIncident } from './incidentRoute.ts'

/**
 * `lastSync` 0 is a real time and must not read as never synced; `tags` stands before `songs` to
 * show that the tables get sorted.
 */
const facts: ReportFacts = {
  build: { version: '1.4', revision: '0f3a9c21d', channel: 'sideload', platform: 'linux' },
  device: 'linux 6',
  screen: describeScreen({ width: 411, height: 914, pixelRatio: 2.625 }),
  logLevel: 'advanced',
  disabledLogAreas: ['midi', 'osc'],
  sync: {
    server: null,
    isSyncing: false,
    lastSync: 0,
    failure: 'offline',
    waiting: 3,
    unreadable: { tags: { active: 1, trash: 0 }, songs: { active: 2, trash: 1 } },
    interval: 'min5',
  },
  displayAndPrint: '--- Display/Print ---',
  incident: { summary: 'Uncaught', build: undefined, scene: 'last words' },
  log: 'a line',
}

test('a report reads the same for everybody who looks into it', () => {
  // The blank address must become "(not provided)", and the comment loses its line break.
  const words = { category: 'crash', email: ' ', comment: 'Gone\n', locale: 'de' }
  // The screen works out as 411 × 2.625 = 1078.875, rounded to 1079, and 914 × 2.625 = 2399.25,
  // rounded to 2399. Of the unreadable songs, 2 active and 1 in trash make 3.
  const lines = buildDiagnosticReport(facts, words).split('\n')
  const expected = [
    ...['App version: 1.4', 'Git: 0f3a9c21d', 'Screen: 1079x2399 logical=411x914 dpr=2.63'],
    ...[
      'Incident build: unknown (the run that armed it did not record one)',
      'Disabled log areas: midi, osc',
    ],
    ...['Email: (not provided)', 'Comment:', 'Gone', 'Supabase configured: false'],
    ...['Last sync: 1970-01-01T00:00:00.000Z', 'Last error: offline', 'last words', 'a line'],
    'Unreadable server rows: songs=3 (2 active, 1 in trash), tags=1 (1 active, 0 in trash)',
  ]
  // Looks for whole lines in any order; on failure the missing ones are shown.
  expect(expected.filter((line) => !lines.includes(line))).toEqual([])
})

test('of the looks, a report tells what a musician has changed, and whether its fonts are there', () => {
  const looks = {
    style: defaultSongDisplayStyle,
    print: defaultPrintOptions,
    fonts: [{ name: 'Lato', faces: { regular: '', bold: '' } }],
    downloaded: ['Lato'],
  }
  expect(describeDisplayAndPrint(looks)).toContain('all at defaults.')
  // Only family and size change; the italic expected below comes from the default style, as do
  // size 22 and bold of the title.
  const chorusStyle = copySongBlockStyleWith(looks.style.chorusStyle, { fontFamily: 'Lato', fontSize: 16.5 })
  const titleStyle = copySongBlockStyleWith(looks.style.titleStyle, { fontFamily: 'Foo Sans' })
  const style = copySongDisplayStyle(looks.style, { chorusStyle, titleStyle, showChords: false, scale: 1.25 })
  // Title comes before chorus because the order is that of the report, not of the changes. Source
  // Code Pro comes from a default style and is listed although no block with it was changed.
  expect(describeDisplayAndPrint({ ...looks, style }).split('\n')).toEqual([
    '--- Display/Print ---',
    'Print: a4 portrait scale=100% columns=1 mono=false diagrams=off',
    'Song styles (non-default): title: Foo Sans/22/bold; chorus: Lato/16.5/italic',
    'Display (non-default): showChords=false, scale=1.25',
    'Fonts in use: Foo Sans (not in registry, unknown); Lato (downloaded, regular+bold); Source Code Pro (not in registry, unknown)',
  ])
})

// An unknown session keeps the incident even if it could be sent. Without a session, seriousness
// decides between asking and forgetting; with an active one, the permission to send decides, and
// without it even a minor incident is asked about.
test.each([
  ['unknown', true, true, 'keep'],
  ['none', false, false, 'forget'],
  ['none', false, true, 'ask'],
  ['active', true, true, 'send'],
  ['active', false, false, 'ask'],
] as const)('an incident with a session that is %s, sent by itself: %s, serious: %s: %s', (...situation) => {
  const [session, maySend, isSerious, route] = situation
  expect(routeIncident({ session, maySend, isSerious })).toBe(route)
})
