import type { Db } from '../../db/core/db.ts'
import { readRows } from '../../db/core/readRows.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { readChangedFields } from '../../db/model/readPayload.ts'
import { type SyncChangeLog, syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import {
  isSongTextEdit,
  mergeTextBases,
  readTextBases,
  type TextBases,
  writeTextBases,
} from '../../db/model/textBases.ts'
import type { ServerRow } from './syncServer.ts'

const isTextEdit = `synced_at IS NULL AND table_name = 'songs' AND operation = 'update'
  AND changed_fields LIKE '%"chordpro_text"%'`

/** Songs whose text was edited here, and that come after the given one. */
export const songsWithEditedText = (db: Db, after: string, limit: number): readonly string[] =>
  db
    .all<{ id: string }>(
      `SELECT DISTINCT record_id AS id FROM sync_change_logs WHERE ${isTextEdit} AND record_id > ?
       ORDER BY record_id LIMIT ?`,
      after,
      limit,
    )
    .map(({ id }) => id)

/** The edits of a song's text that wait, oldest first. */
export const textEditsOf = (db: Db, songId: string): readonly SyncChangeLog[] =>
  readRows(db, syncChangeLogs, `WHERE ${isTextEdit} AND record_id = ? ORDER BY id`, songId).filter(
    isSongTextEdit,
  )

export const textBasesOf = (edits: readonly SyncChangeLog[]): TextBases | undefined =>
  mergeTextBases(edits.map(({ payload }) => readTextBases(payload)))

/**
 * Belongs before a text is sent: should the answer get lost, the text that then lies on the server is known as the own
 * one.
 */
export function noteSentText(db: Db, edits: readonly SyncChangeLog[], text: string | null): void {
  const [oldest] = edits
  const bases = textBasesOf(edits)
  if (oldest && bases && !bases.includes(text)) changeBases(db, oldest, [...bases, text])
}

/** The same for texts that go out with their whole song. */
export function noteSentTexts(db: Db, songs: ReadonlyMap<string, ServerRow>): void {
  const edited = db.all<{ id: string }>(
    `SELECT DISTINCT record_id AS id FROM sync_change_logs
     WHERE ${isTextEdit} AND record_id IN (SELECT value FROM json_each(?))`,
    JSON.stringify([...songs.keys()]),
  )
  for (const { id } of edited)
    noteSentText(db, textEditsOf(db, id), songs.get(id)!.chordpro_text as string | null)
}

const changeBases = (db: Db, { id, payload }: SyncChangeLog, bases: TextBases | undefined) =>
  updateRow(db, syncChangeLogs, id, { payload: writeTextBases(payload, bases) })

/** Takes columns out of edits that are settled for them. Returns the edits of which nothing is left. */
export function dropFields(
  db: Db,
  edits: readonly SyncChangeLog[],
  dropped: ReadonlySet<string>,
): readonly SyncChangeLog[] {
  const done: SyncChangeLog[] = []
  for (const edit of edits) {
    const fields = readChangedFields(edit.changedFields).filter((field) => !dropped.has(field))
    if (!fields.length) done.push(edit)
    else
      updateRow(db, syncChangeLogs, edit.id, {
        changedFields: JSON.stringify(fields),
        payload: writeTextBases(edit.payload, undefined),
      })
  }
  return done
}
