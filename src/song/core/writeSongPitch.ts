import { findFieldDirective } from '../model/fieldDirective.ts'
import { planSongFieldsFromChordPro } from '../model/planSongFieldsFromChordPro.ts'
import type { SongPitch } from '../model/songPitch.ts'
import { writeChordProMetaDirective } from '../model/writeChordProMetaDirective.ts'
import { saveSongEdits } from './saveSongEdits.ts'
import type { ShownSong } from './shownSongs.ts'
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
  song: ShownSong,
  pitch: Partial<SongPitch>,
  { text = song.chordproText ?? '', displaySettings }: Rewrite = {},
): void {
  const { autoRemoveFieldDirectives, keyPlacementTrailing } = needs.uiPreferences.peek()
  const written = directivesFor(pitch, song.bandId !== null).reduce(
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

/** How far a member transposes a band's song, its text does not tell the others. */
function directivesFor({ songKey, capo, transposeSteps }: Partial<SongPitch>, isOfBand: boolean) {
  const numberOrNone = (value: number | null) => (value ? String(value) : null)
  const directives: [name: string, value: string | null][] = []
  if (songKey !== undefined) directives.push(['key', songKey])
  if (capo !== undefined) directives.push(['capo', numberOrNone(capo)])
  if (transposeSteps !== undefined && !isOfBand) directives.push(['transpose', numberOrNone(transposeSteps)])
  return directives
}
