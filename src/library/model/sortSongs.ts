import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { ListedSong } from './listedSong.ts'
import type { SongQuery } from './songFilter.ts'
import type { SongSortField } from './songSortField.ts'
import { updateOrder } from './updateOrder.ts'

export interface SortedSongs {
  readonly songs: readonly ListedSong[]
  /** The places of the songs in their order. */
  readonly places: readonly number[]
}

// More of them are sorted anew in the same time.
const mostMoves = 5000

/**
 * Songs of one artist, or of one minute, stand by title, so that the order is always the same. With the order as it was
 * `before`, only the songs that changed are moved; it stays the same list when none must.
 */
export function sortSongs(
  songs: readonly ListedSong[],
  sort: SongQuery['sort'],
  before?: SortedSongs,
): readonly number[] {
  const compareSongs = songComparison(sort)
  const byOrder = (a: number, b: number) => compareSongs(songs[a]!, songs[b]!)
  const moved =
    before &&
    changedPlaces(before.songs, songs).filter((place) => {
      const [old, song] = [before.songs[place], songs[place]]
      return !old || !song || compareSongs(old, song) !== 0
    })
  return moved && moved.length <= mostMoves
    ? updateOrder(before.places, moved, (place) => place < songs.length, byOrder)
    : songs.map((_, place) => place).sort(byOrder)
}

export function songComparison({ field, ascending }: SongQuery['sort']) {
  const keyOf = sortKeys[field]
  const direction = ascending ? 1 : -1
  return (a: ListedSong, b: ListedSong): number =>
    direction * compare(keyOf(a), keyOf(b)) || compare(a.title, b.title) || compare(a.id, b.id)
}

const sortKeys: Readonly<Record<SongSortField, (song: ListedSong) => string | number>> = {
  lastModified: ({ modifiedAt }) => modifiedAt,
  artist: ({ sortArtist }) => sortArtist,
  workflowStatus: ({ row }) => row.workflowStatus,
  title: ({ title }) => title,
  // A list has the order of its setlist from the setlist; without one it stands by title.
  setlistOrder: ({ title }) => title,
}

// By code units: the order that every device agrees on.
const compare = (a: string | number, b: string | number) => (a < b ? -1 : a > b ? 1 : 0)
