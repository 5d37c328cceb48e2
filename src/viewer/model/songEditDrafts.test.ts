/*
 * Follows the draft of one song through two edits, a third made during the save, and the end of
 * that save.
 */
import { expect, test } from 'vitest'
import { markSongEditDraftSaved, withDraftEdit } from './songEditDrafts.ts'

test('what is edited again while it is being saved goes on waiting', () => {
  const larger = withDraftEdit(new Map(), 'song', { displaySettings: 'larger' })
  const both = withDraftEdit(larger, 'song', { chordproText: 'La', baseText: '' })
  const meanwhile = withDraftEdit(both, 'song', { chordproText: 'La la' })
  // Only `chordproText` differs from what was saved, so it waits on together with its base text,
  // while `displaySettings` drops out.
  const saved = markSongEditDraftSaved(meanwhile, 'song', both.get('song')!)
  expect(saved.get('song')).toEqual({ chordproText: 'La la', baseText: '' })
  expect(markSongEditDraftSaved(saved, 'song', { chordproText: 'La la' }).size).toBe(0)
  expect(withDraftEdit(saved, 'song', { chordproText: undefined, baseText: undefined }).size).toBe(0)
})
