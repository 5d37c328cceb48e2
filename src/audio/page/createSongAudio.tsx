/*
 * Opens a dialog over the open song's recording and carries out its answer. The edit works on a
 * link of its own, and the song's settings are written only after the dialog has closed. Applying
 * stores the link and may set the song's duration and tempo, removing stores none and offers an
 * undo, and leaving gives the player back the stored link.
 */
import { computed } from '@preact/signals-core'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  copyPlaybackSettingsWith,
  encodePlaybackSettingsJson,
  parsePlaybackSettings,
} from '../../song/model/playbackSettings.ts'
import { clampTempo } from '../../ui/model/tempo.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import { normalizeMediaLinkMarkers } from '../model/normalizeMediaLinkMarkers.ts'
import { effectiveDetectedBpm } from '../model/recordingTempo.ts'
import { effectiveMediaSeconds } from '../model/songTime.ts'
import { type AudioEditNeeds, createAudioEdit } from './createAudioEdit.ts'

const SongAudioDialog = lazyScreen(async () => (await import('./SongAudioDialog.tsx')).SongAudioDialog)

type Needs = AudioEditNeeds &
  Pick<PageNeeds, 'dialogs' | 'messages' | 'offerUndo'> & {
    readonly drafts: Pick<SongDrafts, 'applySongPreference'>
  }

/** Which recording belongs to the open song, and how it sounds. */
export function createSongAudio(needs: Needs) {
  const { core, dialogs, messages, offerUndo, recordingPlayer, drafts, asActions } = needs
  const { openSong } = needs.songScreen
  const openSongId = computed(() => openSong.value?.id)

  return {
    recording: recordingPlayer.recording,
    ...asActions({
      toggleSongAudioMute: recordingPlayer.toggleMute,
      stopLoop: () => recordingPlayer.loop(null),
      openSongAudio: async (): Promise<void> => {
        const song = openSong.peek()
        if (!song) return
        const stored = parsePlaybackSettings(song.playbackSettings).mediaLink
        const edit = createAudioEdit(needs, song.id, stored)
        const leaving = new AbortController()
        // The subscription runs at once with the current id, which aborts nothing. When another
        // song opens, or none is left open, the dialog closes without an answer.
        const stopWatching = openSongId.subscribe((id) => id !== song.id && leaving.abort())
        const answer = await dialogs.show<'apply' | 'remove'>(
          (answer) => <SongAudioDialog edit={edit} onAnswer={answer} />,
          leaving.signal,
        )
        stopWatching()
        await edit.close()

        // Reads the settings anew at each call, an undo included, so that changes made to them
        // meanwhile are kept. If another song is open by then, those from the opening of the
        // dialog have to do.
        const keep = (changes: Parameters<typeof copyPlaybackSettingsWith>[1]) => {
          const now = openSong.peek()
          const { playbackSettings } = now?.id === song.id ? now : song
          const settings = copyPlaybackSettingsWith(parsePlaybackSettings(playbackSettings), changes)
          return drafts.applySongPreference(song.id, encodePlaybackSettingsJson(settings))
        }
        const edited = edit.link.peek()
        if (answer === 'remove') {
          await keep({ mediaLink: null })
          const message = messages.peek()('Audio removed')
          if (stored) offerUndo({ area: 'media', message, undo: () => keep({ mediaLink: stored }) })
        } else if (answer === 'apply' && edited) {
          const mediaLink = normalizeMediaLinkMarkers(edited)
          const seconds = effectiveMediaSeconds(mediaLink, recordingPlayer.recording.peek().duration)
          // Seconds become milliseconds. Without a known length the song keeps the duration it
          // had.
          await keep({ mediaLink, ...(seconds && { playbackDuration: 1000 * seconds }) })
          const tempo = clampTempo(effectiveDetectedBpm(mediaLink) ?? song.tempo ?? 0)
          // Only a detected tempo may replace the song's own: 120 at half speed is stored as 60,
          // and an equal one is not written again.
          if (effectiveDetectedBpm(mediaLink) && tempo !== song.tempo)
            await core.songs.setSongTempo(song.id, tempo)
        } else if (openSongId.peek() === song.id) await recordingPlayer.takeBack(stored)
      },
    }),
  }
}
