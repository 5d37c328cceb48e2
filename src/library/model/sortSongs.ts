import type { ListedSong, ListedText } from './listedSong.ts'
import type { SongSortField } from './songSortField.ts'

/**
 * The places of the songs in their order. Songs of one artist, or of one minute, stand by title, so that the order is
 * always the same. Texts are read for the order by artist alone, because reading them takes a while.
 */
export function sortSongs(
  songs: readonly ListedSong[],
  field: SongSortField,
  ascending: boolean,
  readTexts: () => readonly ListedText[],
): readonly number[] {
  const keys = sortKeys(songs, field, readTexts)
  const direction = ascending ? 1 : -1
  return songs
    .map((_, place) => place)
    .sort(
      (a, b) =>
        direction * compare(keys[a]!, keys[b]!) ||
        compare(songs[a]!.title, songs[b]!.title) ||
        // The songs themselves stand by id.
        a - b,
    )
}

function sortKeys(
  songs: readonly ListedSong[],
  field: SongSortField,
  readTexts: () => readonly ListedText[],
): readonly (string | number)[] {
  switch (field) {
    case 'lastModified':
      return songs.map(({ modifiedAt }) => modifiedAt)
    case 'artist': {
      const texts = readTexts()
      return songs.map(({ artist }, place) => texts[place]!.sortArtist ?? artist)
    }
    case 'workflowStatus':
      return songs.map(({ row }) => row.workflowStatus)
    // A list has the order of its setlist from the setlist; without one it stands by title.
    case 'title':
    case 'setlistOrder':
      return songs.map(({ title }) => title)
  }
}

// By code units: the order that every device agrees on.
const compare = (a: string | number, b: string | number) => (a < b ? -1 : a > b ? 1 : 0)
