/*
 * Saves a tempo and, where the text states it, that text too.
 */
import { saveSongEdits } from './saveSongEdits.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeStatedFacts } from './writeStatedFacts.ts'

export function setSongTempo(needs: SongNeeds, song: ShownSong, tempo: number): void {
  // The given tempo is spread last, so it outranks one planned from the text.
  saveSongEdits(needs, song, { ...writeStatedFacts(needs, song, { tempo: String(tempo) }), tempo })
}
