/*
 * Renames a song in its fields and, where its ChordPro text states a title or artist, in that text
 * too, and saves both in one call. A rename that comes to nothing saves nothing.
 */
import type { Song } from '../../db/model/tables/songs.ts'
import { type SongEditNeeds, saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import { planSongFieldsFromChordPro } from '../../song/model/planSongFieldsFromChordPro.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'

export interface SongNames {
  readonly title: string
  readonly artist: string
}

/** An empty title leaves the old one. */
export function renameSong(needs: SongEditNeeds, id: string, names: SongNames): void {
  const song = findShownSong(needs, id)
  if (!song) return
  // A title of blanks counts as empty after trimming. An artist has no such fallback and can be
  // cleared.
  const title = names.title.trim() || song.title
  const artist = names.artist.trim()
  const changes = { ...(title !== song.title && { title }), ...(artist !== song.artist && { artist }) }
  if (!Object.keys(changes).length) return

  const chordproText = nameInText({ ...song, ...changes })
  saveSongEdits(needs, song, { ...changes, ...(chordproText !== song.chordproText && { chordproText }) })
}

/** The song's text with its names: where it gave others, its next change would bring those back. */
export function nameInText(song: Song): string | null {
  // Null or an empty text comes back as it is, so a song without text gets no directives.
  if (!song.chordproText) return song.chordproText
  const stated = planSongFieldsFromChordPro(song, song.chordproText, false).changes
  return writeSongHeaderDirectives(song.chordproText, {
    ...(stated.title !== undefined && { title: song.title }),
    ...(stated.artist !== undefined && { artist: song.artist }),
  })
}
