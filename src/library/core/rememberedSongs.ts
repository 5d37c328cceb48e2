import type { Db } from '../../db/core/db.ts'
import { libraryFile } from '../../db/core/libraryFile.ts'
import type { Files } from '../../platform/files.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SongQuery } from '../model/songFilter.ts'
import type { FirstSongs } from './songLists.ts'

export interface RememberedSongsNeeds extends Pick<Lifetime, 'onClose'> {
  readonly db: Db
  readonly files: Pick<Files, 'documents'>
  /** Another version may show songs in another way. */
  readonly appBuildLabel: string
}

/** What a page asks `firstSongs` for. */
type Asked = readonly [query: SongQuery, openId: string | null]

/** Beside the library, so that what removes the library removes the titles here too. */
const rememberedFile = `${libraryFile}.first`

/**
 * What the next start shows first, as this run leaves it: all songs of a large library take longer to read than the
 * window takes to open. It counts as long as nobody has written to the library.
 */
export function createRememberedSongs(
  { db, files, appBuildLabel, onClose }: RememberedSongsNeeds,
  /** With `undefined` for the songs when they were not read yet. */
  atEnd: () => { readonly asked: Asked; readonly songs: FirstSongs | null | undefined },
) {
  const { blocking } = files.documents
  const stateOfLibrary = () =>
    `${appBuildLabel} ${blocking.size(libraryFile)} ${blocking.modified(libraryFile)}`

  const read = (): { asked: string; songs: FirstSongs } | undefined => {
    // What was written since the library's file was closed stands there first.
    if (blocking.size(`${libraryFile}-wal`) > 0) return undefined
    try {
      const { library, ...remembered } = JSON.parse(new TextDecoder().decode(blocking.read(rememberedFile)))
      return library === stateOfLibrary() ? remembered : undefined
    } catch {
      return undefined
    }
  }
  let remembered = read()
  for (const table of ['songs', 'shared_songs', 'band_song_prefs'])
    onClose(
      db.onChange(table, () => {
        remembered = undefined
      }),
    )

  const recall = (...asked: Asked): FirstSongs | undefined =>
    remembered?.asked === JSON.stringify(asked) ? remembered.songs : undefined

  const store = () => {
    const { asked, songs = recall(...asked) } = atEnd()
    if (!songs) return blocking.remove(rememberedFile)
    // Otherwise the end of the connection does this, and the file is another one afterwards.
    db.get('PRAGMA wal_checkpoint(PASSIVE)')
    blocking.write(
      rememberedFile,
      JSON.stringify({ library: stateOfLibrary(), asked: JSON.stringify(asked), songs }),
    )
  }
  onClose(() => {
    try {
      store()
    } catch {
      // The library is gone or damaged, or the disk is full. The next start reads all songs, as it does without this.
    }
  })

  return { recall }
}
