/*
 * Tests printing through the core and the page together, in a test window. Values of the core are
 * watched through mirrors, and `once` waits until one of them meets a condition, because changes
 * arrive there some time after the call. Printed pages are judged by their marks: their texts in
 * order, or the circles of chord diagrams.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { textsOf } from '../../../tests/printing.ts'
import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { parseBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import {
  copyPrintExportOptions,
  defaultPrintOptions,
  encodePrintExportOptions,
  type PrintOptionChanges,
  parsePrintExportOptions,
  samePrintOptions,
} from '../model/printExportOptions.ts'
import { createBook } from '../page/createBook.ts'

/**
 * Full options as text: the defaults with only the named changes.
 */
const encoded = (changes: Parameters<typeof copyPrintExportOptions>[1]) =>
  encodePrintExportOptions(copyPrintExportOptions(defaultPrintOptions, changes))

test('a saved layout is written over under its name, whatever the case, and each kind has its own', async () => {
  const { core } = openTestWindow()
  const layouts = mirrorOf(core.print.printLayouts)
  // Keeps the mirror up to date, as `layouts.value` is read directly below.
  layouts.subscribe(() => {})
  await core.print.savePrintLayout('song', 'gig', encoded({ columnCount: 2 }))
  await core.print.savePrintLayout('setlist', 'Gig', encoded({}))
  // The spaces are trimmed before the name is cut to 30 letters, and `Gig` then replaces `gig` of
  // the same kind.
  expect(await core.print.savePrintLayout('song', `  Gig${' '.repeat(40)}`, encoded({ scale: 0.8 }))).toBe(
    'Gig',
  )
  expect(await core.print.savePrintLayout('song', 'x'.repeat(40), encoded({}))).toHaveLength(30)
  // A name of nothing but spaces is refused with an empty answer, and the list below shows that
  // nothing was stored.
  expect(await core.print.savePrintLayout('song', '  ', encoded({}))).toBe('')
  expect(layouts.value?.map(({ kind, name }) => `${kind} ${name}`)).toEqual([
    'song Gig',
    'setlist Gig',
    `song ${'x'.repeat(30)}`,
  ])
  // The column count is 1 again, not 2: saving over a layout replaces all of its options and
  // merges nothing.
  const { scale, columnCount } = parsePrintExportOptions(layouts.value![0]!.options)
  expect([scale, columnCount]).toEqual([0.8, 1])
  await core.print.deletePrintLayout(layouts.value![0]!.id)
  expect(layouts.value).toHaveLength(2)
})

test('resetting the preferences also resets how things are printed, and keeps saved layouts', async () => {
  const { core } = openTestWindow()
  const [options, active, layouts] = [
    mirrorOf(core.print.printExportOptions),
    mirrorOf(core.print.activePrintLayouts),
    mirrorOf(core.print.printLayouts),
  ]
  // The text before any change, to be compared with after the reset.
  const first = await once(options, (text) => text !== undefined)
  await core.print.setPrintExportOptions(encoded({ showTitle: false, columnCount: 3 }))
  await core.print.savePrintLayout('song', 'Gig', encoded({}))
  // A preference that has nothing to do with printing, so that the reset can be seen to cover
  // both.
  await core.preferences.change({ chordNotation: 'german' })
  await core.print.setActivePrintLayout('song', { name: 'Gig', options: encoded({}) })
  await once(active, (active) => active?.song?.name === 'Gig')
  await core.preferences.resetAllUiPreferences()
  await once(mirrorOf(core.preferences.uiPreferences), (shown) => shown?.chordNotation === 'western')
  await once(options, (text) => text === first)
  await once(active, (active) => active?.song === null)
  // The saved layout outlives the reset; only its being active is undone.
  await once(layouts, (layouts) => layouts?.length === 1)
})

test('a song that names its columns changes nothing else of how things are printed', async () => {
  const { core, openNewSong, printing } = openTestWindow()
  await core.print.setPrintExportOptions(encoded({ paperSize: 'legal', showHeaderFooter: true }))
  await openNewSong('{columns: 2}\n[G]Amber')
  void printing.openSongPrintDialog()
  // The dialog is not awaited; the stored options show that it has taken the columns from the
  // song.
  const stored = await once(
    mirrorOf(core.print.printExportOptions),
    (text) => text?.includes('"columnCount":2') ?? false,
  )
  expect(parsePrintExportOptions(stored!)).toMatchObject({ paperSize: 'legal', showHeaderFooter: true })
})

test('the printed song is the one on the screen: in its key', async () => {
  const { openNewSong, printing, core, transposition } = openTestWindow()
  await openNewSong('{key: G}\n[G]Amber [C]road')
  await transposition.transposeSongBy(2)
  const { pages } = await core.print.previewSong(printing.songToPrint.value!, encoded({}))
  // Two steps up turn G into A and C into D, in the key line as well as above the words.
  expect(textsOf(pages[0]!)).toEqual(['Amber Road', 'Key: A', 'A', 'Amber', 'D', 'road'])
})

test('a chord is printed with the shape that its song defines', async () => {
  const { openNewSong, songScreen, printing, core } = openTestWindow()
  const printedDots = async (text: string) => {
    const { id } = await openNewSong(text)
    // Without this wait, the song opened before could still be the one that is printed.
    await once(songScreen.openSong, (song) => song?.id === id)
    const options = encoded({ chordDiagramPosition: 'topOfSong' })
    const { pages } = await core.print.previewSong(printing.songToPrint.value!, options)
    // Only filled circles count as dots, so outlined ones do not disturb the number.
    return pages[0]!.marks.filter((mark) => mark.kind === 'circle' && mark.fill !== undefined).length
  }
  expect(await printedDots('[Em7]road')).toBeLessThan(5)
  // The defined shape presses five strings and leaves one open, hence five dots. The first check
  // makes sure that the shape chosen without a definition has fewer.
  expect(await printedDots('{define: Em7 frets 0 2 2 4 3 3}\n[Em7]road')).toBe(5)
})

