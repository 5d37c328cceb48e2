import { updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { changesBandCopies } from '../model/songPropertyChange.ts'

/** What a musician changes in a song. Its time stamps move only when its bands must hear of it. */
export function saveSongEdits(needs: SyncedWriteNeeds, song: Song, changes: Partial<Song>): void {
  updateSongRow(needs, song.id, changes, { touch: changesBandCopies(song, changes) })
}
