import type { Song } from '../../db/model/tables/songs.ts'
import { boundedMemo } from '../../song/model/boundedMemo.ts'
import { songChordOccurrences } from '../../song/model/chordOccurrences.ts'
import { estimateKeyFromChords } from '../../song/model/estimateKeyFromChords.ts'
import { longestSongText } from '../../song/model/longestSongText.ts'

/** As many as a long list of songs shows: each text is read once. */
const detect = boundedMemo(4096, (text) => ({
  key: estimateKeyFromChords(songChordOccurrences(text).map(({ chord }) => chord)),
}))

/** The key that the chords of a text suggest. */
export const detectedSongKey = (text: string | null): string | undefined =>
  text && text.length <= longestSongText ? detect(text).key : undefined

export const songKeyOrDetected = ({ songKey, chordproText }: Pick<Song, 'songKey' | 'chordproText'>) =>
  songKey || detectedSongKey(chordproText)
