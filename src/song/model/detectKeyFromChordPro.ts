import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { songChordOccurrences } from './chordOccurrences.ts'
import { estimateKeyFromChords } from './estimateKeyFromChords.ts'
import { longestSongText } from './longestSongText.ts'

const keys = new WeakMap<object, { readonly key: string | undefined }>()

/** The key that the chords of a text suggest. As long as they stay, it need not be found again. */
export function detectKeyFromChordPro(text: string | null): string | undefined {
  if (!text || text.length > longestSongText) return undefined
  const chords = songChordOccurrences(text)
  const known = keys.get(chords) ?? { key: estimateKeyFromChords(chords.map(({ chord }) => chord)) }
  keys.set(chords, known)
  return known.key
}

export const songKeyOrDetected = ({ songKey, chordproText }: Pick<Song, 'songKey' | 'chordproText'>) =>
  songKey || detectKeyFromChordPro(chordproText)

/** The key that the chords of a song name while it is shown some steps above its text. */
export function shownSongKey(
  song: Parameters<typeof songKeyOrDetected>[0],
  steps: number,
): string | undefined {
  const key = songKeyOrDetected(song)
  return key && transposeChordName(key, steps, key)
}
