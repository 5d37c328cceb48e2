import { expect, test } from 'vitest'
import { withDraftEdit, withoutSavedDraft } from './songEditDrafts.ts'

test('what is edited again while it is being saved goes on waiting', () => {
  const larger = withDraftEdit(new Map(), 'song', { displaySettings: 'larger' })
  const both = withDraftEdit(larger, 'song', { playbackSettings: 'slow' })
  const meanwhile = withDraftEdit(both, 'song', { displaySettings: 'huge' })
  const saved = withoutSavedDraft(meanwhile, 'song', both.get('song')!)
  expect(saved.get('song')).toEqual({ displaySettings: 'huge' })
  expect(withoutSavedDraft(saved, 'song', { displaySettings: 'huge' }).size).toBe(0)
})
