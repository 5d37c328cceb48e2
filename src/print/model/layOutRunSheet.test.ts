/*
 * Prints small made-up evenings on A4 and checks the finished pages by the texts and baselines
 * found on them. One helper fills a song with empty facts, the other wraps songs in a fixed event
 * and changes a few options, so that a test names only what it is about.
 */
import { expect, test } from 'vitest'
import { evenFonts, textRuns, textsOf } from '../../../tests/printing.ts'
import { layOutRunSheet, type RunSheetEntry } from './layOutRunSheet.ts'
import { paperFormat } from './pageFormat.ts'
import { parseSetlistPrintOptions, type SetlistPrintOptions } from './setlistPrintOptions.ts'
import { createTypesetter } from './typesetter.ts'

const song = (title: string, facts: Partial<RunSheetEntry> = {}): RunSheetEntry => ({
  title,
  artist: '',
  key: null,
  capo: '',
  playtime: null,
  notes: '',
  stickyNotes: [],
  ...facts,
})

const print = (songs: RunSheetEntry[], changes: Partial<SetlistPrintOptions> = {}) =>
  layOutRunSheet({
    sheet: {
      event: { title: 'Gig', description: 'Doors at 7', date: '3/7/2026', location: ' Mill ' },
      bandName: '',
      stickyNotes: ['Water'],
      songs,
    },
    options: { ...parseSetlistPrintOptions(''), ...changes },
    format: paperFormat('a4'),
    typesetter: createTypesetter(evenFonts),
  })

test('everything that is known stands on the sheet, and only what is wanted', () => {
  const songs = [
    song('Amber Road', {
      artist: 'Mill Town',
      key: 'G',
      capo: 'Capo 2',
      playtime: 185,
      notes: 'Slow',
      stickyNotes: ['Bow'],
    }),
    song('Blue'),
  ]
  // The location goes in as ' Mill ' and comes out trimmed, on one line with the date.
  const head = ['Gig', '3/7/2026   •   Mill', 'Doors at 7', '•  Water']
  // In the order of the page: the key stands before the playtime, and 185 seconds read 3:05.
  const facts = ['Mill Town', 'G', '3:05', 'Capo 2', 'Slow', 'Bow']
  expect(textsOf(print(songs)[0]!)).toEqual([...head, '1.', 'Amber Road', ...facts, '2.', 'Blue'])
  const bare = {
    showDescription: false,
    showEventDate: false,
    showEventLocation: false,
    showStickyNotes: false,
    showElementNotes: false,
    showPlaytime: false,
    showKey: false,
    showArtist: false,
  }
  expect(textsOf(print(songs, { ...bare, positionStyle: 'bullet' })[0]!)).toEqual([
    'Gig',
    '•',
    'Amber Road',
    '•',
    'Blue',
  ])
})

test('a song stays together, later pages name the evening, and a note longer than a page goes on', () => {
  const notes = Array.from({ length: 90 }, (_, index) => `note ${index}`)
  const songs = [
    ...Array.from({ length: 60 }, (_, index) => song(`Song ${index}`, { artist: 'Mill Town' })),
    song('Last', { notes: notes.join('\n') }),
  ]
  const pages = print(songs)
  expect(pages.length).toBeGreaterThan(3)
  for (const page of pages.slice(1)) {
    expect(textsOf(page)[0]).toBe('Gig')
    // The artist right below the running title would mean that a page break had cut a song off
    // from its own title.
    expect(textsOf(page)[1]).not.toBe('Mill Town')
  }
  const printed = pages.flatMap(textsOf)
  // Compared as a whole list, so a note line that is lost, doubled or out of order at a page break
  // fails here.
  expect(printed.filter((text) => text.startsWith('note '))).toEqual(notes)
  // 56 is the margin that the layout keeps free at the foot of a page.
  for (const run of pages.flatMap(textRuns)) expect(run.baseline).toBeLessThan(paperFormat('a4').height - 56)
})
