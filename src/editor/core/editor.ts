import { signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { AppFolder } from '../../platform/files.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import type { createSongs } from '../../song/core/songs.ts'
import type { UnsavedChanges } from '../../viewer/model/songEditDrafts.ts'
import {
  hasUnsavedDisplaySettings,
  hasUnsavedPlaybackSettings,
  hasUnsavedText,
  type SongEditDraft,
} from '../model/songEditDraft.ts'
import { createDraftFiles } from './draftFiles.ts'
import { createDrafts } from './drafts.ts'
import { type SaveNeeds, type SongSaveResult, saveSongText } from './saveSongText.ts'

interface Needs extends SaveNeeds {
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic' | 'logEvent' | 'logEventUngated'>
  readonly folder: AppFolder
  readonly songs: Pick<ReturnType<typeof createSongs>, 'writeSongDisplaySettingsRow' | 'savePlaybackSettings'>
  readonly keepConflictCopy: (songId: string, text: string) => unknown
  readonly onClose: (close: () => void) => void
}

/** Keeps safe what is written and not saved, and saves it. A window is named by any text that no other one has. */
export function createEditor(needs: Needs) {
  const { db, songs } = needs
  const files = createDraftFiles(needs)
  needs.onClose(files.close)
  const drafts = createDrafts({ ...needs, files })

  const saveSettings = (draft: SongEditDraft): void => {
    const { songId, pendingDisplaySettings, pendingPlaybackSettings } = draft
    if (hasUnsavedDisplaySettings(draft)) songs.writeSongDisplaySettingsRow(songId, pendingDisplaySettings!)
    if (hasUnsavedPlaybackSettings(draft)) songs.savePlaybackSettings(songId, pendingPlaybackSettings!)
  }

  return {
    /** What was left in windows that a crash ended, or a musician. The one that watches this has it from then on. */
    leftDrafts: new Family((window: string) =>
      signal(drafts.takeLeft(window).map(unsavedChanges), {
        watched: () => void drafts.windowOpened(window),
        unwatched: () => void drafts.windowClosed(window),
      }),
    ),

    /** Words whose song is not in the library, as after a restore. The first window that asks offers them. */
    takeLostWords: drafts.takeLost,
    /** The musician has decided about them. */
    forgetLostWords: drafts.forgetLost,

    /** Replaces what is known to wait for a song in this window. It is on the disk within half a second. */
    keepDraft: (window: string, songId: string, unsaved: UnsavedChanges): void => {
      const song = findShownSong(needs, songId)
      drafts.store(window, {
        songId,
        songTitle: song?.title ?? null,
        pendingChordPro: unsaved.chordproText ?? null,
        lastPersistedChordPro: unsaved.baseText ?? null,
        pendingDisplaySettings: unsaved.displaySettings ?? null,
        lastPersistedDisplaySettings: song?.displaySettings ?? null,
        pendingPlaybackSettings: unsaved.playbackSettings ?? null,
        lastPersistedPlaybackSettings: song?.playbackSettings ?? null,
      })
    },

    /** Saves what waits for a song; undefined when no text does. A text in conflict goes on waiting. */
    saveDraft: (window: string, songId: string, { force = false } = {}): SongSaveResult | undefined => {
      const draft = drafts.find(window, songId)
      if (!draft) return undefined
      const result = db.transaction(() => {
        saveSettings(draft)
        if (!hasUnsavedText(draft)) return undefined
        const { pendingChordPro: text, lastPersistedChordPro: baseText } = draft
        return saveSongText(needs, songId, { text: text!, baseText: baseText ?? '', force })
      })
      const isTextWaiting = result && result.outcome !== 'saved'
      drafts.store(window, {
        ...draft,
        ...(!isTextWaiting && { pendingChordPro: null }),
        pendingDisplaySettings: null,
        pendingPlaybackSettings: null,
      })
      return result
    },
  }
}

function unsavedChanges(draft: SongEditDraft): UnsavedChanges & { readonly songId: string } {
  const { songId, pendingChordPro, lastPersistedChordPro, pendingDisplaySettings, pendingPlaybackSettings } =
    draft
  return {
    songId,
    ...(hasUnsavedText(draft) && {
      chordproText: pendingChordPro!,
      baseText: lastPersistedChordPro ?? '',
    }),
    ...(hasUnsavedDisplaySettings(draft) && { displaySettings: pendingDisplaySettings! }),
    ...(hasUnsavedPlaybackSettings(draft) && { playbackSettings: pendingPlaybackSettings! }),
  }
}
