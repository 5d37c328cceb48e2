import type { ListedSong } from './listedSong.ts'
import { readSearch, type Search } from './searchScore.ts'
import { audioFilter, type SongQuery, sheetFilter } from './songFilter.ts'

/** What the filter needs to know beyond the songs. */
export interface FilterFacts {
  /** Tells by its place whether a song's text holds the words. */
  readonly findInTexts: (words: string) => (place: number) => boolean
  readonly songsOfTag: (tagId: string) => ReadonlySet<string>
  /** The place of each song in the chosen setlist. */
  readonly setlistPlaces: ReadonlyMap<string, number> | undefined
}

// A song that has the words only in its text stands below every good hit in a title.
const textScore = 30

/**
 * The places of the songs that a list shows, in its order. `sorted` holds the places of all songs in the wanted
 * order, so that a key that is pressed sorts nothing.
 */
export function filterSongs(
  songs: readonly ListedSong[],
  sorted: readonly number[],
  query: SongQuery,
  facts: FilterFacts,
): readonly number[] {
  const passes = createTest(query, facts)
  const search = readSearch(query.search)
  const passing = sorted.filter((place) => passes(songs[place]!))
  const found = search.text === '' ? passing : bestFirst(passing, songs, search, facts.findInTexts)

  const { setlistPlaces } = facts
  if (query.sort.field !== 'setlistOrder' || !setlistPlaces || query.shelf === 'trash') return found
  const direction = query.sort.ascending ? 1 : -1
  const setlistPlace = (place: number) => setlistPlaces.get(songs[place]!.row.id)!
  return found.sort((a, b) => direction * (setlistPlace(a) - setlistPlace(b)))
}

function bestFirst(
  places: readonly number[],
  songs: readonly ListedSong[],
  { text, scoreOf }: Search,
  findInTexts: FilterFacts['findInTexts'],
): number[] {
  const isInText = findInTexts(text)
  const byScore: number[][] = Array.from({ length: 101 }, () => [])
  for (const place of places) {
    const { title, artist, album } = songs[place]!
    const score = Math.max(scoreOf(title), scoreOf(artist), scoreOf(album))
    if (score >= textScore) byScore[score]!.push(place)
    else if (isInText(place)) byScore[textScore]!.push(place)
    else if (score > 0) byScore[score]!.push(place)
  }
  return byScore.reverse().flat()
}

function createTest(query: SongQuery, facts: FilterFacts): (song: ListedSong) => boolean {
  const { shelf, minRating, workflowStatus } = query
  const isWanted = ({ row }: ListedSong) =>
    row.shelf === shelf &&
    row.rating >= minRating &&
    (workflowStatus === 0 || row.workflowStatus === workflowStatus)
  // In the trash neither tags nor setlists count.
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
