import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PeerPlace } from '../../platform/peers.ts'
import type { FoundService, ServiceSearch, Services } from '../../platform/services.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { lanProtocolVersion } from '../model/lanManifest.ts'
import type { LanPeer, LanPeerSearchPhase } from '../model/lanPeer.ts'
import type { AskPeer } from './askPeer.ts'
import { keepTrying } from './keepTrying.ts'
import type { LanIdentity } from './lanIdentity.ts'

export const lanServiceType = 'versaloom'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly clock: Pick<Clock, 'after' | 'now'>
  readonly log: Pick<Log, 'logBasic' | 'logAdvanced'>
  readonly services: Pick<Services, 'search'>
  readonly identity: LanIdentity
  readonly askPeer: AskPeer
  readonly deviceTag: string
}

/** In milliseconds. */
const untilNobodyIsThere = 10_000
const firstPause = 60_000
const longestPause = 600_000
const outdatedFor = 600_000

/** Anybody can announce devices that do not exist. They must not keep a real one waiting. */
const mostChecks = 100
const mostAddresses = 4

/**
 * Knows the other devices of the account on this network. An announcement proves nothing: only who answers with the key
 * of the account is taken for one of them.
 */
export function createPeerFinder(needs: Needs) {
  const { clock, log, services, identity, askPeer, deviceTag, onClose } = needs
  const peers = signal<readonly LanPeer[]>([])
  const phase = signal<LanPeerSearchPhase>('searching')
  const waiting = new Map<string, FoundService>()
  let checks = 0
  let search: ServiceSearch | undefined
  let outdatedAt = -Infinity
  let isClosed = false

  const answers = (place: PeerPlace): Promise<boolean> =>
    askPeer(place, { path: '/', silence: 5000 }).then(
      (answer) => {
        answer.close()
        return true
      },
      () => false,
    )
  /** Asks at all of them at once, and takes the likeliest at which somebody is. */
  const firstOf = async (places: readonly PeerPlace[]): Promise<PeerPlace | undefined> => {
    const asked = places.map(answers)
    for (const [index, place] of places.entries()) if (await asked[index]) return place
    return undefined
  }

  const evaluate = () => {
    if (peers.peek().length > 0) phase.value = 'found'
    else phase.value = clock.now() - outdatedAt < outdatedFor ? 'outdatedPeerOnly' : 'noPeerYet'
  }
  let stopWaiting = clock.after(untilNobodyIsThere, evaluate)
  const change = (next: readonly LanPeer[]) => {
    if (isClosed) return
    if (peers.peek().length > 0 && next.length === 0) {
      phase.value = 'searching'
      stopWaiting = clock.after(untilNobodyIsThere, evaluate)
    } else if (next.length > 0) {
      stopWaiting()
      phase.value = 'found'
    }
    peers.value = next
  }

  const check = async ({ name, port, addresses, facts }: FoundService): Promise<void> => {
    const device = facts.device!
    const known = peers.peek().find((peer) => peer.device === device)
    const announced = addresses.slice(0, mostAddresses).map((address) => ({ address, port }))
    // One that still answers stays where it is, whatever others say of it.
    const place =
      (known && (await firstOf([{ address: known.host, port: known.port }]))) ?? (await firstOf(announced))
    const isSame = place && known?.host === place.address && known.port === place.port
    if (isSame || (!place && !known)) return
    const others = peers.peek().filter((peer) => peer.device !== device)
    change(place ? [...others, { device, name, host: place.address, port: place.port }] : others)
    log.logBasic('lan_sync', place ? 'peer found' : 'peer lost', { peers: peers.peek().length })
  }

  const checkNext = () => {
    for (const [key, service] of waiting) {
      if (checks === mostChecks) return
      waiting.delete(key)
      checks++
      void check(service).finally(() => {
        checks--
        checkNext()
      })
    }
  }

  const hear = (service: FoundService) => {
    const { account, device, version } = service.facts
    if (account === identity.accountTag) {
      if (!device || device === deviceTag) return
      waiting.set(`${device} ${service.port} ${service.addresses}`, service)
      checkNext()
    } else if (account === identity.accountId && version !== String(lanProtocolVersion)) {
      // Early versions announced the account itself.
      outdatedAt = clock.now()
      log.logAdvanced('lan_sync', 'peer ignored (older protocol)')
      if (phase.peek() === 'noPeerYet') evaluate()
    }
  }

  onClose(
    keepTrying(needs, 'discovery', async () => {
      const begun = await services.search(lanServiceType, hear)
      search = begun
      return begun.close
    }),
  )

  const askAgain = () => search?.askAgain()
  let stopAsking = () => {}
  /** Who has left without a word is noticed, and who was away is found again. */
  const askLater = (pause: number) => {
    stopAsking = clock.after(pause, () => {
      if (phase.peek() !== 'searching') evaluate()
      for (const peer of peers.peek()) recheck(peer)
      askAgain()
      askLater(Math.min(2 * pause, longestPause))
    })
  }
  const recheck = ({ device, name, host, port }: LanPeer) =>
    hear({ name, port, addresses: [host], facts: { account: identity.accountTag, device } })
  askLater(firstPause)
  onClose(() => {
    isClosed = true
    stopWaiting()
    stopAsking()
  })

  return {
    peers: peers as ReadonlySignal<readonly LanPeer[]>,
    phase: phase as ReadonlySignal<LanPeerSearchPhase>,
    askAgain,
    /** For one that did not answer: it goes when it still does not. */
    recheck,
  }
}