/** A setlist, opened as a book. */
async function openTestBook() {
  const appWindow = openTestWindow()
  const { core, clock } = appWindow
  const setlistId = await core.setlists.createSetlist('Gig')
  const book = createBook(appWindow, setlistId)
  const stored = mirrorOf(core.print.setlistBookLayout, setlistId)
  // Holds the layout alive for the whole test, so that `book.layout.value` can be read at any
  // time.
  onTestFinished(book.layout.subscribe(() => {}))
  await once(stored, (text) => text !== undefined)
  return {
    ...appWindow,
    setlistId,
    book,
    /** Lets the core write what it has heard of. */
    write: async (changes: PrintOptionChanges) => {
      // Waits until applying the changes to the stored book alters nothing, which means they have
      // arrived. Only then is the clock moved on, or it would pass before there was anything to
      // write.
      await once(stored, (text) => {
        const { book } = parseBookLayoutPrefs(text!)
        return samePrintOptions(copyPrintExportOptions(book, changes), book)
      })
      clock.advance(250)
    },
  }
}

test('two changes of a book within a moment are both kept', async () => {
  const { book, write } = await openTestBook()
  // Neither change is awaited, so the second starts while the first is still under way.
  const changes = [
    book.changeOptions({ showTitle: false }),
    book.changeOptions({ songOrder: 'groupedByKey' }),
  ]
  const both = { showTitle: false, songOrder: 'groupedByKey' } as const
  // Both show at once, before anything is written, and again after the writing below.
  expect(book.layout.value!.book).toMatchObject(both)
  await write(both)
  await Promise.all(changes)
  expect(book.layout.value!.book).toMatchObject(both)
})

test('who moves a song in a sorted book is told that it follows the setlist from now on', async () => {
  const { book, said } = await openTestBook()
  void book.changeOptions({ songOrder: 'alphabeticalByTitle' })
  void book.followSetlistOrder()
  // The second call finds the setlist's order already in place and says nothing, so there is one
  // message, not two.
  void book.followSetlistOrder()
  expect(book.layout.value!.book.songOrder).toBe('setlist')
  expect(said).toEqual(['Switched to manual setlist order so your new order sticks'])
})

test('a book that cannot be stored says so and is as before', async () => {
  const { book, write, lockLibrary, said } = await openTestBook()
  // Locked only after the book is open, so that reading succeeds and just the writing fails.
  lockLibrary()
  const change = book.changeOptions({ showTitle: false })
  await write({ showTitle: false })
  // Awaited after `write`, which moves the clock on for the change to be stored.
  await change
  expect(said).toEqual([expect.stringContaining('in use by another program')])
  // True is the default, so the failed change has been taken back on the page.
  expect(book.layout.value!.book.showTitle).toBe(true)
})

test('a book is laid out anew when one of its songs holds other words', async () => {
  const { core, printing, book, setlistId } = await openTestBook()
  const id = await core.library.createSongFromText({ title: 'Amber', text: '[C]One' })
  await core.setlists.addSongsToSetlist(setlistId, [id])
  const document = printing.bookDocument({ id: setlistId, title: 'Gig' }, book)
  const first = await once(document, (document) => document !== undefined)
  printing.writeSongText(id, { text: '[C]Two', baseText: '[C]One' })
  await printing.saveSongText(id)
  // Compares the objects themselves: a new document must take the place of the first one.
  await once(document, (document) => document !== first)
})

test('a run sheet knows the key that a song is played in and what is noted, and skips what is gone', async () => {
  const { core } = openTestWindow()
  const add = (title: string) => core.library.createSongFromText({ title, text: '{key: C}\n[C]One' })
  const songIds = [await add('Amber'), await add('Blue'), await add('Coral')]
  const setlistId = await core.setlists.createSetlist('Gig')
  await core.setlists.addSongsToSetlist(setlistId, songIds)
  const entries = (await once(
    mirrorOf(core.setlists.entries, setlistId),
    (entries) => entries?.length === 3,
  ))!
  // Only the third song is moved, so that C and D on the sheet tell the two cases apart.
  await core.setlists.setSetlistEntryTranspose(entries[2]!.id, 2)
  await core.setlists.setSetlistEntryNotes(entries[2]!.id, 'Start softly')
  // Its entry stays in the setlist without a song. The sheet leaves it out and numbers on without
  // a gap, so Coral is second.
  await core.library.moveSong(songIds[1]!, 'delete')
  const { pages } = await core.print.previewRunSheet(setlistId, '')
  expect(textsOf(pages[0]!)).toEqual(['Gig', '1.', 'Amber', 'C', '2.', 'Coral', 'D', 'Start softly'])
})

test('what is written beside the book never goes over what was written elsewhere meanwhile', async () => {
  const { core, printing } = openTestWindow()
  const baseText = 'One\nTwo'
  const id = await core.library.createSongFromText({ title: 'Amber', text: baseText })
  const stored = mirrorOf(core.songs.song, id)
  const save = (text: string, baseText: string) => {
    printing.writeSongText(id, { text, baseText })
    return printing.saveSongText(id)
  }
  expect(await save(`{new_page}\n${baseText}`, baseText)).toBe(true)
  // Still names the old text as its base although the first save has replaced it, so it is turned
  // down and the stored words remain.
  expect(await save('One\nDeux', baseText)).toBe(false)
  expect((await once(stored, (song) => song !== undefined))?.chordproText).toBe(`{new_page}\n${baseText}`)
})
