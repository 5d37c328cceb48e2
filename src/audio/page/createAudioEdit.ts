/*
 * Holds a song's media link while it is being edited, apart from the song itself. New audio goes
 * through take, which puts a fresh link in place and starts examine; later settings go through
 * change, which replaces the link and tells the player if it has that recording open. The state
 * lives in signals that views can follow but, by their types, not write. Whoever creates an edit
 * must close it, which stops the preview and makes late results count for nothing.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { sendBody } from '../../bridge/page/sendBody.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  type AudioRegion,
  copyMediaLinkWith,
  type MediaLink,
  mediaLinkForFile,
} from '../../song/model/mediaLink.ts'
import type { AttachedAudio } from '../core/audioFiles.ts'
import type { AudioDownloadError } from '../model/audioDownload.ts'
import { addLoopRegion } from '../model/loopRegions.ts'
import { createAudioPreview, type PreviewNeeds } from './createAudioPreview.ts'
import type { RecordingState } from './createRecordingPlayer.ts'

export type AudioEditNeeds = PreviewNeeds & Pick<PageNeeds, 'preference' | 'changePreferences' | 'asActions'>

/**
 * Taken from copyMediaLinkWith itself, so the two cannot drift apart.
 */
type Changes = Parameters<typeof copyMediaLinkWith>[1]

export type AudioEdit = ReturnType<typeof createAudioEdit>

const recentLinks = 5

