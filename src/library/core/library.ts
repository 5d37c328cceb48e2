import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import { moveSongs, type SongMove } from './moveSongs.ts'
import { createSongLists } from './songLists.ts'

export interface LibraryNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
}

export interface NewSong {
  readonly title: string
  readonly artist?: string
  readonly text: string
}

export function createLibrary(needs: LibraryNeeds) {
  return {
    ...createSongLists(needs),

    /** Answers the id of the new song. */
    createSong: ({ title, artist = '', text }: NewSong): string => {
      const id = needs.random.uuid()
      insertSongRow(needs, { id, title, artist, chordproText: text })
      needs.log.logBasic('song', 'create', { ok: true })
      return id
    },

    moveSongs: (ids: readonly string[], to: SongMove): void => moveSongs(needs, ids, to),
  }
}
