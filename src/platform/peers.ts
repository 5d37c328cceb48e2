export interface PeerRequest {
  readonly method: string
  /** Without host and query. */
  readonly path: string
  /** Their names are in lower case. */
  readonly headers: Readonly<Record<string, string | undefined>>
}

export interface HeardRequest extends PeerRequest {
  /** Where it comes from. */
  readonly address: string
}

export interface PeerReply {
  readonly status: number
  readonly headers?: Readonly<Record<string, string>>
  readonly body?: string | AsyncIterable<Uint8Array>
  /** Called at the end, also when whoever asked has left before anything was sent. */
  readonly close?: () => Promise<void>
}

export interface PeerAnswer {
  readonly status: number
  /** Whoever reads no further leaves its loop, or never begins it and calls `close`. */
  readonly body: AsyncIterable<Uint8Array>
  close(): void
}

export interface PeerPlace {
  readonly address: string
  readonly port: number
}

/** HTTPS between devices that hold one secret key. */
export interface PeerRoad {
  /** Listens at a free port of this machine. Anybody can ask: who may, the request has to show. */
  serve(
    answer: (request: HeardRequest) => Promise<PeerReply>,
  ): Promise<{ readonly port: number; close(): void }>

  /**
   * Rejects with a `StrangerError`, before anything was sent, when whoever answers there does not hold the key.
   * `silence` is the longest time in milliseconds in which nothing comes; how long all of it takes does not matter.
   */
  ask(place: PeerPlace, request: PeerRequest, silence: number): Promise<PeerAnswer>

  /** Ends what is under way. */
  close(): void
}

export interface Peers {
  /** The key is a private one of the curve P-256, 32 bytes. */
  openRoad(privateKey: Uint8Array): PeerRoad
}

export class StrangerError extends Error {
  override name = 'StrangerError'
  override message = 'Whoever answers there does not hold the key'
}
