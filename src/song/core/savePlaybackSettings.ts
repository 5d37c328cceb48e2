import { findFieldDirective } from '../model/fieldDirective.ts'
import { planSongFieldsFromChordPro } from '../model/planSongFieldsFromChordPro.ts'
import { parsePlaybackSettings } from '../model/playbackSettings.ts'
import { writeChordProMetaDirective } from '../model/writeChordProMetaDirective.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'

/**
 * Stores how a song plays, as JSON. A new play time goes into its text too when that states one: the old one would come
 * back with the next edit.
 */
export function savePlaybackSettings(needs: SongNeeds, song: ShownSong, playbackSettings: string): void {
  const { playbackDuration } = parsePlaybackSettings(playbackSettings)
  if (
    // How a member plays a band's song is no matter of its text.
    song.bandId !== null ||
    playbackDuration === null ||
    playbackDuration === parsePlaybackSettings(song.playbackSettings).playbackDuration
  ) {
    saveSongEdits(needs, song, { playbackSettings })
    return
  }

  const { autoRemoveFieldDirectives, keyPlacementTrailing } = needs.uiPreferences.peek()
  const playtime = Math.trunc(playbackDuration / 1000)
  const stored = song.chordproText ?? ''
  const text =
    autoRemoveFieldDirectives && !findFieldDirective(stored, 'playtime')
      ? stored
      : writeChordProMetaDirective(stored, 'playtime', String(playtime), { atEnd: keyPlacementTrailing })
  const textFields =
    text === stored ? {} : planSongFieldsFromChordPro(song, text, autoRemoveFieldDirectives).changes
  saveSongEdits(needs, song, { ...textFields, playtime, playbackSettings })
}
