/*
 * Checks `filterSetlists` on one small fixed list: where undated setlists land, and how shelf,
 * band and search narrow the result. The tests go through `find`, which completes a partial query
 * with defaults and returns only the ids.
 */
import { expect, test } from 'vitest'
import { textOrder } from '../../l10n/model/textOrder.ts'
import { filterSetlists, type SetlistQuery } from './filterSetlists.ts'
import type { SetlistRow } from './setlistRow.ts'

/**
 * The id doubles as the title, so expected ids can be read as titles in order. The cast allows
 * leaving out fields that the filter does not read.
 */
const row = (id: string, changes: Partial<SetlistRow> = {}) =>
  ({
    id,
    title: id,
    eventDate: null,
    bandId: null,
    shelf: 'current',
    modifiedAt: 0,
    ...changes,
  }) as SetlistRow

const setlists = [
  row('winter', { eventDate: 30, bandId: 'band' }),
  row('Spring', { eventDate: 10 }),
  row('undated', { modifiedAt: 9 }),
  row('Another undated'),
  row('old', { shelf: 'archive' }),
  row('gone', { shelf: 'trash' }),
]

const find = (query: Partial<SetlistQuery>) => {
  const everything = { search: '', shelf: 'current', bandId: null } as const
  const sort = { field: 'title', ascending: true } as const
  return filterSetlists(setlists, { ...everything, sort, ...query }, textOrder('en')).map(({ id }) => id)
}

test('setlists without a date stay last in both directions', () => {
  // Without dates these two tie, and the title decides. It ascends even when the dates descend, so
  // one expectation serves both directions.
  const undated = ['Another undated', 'undated']
  expect(find({ sort: { field: 'eventDate', ascending: true } })).toEqual(['Spring', 'winter', ...undated])
  expect(find({ sort: { field: 'eventDate', ascending: false } })).toEqual(['winter', 'Spring', ...undated])
  // Only 'undated' has a `modifiedAt` above 0, so it has to come first when descending.
  expect(find({ sort: { field: 'lastModified', ascending: false } })[0]).toBe('undated')
})

test('a list shows one shelf, one band and what is searched', () => {
  expect(find({})).toEqual(['Another undated', 'Spring', 'undated', 'winter'])
  // The search is trimmed and ignores case, and it also matches in the middle of a title.
  expect(find({ search: ' UNDATED ' })).toEqual(['Another undated', 'undated'])
  expect(find({ bandId: 'band' })).toEqual(['winter'])
  expect(find({ bandId: '' })).not.toContain('winter')
  expect([...find({ shelf: 'archive' }), ...find({ shelf: 'trash' })]).toEqual(['old', 'gone'])
})
