/*
 * Maps a table to its library category, with sheet songs split off by their content kind.
 */
import { syncedTable } from './allTables.ts'
import type { LibraryCategory } from './libraryCategory.ts'

export const libraryCategoryForTable = (
  table: string,
  songContentKind?: unknown,
): LibraryCategory | undefined =>
  table === 'songs' && songContentKind === 'sheet' ? 'sheet_songs' : syncedTable(table)?.category
