import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import { activeMainTab } from '../../state/page/activeMainTab.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import {
  isStartingCommand,
  type LocalTransportCommand,
  type PlayTimerState,
  reduceTransport,
  stoppedTransport,
  type TransportCommand,
} from '../model/transport.ts'
import { openSong } from './openSong.ts'

const state = signal<PlayTimerState>(stoppedTransport)

/** How the open song plays in this window. */
export const playbackTransport: ReadonlySignal<PlayTimerState> = state

export function commandTransport(command: TransportCommand): void {
  state.value = reduceTransport(state.peek(), command)
}

/** Set while this device follows the leader of a live session: its own buttons, keys and pedals then rest. */
export const transportFollowsLeader = signal(false)

/** Counts what was refused, so that the window can say why nothing happened. */
export const transportCommandBlockedCount = signal(0)

/**
 * For everything under the musician's hands and feet. Answers false when a leader is in charge; `notify` says whether
 * the musician is told then.
 */
export function applyTransportCommand(type: LocalTransportCommand, { notify = true } = {}): boolean {
  if (transportFollowsLeader.peek()) {
    if (notify) transportCommandBlockedCount.value++
    return false
  }
  if (isStartingCommand(type, state.peek().phase)) activeMainTab.value = 'songs'
  commandTransport({ type })
  return true
}

const openSongId = computed(() => openSong.value?.id)
const playbackText = computed(() => openSong.value?.playbackSettings ?? null)

let knownSongId: string | undefined
effect(() => {
  const settings = parsePlaybackSettings(playbackText.value)
  const type = openSongId.value === knownSongId ? 'change' : 'open'
  knownSongId = openSongId.value
  commandTransport({ type, settings })
})

const clockRuns = computed(() => {
  const { phase } = state.value
  const turnsByHand = uiPreferences.value.theaterAdvanceMode.startsWith('manual')
  return phase === 'leadIn' || (phase === 'playing' && !turnsByHand)
})

effect(() => {
  if (!clockRuns.value) return
  let last = performance.now()
  const timer = setInterval(() => {
    const now = performance.now()
    commandTransport({ type: 'passTime', milliseconds: now - last })
    last = now
  }, 100)
  return () => clearInterval(timer)
})
