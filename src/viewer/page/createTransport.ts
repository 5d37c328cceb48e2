import { batch, computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import {
  isStartingCommand,
  isTransportRunning,
  type LocalTransportCommand,
  type PlayTimerState,
  reduceTransport,
  stoppedTransport,
  type TransportCommand,
} from '../model/transport.ts'
import type { OpenSong } from './createOpenSong.ts'

type Needs = Pick<PageNeeds, 'shell' | 'uiPreferences' | 'onClose'> & Pick<OpenSong, 'openSong'>

/** How the open song plays. */
export function createTransport({ shell, uiPreferences, openSong, onClose }: Needs) {
  const state = signal<PlayTimerState>(stoppedTransport)
  const transportFollowsLeader = signal(false)
  const transportCommandBlockedCount = signal(0)

  const commandTransport = (command: TransportCommand): void => {
    state.value = reduceTransport(state.peek(), command)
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

  const clockRuns = computed(() => {
    const { phase } = state.value
    const turnsByHand = uiPreferences.value.theaterAdvanceMode.startsWith('manual')
    return phase === 'leadIn' || (phase === 'playing' && !turnsByHand)
  })
  onClose(
    effect(() => {
      if (!clockRuns.value) return
      let last = performance.now()
      const timer = setInterval(() => {
        const now = performance.now()
        commandTransport({ type: 'passTime', milliseconds: now - last })
        last = now
      }, 100)
      return () => clearInterval(timer)
    }),
  )

  return {
    playbackTransport: state as ReadonlySignal<PlayTimerState>,
    transportIsRunning: computed(() => isTransportRunning(state.value.phase)),
    commandTransport,

    /** Set while this device follows the leader of a live session: its own buttons, keys and pedals then rest. */
    transportFollowsLeader,

    /** Counts what was refused, so that the window can say why nothing happened. */
    transportCommandBlockedCount,

    /**
     * For everything under the musician's hands and feet. Returns false when a leader is in charge; `notify` says
     * whether the musician is told then.
     */
    applyTransportCommand: (type: LocalTransportCommand, { notify = true } = {}): boolean => {
      if (transportFollowsLeader.peek()) {
        if (notify) transportCommandBlockedCount.value++
        return false
      }
      if (isStartingCommand(type, state.peek().phase)) shell.showTab('songs')
      commandTransport({ type })
      return true
    },

    /** Tells the transport where the musician has moved the song; what follows the transport need not jump there. */
    syncTransportToScroll: (position: number): void => {
      if (Math.abs(position - state.peek().position) <= 0.001) return
      batch(() => {
        commandTransport({ type: 'seek', position })
        commandTransport({ type: 'seekDone' })
      })
    },
  }
}
