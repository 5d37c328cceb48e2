/*
 * Derives the identity of the account from its key, and builds on it the finder of other devices,
 * the server and its announcement. Requests to others go out through `askPeer`; those that come in
 * reach `answerPeers`, and may make the finder look again. After a change of files, the served
 * blobs are prepared before the others are told. Whatever must end with the session is collected
 * in one list of releases.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { getOrCreateDeviceId } from '../../account/core/devices.ts'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { resolveDeviceName } from '../../account/model/resolveDeviceName.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import type { Release } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { LanServerStatus } from '../model/lanServerStatus.ts'
import { lanServiceName } from '../model/lanServiceName.ts'
import { answerPeers } from './answerPeers.ts'
import { createAskPeer } from './askPeer.ts'
import type { Divergences } from './divergences.ts'
import { fetchManifest } from './fetchManifest.ts'
import type { FileDigests } from './fileDigests.ts'
import { keepTrying } from './keepTrying.ts'
import { createLanIdentity } from './lanIdentity.ts'
import type { LocalBlobs } from './localBlobs.ts'
import { createPeerFinder, lanServiceType } from './peerFinder.ts'
import type { RunNeeds } from './runLanSync.ts'
import { createServedBlobs } from './servedBlobs.ts'
import type { SongMediaReader } from './songMedia.ts'
import type { SyncedAudio } from './syncedAudio.ts'

export interface SessionNeeds
  extends Pick<Platform, 'clock' | 'random' | 'files' | 'peers' | 'services' | 'system'> {
  readonly db: Db
  readonly log: Pick<Log, 'logBasic' | 'logAdvanced' | 'logEventUngated'>
  readonly songMedia: SongMediaReader
  readonly localBlobs: LocalBlobs
  readonly digests: FileDigests
  readonly syncedAudio: SyncedAudio
  readonly divergences: Divergences
  readonly tellSheetArrived: (songId: string) => void
  /** Another device has files that it did not have before. */
  readonly onPeerChange: () => void
}

/** In milliseconds. */
const betweenLooks = 10_000

/** One account on this network: it serves its other devices and knows them, until it is closed. */
export function openLanSession(needs: SessionNeeds, userId: string, keyring: Pick<E2eeKeyring, 'bytes'>) {
  const { clock, log, services, system } = needs
  const releases: Release[] = []
  const onClose = (release: Release) => void releases.push(release)
  const identity = createLanIdentity(keyring.bytes, userId)
  const deviceTag = identity.deviceTagFor(getOrCreateDeviceId(needs))
  const road = needs.peers.openRoad(identity.derivePrivateKey())
  // Registered first and therefore released last, after the finder and the server that use the
  // road.
  onClose(road.close)
  const askPeer = createAskPeer({ ...needs, identity, road })
  // The `onClose` of this session is given last, so that it wins over one in `needs` and the
  // finder's timers end with the session.
  const finder = createPeerFinder({ ...needs, identity, askPeer, deviceTag, onClose })
  const { peers, recheck } = finder

  const notifyPeers = async (): Promise<void> => {
    const notify = async ({ host: address, port }: (typeof peers.value)[number]) =>
      (await askPeer({ address, port }, { method: 'POST', path: '/notify', silence: 5000 })).close()
    // A device that cannot be reached neither holds back the others nor makes this fail. The count
    // that is logged includes it.
    const told = await Promise.allSettled(peers.peek().map(notify))
    if (told.length > 0) log.logBasic('lan_sync', 'notified peers', { count: told.length })
  }

  const served = createServedBlobs({ ...needs, tellMore: notifyPeers })
  // Lets the first unknown contact through, whatever the clock says.
  let askedAt = -Infinity
  /** Who asks has found this device, and may have come to the network since this one looked. */
  const onContact = (address: string) => {
    // A known address changes nothing, and unknown ones cause at most one search in ten seconds:
    // after one at 0, a contact at 4000 is passed over, and one at 10000 searches again.
    if (peers.peek().some(({ host }) => host === address) || clock.steady() - askedAt < betweenLooks) return
    askedAt = clock.steady()
    finder.askAgain()
  }
  const serverStatus = signal<LanServerStatus>({ state: 'starting' })
  onClose(
    keepTrying(needs, 'server', async () => {
      const answer = answerPeers({ ...needs, identity, served, onContact })
      // The failure is shown in the status and then thrown on, so that `keepTrying` learns of it
      // too.
      const { port, close } = await road.serve(answer).catch((error) => {
        serverStatus.value = { state: 'failed' }
        throw error
      })
      serverStatus.value = { state: 'serving', port }
      // The announcement needs the port, which is known only once the server runs.
      const name = lanServiceName(resolveDeviceName(system), deviceTag)
      // The finder on the other side compares `account` with its own tag, and by `device` a device
      // recognises its own announcement.
      const facts = { account: identity.accountTag, device: deviceTag, version: '3' }
      const stopAnnouncing = keepTrying(needs, 'broadcast', () =>
        services.announce(lanServiceType, { name, port, facts }),
      )
      return () => {
        // The announcement is ended before the server, so that others are not sent to a port that
        // is already closed.
        stopAnnouncing()
        close()
      }
    }),
  )
  // Begins early, without holding up the opening. A failure is dropped here, and `tellOfChange`
  // prepares anew.
  served.prepare().catch(() => {})

  return {
    peers,
    phase: finder.phase,
    askAgain: finder.askAgain,
    serverStatus: serverStatus as ReadonlySignal<LanServerStatus>,
    /** Other files are here than before. */
    tellOfChange: () => served.prepare().then(notifyPeers),
    runNeeds: {
      ...needs,
      ...{ askPeer, recheck, strikes: new Map() },
      fetchManifest: (peer) => fetchManifest({ log, identity, askPeer, recheck }, peer),
    } satisfies RunNeeds as RunNeeds,
    close: () => {
      // Emptying the list first makes a second `close` do nothing. The reverse order ends what was
      // built on something before the thing itself.
      for (const release of releases.splice(0).reverse()) release()
    },
  }
}

export type LanSession = ReturnType<typeof openLanSession>
