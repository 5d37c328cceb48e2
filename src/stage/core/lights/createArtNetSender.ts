import { classifyErrorKind } from '../../../log/model/errorKind.ts'
import type { DatagramSocket } from '../../../platform/network.ts'
import type { ThreadMachine } from '../../../platform/threads.ts'
import { broadcastAddress } from '../../model/dmxOutput.ts'
import type { LightsNews } from '../../model/lightsMessages.ts'
import { artDmxPacket } from './artDmxPacket.ts'
import type { Frame } from './createRig.ts'

/** So many refusals in a row are no accident any more. */
const trouble = 10
/** In milliseconds. To look for a network takes as long as to send a frame. */
const lookPause = 2000
/** In milliseconds. */
const [firstPause, longestPause] = [2000, 60_000]

/** Sends levels into the network, and goes on when it is away for a while. */
export function createArtNetSender({ clock, network }: ThreadMachine, tell: (news: LightsNews) => void) {
  let destination = { host: broadcastAddress, port: 6454 }
  let socket: Promise<DatagramSocket> | undefined
  const sequences = [0, 0]
  let refusals = 0
  let renewedAt = Number.NEGATIVE_INFINITY
  let pause = firstPause
  let isStalled = false
  let lookedAt = Number.NEGATIVE_INFINITY

  const report = (next: boolean): void => {
    if (next === isStalled) return
    isStalled = next
    tell({ type: 'stalled', isStalled })
  }
  const close = (): void => {
    socket?.then((opened) => opened.close()).catch(() => {})
    socket = undefined
  }

  const takeRefusal = (error: unknown): void => {
    refusals++
    if (refusals === 1)
      tell({ type: 'logged', event: 'tx failed', fields: { kind: classifyErrorKind(error) } })
    if (refusals >= trouble) report(true)
    if (refusals < 3 || clock.steady() - renewedAt < pause) return
    // A socket can be spoiled by a network that has gone. It is renewed at longer and longer pauses.
    if (renewedAt > 0) pause = Math.min(4 * pause, longestPause)
    renewedAt = clock.steady()
    close()
  }

  return {
    changeDestination: (host: string, port: number): void => {
      destination = { host, port }
      pause = firstPause
    },

    send: async ({ universe, levels }: Frame): Promise<void> => {
      sequences[universe] = (sequences[universe]! % 255) + 1
      const packet = artDmxPacket(levels, sequences[universe]!, universe)
      try {
        socket ??= network.openDatagrams()
        await (await socket).send(packet, destination.host, destination.port)
      } catch (error) {
        return takeRefusal(error)
      }
      if (refusals > 0) {
        tell({ type: 'logged', event: 'tx recovered', fields: { refusals } })
        lookedAt = Number.NEGATIVE_INFINITY
      }
      refusals = 0
      pause = firstPause
      if (clock.steady() - lookedAt < lookPause) return
      lookedAt = clock.steady()
      // Without a network, the system takes a broadcast all the same.
      report(destination.host === broadcastAddress && !network.isThere())
    },
    close,
  }
}
