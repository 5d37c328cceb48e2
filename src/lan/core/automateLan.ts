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
  const offer = signal<(LanSyncOffer & { readonly device: string }) | null>(null)
  /** Devices that have told what they have, since something changed. */
  const probed = new Set<string>()
  /** Devices whose files she does not want now, until they have others. */
  const dismissed = new Set<string>()
  const asks = () => autoMode.peek() === 'ask' && runs.state.peek().phase !== 'running'

  const probe = async (open: LanSession): Promise<void> => {
    for (const peer of open.peers.peek()) {
      const { device, name } = peer
      const isOther = offer.peek() && offer.peek()!.device !== device
      if (!asks() || isOther || probed.has(device) || dismissed.has(device)) continue
      probed.add(device)
      const { items, failure } = await planLanSync(open.runNeeds, [peer])
      // It is asked again when it comes near the next time.
      if (failure) probed.delete(device)
      if (!asks() || session.peek() !== open || dismissed.has(device)) return
      offer.value = items.length > 0 ? { device, name, count: items.length } : null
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
        const { device } = offer.peek() ?? {}
        if (device && !near.some((peer) => peer.device === device)) {
          // It is offered again when its device comes back.
          probed.delete(device)
          offer.value = null
        }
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
      if (offer.peek()) dismissed.add(offer.peek()!.device)
      offer.value = null
    },
    onPeerChange: (): void => {
      probed.clear()
      dismissed.clear()
      react()
    },
  }
}
