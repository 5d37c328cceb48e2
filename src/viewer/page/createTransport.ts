import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  copyPlaybackSettingsWith,
  encodePlaybackSettingsJson,
  type PlaybackSettings,
  parsePlaybackSettings,
} from '../../song/model/playbackSettings.ts'
import {
  isStartingCommand,
  isTransportRunning,
  type LocalTransportCommand,
  type PlayTimerState,
  reduceTransport,
  stoppedTransport,
  type TransportCommand,
} from '../model/transport.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import type { SongScreen } from './createSongScreen.ts'

type Needs = Pick<PageNeeds, 'shell' | 'uiPreferences' | 'asActions' | 'onClose'> &
  Pick<SongScreen, 'openSong'> &
  Pick<SongDrafts, 'applySongPreference'>

/** How much of the song has sounded at a time of the window, in milliseconds; undefined while nothing does. */
type SoundClock = (time: number) => number | undefined

export type Transport = ReturnType<typeof createTransport>

/** How the open song plays. */
export function createTransport(needs: Needs) {
  const { shell, uiPreferences, openSong, applySongPreference, asActions, onClose } = needs
  const state = signal<PlayTimerState>(stoppedTransport)
  const transportFollowsLeader = signal(false)
  const transportCommandBlockedCount = signal(0)

  /** Up to when the state counts the time. */
  let countedTo = 0
  const clockRuns = computed(() => {
    const { phase } = state.value
    const turnsByHand = uiPreferences.value.theaterAdvanceMode.startsWith('manual')
    return phase === 'leadIn' || (phase === 'playing' && !turnsByHand)
  })
  let soundClock: SoundClock = () => undefined
  const stateAt = (time: number): PlayTimerState => {
    if (!clockRuns.peek()) return state.peek()
    const heard = soundClock(time)
    return heard === undefined || state.peek().phase !== 'playing'
      ? reduceTransport(state.peek(), { type: 'passTime', milliseconds: time - countedTo })
      : reduceTransport(state.peek(), { type: 'followSound', milliseconds: heard })
  }

  const commandTransport = (command?: TransportCommand): void => {
    const time = performance.now()
    const now = stateAt(time)
    countedTo = time
    state.value = command ? reduceTransport(now, command) : now
  }

  const openSongId = computed(() => openSong.value?.id)
  const playbackText = computed(() => openSong.value?.playbackSettings ?? null)
  let knownSongId: string | undefined
  onClose(
    effect(() => {
      const settings = parsePlaybackSettings(playbackText.value)
      const type = openSongId.value === knownSongId ? 'change' : 'open'
      knownSongId = openSongId.value
      commandTransport({ type, settings })
    }),
  )

  onClose(
    effect(() => {
      if (!clockRuns.value) return
      countedTo = performance.now()
      const timer = setInterval(() => commandTransport(), 100)
      return () => clearInterval(timer)
    }),
  )

  // Nobody sees the song any more, and it would be at its end when the musician comes back.
  const isOutOfSight = computed(() => shell.activeMainTab.value !== 'songs')
  onClose(
    effect(() => {
      if (isOutOfSight.value) untracked(() => commandTransport({ type: 'pause' }))
    }),
  )

  // Whoever chooses another way through the song begins it anew.
  const advanceMode = computed(() => uiPreferences.value.theaterAdvanceMode)
  let knownMode = advanceMode.peek()
  onClose(
    advanceMode.subscribe((mode) => {
      if (mode !== knownMode) commandTransport({ type: 'seek', position: 0 })
      knownMode = mode
    }),
  )

  return {
    playbackTransport: state as ReadonlySignal<PlayTimerState>,
    transportIsRunning: computed(() => isTransportRunning(state.value.phase)),
    songHasRecording: computed(() => state.value.settings.mediaLink !== null),
    /** Also during a pause. */
    songIsUnderWay: computed(() => state.value.phase !== 'stopped'),
    commandTransport,

    /** For what moves in each frame: the state itself changes ten times a second, for screens that draw it. */
    positionAt: (time: number): number => {
      const { phase, position } = stateAt(time)
      return phase === 'stopped' && state.peek().phase === 'playing' ? 1 : position
    },

    /** Set while this device follows the leader of a live session: its own buttons, keys and pedals then rest. */
    transportFollowsLeader,

    /** Counts what was refused, so that the window can say why nothing happened. */
    transportCommandBlockedCount,

    /**
     * For everything under the musician's hands and feet. Returns false without a song, and when a leader is in charge;
     * `notify` says whether the musician is told then.
     */
    applyTransportCommand: (type: LocalTransportCommand, { notify = true } = {}): boolean => {
      if (!openSong.peek()) return false
      if (transportFollowsLeader.peek()) {
        if (notify) transportCommandBlockedCount.value++
        return false
      }
      if (isStartingCommand(type, state.peek().phase)) shell.showTab('songs')
      commandTransport({ type })
      return true
    },

    /** Tells the transport where the musician has moved the song; what follows the transport need not jump there. */
    syncTransportFromScroll: (position: number): void => {
      if (position === state.peek().position) return
      commandTransport({ type: 'scroll', position })
    },

    /** A recording that plays along counts the time in place of the window's clock, so that both stay together. */
    followSound: (clock: SoundClock): void => {
      soundClock = clock
    },

    ...asActions({
      /** How long the open song plays, what comes before it, and after. */
      applyPlaybackSettingsChange: async (changes: Partial<PlaybackSettings>): Promise<void> => {
        const song = openSong.peek()
        if (!song) return
        const settings = copyPlaybackSettingsWith(parsePlaybackSettings(song.playbackSettings), changes)
        await applySongPreference(song.id, encodePlaybackSettingsJson(settings))
      },
    }),
  }
}
