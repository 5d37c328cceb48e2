import type { SetlistRow, SetlistShelf } from './setlistRow.ts'
import type { SetlistSortField } from './setlistSortField.ts'

export interface SetlistQuery {
  readonly search: string
  readonly shelf: SetlistShelf
  /** "" for the setlists without a band, `null` for all. */
  readonly bandId: string | null
  readonly sort: { readonly field: SetlistSortField; readonly ascending: boolean }
}

export function filterSetlists(setlists: readonly SetlistRow[], query: SetlistQuery): readonly SetlistRow[] {
  const { shelf, bandId, sort } = query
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
        compareBy[sort.field](a, b, sort.ascending ? 1 : -1) ||
        compare(a.title.toLowerCase(), b.title.toLowerCase()) ||
        compare(a.id, b.id),
    )
}

type Compare = (a: SetlistRow, b: SetlistRow, direction: 1 | -1) => number

const compareBy: Readonly<Record<SetlistSortField, Compare>> = {
  title: (a, b, direction) => direction * compare(a.title.toLowerCase(), b.title.toLowerCase()),
  lastModified: (a, b, direction) => direction * (a.modifiedAt - b.modifiedAt),
  // An evening without a date stands behind the others, whichever way they go.
  eventDate: (a, b, direction) => {
    if (a.eventDate === null || b.eventDate === null)
      return Number(a.eventDate === null) - Number(b.eventDate === null)
    return direction * (a.eventDate - b.eventDate)
  },
}

const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0)
