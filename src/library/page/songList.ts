import { core, mirrorOf } from '../../bridge/page/core.ts'
import { createSongList } from './createSongList.ts'

const { songRows, songListChanges, findSongs } = core.library
const { sortOrder, setSortField, flipSortDirection } = core.sortOrders.library

export const allSongs = mirrorOf(songRows)

/** The songs of the library as this window shows them. */
export const songList = createSongList({
  rows: allSongs,
  changes: mirrorOf(songListChanges),
  storedOrder: mirrorOf(sortOrder),
  setSortField,
  flipSortDirection,
  findSongs,
})
