import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import { keepConflictCopy } from './keepConflictCopy.ts'
import { moveSongs, type SongMove } from './moveSongs.ts'
import { createSongLists } from './songLists.ts'

export interface LibraryNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly appMessages: ReadonlySignal<Messages>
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

    keepConflictCopy: (songId: string, text: string) => keepConflictCopy(needs, songId, text),

    moveSongs: (ids: readonly string[], to: SongMove): void => moveSongs(needs, ids, to),
  }
}
