import { text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** The chord library. The id is root and quality joined by "_". */
export const chords = defineSyncedTable(
  'chords',
  'library',
  {
    root: text,
    quality: text,
    /** The symbol, as "Cmaj7". */
    name: text,
    /** The chord's note names as a JSON list. */
    notes: text,
  },
  { sentRows: 'deleted_at IS NULL', isNeverOffered: true },
)

export interface ChordsTableData extends RowOf<typeof chords> {}
