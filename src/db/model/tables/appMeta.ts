import { text } from '../columns.ts'
import { defineTable } from '../defineTable.ts'

/** What the app remembers about this library and its sync: see `MetaKey` for the keys. */
export const appMeta = defineTable('app_meta', { key: text, value: text }, { key: 'key' })
