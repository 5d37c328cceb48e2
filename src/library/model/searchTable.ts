import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { ListedSong } from './listedSong.ts'
import { pairBits } from './pairBits.ts'

export const searchedFields = ['title', 'artist', 'album'] as const

/** For each song its number, and for each field two numbers of `pairBits` and its length. */
export const columns = 1 + searchedFields.length * 3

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
        const [low, high] = pairBits(song[field])
        table.set([low, high, song[field].length], place * columns + 1 + index * 3)
      })
    }
    return table
  }
}
