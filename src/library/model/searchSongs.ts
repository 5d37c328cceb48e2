import type { ListedSong } from './listedSong.ts'
import { readSearch } from './readSearch.ts'

// A song that has the words only in its text stands below every good hit in a title.
const textScore = 30
const bestScore = 100

export interface SongSearch {
  readonly typed: string
  /** Tells by its place whether a song's text holds the words. */
  readonly findInTexts: (words: string) => (place: number) => boolean
  /** Leaves the songs in their order instead of putting the best hits first. */
  readonly keepOrder: boolean
}

/** Those of the places whose songs fit what is searched. Songs that fit equally well keep their order. */
export function searchSongs(
  places: readonly number[],
  songs: readonly ListedSong[],
  { typed, findInTexts, keepOrder }: SongSearch,
): readonly number[] {
  const { text, searchFieldScore } = readSearch(typed)
  if (text === '') return places
  const isInText = findInTexts(text)
  const scores = new Uint8Array(places.length)
  for (let index = 0; index < places.length; index++) {
    const place = places[index]!
    const { title, artist, album } = songs[place]!
    const least = isInText(place) ? textScore : 0
    scores[index] = Math.max(
      least,
      searchFieldScore(title, least),
      searchFieldScore(artist, least),
      searchFieldScore(album, least),
    )
  }
  if (keepOrder) return places.filter((_, index) => scores[index]! > 0)
  return bestFirst(places, scores)
}

/** Counts how many songs have each score, and so knows where each one goes. */
function bestFirst(places: readonly number[], scores: Uint8Array): readonly number[] {
  const counts = new Uint32Array(bestScore + 1)
  for (const score of scores) counts[score]!++
  const next = new Uint32Array(bestScore + 1)
  for (let score = bestScore; score > 0; score--) next[score - 1] = next[score]! + counts[score]!
  const found = new Array<number>(next[0]!)
  for (let index = 0; index < places.length; index++) {
    const score = scores[index]!
    if (score > 0) found[next[score]!++] = places[index]!
  }
  return found
}
