import { songChordOccurrences } from '../model/chordOccurrences.ts'
import { migrateSegmentKeys, scopeFingeringChoices } from '../model/fingeringKeys.ts'
import { parseSongDisplayStyle } from '../model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../model/songDisplayStyle.ts'
import { transposeChordProText } from '../model/transposeChordProText.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'

/** Gives the shapes that were chosen with an older version their place: first the chord, then the transposition. */
export function renewFingeringChoices(needs: SongNeeds, song: ShownSong): void {
  const { chordproText, transposeSteps, displaySettings } = song
  // Most songs have none: nothing is parsed for them.
  if (!displaySettings?.includes('chordFingeringAssignments')) return
  const style = parseSongDisplayStyle(displaySettings)
  const places = () => songChordOccurrences(transposeChordProText(chordproText ?? '', transposeSteps))
  const hasOldKeys = [...style.chordFingeringAssignments.keys()].some((key) => key.startsWith('seg:'))
  // Without its text, no choice would find its chord, and all would be lost.
  if (hasOldKeys && places().length === 0) return
  const renewed = scopeFingeringChoices(
    (hasOldKeys && migrateSegmentKeys(style, places())) || style,
    transposeSteps,
  )
  if (renewed !== style) saveSongEdits(needs, song, { displaySettings: encodeSongStyleJson(renewed) })
}
