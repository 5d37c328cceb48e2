import { selectSongById } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { planSongFieldsFromChordPro } from '../../song/model/planSongFieldsFromChordPro.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'

export interface SongNames {
  readonly title: string
  readonly artist: string
}

/** An empty title leaves the old one. */
export function renameSong(needs: SyncedWriteNeeds, id: string, names: SongNames): void {
  const song = selectSongById(needs.db, id)
  if (!song) return
  const title = names.title.trim() || song.title
  const artist = names.artist.trim()
  const changes = { ...(title !== song.title && { title }), ...(artist !== song.artist && { artist }) }
  if (!Object.keys(changes).length) return

  // Where the text gives the song another name, its next change would bring that one back.
  const text = song.chordproText ?? ''
  const stated = planSongFieldsFromChordPro({ ...song, ...changes }, text, false).changes
  const chordproText = writeSongHeaderDirectives(text, {
    ...(stated.title !== undefined && { title }),
    ...(stated.artist !== undefined && { artist }),
  })
  saveSongEdits(needs, song, { ...changes, ...(chordproText !== text && { chordproText }) })
}
