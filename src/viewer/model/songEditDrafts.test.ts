import { expect, test } from 'vitest'
import { markSongEditDraftSaved, withDraftEdit } from './songEditDrafts.ts'

test('what is edited again while it is being saved goes on waiting', () => {
  const larger = withDraftEdit(new Map(), 'song', { displaySettings: 'larger' })
  const both = withDraftEdit(larger, 'song', { playbackSettings: 'slow' })
  const meanwhile = withDraftEdit(both, 'song', { displaySettings: 'huge' })
  const saved = markSongEditDraftSaved(meanwhile, 'song', both.get('song')!)
  expect(saved.get('song')).toEqual({ displaySettings: 'huge' })
  expect(markSongEditDraftSaved(saved, 'song', { displaySettings: 'huge' }).size).toBe(0)
})
