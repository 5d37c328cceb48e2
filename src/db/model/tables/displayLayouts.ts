import { encrypted, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** Named looks of a song on screen. The row "__default__" stays on this device. */
export const displayLayouts = defineSyncedTable(
  'display_layouts',
  'account',
  {
    name: encrypted(text),
    settingsJson: encrypted(text),
  },
  { sentRows: "id <> '__default__'" },
)

export interface DisplayLayout extends RowOf<typeof displayLayouts> {}
