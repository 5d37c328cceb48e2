import { changedPlaces } from '../../bridge/model/changedPlaces.ts'
import type { ListedSong } from './listedSong.ts'
import { audioFilter, type SongQuery, sheetFilter } from './songFilter.ts'
import type { CompareSongs } from './sortSongs.ts'
import { updateOrder } from './updateOrder.ts'

/** What is searched comes after the filter. */
type Filter = Omit<SongQuery, 'search'>

/** What the filter needs to know beyond the songs. */
export interface FilterFacts {
  /** The order in which all songs stand. */
  readonly compareSongs: CompareSongs
  readonly songsOfTags: ReadonlyMap<string, ReadonlySet<string>>
  /** The place of each song in the chosen setlist. */
  readonly setlistPlaces: ReadonlyMap<string, number> | undefined
  /** Those of the chosen band. */
  readonly songsOfBand?: ReadonlySet<string> | undefined
}

export interface PassingSongs {
  readonly songs: readonly ListedSong[]
  readonly facts: FilterFacts
  readonly places: readonly number[]
}

// To go through all songs takes less than to find the places of so many.
const mostChanges = 1000

/**
 * The places of the songs that the filter lets through, whatever is searched. `sorted` holds the places of all songs
 * in the wanted order; a setlist has an order of its own. With what the same filter let through `before`, only the
 * songs that changed are looked at.
 */
export function filterSongs(
  songs: readonly ListedSong[],
  sorted: readonly number[],
  query: Filter,
  facts: FilterFacts,
  before?: PassingSongs,
): readonly number[] {
  const passes = createTest(query, facts)
  const direction = query.sort.ascending ? 1 : -1
  const setlistPlace = (place: number) => facts.setlistPlaces!.get(songs[place]!.id)!
  const inSetlistOrder = (a: number, b: number) => direction * (setlistPlace(a) - setlistPlace(b))

  const changed = before?.facts === facts ? changedPlaces(before.songs, songs) : undefined
  if (changed && changed.length <= mostChanges) {
    const hasOwnOrder = hasSetlistOrder(query)
    return updateOrder(
      before!.places,
      changed,
      (place) => place < songs.length && passes(songs[place]!),
      (a, b) => (hasOwnOrder && inSetlistOrder(a, b)) || facts.compareSongs(songs[a]!, songs[b]!),
    )
  }
  // One song after the other as they lie in memory: in the order of the list, this takes five times as long.
  const flags = new Uint8Array(songs.length)
  for (let place = 0; place < songs.length; place++) if (passes(songs[place]!)) flags[place] = 1
  const passing = sorted.filter((place) => flags[place] === 1)
  return hasSetlistOrder(query) ? passing.sort(inSetlistOrder) : passing
}

/** In the trash neither tags nor setlists count. */
export const hasSetlistOrder = ({ sort, setlistId, shelf }: Filter): boolean =>
  sort.field === 'setlistOrder' && setlistId !== null && shelf !== 'trash'

function createTest(query: Filter, facts: FilterFacts): (song: ListedSong) => boolean {
  const { shelf, minimumRating, workflowStatus } = query
  const isWanted = ({ row }: ListedSong) =>
    row.shelf === shelf &&
    row.rating >= minimumRating &&
    (workflowStatus === 0 || row.workflowStatus === workflowStatus)
  if (shelf === 'trash') return isWanted

  const { setlistPlaces, songsOfBand } = facts
  const tags = Object.entries(query.tags).map(([key, mode]) => ({ mode, has: tagTest(key, facts) }))
  return (song) =>
    isWanted(song) &&
    (!setlistPlaces || setlistPlaces.has(song.id)) &&
    (!songsOfBand || songsOfBand.has(song.id)) &&
    tags.every(({ mode, has }) => has(song) === (mode === 'include'))
}

function tagTest(key: string, { songsOfTags }: FilterFacts): (song: ListedSong) => boolean {
  if (key === audioFilter) return (song) => song.hasAudio
  if (key === sheetFilter) return (song) => song.row.isSheet
  const tagged = songsOfTags.get(key)!
  return (song) => tagged.has(song.id)
}
