/*
 * Starts from one change that meets all four conditions and spoils a single field at a time, so
 * each case shows that its condition alone decides.
 */
import { expect, test } from 'vitest'
import { isSongChordProTextUpdate } from './textBaseMarker.ts'

test('only an edit of a song text that knows what it began with can be merged', () => {
  // A null marker still counts: just a missing key reads as undefined.
  const edit = {
    targetTable: 'songs',
    operation: 'update',
    changedFields: '["chordpro_text","title"]',
    payload: '{"id":"a","chordpro_text":"b","__text_base":null}',
  }
  expect(isSongChordProTextUpdate(edit)).toBe(true)
  for (const change of [
    { targetTable: 'band_songs' },
    { operation: 'insert' },
    { changedFields: '["title"]' },
    { changedFields: null },
    { payload: '{"id":"a","chordpro_text":"b"}' },
  ])
    expect(isSongChordProTextUpdate({ ...edit, ...change })).toBe(false)
})
