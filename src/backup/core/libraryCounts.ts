/*
 * Counts the rows of a library, one query for each category, through whatever `get` the caller
 * passes, so that it serves the open library and a file under examination alike.
 */
import type { LibraryCategory } from '../../db/model/libraryCategory.ts'

export interface LibraryCounts {
  readonly categories: Readonly<Record<LibraryCategory, number>>
  readonly deletedSongCount: number
}

const present = 'WHERE deleted_at IS NULL'

/**
 * `IS NOT` also holds for null: a song without a content kind counts under `songs`, where `!=`
 * would drop it from both.
 */
const rows: Readonly<Record<LibraryCategory, string>> = {
  songs: `songs ${present} AND song_content_kind IS NOT 'sheet'`,
  sheet_songs: `songs ${present} AND song_content_kind = 'sheet'`,
  setlists: `setlists ${present}`,
  bands: `bands ${present}`,
  members: `band_members ${present}`,
  tags: `tags ${present}`,
  layouts: `display_layouts ${present}`,
  print_layouts: `print_layouts ${present}`,
}

/** What a library holds. A table that it does not have, being older, holds nothing. */
export function countLibrary(get: (sql: string) => object | undefined): LibraryCounts {
  const count = (from: string): number => {
    try {
      return Number((get(`SELECT count(*) AS count FROM ${from}`) as { count: number }).count)
    } catch {
      // Any failure of the query ends here, not only a missing table.
      return 0
    }
  }
  const counted = Object.entries(rows).map(([category, from]) => [category, count(from)])
  return {
    categories: Object.fromEntries(counted),
    deletedSongCount: count('songs WHERE deleted_at IS NOT NULL'),
  }
}
