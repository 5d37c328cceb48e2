import { text } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/** What the app remembers about this library and its sync: see `metaKeys.ts` for the keys. */
export const appMeta = defineTable('app_meta', { key: text, value: text }, { key: 'key' })

export interface AppMetaData extends RowOf<typeof appMeta> {}
