import { signal } from '@preact/signals-core'
import type { CurrentSetlistEntry } from '../../song/model/shownTransposition.ts'
import { selectSong } from './selectedSong.ts'

/** The place in a setlist that is being played. Whoever plays a setlist keeps it up to date. */
export const currentSetlistEntry = signal<CurrentSetlistEntry | undefined>(undefined)

/** A place whose song is missing on this device leaves the song on the screen as it is. */
export function selectSongAndSetlistEntry(entry: CurrentSetlistEntry, songIsThere: boolean): void {
  currentSetlistEntry.value = entry
  if (songIsThere) selectSong(entry.songId)
}
