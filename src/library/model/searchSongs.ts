import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { ListedSong } from './listedSong.ts'
import { readSearch } from './readSearch.ts'
import { columns, columnsOfField, type createSearchTable, searchedFields } from './searchTable.ts'

// A song that has the words only in its text stands below every good hit in a title.
const textScore = 30
const bestScore = 100

// More than any screen shows at once.
export const fullScreen = 60

export interface SearchedTexts {
  readonly hasWords: (number: number) => boolean
  /** How many songs of the list were looked through, from the first one on; `Infinity` when all songs were. */
  readonly searched: number
}

export interface SearchedSongs {
  /** Those to search, in the order of the list. */
  readonly places: readonly number[]
  readonly songs: readonly ListedSong[]
  /** Absent while the texts are looked through. */
  readonly texts: SearchedTexts | undefined
  /** Leaves the songs in their order instead of putting the best hits first. */
  readonly keepOrder: boolean
}

/**
 * Finds those of the places whose songs fit what is typed. Songs that fit equally well keep their order. While the texts
 * are looked through, it returns the hits that will stand above all others, if they fill a screen.
 */
export function createSongSearch(typed: string, readTable: ReturnType<typeof createSearchTable>) {
  const { searchFieldScore, canScore, letterScore } = readSearch(typed)
  let known: readonly ListedSong[] = []
  /** How well title, artist or album fit: it stays as it is when the texts are there. */
  let fieldScores = new Uint8Array(0)

  const scoreFields = (songs: readonly ListedSong[], table: Int32Array): void => {
    const changed = known.length === 0 ? undefined : changedPlaces(known, songs)
    const count = changed?.length ?? songs.length
    known = songs
    if (songs.length > fieldScores.length) {
      const larger = new Uint8Array(songs.length)
      larger.set(fieldScores)
      fieldScores = larger
    }
    for (let index = 0; index < count; index++) {
      const place = changed ? changed[index]! : index
      let score = 0
      for (let field = 0; field < searchedFields.length && place < songs.length; field++) {
        const at = place * columns + 1 + field * columnsOfField
        const length = table[at + 2]!
        if (letterScore) score = Math.max(score, letterScore(table[at + 3]!, table[at + 4]!, length))
        else if (length > 0 && canScore(table[at]!, table[at + 1]!, length))
          score = Math.max(score, searchFieldScore(songs[place]![searchedFields[field]!], score))
      }
      fieldScores[place] = score
    }
  }

  return ({ places, songs, texts, keepOrder }: SearchedSongs): readonly number[] | undefined => {
    if (keepOrder && texts?.searched !== Number.POSITIVE_INFINITY) return undefined
    const table = readTable(songs)
    scoreFields(songs, table)
    if (!texts) return fullScreenOf(bestFirst(places, fieldScores, textScore))
    const scores = fieldScores.slice()
    for (let place = 0; place < songs.length; place++)
      if (scores[place]! < textScore && texts.hasWords(table[place * columns]!)) scores[place] = textScore
    if (keepOrder) return places.filter((place) => scores[place]! > 0)
    if (texts.searched === Number.POSITIVE_INFINITY) return bestFirst(places, scores, 0)
    // Further down the list others may have the words too.
    for (const place of places.slice(texts.searched)) if (scores[place]! <= textScore) scores[place] = 0
    return fullScreenOf(bestFirst(places, scores, textScore - 1))
  }
}

const fullScreenOf = (found: readonly number[]) => (found.length < fullScreen ? undefined : found)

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
