import type { Db } from '../../../db/core/db.ts'
import { upsertRow } from '../../../db/core/writeRows.ts'
import { attachmentDownloadState } from '../../../db/model/tables/attachmentDownloadState.ts'
import { unixSeconds } from '../../../db/model/unixSeconds.ts'
import type { SheetNeeds } from './sheetSession.ts'

/**
 * Belongs into the transaction that writes songs of other devices: their sheets are looked at after it, and after the
 * next start if the app ends before. Ids of songs without a sheet do nothing.
 */
export function noteArrivedSheets(db: Db, songIds: readonly string[]): void {
  db.write(
    { attachment_download_state: [...songIds] },
    `INSERT OR IGNORE INTO attachment_download_state (song_id)
     SELECT id FROM songs
     WHERE id IN (SELECT value FROM json_each(?)) AND song_content_kind = 'sheet' AND attachment_json IS NOT NULL`,
    JSON.stringify(songIds),
  )
}

/** Says why a sheet is missing, to whoever looks for it. */
export function recordDownloadFailure(
  { db, clock }: Pick<SheetNeeds, 'db' | 'clock'>,
  songId: string,
  lastError: string,
): void {
  const row = db.get<{ attempts: number }>(
    'SELECT attempts FROM attachment_download_state WHERE song_id = ?',
    songId,
  )
  const attempts = (row?.attempts ?? 0) + 1
  upsertRow(db, attachmentDownloadState, { songId, lastError, lastAttemptAt: unixSeconds(clock), attempts })
}

export const clearDownloadFailure = ({ db }: Pick<SheetNeeds, 'db'>, songId: string): void =>
  void db.write(
    { attachment_download_state: [songId] },
    'DELETE FROM attachment_download_state WHERE song_id = ?',
    songId,
  )
