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
    // One song after the other as they lie in memory: in the order of the list, this takes five times as long.
    const scores = new Uint8Array(songs.length)
    for (let place = 0; place < songs.length; place++) {
      const song = songs[place]!
      let score = isInText?.(song) ? textScore : 0
      for (let field = 0; field < fields.length; field++) {
        const at = (place * fields.length + field) * 2
        const value = song[fields[field]!]
        if (value !== '' && canScore(bits[at]!, bits[at + 1]!, value.length))
          score = Math.max(score, searchFieldScore(value, score))
      }
      scores[place] = score
    }
    if (keepOrder) return places.filter((place) => scores[place]! > 0)
    if (isInText) return bestFirst(places, scores, 0)
    const best = bestFirst(places, scores, textScore)
    return best.length < fullScreen ? undefined : best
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
  for (const place of places) counts[scores[place]!]!++
  const next = new Uint32Array(bestScore + 1)
  for (let score = bestScore; score > lowest; score--) next[score - 1] = next[score]! + counts[score]!
  const found = new Array<number>(next[lowest]!)
  for (const place of places) {
    const score = scores[place]!
    if (score > lowest) found[next[score]!++] = place
  }
  return found
}
