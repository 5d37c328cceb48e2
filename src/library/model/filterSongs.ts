import type { ListedSong } from './listedSong.ts'
import { audioFilter, type SongQuery, sheetFilter } from './songFilter.ts'

/** What is searched comes after the filter. */
type Filter = Omit<SongQuery, 'search'>

/** What the filter needs to know beyond the songs. */
export interface FilterFacts {
  readonly songsOfTag: (tagId: string) => ReadonlySet<string>
  /** The place of each song in the chosen setlist. */
  readonly setlistPlaces: ReadonlyMap<string, number> | undefined
}

/**
 * The places of the songs that the filter lets through, whatever is searched. `sorted` holds the places of all songs
 * in the wanted order; a setlist has an order of its own.
 */
export function filterSongs(
  songs: readonly ListedSong[],
  sorted: readonly number[],
  query: Filter,
  facts: FilterFacts,
): readonly number[] {
  // One song after the other as they lie in memory: in the order of the list, this takes five times as long.
  const passes = createTest(query, facts)
  const flags = new Uint8Array(songs.length)
  for (let place = 0; place < songs.length; place++) if (passes(songs[place]!)) flags[place] = 1
  const passing = sorted.filter((place) => flags[place] === 1)
  if (!hasSetlistOrder(query)) return passing
  const direction = query.sort.ascending ? 1 : -1
  const setlistPlace = (place: number) => facts.setlistPlaces!.get(songs[place]!.row.id)!
  return passing.sort((a, b) => direction * (setlistPlace(a) - setlistPlace(b)))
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

  const { setlistPlaces } = facts
  const tags = Object.entries(query.tags).map(([key, mode]) => ({ mode, has: tagTest(key, facts) }))
  return (song) =>
    isWanted(song) &&
    (!setlistPlaces || setlistPlaces.has(song.row.id)) &&
    tags.every(({ mode, has }) => has(song) === (mode === 'include'))
}

function tagTest(key: string, { songsOfTag }: FilterFacts): (song: ListedSong) => boolean {
  if (key === audioFilter) return (song) => song.hasAudio
  if (key === sheetFilter) return (song) => song.row.isSheet
  const tagged = songsOfTag(key)
  return (song) => tagged.has(song.row.id)
}
