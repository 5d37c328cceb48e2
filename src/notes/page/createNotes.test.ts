/*
 * Checks which notes shownNotes yields as the played entry, theater mode, the hiding flag and the
 * sidebar change.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'

test('notes show on stage and where the song has room; while a setlist is played, with those of its entry', async () => {
  const { core, notes, shell, setlists, openNewSong, runCommand, theater } = openNotesWindow()
  const { id: songId } = await openNewSong()
  const evening = await core.setlists.createSetlist('Evening')
  // The same song twice: both entries share the song's note, so the entry id alone tells 'first'
  // from 'second'.
  await core.setlists.addSongsToSetlist(evening, [songId, songId])
  await setlists.startSetlistPerformance(evening)
  const [first, second] = (await once(setlists.entries, (entries) => entries?.length === 2))!
  // A note is added without words, so the content follows in a second call that names it by id and
  // kind.
  const write = async (content: string, owner: Parameters<typeof core.notes.addNote>[0]) =>
    core.notes.changeNote({ id: await core.notes.addNote(owner), kind: owner.kind }, { content })
  await write('song', { kind: 'song', songId })
  await write('evening', { kind: 'setlist', setlistId: evening, entryId: null })
  await write('first', { kind: 'setlist', setlistId: evening, entryId: first!.id })
  await write('second', { kind: 'setlist', setlistId: evening, entryId: second!.id })
  const shown = () => notes.shownNotes.value.map(({ content }) => content)

  theater.setTheaterMode(true)
  // Polled, because the stored notes reach the page asynchronously. The checks after a plain
  // signal write can read at once.
  await expect.poll(shown).toEqual(['song', 'evening', 'first'])
  runCommand('next_setlist_entry')
  await expect.poll(shown).toEqual(['song', 'evening', 'second'])
  theater.stickyNotesHiddenInTheater.value = true
  expect(shown()).toEqual([])

  theater.setTheaterMode(false)
  expect(shown()).toEqual([])
  shell.toggleSidebar()
  // Back to three in normal view: the song's, the setlist's and the current entry's. This needs
  // the hiding flag to be false again, as it overrules the other conditions in any mode.
  expect(shown()).toHaveLength(3)
})

function openNotesWindow() {
  const appWindow = openTestWindow()
  // A standing subscription keeps the computed signals live between reads; subscribe returns its
  // own disposer, which runs when the test ends.
  onTestFinished(appWindow.notes.shownNotes.subscribe(() => {}))
  return appWindow
}
