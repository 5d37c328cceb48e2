/*
 * Narrows setlists to one shelf, optionally one band and a search text, and sorts what is left.
 * Filtering makes a new array, so the sort in place does not touch the caller's list. Ties in the
 * chosen field are settled by title and then by id, both ascending whatever the direction, so the
 * order does not depend on that of the input.
 */
import type { CompareTexts } from '../../l10n/model/textOrder.ts'
import type { SetlistRow, SetlistShelf } from './setlistRow.ts'
import type { SetlistSortField } from './setlistSortField.ts'

export interface SetlistQuery {
  readonly search: string
  readonly shelf: SetlistShelf
  /** "" for the setlists without a band, `null` for all. */
  readonly bandId: string | null
  readonly sort: { readonly field: SetlistSortField; readonly ascending: boolean }
}

export function filterSetlists(
  setlists: readonly SetlistRow[],
  query: SetlistQuery,
  compareTexts: CompareTexts,
): readonly SetlistRow[] {
  const { shelf, bandId, sort } = query
  // A blank search becomes an empty text, which every title includes, so it filters nothing out.
  const search = query.search.trim().toLowerCase()
  return setlists
    .filter(
      (setlist) =>
        setlist.shelf === shelf &&
        (bandId === null || (setlist.bandId ?? '') === bandId) &&
        setlist.title.toLowerCase().includes(search),
    )
    .sort(
      (a, b) =>
        compareBy[sort.field](a, b, sort.ascending ? 1 : -1, compareTexts) ||
        compareTexts(a.title, b.title) ||
        (a.id < b.id ? -1 : 1),
    )
}

type Compare = (a: SetlistRow, b: SetlistRow, direction: 1 | -1, compareTexts: CompareTexts) => number

/**
 * Each comparison applies the direction itself. Were the result negated outside, undated evenings
 * would move to the front when descending.
 */
const compareBy: Readonly<Record<SetlistSortField, Compare>> = {
  title: (a, b, direction, compareTexts) => direction * compareTexts(a.title, b.title),
  lastModified: (a, b, direction) => direction * (a.modifiedAt - b.modifiedAt),
  // An evening without a date stands behind the others, whichever way they go.
  eventDate: (a, b, direction) => {
    // Two undated evenings give 1 - 1 = 0 and go on to the title; if only `a` is undated, 1 - 0 =
    // 1 puts it behind `b`.
    if (a.eventDate === null || b.eventDate === null)
      return Number(a.eventDate === null) - Number(b.eventDate === null)
    return direction * (a.eventDate - b.eventDate)
  },
}
