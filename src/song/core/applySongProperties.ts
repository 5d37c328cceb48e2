/*
 * Works out what the new properties change about a song and hands it to `writeSongPitch` together
 * with the chosen fingerings, shifted to match. Without a change nothing is written.
 */
import { type SongProperties, songPropertyChange } from '../model/songPropertyChange.ts'
import { shiftFingeringChoices } from './shiftFingeringChoices.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeSongPitch } from './writeSongPitch.ts'

export function applySongProperties(needs: SongNeeds, song: ShownSong, next: SongProperties): void {
  const change = songPropertyChange(song, song.transposeSteps, false, next)
  if (change)
    writeSongPitch(needs, song, change.song, {
      displaySettings: shiftFingeringChoices(song, change.fingeringShift),
    })
}
