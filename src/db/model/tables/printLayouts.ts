/*
 * Keeps named settings for printing; unlike `displayLayouts`, it sets no `sentRows` to hold rows
 * back.
 */
import { encrypted, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const printLayouts = defineSyncedTable('print_layouts', 'account', {
  name: encrypted(text),
  settingsJson: encrypted(text),
})

export interface PrintLayout extends RowOf<typeof printLayouts> {}
