/*
 * Checks the order, numbering and sharing of pages in a laid-out book by the texts that stand on
 * them. The helper book runs layOutBook with the real layOutSong and joins the texts of a page
 * with spaces, so an empty string means a page without text, be it a blank one or the image of a
 * sheet.
 */
import { expect, test } from 'vitest'
import { evenFonts, textsOf, usualPrintSettings } from '../../../tests/printing.ts'
import { english } from '../../l10n/model/messages.ts'
import { defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { newBookLayoutPrefs, setPerSongOptions } from './bookLayoutPrefs.ts'
import { layOutBook, type SongPrintEntry } from './layOutBook.ts'
import { layOutSong } from './layOutSong.ts'
import { copyPrintExportOptions, defaultPrintOptions, type PrintOptionChanges } from './printExportOptions.ts'
import { noVoicings } from './songToPrint.ts'
import { createTypesetter } from './typesetter.ts'

/**
 * The title doubles as the id, which is why firstPages and setPerSongOptions are keyed by it in
 * the tests.
 */
const song = (title: string, text: string): SongPrintEntry => ({
  id: title,
  title,
  artist: null,
  key: null,
  content: {
    title,
    text,
    artist: '',
    key: null,
    originalKey: null,
    style: defaultSongDisplayStyle,
    voicings: noVoicings,
  },
})
const sheet = (title: string, pageCount: number): SongPrintEntry => ({
  id: title,
  title,
  artist: null,
  key: null,
  content: {
    sheetPages: Array.from({ length: pageCount }, (_, page) => ({
      image: `${title} ${page}`,
      width: 100,
      height: 200,
    })),
  },
})
const twoPages = 'First\n{new_page}\nSecond'

/**
 * Cover and contents are off unless a test asks for them; edit can change the layout before the
 * book is set.
 */
function book(
  songs: SongPrintEntry[],
  changes: PrintOptionChanges,
  edit = (layout: ReturnType<typeof newBookLayoutPrefs>) => layout,
) {
  const options = copyPrintExportOptions(defaultPrintOptions, {
    includeCoverPage: false,
    includeTableOfContents: false,
    ...changes,
  })
  const typesetter = createTypesetter(evenFonts)
  const { pages, firstPages } = layOutBook({
    songs,
    layout: edit(newBookLayoutPrefs(options)),
    setSong: (work) => layOutSong({ ...work, settings: usualPrintSettings, typesetter }),
    now: new Date(0),
    t: english,
    event: { title: 'Gig', description: '', date: '', location: '' },
    typesetterFor: () => typesetter,
  })
  return { pages: pages.map((page) => textsOf(page).join(' ')), firstPages }
}

const numbered = { showHeaderFooter: true, headerText: '', footerText: '{page} of {total}' }

test('cover and contents have no numbers, and blank pages count', () => {
  const songs = [song('Cat', twoPages), song('Ant', 'One'), song('Bee', 'One')]
  const rules = { evenPageRule: true, tocDottedLeader: false, includeCoverPage: true }
  const { pages, firstPages } = book(songs, {
    ...numbered,
    ...rules,
    includeTableOfContents: true,
    includeAlphabeticalIndex: true,
  })
  // Blank pages take the numbers 3 and 5, which puts Ant on 4 and Bee on 6. The total of 6 counts
  // neither the front pages nor the index.
  expect(pages).toEqual([
    'Gig',
    'Contents Cat 1 Ant 4 Bee 6',
    'Cat First 1 of 6',
    'Second 2 of 6',
    '',
    'Ant One 4 of 6',
    '',
    'Bee One 6 of 6',
    'Index Ant 4 Bee 6 Cat 1',
  ])
  // Counted from 0 with two front pages: Ant is 2 + 4 - 1 = 5.
  expect(firstPages).toEqual({ Cat: 2, Ant: 5, Bee: 7 })
})

test('the beginning of a book leaves open what depends on the others', () => {
  // Without content the song is listed but not laid out, so its number and the total stay open.
  const listed = { ...song('Bee', ''), content: undefined }
  const options = { ...numbered, includeTableOfContents: true, tocDottedLeader: false }
  expect(book([song('Ant', 'One'), listed], options).pages).toEqual([
    'Contents Ant 1 Bee …',
    'Ant One 1 of …',
  ])
})

test('songs follow on when they need no page of their own; a sheet always does', () => {
  const songs = [
    song('Ant', 'One'),
    song('Bee', twoPages),
    song('Cat', 'Three'),
    sheet('Dog', 2),
    song('Eel', 'Five'),
  ]
  const { pages, firstPages } = book(songs, { newPagePerSong: false })
  // Bee begins below Ant, and Cat below the end of Bee. Dog takes two pages of its own, and Eel
  // cannot follow on a sheet.
  expect(pages).toEqual(['Ant One Bee First', 'Second Cat Three', '', '', 'Eel Five'])
  expect(firstPages).toEqual({ Ant: 0, Bee: 0, Cat: 1, Dog: 2, Eel: 4 })
})

test('a song decides for itself what belongs to it, and the book the rest', () => {
  const own = copyPrintExportOptions(defaultPrintOptions, { showTitle: false, paperSize: 'legal' })
  const { pages } = book([song('Ant', 'One'), song('Bee', 'Two')], {}, (layout) =>
    setPerSongOptions(layout, 'Ant', own),
  )
  // Ant's own options drop its title and leave Bee's alone.
  expect(pages).toEqual(['One', 'Bee Two'])
})

test('a sheet without its file prints its title', () => {
  // An empty list of sheet pages still yields one page.
  expect(book([sheet('Dog', 0)], {}).pages).toEqual(['Dog'])
})
