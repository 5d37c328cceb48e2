import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { ListedSong } from './listedSong.ts'
import { letterBits, pairBits } from './pairBits.ts'

export const searchedFields = ['searchedTitle', 'artist', 'album'] as const

/** What stands in the table for each field: two numbers of `pairBits`, the length, `letterBits` and the first letter. */
export const columnsOfField = 5

/** For each song its number and then its fields. */
export const columns = 1 + searchedFields.length * columnsOfField

/**
 * What a search asks of every song, in one piece of memory: to read the songs themselves takes ten times as long, so it
 * does that only for those that can fit.
 */
export function createSearchTable() {
  let known: readonly ListedSong[] = []
  let table = new Int32Array(0)
  return (songs: readonly ListedSong[]): Int32Array => {
    const changed = changedPlaces(known, songs)
    known = songs
    if (songs.length * columns > table.length) {
      const larger = new Int32Array(songs.length * columns * 1.1)
      larger.set(table)
      table = larger
    }
    for (const place of changed) {
      const song = songs[place]
      if (!song) continue
      table[place * columns] = song.row.number
      searchedFields.forEach((field, index) => {
        const text = song[field]
        const [low, high] = pairBits(text)
        const at = place * columns + 1 + index * columnsOfField
        table[at] = low
        table[at + 1] = high
        table[at + 2] = text.length
        table[at + 3] = letterBits(text)
        table[at + 4] = text.charCodeAt(0)
      })
    }
    return table
  }
}
