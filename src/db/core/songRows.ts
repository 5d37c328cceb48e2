import { changedFieldsOfPayload } from '../model/changedFieldsOfPayload.ts'
import { changePayload } from '../model/changePayload.ts'
import type { ChangesOf, NewRowOf } from '../model/defineTable.ts'
import { type Song, songs } from '../model/tables/songs.ts'
import { unixSeconds } from '../model/unixSeconds.ts'
import type { Db } from './db.ts'
import { readRow } from './readRows.ts'
import { insertRow, updateRow } from './writeRows.ts'
import {
  type ChangeLogEntry,
  recordChangeLogEntry,
  type SyncedWriteNeeds,
  writeRowWithChangeLog,
} from './writeRowWithChangeLog.ts'

export const selectSongById = (db: Db, id: string): Song | undefined =>
  readRow(db, songs, 'WHERE id = ? AND deleted_at IS NULL', id)

/** Finds songs in the trash too. */
export const selectSongByIdAnyState = (db: Db, id: string): Song | undefined =>
  readRow(db, songs, 'WHERE id = ?', id)

export function insertSongRow(needs: SyncedWriteNeeds, row: NewRowOf<typeof songs>): void {
  const now = unixSeconds(needs.clock)
  const updatedAt = row.updatedAt ?? now
  const contentModifiedAt = row.contentModifiedAt ?? updatedAt
  const song = { createdAt: now, ...row, updatedAt, contentModifiedAt, syncStatus: 'pending' }
  const payload = { capo: 0, ...payloadWithoutText(song) }
  writeRowWithChangeLog(needs, { table: 'songs', recordId: row.id, operation: 'insert', payload }, () =>
    insertRow(needs.db, songs, song),
  )
}

/**
 * Writes some of a song's values and records them for the server. With a new text goes the one that it replaces,
 * so that the push can merge what another device wrote meanwhile. What shall stay on this device is written with
 * `updateRow`. Returns whether it wrote anything.
 */
export function updateSongRow(
  needs: SyncedWriteNeeds,
  id: string,
  changes: Omit<ChangesOf<typeof songs>, 'id'>,
  { touch = true, origin }: { touch?: boolean; origin?: ChangeLogEntry['origin'] } = {},
): boolean {
  const { db } = needs
  const now = unixSeconds(needs.clock)
  const row = { ...changes, ...(touch && { updatedAt: now, contentModifiedAt: now }), syncStatus: 'pending' }
  const changedFields = changedFieldsOfPayload(changePayload(songs, { id, ...row }))
  // An entry without fields would send the whole row, over what other devices have written since.
  if (!changedFields.length) return false

  return db.transaction(() => {
    const before =
      changes.chordproText !== undefined &&
      db.get<{ text: string | null }>('SELECT chordpro_text AS text FROM songs WHERE id = ?', id)
    if (!updateRow(db, songs, id, row)) return false

    recordChangeLogEntry(needs, {
      table: 'songs',
      recordId: id,
      operation: 'update',
      payload: {
        capo: 0,
        ...payloadWithoutText({ id, ...row }),
        ...(before && { __text_base: before.text }),
      },
      changedFields,
      origin,
    })
    return true
  })
}

/**
 * The text is sent as it stands in the row by then; a copy of each would double the library's file. Whoever deletes a
 * song for good forgets its entries first.
 */
const payloadWithoutText = (song: ChangesOf<typeof songs>) =>
  changePayload(songs, { ...song, chordproText: undefined })
