import type { Network } from '../network.ts'

export interface SentPacket {
  readonly packet: Uint8Array
  readonly host: string
  readonly port: number
}

export interface MemoryNetwork extends Network {
  /** All that was sent, the newest last. */
  readonly sent: SentPacket[]
  /** As when a cable is pulled: what is sent fails from then on. */
  isAway: boolean
}

/** Takes single packets and has nobody to answer. */
export function createMemoryNetwork(): MemoryNetwork {
  const refuse = () => Promise.reject(new Error('fetch failed'))
  const network: MemoryNetwork = {
    sent: [],
    isAway: false,
    isThere: () => !network.isAway,
    openDatagrams: async () => ({
      send: async (packet, host, port) => {
        if (network.isAway) throw new Error('The network is unreachable')
        network.sent.push({ packet, host, port })
      },
      close: () => {},
    }),
    acceptStreams: refuse,
    openStream: refuse,
  }
  return network
}
