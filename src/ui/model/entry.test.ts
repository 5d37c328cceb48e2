/*
 * Drives the typing, following, keeping and committing of entry.ts through the rules of several
 * fields, since the outcome depends on both. The tests of single values go through enter, which
 * starts from a written value, types over it and commits. The others chain the calls by hand and
 * pass the returned entry on, because no function changes the entry it is given.
 */
import { expect, test } from 'vitest'
import { commitEntry, type EntryRules, followEntry, keepEntry, startEntry, typeEntry } from './entry.ts'
import { durationEntry } from './minutesSeconds.ts'
import { musicalKeyEntry } from './musicalKey.ts'
import { metronomeTempoEntry, songTempoEntry } from './tempo.ts'
import { textEntry } from './textEntry.ts'
import { timeWithTenthsEntry } from './timeWithTenths.ts'
import { unitValueEntry } from './unitValue.ts'
import { countEntry, wholeNumberEntry } from './wholeNumber.ts'

/** What the field reports and shows after a text was typed and left. */
function enter<Value>(rules: EntryRules<Value>, before: Value, text: string) {
  const { entry, value } = commitEntry(typeEntry(startEntry(rules.write(before)), text), rules)
  return [value, entry.text]
}

test('Enter, the loss of focus and a tap outside report one value once', () => {
  const first = commitEntry(typeEntry(startEntry('5:00'), '3'), durationEntry)
  expect(first.value).toBe(180_000)
  // The first commit settled the text on "3:00", so the second finds text and settled equal and
  // reports nothing.
  expect(commitEntry(first.entry, durationEntry).value).toBeUndefined()
  expect(enter(durationEntry, 180_000, ' 03:00')).toEqual([undefined, '3:00'])
})

test('looking at a rounded text keeps the exact value behind it', () => {
  const rules = timeWithTenthsEntry(null)
  expect(commitEntry(startEntry(rules.write(83_470)), rules).value).toBeUndefined()
})

test('a value that rounds to the text before it is still another value', () => {
  const size = unitValueEntry({ kind: 'points', minimum: 8, maximum: 40 }, false)
  // "11.5" is written as "12", the text already settled, so only comparing 11.5 with the 12 read
  // from that text shows the change.
  expect(enter(size, 12, '11,5')).toEqual([11.5, '12'])
  expect(enter(size, 12, '12.0')).toEqual([undefined, '12'])
})

test('a text follows its value until somebody types', () => {
  expect(followEntry(startEntry('Old'), 'New').text).toBe('New')
  const typed = followEntry(typeEntry(startEntry('Old'), 'Mine'), 'New')
  expect(typed.text).toBe('Mine')
  // An unreadable text gives way to the settled one, which followEntry has meanwhile moved from
  // "Old" to "New".
  expect(commitEntry(typed, { write: String, read: () => undefined }).entry.text).toBe('New')
})

test('words that are kept while somebody types on stay under the hand, and are news once', () => {
  const kept = keepEntry(typeEntry(startEntry('Old'), 'Start '), textEntry)
  expect([kept.value, kept.entry.text]).toEqual(['Start', 'Start '])
  // Settled is now "Start" while the text keeps its space; both read as "Start", so the same words
  // are not reported again.
  expect(keepEntry(kept.entry, textEntry).value).toBeUndefined()
  expect(followEntry(kept.entry, 'Start').text).toBe('Start ')
  // Taken back before the value has come round.
  const back = typeEntry(kept.entry, 'Old')
  expect(followEntry(back, 'Start').text).toBe('Old')
  // "Old" is news here, because the entry has been settled on "Start" since the keep; compared
  // with the first text, the change would be lost.
  expect(commitEntry(back, textEntry).value).toBe('Old')
})

test('a key that cannot be read stays, marked, until the next keystroke', () => {
  const { entry, value } = commitEntry(typeEntry(startEntry('Am'), 'Cm7'), musicalKeyEntry)
  expect([entry.text, entry.refused, value]).toEqual(['Cm7', true, undefined])
  expect(typeEntry(entry, 'Cm').refused).toBe(false)
  // The text equals the settled "Am" again, so commitEntry returns a fresh entry without the mark.
  expect(commitEntry(typeEntry(entry, 'Am'), musicalKeyEntry).entry.refused).toBe(false)
})

test.for([
  ['3', 180_000, '3:00'],
  ['90', 90_000, '1:30'],
  ['0:00', 1_000, '0:01'],
  ['4:75', 299_000, '4:59'],
  ['200:00', 10_800_000, '180:00'],
  ['0', undefined, '5:00'],
  ['-1:30', undefined, '5:00'],
  ['1:2:3', undefined, '5:00'],
  ['abc', undefined, '5:00'],
])('duration %s', ([text, value, shown]) => {
  expect(enter(durationEntry, 300_000, text as string)).toEqual([value, shown])
})

test.for([
  ['1:23.45', 83_400, '1:23.4'],
  ['1:23.', 83_000, '1:23.0'],
  ['1:75', 120_000, '2:00.0'],
  ['95', 95_000, '1:35.0'],
  ['1.25', 1_250, '0:01.2'],
  ['-1:30', 0, '0:00.0'],
  ['', null, ''],
  ['1:2:3', undefined, '0:05.0'],
])('time %s', ([text, value, shown]) => {
  // Null is a value that gets reported and empties the field; undefined reports nothing and brings
  // back "0:05.0" for the 5,000 ms from before.
  expect(enter(timeWithTenthsEntry(120_000), 5_000, text as string)).toEqual([value, shown])
})

test('whole numbers stay in their range', () => {
  const channel = wholeNumberEntry({ minimum: 1, maximum: 16 })
  expect(enter(countEntry, 5, '')).toEqual([0, '0'])
  expect(enter(countEntry, 5, '1234')).toEqual([999, '999'])
  expect(enter(countEntry, 5, 'x')).toEqual([undefined, '5'])
  expect(enter(channel, 5, '40')).toEqual([16, '16'])
  expect(enter(channel, 5, 'x')).toEqual([undefined, '5'])
})

test('a song may lose its tempo, the metronome never does', () => {
  expect(enter(songTempoEntry, 90, '120.5')).toEqual([121, '121'])
  expect(enter(songTempoEntry, 90, '12')).toEqual([30, '30'])
  expect(enter(songTempoEntry, 90, '')).toEqual([null, ''])
  expect(enter(songTempoEntry, 89.5, 'abc')).toEqual([undefined, '90'])
  expect(enter(metronomeTempoEntry, 90, '999')).toEqual([300, '300'])
  // Zero is turned down before clamping, which would have made it 30.
  expect(enter(metronomeTempoEntry, 90, '0')).toEqual([undefined, '90'])
  expect(enter(metronomeTempoEntry, 90, '')).toEqual([undefined, '90'])
})
