import { effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { LanSyncOffer } from '../model/lanSyncRun.ts'
import type { LanRuns } from './createLanRuns.ts'
import type { LanSession } from './lanSession.ts'
import { planLanSync } from './planLanSync.ts'
import type { SongMediaReader } from './songMedia.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly db: Pick<Db, 'onChange'>
  readonly clock: Pick<Clock, 'after'>
  readonly autoMode: ReadonlySignal<UiPreferences['lanSyncAutoMode']>
  readonly session: ReadonlySignal<LanSession | undefined>
  readonly songMedia: SongMediaReader
  readonly runs: Pick<LanRuns, 'state' | 'runAlone'>
}

/** In milliseconds. Who imports many files tells the others once. */
const quiet = 2000
const untilNextTry = 60_000

/** What happens by itself: files are copied or offered when a device comes near, and others hear of new ones. */
export function automateLan({ db, clock, autoMode, session, songMedia, runs, onClose }: Needs) {
  const offer = signal<LanSyncOffer | null>(null)
  /** Devices that were asked for what this one lacks. */
  const probed = new Set<string>()
  const asks = () => autoMode.peek() === 'ask' && runs.state.peek().phase !== 'running'

  const forget = () => {
    offer.value = null
    probed.clear()
  }

  const probe = async (open: LanSession): Promise<void> => {
    for (const peer of open.peers.peek()) {
      if (!asks() || offer.peek() || probed.has(peer.device)) continue
      probed.add(peer.device)
      const { items, failure } = await planLanSync(open.runNeeds, [peer])
      // It is asked again when it comes near the next time.
      if (failure) probed.delete(peer.device)
      else if (items.length > 0 && asks() && session.peek() === open)
        offer.value = { name: peer.name, count: items.length }
    }
  }

  const react = (): void => {
    const open = session.peek()
    if (!open || open.peers.peek().length === 0) return
    if (autoMode.peek() === 'always') runs.runAlone()
    else void probe(open).catch(() => {})
  }

  onClose(
    effect(() => {
      const near = session.value?.peers.value ?? []
      void autoMode.value
      untracked(() => {
        // It is offered again when its device comes back.
        if (offer.peek() && !near.some(({ name }) => name === offer.peek()!.name)) forget()
        react()
      })
    }),
  )
  onClose(
    effect(() => {
      const isWanted = session.value && autoMode.value === 'ask'
      if (!isWanted || runs.state.value.phase === 'running') offer.value = null
    }),
  )

  let stopResting = () => {}
  onClose(() => stopResting())
  onClose(
    effect(() => {
      const run = runs.state.value
      // The network may have been away for a moment. What fails too often is left out by itself.
      if (run.phase !== 'done' || run.result.transportFailures === 0 || autoMode.peek() !== 'always') return
      stopResting()
      stopResting = clock.after(untilNextTry, react)
    }),
  )

  const readSignature = () =>
    [...songMedia.read()]
      .map(([id, { recording, sheet }]) => `${id} ${recording?.linkedName} ${sheet?.hash}`)
      .join()
  let signature: string | undefined
  const tellOthers = async (): Promise<void> => {
    const open = session.peek()
    const before = signature
    signature = open && readSignature()
    if (!open || signature === before) return
    await open.tellOfChange()
    probed.clear()
    react()
  }
  let stopWaiting = () => {}
  onClose(() => stopWaiting())
  const wait = () => {
    stopWaiting()
    stopWaiting = clock.after(quiet, () => void tellOthers().catch(() => {}))
  }
  for (const table of ['songs', 'band_song_prefs']) onClose(db.onChange(table, wait))
  onClose(
    effect(() => {
      const isOpen = session.value !== undefined
      signature = isOpen ? untracked(readSignature) : undefined
    }),
  )

  return {
    offer: offer as ReadonlySignal<LanSyncOffer | null>,
    dismissOffer: (): void => {
      offer.value = null
    },
    onPeerChange: (): void => {
      probed.clear()
      react()
    },
  }
}
