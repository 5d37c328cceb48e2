import type { Release } from './clock.ts'

/** Single packets, which may get lost. */
export interface DatagramSocket {
  /** Rejects when the host is not known. That nobody listens there is not noticed. */
  send(packet: Uint8Array, host: string, port: number): Promise<void>
  close(): void
}

/** A connection on which bytes arrive in order, in pieces of any size. */
export interface ByteStream {
  /** Without a listener for the end, nobody needs to know. */
  listen(hear: (bytes: Uint8Array) => void, ended?: () => void): void
  send(bytes: Uint8Array): void
  close(): void
}

/** The network around this computer, for devices that have no use for the web. */
export interface Network {
  /** Whether there is any network: a broadcast that reaches nobody fails in silence. */
  isThere(): boolean
  /** Hears what arrives at a port; without one it only sends. Rejects when another program has the port. */
  openDatagrams(port?: number, hear?: (packet: Uint8Array) => void): Promise<DatagramSocket>
  /** The returned function ends the listening, and not the connections. */
  acceptStreams(port: number, accept: (stream: ByteStream) => void): Promise<Release>
  /** Rejects when nobody answers in time. */
  openStream(host: string, port: number, milliseconds: number): Promise<ByteStream>
}
