import { keyTransposeSteps, transposeChordName } from '../../chords/model/transposeChord.ts'
import { readRows } from '../../db/core/readRows.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import type { Song } from '../../db/model/tables/songs.ts'

/**
 * Own setlists name the key in which they play a song. Whoever puts right what the song's key is called, and leaves its
 * chords, wants to play the same chords there as before.
 */
export function correctSetlistKeys(
  needs: SyncedWriteNeeds,
  { id, songKey }: Pick<Song, 'id' | 'songKey'>,
  corrected: string | null,
): void {
  if (!songKey || songKey === corrected) return
  const entries = readRows(
    needs.db,
    setlistSongs,
    `WHERE song_id = ? AND deleted_at IS NULL AND key_override <> ''
       AND setlist_id IN (SELECT id FROM setlists WHERE band_id IS NULL)`,
    id,
  )
  for (const { id, keyOverride } of entries) {
    const steps = keyTransposeSteps(songKey, keyOverride!)
    updateSyncedRow(
      needs,
      setlistSongs,
      id,
      corrected
        ? { keyOverride: transposeChordName(corrected, steps, corrected) }
        : { keyOverride: null, transposeSteps: steps },
    )
  }
}
