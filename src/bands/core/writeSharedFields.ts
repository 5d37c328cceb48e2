/*
 * Reduces a band's content to the shared fields, compares each strictly with the song, and writes
 * the differing ones as a system change.
 */
import { updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { ServerRow } from '../../db/model/serverRow.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { sharedFieldsOf } from '../../song/model/bandSongContent.ts'

/** Writes into an own song what its bands have. */
export function writeSharedFields(
  needs: SyncedWriteNeeds,
  song: Song,
  content: ServerRow,
  times: Partial<Song> = {},
): void {
  const next = sharedFieldsOf(content)
  const changed = Object.entries(next).filter(([field, value]) => song[field as keyof Song] !== value)
  // `times` never causes a write by itself: with equal fields it is dropped.
  if (changed.length)
    updateSongRow(
      needs,
      song.id,
      { ...Object.fromEntries(changed), ...times },
      {
        touch: false,
        origin: 'system',
      },
    )
}
