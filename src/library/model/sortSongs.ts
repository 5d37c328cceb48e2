import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { CompareTexts } from '../../l10n/model/textOrder.ts'
import type { ListedSong } from './listedSong.ts'
import type { SongQuery } from './songFilter.ts'
import type { SongSortField } from './songSortField.ts'
import { updateOrder } from './updateOrder.ts'

export type CompareSongs = (one: ListedSong, other: ListedSong) => number

export interface SortedSongs {
  readonly songs: readonly ListedSong[]
  /** The places of the songs in their order. */
  readonly places: readonly number[]
}

// More of them are sorted anew in the same time.
const mostMoves = 5000

/** With the order as it was `before`, only the songs that changed are moved; it stays the same list when none must. */
export function sortSongs(
  songs: readonly ListedSong[],
  compareSongs: CompareSongs,
  before?: SortedSongs,
): readonly number[] {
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

/** Songs of one artist, or of one minute, stand by title, so that the order is always the same. */
export function songComparison(
  { field, ascending }: SongQuery['sort'],
  compareTexts: CompareTexts,
): CompareSongs {
  const compareFields = comparisons[field](compareTexts)
  const direction = ascending ? 1 : -1
  return (a, b) =>
    direction * compareFields(a, b) ||
    compareTexts(a.title, b.title) ||
    (a.id < b.id ? -1 : a.id > b.id ? 1 : 0)
}

type Comparison = (compareTexts: CompareTexts) => CompareSongs

const byTitle: Comparison = (compareTexts) => (a, b) => compareTexts(a.title, b.title)

const comparisons: Readonly<Record<SongSortField, Comparison>> = {
  lastModified: () => (a, b) => a.modifiedAt - b.modifiedAt,
  artist: (compareTexts) => (a, b) => compareTexts(a.sortArtist, b.sortArtist),
  workflowStatus: () => (a, b) => a.row.workflowStatus - b.row.workflowStatus,
  title: byTitle,
  // A list has the order of its setlist from the setlist; without one it stands by title.
  setlistOrder: byTitle,
}
