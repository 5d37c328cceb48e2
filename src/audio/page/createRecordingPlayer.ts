import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { listenTo, mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { RecordingProblem } from '../core/recordings.ts'
import type { SoundTurn } from './createSoundTurn.ts'

type Needs = Pick<PageNeeds, 'core' | 'onClose'> & {
  readonly soundTurn: SoundTurn
  readonly songScreen: Pick<SongScreen, 'openSong'>
}

export type RecordingPlayer = ReturnType<typeof createRecordingPlayer>

/** What became of the recording that is open. */
export interface RecordingState {
  readonly link: MediaLink | null
  readonly phase: 'idle' | 'loading' | 'countingIn' | 'playing' | 'paused' | 'error'
  readonly problem: RecordingProblem | null
  /** In milliseconds, as the file says. */
  readonly duration: number | null
  /** This machine has nothing that could sound. */
  readonly isMute: boolean
  readonly isMuted: boolean
  readonly loopedRegionId: string | null
}

const nothing: RecordingState = {
  link: null,
  phase: 'idle',
  problem: null,
  duration: null,
  isMute: false,
  isMuted: false,
  loopedRegionId: null,
}

const soundOf = ({ gain, speed, pitchSemitones }: MediaLink, isMuted: boolean) => ({
  volume: isMuted ? 0 : gain,
  speed,
  semitones: pitchSemitones,
})

/** The player as this window uses it. It forgets nothing of a recording that another window takes from it. */
export function createRecordingPlayer({ core, soundTurn, songScreen, onClose }: Needs) {
  const state = signal(nothing)
  const change = (changes: Partial<RecordingState>): void => {
    state.value = { ...state.peek(), ...changes }
  }
  const playhead = mirrorOf(core.audio.playhead)
  onClose(playhead.subscribe(() => {}))

  /** The file that the player holds for this window. */
  let opened: string | undefined
  let loads = 0
  /** From times of the window to those of the player. */
  let clockOffset = 0

  const forget = (): void => {
    opened = undefined
    loads++
    change({ phase: 'idle', loopedRegionId: null })
  }
  soundTurn.onTaken(forget)

  /** Both clocks run alike; what differs is where they began. The quickest answer tells it best. */
  const compareClocks = async (): Promise<void> => {
    let quickest = Infinity
    for (let ask = 0; ask < 5; ask++) {
      const before = performance.now()
      const there = await core.audio.steadyTime()
      const took = performance.now() - before
      if (took < quickest) {
        quickest = took
        clockOffset = there - (before + took / 2)
      }
    }
  }

  const loopedRegion = () => {
    const { link, loopedRegionId } = state.peek()
    return link?.regions.find(({ id }) => id === loopedRegionId)
  }
  const changePart = async (): Promise<void> => {
    const { link } = state.peek()
    if (!link) return
    const region = loopedRegion()
    await core.audio.changePlayedPart(
      region
        ? { start: region.start, end: region.end, isLoop: true }
        : { start: link.startMarker ?? 0, end: link.endMarker, isLoop: false },
    )
  }

  const player = {
    recording: state as ReadonlySignal<RecordingState>,
    isSounding: computed(() => state.value.phase === 'playing' || state.value.phase === 'countingIn'),

    /** Called with its place when a recording has come to its end, and with null when the player broke down. */
    onEnded: (listener: (position: number | null) => void): void =>
      onClose(
        listenTo(core.audio.recordingEnded, (end) => {
          if (opened === undefined) return
          if (!end) forget()
          change({ phase: 'idle', isMuted: false })
          listener(end === null ? null : end.position)
        }),
      ),

    isOpen: ({ identifier }: MediaLink): boolean => opened === identifier,

    /** Opens the file unless it is open, and returns whether it can sound. */
    open: async (link: MediaLink): Promise<boolean> => {
      if (opened === link.identifier) return true
      soundTurn.take()
      const load = ++loads
      opened = undefined
      state.value = { ...nothing, link, phase: 'loading' }
      const songId = songScreen.openSong.peek()?.id ?? ''
      const result = await core.audio.loadRecording(songId, link.identifier, soundOf(link, false))
      if (load !== loads || result.outcome === 'dropped') return false
      if (result.outcome !== 'ready') {
        change({ phase: 'error', problem: result.outcome })
        return false
      }
      opened = link.identifier
      change({ phase: 'idle', duration: result.duration, isMute: result.isMute })
      await changePart()
      if (link.startMarker) await core.audio.seekRecording(link.startMarker)
      await compareClocks()
      return load === loads
    },

    close: async (): Promise<void> => {
      loads++
      const wasOpen = opened !== undefined || state.peek().phase === 'loading'
      opened = undefined
      state.value = nothing
      if (wasOpen) await core.audio.unloadRecording()
    },

    /** Other markers, another speed or pitch of the same file are heard at once. */
    adjust: async (link: MediaLink): Promise<void> => {
      const { loopedRegionId, isMuted } = state.peek()
      const keepsLoop = link.regions.some(({ id }) => id === loopedRegionId)
      change({ link, loopedRegionId: keepsLoop ? loopedRegionId : null })
      if (opened !== link.identifier) return
      await core.audio.changeRecordingSound(soundOf(link, isMuted))
      await changePart()
    },

    /** `at` is the time of the window at which its first sound is to be heard. */
    play: async ({ from, at }: { from?: number; at?: number } = {}): Promise<void> => {
      change({ phase: at === undefined ? 'playing' : 'countingIn' })
      await core.audio.playRecording({
        ...(from !== undefined && { from }),
        ...(at !== undefined && { at: at + clockOffset }),
      })
    },
    hasBegun: (): void => change({ phase: 'playing' }),

    pause: async (): Promise<void> => {
      if (opened === undefined) return
      change({ phase: 'paused' })
      await core.audio.pauseRecording()
    },

    /** Waits at its start, so that the next play sounds at once. */
    stop: async (): Promise<void> => {
      if (opened === undefined) return
      change({ phase: 'idle', isMuted: false })
      await core.audio.pauseRecording()
      await core.audio.seekRecording(state.peek().link?.startMarker ?? 0)
    },

    seek: async (position: number): Promise<void> => {
      if (opened !== undefined) await core.audio.seekRecording(position)
    },

    toggleMute: async (): Promise<void> => {
      const { link, isMuted } = state.peek()
      if (!link) return
      change({ isMuted: !isMuted })
      await core.audio.changeRecordingSound(soundOf(link, !isMuted))
    },

    /** Repeats a region from its start, or plays on without one. */
    loop: async (regionId: string | null): Promise<void> => {
      change({ loopedRegionId: regionId })
      await changePart()
    },

    /** The place that is heard at a time of the window; undefined while nothing plays. */
    placeAt: (time: number): number | undefined => {
      const head = playhead.peek()
      if (!head || opened === undefined || state.peek().phase !== 'playing' || head.speed === 0)
        return undefined
      return head.position + Math.max(0, time + clockOffset - head.time) * head.speed
    },
    /** Who repeats a region wants to begin there. */
    startFor: (place: number): number => {
      const region = loopedRegion()
      return region && (place < region.start || place >= region.end) ? region.start : place
    },
    restingPlace: (): number => playhead.peek()?.position ?? 0,

    /** The song's own recording comes back after somebody has tried other settings, or another file. */
    takeBack: async (link: MediaLink | null): Promise<void> => {
      if (!link) await player.close()
      else if (player.isOpen(link)) await player.adjust(link)
      else if (state.peek().link) await player.open(link)
    },
  }
  return player
}
