/*
 * Opens a UDP and a TCP input for as long as the preferences want them, and emits each decoded
 * message together with the input it came through. All inputs share one budget of messages per
 * second. `follow` ties each resource to a part of the preferences and releases the old one before
 * it takes the next. Sending goes through sockets of its own, opened at the first need and closed
 * when OSC is switched off. Failures end in the log or in `faults`, and do not stop the other
 * inputs or targets.
 */
import { effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Clock, Release } from '../../platform/clock.ts'
import type { ByteStream, DatagramSocket, Network } from '../../platform/network.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { OscMessage } from '../model/oscMessage.ts'
import type { OscTarget } from '../model/oscSettings.ts'
import { decodeOscPacket, encodeOscMessage, longestPacket } from './oscPacket.ts'
import { createSlipReader, slipEncode } from './slip.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly clock: Pick<Clock, 'steady'>
  readonly log: Pick<Log, 'logBasic' | 'logAdvanced'>
  readonly network: Network
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** An input that could not be opened. */
export interface OscInputFault {
  readonly id: string
  /** Another program has its port. */
  readonly isTaken: boolean
}

const patience = 3000
/** A fader sends less; more than that keeps everybody from their work. */
const mostPerSecond = 500
/**
 * Counted for one TCP input; a further peer is closed as soon as it connects.
 */
const mostPeers = 16

/** Hears OSC from the network around this computer, and sends it there. What a message means is up to the windows. */
export function createOsc({ clock, log, network, uiPreferences, onClose }: Needs) {
  const received = new CoreEvent<OscMessage>()
  const faults = signal<readonly OscInputFault[]>([])
  const sender = createOscSender({ network, log })

  let second = 0
  // One object for all inputs, which the decoder counts down. A flood over TCP therefore uses up
  // what UDP may still read in that second.
  const budget = { left: 0 }
  const hear = (source: string) => (packet: Uint8Array) => {
    // The budget is filled up anew when the whole second changes, and what was left is not added:
    // 2999 ms belongs to second 2, 3000 ms to second 3, which starts with 500 again.
    const now = Math.floor(clock.steady() / 1000)
    if (now !== second) {
      second = now
      budget.left = mostPerSecond
    }
    if (budget.left <= 0) return
    const messages = decodeOscPacket(packet, budget)
    if (messages.length === 0) log.logBasic('osc', 'rx unparsable', { device_id: source, len: packet.length })
    // Logged at most once a second, by the packet that uses up the budget; those after it return
    // above, undecoded.
    if (budget.left <= 0) log.logBasic('osc', 'rx flood', { device_id: source })
    for (const message of messages) received.emit({ ...message, source })
  }

  /** Opens an input, and closes it as soon as it is not wanted any more. */
  const open = (id: string, listen: () => Promise<Release>): Release => {
    // Opening begins at once, while the release can be returned before it is finished.
    const opening = listen()
    opening.then(
      () => log.logBasic('osc', 'bound', { device_id: id }),
      (error) => {
        const kind = classifyErrorKind(error)
        log.logBasic('osc', 'bind failed', { device_id: id, kind })
        // A new array, since a signal tells its readers only when its value is another one.
        faults.value = [
          ...faults.peek(),
          { id, isTaken: (error as { code?: unknown }).code === 'EADDRINUSE' },
        ]
      },
    )
    return () => {
      faults.value = faults.peek().filter((fault) => fault.id !== id)
      // Waits for the opening, so an input given up halfway is closed once it is there. A failed
      // one has nothing to close and was logged above.
      opening.then((close) => close()).catch(() => {})
    }
  }

  const listenTo = (port: number) => (): Promise<Release> =>
    network.openDatagrams(port, hear(`udp:${port}`)).then(({ close }) => close)

  const acceptFrom = (port: number) => async (): Promise<Release> => {
    const peers = new Set<ByteStream>()
    const close = await network.acceptStreams(port, (peer) => {
      if (peers.size >= mostPeers) {
        peer.close()
        return
      }
      peers.add(peer)
      // Each peer has a reader of its own, as a packet may be spread over several chunks and must
      // not mix with another peer's. When the stream ends, its place becomes free.
      peer.listen(createSlipReader(longestPacket, hear(`tcp:${port}`)), () => peers.delete(peer))
    })
    return () => {
      close()
      for (const peer of peers) peer.close()
    }
  }

  // Keeps one resource in step with one value read from the preferences. `use` gets each new value
  // and returns how to end what it began, or undefined when there is nothing to end.
  const follow = <Value>(
    read: (preferences: UiPreferences) => Value,
    use: (value: Value) => Release | undefined,
  ) => {
    let end: Release | undefined
    let known: Value | undefined
    const stop = effect(() => {
      const value = read(uiPreferences.value)
      // The effect runs at every change of the preferences. Without this check, an unrelated
      // setting would close and reopen the input. A first value of undefined also stops here, as
      // nothing is open yet.
      if (value === known) return
      known = value
      // Signals read while ending or opening must not become triggers of this effect.
      untracked(() => {
        end?.()
        end = use(value)
      })
    })
    onClose(() => {
      stop()
      end?.()
    })
  }
  const isOn = ({ oscFeatureEnabled, oscControlEnabled }: UiPreferences) =>
    oscFeatureEnabled && oscControlEnabled
  // Undefined stands for an input that is not wanted, so switching off and changing the port take
  // the same path: the old input is released, and a new one opens only if there is a port.
  follow(
    (preferences) => (isOn(preferences) ? preferences.oscSettings.listenPort : undefined),
    (port) => (port === undefined ? undefined : open(`udp:${port}`, listenTo(port))),
  )
  follow(
    (preferences) =>
      isOn(preferences) && preferences.oscSettings.tcpListenEnabled
        ? preferences.oscSettings.tcpListenPort
        : undefined,
    (port) => (port === undefined ? undefined : open(`tcp:${port}`, acceptFrom(port))),
  )
  // Opens nothing: it only has the sender's sockets closed when OSC is switched off or the app
  // closes.
  follow(isOn, (on) => (on ? sender.close : undefined))

  return {
    received,
    faults: faults as ReadonlySignal<readonly OscInputFault[]>,

    /** To one target, or to all that are ticked. */
    send: async (message: OscMessage, targetId: string | null): Promise<void> => {
      const preferences = uiPreferences.peek()
      const { targets, outputEnabled } = preferences.oscSettings
      if (!isOn(preferences) || !outputEnabled) return
      // A target named by its id gets the message even when it is not ticked.
      const chosen = targets.filter(({ id }) =>
        targetId === null ? preferences.oscOutputs.includes(id) : id === targetId,
      )
      await sender.send(encodeOscMessage(message), chosen)
    },
  }
}

