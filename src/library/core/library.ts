import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import type { Files } from '../../platform/files.ts'
import type { Workers } from '../../platform/workers.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { keepConflictCopy } from './keepConflictCopy.ts'
import { moveSongs, type SongMove } from './moveSongs.ts'
import { purgeSong } from './purgeSong.ts'
import { renameSong, type SongNames } from './renameSong.ts'
import { createSongLists } from './songLists.ts'
import { createSongTexts } from './songTexts.ts'

export interface LibraryNeeds extends SyncedWriteNeeds, Lifetime {
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  readonly appMessages: ReadonlySignal<Messages>
  readonly files: Files
  readonly workers: Workers
}

export interface NewSong {
  readonly title: string
  readonly artist?: string
  readonly text: string
}

export function createLibrary(needs: LibraryNeeds) {
  return {
    ...createSongLists({ ...needs, texts: createSongTexts(needs) }),

    /** Returns the id of the new song. */
    createSongFromText: ({ title, artist = '', text }: NewSong): string => {
      const id = needs.random.uuid()
      insertSongRow(needs, { id, title, artist, chordproText: text })
      needs.log.logBasic('song', 'create', { ok: true })
      return id
    },

    keepConflictCopy: (songId: string, text: string) => keepConflictCopy(needs, songId, text),

    moveSongs: (ids: readonly string[], to: SongMove): void => moveSongs(needs, ids, to),

    purgeSong: (id: string): Promise<void> => purgeSong(needs, id),

    renameSong: (id: string, names: SongNames): void => renameSong(needs, id, names),

    /** 1 to 3; 0 for none. */
    setWorkflowStatus: (id: string, status: number): void => {
      updateSongRow(needs, id, { workflowStatus: status || null }, { touch: false })
    },
  }
}
