import { type ReadonlySignal, signal } from '@preact/signals-core'
import { core } from '../../bridge/page/core.ts'
import { encodeSongStyleJson, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import {
  markSongEditDraftSaved,
  type SongEditDraft,
  type SongEditDrafts,
  withDraftEdit,
} from '../model/songEditDrafts.ts'

const drafts = signal<SongEditDrafts>(new Map())

/** The edits that wait to be saved, by song. */
export const songEditDrafts: ReadonlySignal<SongEditDrafts> = drafts

/** Shows at once. It is stored at once too, unless the musician saves by hand. */
export const saveSongDisplayStyle = (songId: string, style: SongDisplayStyle): Promise<void> =>
  edit(songId, { displaySettings: encodeSongStyleJson(style) })

/** Playback settings as JSON, in the same way. */
export const applySongPreference = (songId: string, playbackSettings: string): Promise<void> =>
  edit(songId, { playbackSettings })

async function edit(songId: string, edit: SongEditDraft): Promise<void> {
  drafts.value = withDraftEdit(drafts.peek(), songId, edit)
  if (uiPreferences.peek().autosaveMode !== 'off') await flushSongDraft(songId)
}

/** Saves what waits for a song. What cannot be stored goes on waiting. */
export async function flushSongDraft(songId: string): Promise<void> {
  const draft = drafts.peek().get(songId)
  if (!draft) return
  const { displaySettings, playbackSettings } = draft
  if (displaySettings !== undefined) await core.songs.writeSongDisplaySettingsRow(songId, displaySettings)
  if (playbackSettings !== undefined) await core.songs.savePlaybackSettingsOnly(songId, playbackSettings)
  drafts.value = markSongEditDraftSaved(drafts.peek(), songId, draft)
}
