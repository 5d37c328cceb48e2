import { text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** At most one row for each setlist, under the setlist's id. */
export const setlistPrintLayouts = defineSyncedTable('setlist_print_layouts', 'account', {
  settingsJson: text,
})

export interface SetlistPrintLayoutRow extends RowOf<typeof setlistPrintLayouts> {}
