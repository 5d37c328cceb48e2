import { orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** Settings that follow the account. The writer makes the id from account and key, so a key stays one row. */
export const userSettings = defineSyncedTable(
  'user_settings',
  'account',
  { key: text, value: orNull(text) },
  { isNeverOffered: true },
)

export interface UserSetting extends RowOf<typeof userSettings> {}
