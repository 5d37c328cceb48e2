import type { Song } from '../../db/model/tables/songs.ts'
import { findFieldDirective } from '../model/fieldDirective.ts'
import { planSongFieldsFromChordPro } from '../model/planSongFieldsFromChordPro.ts'
import { writeChordProMetaDirective } from '../model/writeChordProMetaDirective.ts'
import type { SongNeeds } from './songNeeds.ts'

type Facts = Readonly<Partial<Record<'tempo' | 'time' | 'playtime', string>>>

/**
 * The fields of a song whose text states these facts now: what the text said before would come back with the next edit.
 * Musicians who keep such directives out of their texts get none, unless the song has it already.
 */
export function writeStatedFacts(needs: SongNeeds, song: Song, facts: Facts): Partial<Song> {
  const { autoRemoveFieldDirectives, keyPlacementTrailing } = needs.uiPreferences.peek()
  const stored = song.chordproText ?? ''
  const text = Object.entries(facts).reduce(
    (text, [name, value]) =>
      autoRemoveFieldDirectives && !findFieldDirective(text, name)
        ? text
        : writeChordProMetaDirective(text, name, value, { atEnd: keyPlacementTrailing }),
    stored,
  )
  return text === stored ? {} : planSongFieldsFromChordPro(song, text, autoRemoveFieldDirectives).changes
}
