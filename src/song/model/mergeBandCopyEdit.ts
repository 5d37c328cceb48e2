import type { ServerRow } from '../../db/model/serverRow.ts'
import { mergeFieldDirectives } from './mergeSongTexts.ts'
import { headerFactsRemoved } from './planSongFieldsFromChordPro.ts'
import { readSongFacts } from './readSongFacts.ts'

interface BandCopyEdit {
  readonly text: string
  /** What the edit began with, when that is known. */
  readonly baseText: string | null
  /** What the band's copy holds by now. */
  readonly bandText: string | null
  readonly autoRemoveFieldDirectives: boolean
}

/** The columns to write when the user saves an edit of a song that exists only as a band's copy. */
export function mergeBandCopyEdit(edit: BandCopyEdit): ServerRow {
  const { text, baseText, bandText, autoRemoveFieldDirectives } = edit
  const merged =
    baseText === null || bandText === null ? text : mergeFieldDirectives(baseText, text, bandText)

  const facts = readSongFacts(merged, autoRemoveFieldDirectives)
  const { parsed, cleanedText, title, artist, album, tempo } = facts
  const removed = headerFactsRemoved(facts, autoRemoveFieldDirectives ? null : bandText)
  return {
    chordpro_text: cleanedText,
    ...(title && { title }),
    ...(artist && { artist }),
    ...(album && { album }),
    ...((parsed.key !== null || removed.key) && { song_key: parsed.key }),
    ...((parsed.capo !== null || removed.capo) && { capo: parsed.capo ?? 0 }),
    ...((tempo !== null || removed.tempo) && { tempo }),
  }
}
