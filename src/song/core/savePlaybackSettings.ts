import { findFieldDirective } from '../model/fieldDirective.ts'
import { parsePlaybackSettings } from '../model/playbackSettings.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { ShownSong } from './shownSongs.ts'
import type { SongNeeds } from './songNeeds.ts'
import { writeStatedFacts } from './writeStatedFacts.ts'

/** Stores how a song plays, as JSON. A text that states its play time or its time signature says the new one then. */
export function savePlaybackSettings(needs: SongNeeds, song: ShownSong, playbackSettings: string): void {
  // How a member plays a band's song is no matter of its text.
  if (song.bandId !== null) {
    saveSongEdits(needs, song, { playbackSettings })
    return
  }
  const before = parsePlaybackSettings(song.playbackSettings)
  const next = parsePlaybackSettings(playbackSettings)
  const hasNewPlaytime = next.playbackDuration !== null && next.playbackDuration !== before.playbackDuration
  const playtime = Math.trunc((next.playbackDuration ?? 0) / 1000)
  const time = `${next.metronomeTimeSignatureNumerator}/${next.metronomeTimeSignatureDenominator}`
  const hasNewTime =
    time !== `${before.metronomeTimeSignatureNumerator}/${before.metronomeTimeSignatureDenominator}` &&
    findFieldDirective(song.chordproText ?? '', 'time')

  const stated = writeStatedFacts(needs, song, {
    ...(hasNewPlaytime && { playtime: String(playtime) }),
    ...(hasNewTime && { time }),
  })
  saveSongEdits(needs, song, { ...stated, ...(hasNewPlaytime && { playtime }), playbackSettings })
}
