/*
 * Builds the library object by calling the factories and single-song functions with one shared set
 * of needs and merging what they return. The undo steps are made once: the bulk changes and the
 * tags both get `keepUndo` from them, and `takeBack` is offered beside their methods, so a step
 * kept by either goes through the same store. Work on a single song is bound to `needs` here, so
 * callers pass only the song and the change.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import type { DisplayLayouts } from '../../look/core/displayLayouts.ts'
import type { Files } from '../../platform/files.ts'
import type { Sqlite } from '../../platform/sqlite.ts'
import type { Workers } from '../../platform/workers.ts'
import type { ManySongsNeeds } from '../../song/core/changeManySongs.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { duplicateToLibrary } from './duplicateToLibrary.ts'
import { healMissingArtists } from './healMissingArtists.ts'
import { keepConflictCopy } from './keepConflictCopy.ts'
import { createManySongs } from './manySongs.ts'
import { moveSong, type SongMove } from './moveSongs.ts'
import { purgeSong } from './purgeSong.ts'
import { renameSong, type SongNames } from './renameSong.ts'
import { createSongCounts } from './songCounts.ts'
import { createSongLists, type SongListsNeeds } from './songLists.ts'
import { createSongTexts } from './songTexts.ts'
import { createTags } from './tags.ts'
import { createUndoSteps } from './undoSteps.ts'

/**
 * `texts` is left out because `createLibrary` makes it from these needs, and `clock` because it
 * already comes with `ManySongsNeeds`.
 */
export interface LibraryNeeds extends ManySongsNeeds, Lifetime, Omit<SongListsNeeds, 'texts' | 'clock'> {
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  readonly appMessages: ReadonlySignal<Messages>
  readonly files: Files
  readonly sqlite: Sqlite
  readonly workers: Workers
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly displayLayouts: DisplayLayouts
}

export interface NewSong {
  readonly title: string
  readonly artist?: string
  readonly text: string
}

export function createLibrary(needs: LibraryNeeds) {
  const { keepUndo, takeBack } = createUndoSteps(needs.random)
  const withUndo = { ...needs, keepUndo }
  // Passed on as a callback, so the healing runs when `afterStart` calls it and not while the
  // library is being built.
  needs.afterStart('missing artists', () => healMissingArtists(needs))
  return {
    ...createManySongs(withUndo),
    ...createTags(withUndo),
    takeBack,
    songCounts: createSongCounts(needs.db),

    ...createSongLists({ ...needs, texts: createSongTexts(needs) }),

    /** Returns the id of the new song. */
    createSongFromText: ({ title, artist = '', text }: NewSong): string => {
      const id = needs.random.uuid()
      // A song without an artist gets an empty string here, not null or undefined.
      insertSongRow(needs, { id, title, artist, chordproText: text })
      needs.log.logBasic('song', 'create', { ok: true })
      return id
    },

    keepConflictCopy: (songId: string, text: string) => keepConflictCopy(needs, songId, text),

    moveSong: (id: string, to: SongMove): void => moveSong(needs, id, to),

    /** Returns the id of the copy. */
    duplicateToLibrary: (id: string) => duplicateToLibrary(needs, id),

    purgeSong: (id: string): Promise<void> => purgeSong(needs, id),

    renameSong: (id: string, names: SongNames): void => renameSong(needs, id, names),

    /** 1 to 3; 0 for none. */
    writeSongWorkflowStatus: (id: string, status: number): void => {
      // The column holds null for no status, so 0 becomes null while 2 is written as 2. With
      // `touch: false` the song's time of change stays as it was.
      updateSongRow(needs, id, { workflowStatus: status || null }, { touch: false })
    },
  }
}
