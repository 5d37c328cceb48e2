import type { ListedSong } from './listedSong.ts'
import type { SongQuery } from './songFilter.ts'
import type { SongSortField } from './songSortField.ts'

export interface SortedSongs {
  readonly songs: readonly ListedSong[]
  /** The places of the songs in their order. */
  readonly places: readonly number[]
}

/**
 * Songs of one artist, or of one minute, stand by title, so that the order is always the same. With the order as it was
 * `before`, only the songs that changed are moved; it stays the same list when none must.
 */
export function sortSongs(
  songs: readonly ListedSong[],
  { field, ascending }: SongQuery['sort'],
  before?: SortedSongs,
): readonly number[] {
  const keyOf = sortKeys[field]
  const direction = ascending ? 1 : -1
  const compareSongs = (a: ListedSong, b: ListedSong) =>
    direction * compare(keyOf(a), keyOf(b)) || compare(a.title, b.title) || compare(a.row.id, b.row.id)
  const byOrder = (a: number, b: number) => compareSongs(songs[a]!, songs[b]!)

  const moved = before && movedPlaces(before.songs, songs, compareSongs)
  if (!moved) return songs.map((_, place) => place).sort(byOrder)
  if (moved.size === 0) return before.places
  const stayed = before.places.filter((place) => !moved.has(place))
  const coming = [...moved].filter((place) => place < songs.length).sort(byOrder)
  return merge(stayed, coming, byOrder)
}

/** Those that are gone too. */
function movedPlaces(
  before: readonly ListedSong[],
  songs: readonly ListedSong[],
  compareSongs: (a: ListedSong, b: ListedSong) => number,
): ReadonlySet<number> {
  const moved = new Set<number>()
  for (let place = 0; place < Math.max(before.length, songs.length); place++) {
    const [old, song] = [before[place], songs[place]]
    if (old !== song && (!old || !song || compareSongs(old, song) !== 0)) moved.add(place)
  }
  return moved
}

/** Looks for the place of each that comes, and so compares little when they are few. */
function merge(
  stayed: readonly number[],
  coming: readonly number[],
  byOrder: (a: number, b: number) => number,
): readonly number[] {
  const merged: number[] = []
  let taken = 0
  for (const place of coming) {
    let [low, high] = [taken, stayed.length]
    while (low < high) {
      const middle = (low + high) >> 1
      if (byOrder(stayed[middle]!, place) < 0) low = middle + 1
      else high = middle
    }
    while (taken < low) merged.push(stayed[taken++]!)
    merged.push(place)
  }
  while (taken < stayed.length) merged.push(stayed[taken++]!)
  return merged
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