interface SenderNeeds extends Pick<Needs, 'network' | 'log'> {}

/** Its own socket sends also while another program has the port that the app listens on. */
function createOscSender({ network, log }: SenderNeeds) {
  let datagrams: Promise<DatagramSocket> | undefined
  // Holds promises rather than streams, so two messages sent shortly after each other share one
  // connection that is still being opened.
  const streams = new Map<string, Promise<ByteStream>>()

  const streamTo = ({ host, port }: OscTarget): Promise<ByteStream> => {
    const address = `${host}:${port}`
    const known = streams.get(address)
    if (known) return known
    const opening = network.openStream(host, port, patience)
    streams.set(address, opening)
    // Compares first: after `close` a newer stream may stand under the same address, and the end
    // of the old one must not remove it.
    const forget = () => streams.get(address) === opening && streams.delete(address)
    // Forgotten both when the stream ends and when it cannot be opened, so the next message tries
    // to connect again.
    opening.then((stream) => stream.listen(() => {}, forget), forget)
    return opening
  }

  const sendTo = async (packet: Uint8Array, target: OscTarget): Promise<void> => {
    const { id, host, port, protocol } = target
    try {
      if (protocol === 'tcp') (await streamTo(target)).send(slipEncode(packet))
      else {
        datagrams ??= network.openDatagrams()
        await (await datagrams).send(packet, host, port)
      }
      log.logAdvanced('osc', 'tx', { target: id, protocol, bytes: packet.length })
    } catch (error) {
      // Caught for each target, so `Promise.all` below never rejects because of one of them.
      log.logBasic('osc', 'tx failed', { target: id, kind: classifyErrorKind(error) })
    }
  }

  return {
    /** Side by side: a target that is switched off keeps the others waiting for nothing. */
    send: async (packet: Uint8Array, targets: readonly OscTarget[]): Promise<void> => {
      await Promise.all(targets.map((target) => sendTo(packet, target)))
    },
    close: (): void => {
      for (const opened of [datagrams, ...streams.values()])
        opened?.then(({ close }) => close()).catch(() => {})
      // Emptied so that the next message opens new sockets after OSC is switched on again.
      datagrams = undefined
      streams.clear()
    },
  }
}