/** The recording of a song while somebody changes it. The song knows nothing of it until it is applied. */
export function createAudioEdit(needs: AudioEditNeeds, songId: string, stored: MediaLink | null) {
  const { core, recordingPlayer, preference, changePreferences } = needs
  const link = signal(stored)
  const wasMissing = signal(false)
  const received = mirrorOf(core.audio.receivedRecording, songId)
  const isAnalyzing = signal(false)
  const downloadError = signal<AudioDownloadError | null>(null)
  const preview = createAudioPreview(needs)
  let isClosed = false

  // Without a link this does nothing. The link is set before the player is told, and nobody waits
  // for the player, so a view shows the change at once.
  const change = (changes: Changes): void => {
    const now = link.peek()
    if (!now) return
    const next = copyMediaLinkWith(now, changes)
    link.value = next
    if (recordingPlayer.isOpen(next)) void recordingPlayer.adjust(next)
  }

  const { examine } = needs.asActions({
    examine: async (taken: MediaLink): Promise<void> => {
      isAnalyzing.value = true
      // Both run side by side, and the link gets its duration and tempo only when both are done.
      const [{ duration, tempo }] = await Promise.all([
        core.audio.analyzeAudio(songId, taken.identifier),
        // So the musician knows at once when it cannot be played.
        recordingPlayer.open(taken),
      ])
      // Read again, as the link may have changed during the wait: a tempo of 90 set meanwhile
      // stays, even if the analysis says 120. If another recording was taken, this late result
      // must neither overwrite its link nor end its analysis.
      const now = link.peek()
      if (isClosed || now?.identifier !== taken.identifier) return
      isAnalyzing.value = false
      // What was typed meanwhile is meant so.
      change({ sourceDuration: duration, detectedBpm: now.detectedBpm ?? tempo })
    },
  })
  // The preview stops before the link changes, or the old recording would sound on under the new
  // link. The examination is not awaited, so callers are done as soon as the link is there.
  const take = async ({ identifier, label }: AttachedAudio): Promise<void> => {
    if (isClosed) return
    await preview.stop()
    const taken = mediaLinkForFile(identifier, label)
    link.value = taken
    wasMissing.value = false
    void examine(taken)
  }

  const changeRecentLinks = (change: (links: readonly string[]) => readonly string[]) =>
    changePreferences({ recentAudioImportUrls: change(preference('recentAudioImportUrls').peek()) })

  // The parameter hides the outer change, hence the way through edit, which exists by the time any
  // of its methods can call this.
  const changeRegions = (change: (regions: readonly AudioRegion[]) => readonly AudioRegion[]): void =>
    edit.change({ regions: change(link.peek()?.regions ?? []) })

  if (stored)
    core.audio.hasRecording(songId, stored.identifier).then(
      (isThere) => {
        // The answer may come after another recording was taken, and must not mark that one as
        // missing.
        wasMissing.value = !isThere && link.peek() === stored
      },
      () => {},
    )

  const edit = {
    songId,
    link: link as ReadonlySignal<MediaLink | null>,
    isAnalyzing: isAnalyzing as ReadonlySignal<boolean>,
    downloadProgress: mirrorOf(core.audio.downloadProgress),
    downloadError: downloadError as ReadonlySignal<AudioDownloadError | null>,
    recentLinks: preference('recentAudioImportUrls'),
    change,

    /** What the player says of this recording. */
    recording: computed((): Pick<RecordingState, 'problem' | 'isMute' | 'phase' | 'duration'> => {
      // The player may hold another recording, whose problem and duration would be wrong here, so
      // neutral values stand in for them. A problem told by the player goes before a missing file.
      const { value } = recordingPlayer.recording
      const isOurs = value.link?.identifier === link.value?.identifier
      const told = isOurs ? value : { problem: null, isMute: false, phase: 'idle' as const, duration: null }
      const isMissing = wasMissing.value && !received.value
      return { ...told, problem: told.problem ?? (isMissing ? 'missing' : null) }
    }),
    loopedRegionId: computed(() => recordingPlayer.recording.value.loopedRegionId),

    addRegion: (): void => {
      const now = link.peek()
      if (now) change({ regions: addLoopRegion(now, `r${Date.now()}000`).regions })
    },
    changeRegion: (next: AudioRegion): void =>
      changeRegions((regions) => regions.map((region) => (region.id === next.id ? next : region))),
    removeRegion: (id: string): void =>
      changeRegions((regions) => regions.filter((region) => region.id !== id)),

    // Falls back to the place of rest when the player has no place for this moment.
    placeNow: (): number => recordingPlayer.placeAt(performance.now()) ?? recordingPlayer.restingPlace(),

    close: async (): Promise<void> => {
      isClosed = true
      await preview.stop()
    },

    ...needs.asActions({
      attachFile: async (file: File): Promise<void> =>
        take(await core.audio.attachAudioFile(songId, await sendBody(core, file), file.name)),

      /** Returns whether a recording came. */
      fetchLink: async (text: string): Promise<boolean> => {
        // An earlier error goes away as soon as a new try begins. A failed download returns before
        // the recent links are touched, so only addresses that worked are remembered.
        downloadError.value = null
        const address = text.trim()
        const fetched = await core.audio.downloadAudioLink(songId, address)
        if ('error' in fetched) {
          downloadError.value = fetched.error
          return false
        }
        // Newest first and without duplicates: fetching c with a, b, c, d, e known gives c, a, b,
        // d, e. A sixth address pushes out the last.
        await changeRecentLinks((links) =>
          [address, ...links.filter((known) => known !== address)].slice(0, recentLinks),
        )
        await take(fetched)
        return true
      },
      forgetLink: (address: string) =>
        changeRecentLinks((links) => links.filter((known) => known !== address)),

      togglePreview: async (): Promise<void> => {
        const now = link.peek()
        if (now) await preview.toggle(now)
      },
      moveTo: async (place: number): Promise<void> => {
        const now = link.peek()
        if (now && (await recordingPlayer.open(now))) await recordingPlayer.seek(place)
      },
      /** Repeats a region from its start, or lets the recording go on. */
      toggleLoop: async ({ id, start }: AudioRegion): Promise<void> => {
        const now = link.peek()
        if (!now) return
        if (recordingPlayer.recording.peek().loopedRegionId === id) return recordingPlayer.loop(null)
        if (!(await recordingPlayer.open(now))) return
        await recordingPlayer.loop(id)
        // What sounds already jumps to the start of the region. Otherwise the preview begins
        // there, and because a place is given, it does so without a count-in.
        if (recordingPlayer.isSounding.peek()) await recordingPlayer.seek(start)
        else await preview.play(now, start)
      },
    }),
  }
  return edit
}
