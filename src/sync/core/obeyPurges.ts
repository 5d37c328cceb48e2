import { readAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import { removeSheetAttachment } from '../../sheet/core/storeSheetAttachment.ts'
import { keepTextAside } from './keepTextAside.ts'
import { writeCursor } from './readRevisions.ts'
import { removeForGood } from './removeForGood.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { PurgeMarker } from './syncServer.ts'
import { writeInTurns } from './writeInTurns.ts'

/** Removes what was deleted for good elsewhere. Returns how many rows of this library went. */
export async function obeyPurges(
  needs: SyncNeeds,
  cycle: SyncCycle,
  purges: readonly PurgeMarker[],
): Promise<number> {
  const { db, log } = needs
  const songs: string[] = []
  let removed = 0

  await writeInTurns(needs, cycle, purges, {
    begin: () => lastSkippedPurge(db),
    write: ({ table, id, revision }, lastSkipped) => {
      // A newer version of the server may have tables that this one does not know.
      if (revision <= lastSkipped || !syncedTable(table)) return
      if (db.get(`SELECT 1 FROM "${table}" WHERE id = ?`, id)) removed++
      if (table === 'songs') {
        keepUnsentText(needs, id)
        songs.push(id)
      }
      removeForGood(db, cycle.userId, table as SyncedTableName, id)
    },
    end: ({ revision }) => writeCursor(db, cycle.userId, 'sync_purges', revision),
  })

  for (const id of songs)
    await removeSheetAttachment(needs, id).catch((error) =>
      log.logBasic('sync', 'purge: attachment folder not removed', errorLogFields(error)),
    )
  if (removed) log.logBasic('pull', 'dropped rows deleted permanently elsewhere', { dropped: removed })
  return removed
}

/** A library that came back from a backup must not lose again what was deleted since: that is why it came back. */
function lastSkippedPurge(db: Db): number {
  const skipped = readAppMeta(db, 'post_restore_purge_skip')
  if (!skipped) return 0
  // "head" stands for all that there are by now.
  return Number.parseInt(skipped, 10) || Number.POSITIVE_INFINITY
}

const selectUnsentText = `
  SELECT 1 FROM (
    SELECT table_name, record_id, operation, changed_fields FROM sync_change_logs WHERE synced_at IS NULL
    UNION ALL SELECT table_name, record_id, operation, changed_fields FROM sync_dead_letter
  ) WHERE table_name = 'songs' AND record_id = ?
    AND (operation = 'insert' OR changed_fields LIKE '%"chordpro_text"%')`

/** Whoever deleted the song has never seen what was typed here since. */
function keepUnsentText(needs: SyncNeeds, songId: string): void {
  const song = selectSongByIdAnyState(needs.db, songId)
  if (song?.chordproText && needs.db.get(selectUnsentText, songId))
    keepTextAside(needs, song, song.chordproText)
}
