import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { encodeSongStyleJson, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import {
  markSongEditDraftSaved,
  type SongEditDraft,
  type SongEditDrafts,
  withDraftEdit,
} from '../model/songEditDrafts.ts'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'connectionState'
  | 'browser'
  | 'uiPreferences'
  | 'messages'
  | 'snackBars'
  | 'asActions'
  | 'onClose'
>

export type SongDrafts = ReturnType<typeof createSongDrafts>

/** What was changed in songs and is not stored yet. A window has one, whatever number of songs it shows. */
export function createSongDrafts(needs: Needs) {
  const { core, connectionState, browser, uiPreferences, messages, snackBars, asActions, onClose } = needs
  const drafts = signal<SongEditDrafts>(new Map())
  const savesByHand = () => uiPreferences.peek().autosaveMode === 'off'

  /** Saves what waits for a song. What cannot be stored goes on waiting. */
  const flushSongDraft = async (songId: string): Promise<void> => {
    const draft = drafts.peek().get(songId)
    if (!draft) return
    const { displaySettings, playbackSettings } = draft
    if (displaySettings !== undefined) await core.songs.writeSongDisplaySettingsRow(songId, displaySettings)
    if (playbackSettings !== undefined) await core.songs.savePlaybackSettingsOnly(songId, playbackSettings)
    drafts.value = markSongEditDraftSaved(drafts.peek(), songId, draft)
  }
  const saveAll = () => Promise.all([...drafts.peek().keys()].map(flushSongDraft))

  const edit = async (songId: string, edit: SongEditDraft): Promise<void> => {
    drafts.value = withDraftEdit(drafts.peek(), songId, edit)
    if (savesByHand()) return
    try {
      await flushSongDraft(songId)
    } catch (error) {
      if ((error as { code?: unknown }).code === 'interrupted') return
      // What the core refuses would only seem to be kept.
      drafts.value = markSongEditDraftSaved(drafts.peek(), songId, edit)
      throw error
    }
  }

  // What a lost core could not store is stored when it is back, and no window closes unasked over what still waits.
  onClose(
    connectionState.subscribe((state) => {
      if (state === 'open' && !savesByHand()) saveAll().catch(() => {})
    }),
  )
  onClose(browser.askBeforeClosing(() => drafts.peek().size > 0))

  return {
    /** The edits that wait to be saved, by song. */
    songEditDrafts: drafts as ReadonlySignal<SongEditDrafts>,
    flushSongDraft,

    /** Shows at once. It is stored at once too, unless the musician saves by hand. */
    saveSongDisplayStyle: (songId: string, style: SongDisplayStyle): Promise<void> =>
      edit(songId, { displaySettings: encodeSongStyleJson(style) }),

    /** Playback settings as JSON, in the same way. */
    applySongPreference: (songId: string, playbackSettings: string): Promise<void> =>
      edit(songId, { playbackSettings }),

    ...asActions({
      /** For a musician who saves by hand. */
      saveSongDrafts: async (): Promise<void> => {
        if (drafts.peek().size === 0) return
        await saveAll()
        const message = messages.peek()('Saved')
        snackBars.showAppSnackBar({ area: 'song', message, milliseconds: 1000, replace: true })
      },
    }),
  }
}
