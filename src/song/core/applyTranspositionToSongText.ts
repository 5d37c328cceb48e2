import { transposeChordName } from '../../chords/model/transposeChord.ts'
import { transposeChordProText } from '../model/transposeChordProText.ts'
import { shiftFingeringChoices } from './shiftFingeringChoices.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeSongPitch } from './writeSongPitch.ts'

/**
 * Text, key, capo and the transposition that goes back to 0 are one write: if the text alone were stored, the song
 * would sound transposed twice.
 */
export function applyTranspositionToSongText(needs: SongNeeds, song: ShownSong, foldCapo: boolean): void {
  // In a band it is one member's own.
  if (song.transposeSteps === 0 || song.bandId !== null) return
  const capo = foldCapo ? (song.capo ?? 0) : 0
  // Names of what is heard hold without the capo too; names of shapes do not.
  const namesAreShapes = needs.uiPreferences.peek().capoChartsUseWrittenShape
  const steps = song.transposeSteps + (namesAreShapes ? capo : 0)
  const key = song.songKey?.trim()
  writeSongPitch(
    needs,
    song,
    {
      transposeSteps: 0,
      ...(key && { songKey: transposeChordName(key, steps, key) }),
      ...(capo > 0 && { capo: 0 }),
    },
    {
      text: transposeChordProText(song.chordproText ?? '', steps),
      displaySettings: shiftFingeringChoices(song, song.transposeSteps + capo),
    },
  )
}
