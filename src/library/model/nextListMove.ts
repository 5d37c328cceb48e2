import type { SongQuery } from './songFilter.ts'
import type { SongListRow } from './songListRow.ts'

/** A list of songs as it came, and the song that is open. */
export interface ShownList {
  readonly query: SongQuery
  /** The open song as the library knows it, whether or not it is listed. */
  readonly open: SongListRow | undefined
  readonly isListed: boolean
}

/**
 * What the list does after a change: it goes to its top, to the open song, or lets go of the filter that hides the
 * open song. Else it stays where the musician has scrolled it.
 */
export type ListMove = 'top' | 'open song' | 'clear filter' | 'stay'

export function nextListMove(before: ShownList | undefined, now: ShownList): ListMove {
  const { open, isListed } = now
  // What was open but hidden when the list first showed stays so until it changes.
  if (!before) return isListed ? 'open song' : 'stay'

  const isNewSong = open !== undefined && !looksSame(before.open, open)
  const isInTrash = open?.shelf === 'trash' || now.query.shelf === 'trash'
  if (isNewSong && !isListed && !isInTrash) return 'clear filter'
  if (isNewSong && isListed) return 'open song'

  const search = now.query.search.trim()
  if (before.query === now.query) {
    // Songs that have the words in their lyrics only come later than the best hits.
    return isListed && !before.isListed && search === '' ? 'open song' : 'stay'
  }
  // Typing must not pull the list to the open song: the best hits stand at the top.
  if (search !== '' && search !== before.query.search.trim()) return 'top'
  return isListed ? 'open song' : 'top'
}

/** A song that is transposed, or marked as ready, is not looked for. */
const looksSame = (a: SongListRow | undefined, b: SongListRow): boolean =>
  a === b ||
  (a !== undefined &&
    a.id === b.id &&
    a.title === b.title &&
    a.artist === b.artist &&
    a.album === b.album &&
    a.rating === b.rating &&
    a.shelf === b.shelf &&
    a.isSheet === b.isSheet)
