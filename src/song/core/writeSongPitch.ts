import type { Song } from '../../db/model/tables/songs.ts'
import { findFieldDirective } from '../model/fieldDirective.ts'
import { planSongFieldsFromChordPro } from '../model/planSongFieldsFromChordPro.ts'
import type { SongPitch } from '../model/songPitch.ts'
import { writeChordProMetaDirective } from '../model/writeChordProMetaDirective.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { SongNeeds } from './songNeeds.ts'

interface Rewrite {
  readonly text?: string
  readonly displaySettings?: string
}

/**
 * Writes key, capo and transposition to the song, and into its text when it names them there: a directive that kept
 * the old value would bring it back with the next edit. A new text and style go along in the same write.
 */
export function writeSongPitch(
  needs: SongNeeds,
  song: Song,
  pitch: Partial<SongPitch>,
  { text = song.chordproText ?? '', displaySettings }: Rewrite = {},
): void {
  const { autoRemoveFieldDirectives, keyPlacementTrailing } = needs.uiPreferences.peek()
  const written = directivesFor(pitch).reduce(
    (written, [name, value]) =>
      autoRemoveFieldDirectives && !findFieldDirective(written, name)
        ? written
        : writeChordProMetaDirective(written, name, value, { atEnd: keyPlacementTrailing }),
    text,
  )

  const style = displaySettings === undefined ? {} : { displaySettings }
  const textFields =
    written === (song.chordproText ?? '')
      ? {}
      : planSongFieldsFromChordPro({ ...song, ...style }, written, autoRemoveFieldDirectives).changes
  saveSongEdits(needs, song, { ...style, ...textFields, ...pitch })
}

function directivesFor({ songKey, capo, transposeSteps }: Partial<SongPitch>) {
  const numberOrNone = (value: number | null) => (value ? String(value) : null)
  const directives: [name: string, value: string | null][] = []
  if (songKey !== undefined) directives.push(['key', songKey])
  if (capo !== undefined) directives.push(['capo', numberOrNone(capo)])
  if (transposeSteps !== undefined) directives.push(['transpose', numberOrNone(transposeSteps)])
  return directives
}
