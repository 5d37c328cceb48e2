import type { MetaKey } from '../model/metaKey.ts'
import { appMeta } from '../model/tables/appMeta.ts'
import type { Db } from './db.ts'
import { upsertRow } from './writeRows.ts'

/** Empty text means the same as no row: older versions clear a key with it. */
export const readAppMeta = (db: Db, key: MetaKey): string | undefined =>
  db.get<{ value: string }>('SELECT value FROM app_meta WHERE key = ?', key)?.value || undefined

/** `undefined` clears the key. */
export const writeAppMeta = (db: Db, key: MetaKey, value: string | undefined): void =>
  upsertRow(db, appMeta, { key, value: value ?? '' })
