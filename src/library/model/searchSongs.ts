import type { ListedSong } from './listedSong.ts'
import { pairBits } from './pairBits.ts'
import { readSearch } from './readSearch.ts'

// A song that has the words only in its text stands below every good hit in a title.
const textScore = 30
const bestScore = 100

// More than any screen shows at once.
const fullScreen = 60

export interface SongSearch {
  readonly typed: string
  /** Whether the song's text holds the words; absent while the texts are looked through. */
  readonly isInText: ((song: ListedSong) => boolean) | undefined
  /** Leaves the songs in their order instead of putting the best hits first. */
  readonly keepOrder: boolean
}

/**
 * Finds those of the places whose songs fit what is searched. Songs that fit equally well keep their order. While the
 * texts are looked through, it returns the hits that will stand above all hits in texts, if they fill a screen.
 */
export function createSongSearch() {
  const pairs = createFieldPairs()

  return (
    places: readonly number[],
    songs: readonly ListedSong[],
    { typed, isInText, keepOrder }: SongSearch,
  ): readonly number[] | undefined => {
    const { text, searchFieldScore, canScore } = readSearch(typed)
    if (text === '') return places
    if (!isInText && keepOrder) return undefined
    const bits = pairs(songs)
    const scores = new Uint8Array(places.length)
    let best = 0
    for (let index = 0; index < places.length; index++) {
      const place = places[index]!
      const song = songs[place]!
      let score = isInText?.(song) ? textScore : 0
      for (let field = 0; field < fields.length; field++) {
        const at = (place * fields.length + field) * 2
        const value = song[fields[field]!]
        if (value !== '' && canScore(bits[at]!, bits[at + 1]!, value.length))
          score = Math.max(score, searchFieldScore(value, score))
      }
      if (score > textScore) best++
      scores[index] = score
    }
    if (keepOrder) return places.filter((_, index) => scores[index]! > 0)
    if (isInText) return bestFirst(places, scores, 0)
    return best < fullScreen ? undefined : bestFirst(places, scores, textScore)
  }
}

const fields = ['title', 'artist', 'album'] as const

/** Two numbers for each field of each song, worked out once for all searches. */
function createFieldPairs() {
  let known: readonly ListedSong[] = []
  let bits = new Int32Array(0)
  return (songs: readonly ListedSong[]): Int32Array => {
    if (songs === known) return bits
    const size = songs.length * fields.length * 2
    if (size > bits.length) {
      const larger = new Int32Array(size * 1.2)
      larger.set(bits)
      bits = larger
    }
    for (let place = 0; place < songs.length; place++)
      if (songs[place] !== known[place])
        bits.set(
          fields.flatMap((field) => pairBits(songs[place]![field])),
          place * fields.length * 2,
        )
    known = songs
    return bits
  }
}

/** Counts how many songs have each score, and so knows where each one goes. Those up to the lowest score stay away. */
function bestFirst(places: readonly number[], scores: Uint8Array, lowest: number): readonly number[] {
  const counts = new Uint32Array(bestScore + 1)
  for (const score of scores) counts[score]!++
  const next = new Uint32Array(bestScore + 1)
  for (let score = bestScore; score > lowest; score--) next[score - 1] = next[score]! + counts[score]!
  const found = new Array<number>(next[lowest]!)
  for (let index = 0; index < places.length; index++) {
    const score = scores[index]!
    if (score > lowest) found[next[score]!++] = places[index]!
  }
  return found
}
