import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow, selectSongById, updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import type { Files } from '../../platform/files.ts'
import { saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { keepConflictCopy } from './keepConflictCopy.ts'
import { moveSongs, type SongMove } from './moveSongs.ts'
import { purgeSong } from './purgeSong.ts'
import { createSongLists } from './songLists.ts'

export interface LibraryNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  readonly appMessages: ReadonlySignal<Messages>
  readonly files: Pick<Files, 'support'>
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
    createSongFromText: ({ title, artist = '', text }: NewSong): string => {
      const id = needs.random.uuid()
      insertSongRow(needs, { id, title, artist, chordproText: text })
      needs.log.logBasic('song', 'create', { ok: true })
      return id
    },

    keepConflictCopy: (songId: string, text: string) => keepConflictCopy(needs, songId, text),

    moveSongs: (ids: readonly string[], to: SongMove): void => moveSongs(needs, ids, to),

    purgeSong: (id: string): Promise<void> => purgeSong(needs, id),

    /** An empty title leaves the old one. */
    renameSong: (id: string, names: { readonly title: string; readonly artist: string }): void => {
      const song = selectSongById(needs.db, id)
      if (!song) return
      const title = names.title.trim() || song.title
      const artist = names.artist.trim()
      const changes = { ...(title !== song.title && { title }), ...(artist !== song.artist && { artist }) }
      if (Object.keys(changes).length) saveSongEdits(needs, song, changes)
    },

    /** 1 to 3; 0 for none. */
    setWorkflowStatus: (id: string, status: number): void => {
      updateSongRow(needs, id, { workflowStatus: status || null }, { touch: false })
    },
  }
}
