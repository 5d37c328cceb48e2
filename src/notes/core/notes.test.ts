/*
 * Follows sticky notes through a test library on the memory platform: writing, copying, stacking,
 * deleting and restoring them, and whom the notes of a setlist belong to. The lists under test are
 * live, so `notes.value` is read again after each change.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nameOf } from '../model/stickyNote.ts'
import { createNotes } from './notes.ts'

/**
 * Each call opens a library of its own, which is closed when the test ends.
 */
function openNotes() {
  const { needs, outbox, db, close } = openTestLibrary(createMemoryPlatform())
  onTestFinished(close)
  return { ...createNotes({ ...needs, signedInUserId: signal('me') }), outbox, db }
}

test('a note is written, copied, laid on top, deleted and brought back', () => {
  const { addNote, changeNote, duplicateNote, deleteNote, restoreNote, songStickyNotes, outbox } = openNotes()
  const notes = songStickyNotes.of('song')
  // `addNote` returns only the id; the kind is needed as well, since it selects the table.
  const first = { id: addNote({ kind: 'song', songId: 'song' }), kind: 'song' } as const
  changeNote(first, { content: 'Slower', locked: true, hidden: true })
  // A copy lies 0.03 further right, but at most at 1 - 0.3 = 0.7. So 0.68 becomes 0.7, not 0.71.
  const copy = duplicateNote(first)!
  expect(notes.value).toMatchObject([
    { id: first.id, content: 'Slower', posDx: 0.68, widthFrac: 0.3, locked: true },
    { id: copy, content: 'Slower', posDx: 0.7, locked: false, hidden: false },
  ])

  changeNote(first, { posDx: 0.5 }, { onTop: true })
  expect(notes.value.map(({ id }) => id)).toEqual([copy, first.id])
  const before = outbox().length
  // The note lies on top already and nothing is edited, so there is no change to send.
  changeNote(first, {}, { onTop: true })
  expect(outbox()).toHaveLength(before)

  deleteNote(first)
  expect(notes.value).toHaveLength(1)
  // Clears only the deletion mark, so place and stacking order are those from before.
  restoreNote(first)
  expect(notes.value.at(-1)).toMatchObject({ id: first.id, posDx: 0.5 })
})

test('a note of a setlist belongs to the whole evening or to one entry, and to who wrote it', () => {
  const { addNote, duplicateNote, setlistStickyNotes, db } = openNotes()
  addNote({ kind: 'setlist', setlistId: 'evening', entryId: null })
  addNote({ kind: 'setlist', setlistId: 'evening', entryId: 'entry' })
  const notes = setlistStickyNotes.of('evening')
  duplicateNote(
    nameOf(notes.value.find(({ owner }) => owner.kind === 'setlist' && owner.entryId === 'entry')!),
  )
  expect(notes.value.map(({ owner }) => owner.kind === 'setlist' && owner.entryId).toSorted()).toEqual([
    'entry',
    'entry',
    null,
  ])
  // A `StickyNote` does not carry the owner's id, so the table itself is asked.
  expect(db.all('SELECT DISTINCT owner_id FROM setlist_sticky_notes')).toEqual([{ owner_id: 'me' }])
})
