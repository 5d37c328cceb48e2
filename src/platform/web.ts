interface WebAnswer {
  readonly status: number
  /** The media type as the server names it, or nothing. */
  readonly type: string
  readonly body: Uint8Array
}

export interface WebLimits {
  /** For the whole answer. */
  readonly milliseconds?: number
  readonly bytes?: number
}

interface WebRequest {
  readonly method?: 'GET' | 'HEAD'
  readonly headers?: Readonly<Record<string, string>>
  /** Otherwise the answer is that of the address itself. */
  readonly followsRedirects?: boolean
}

export interface OpenWebAnswer {
  readonly status: number
  /** Where the redirects led. */
  readonly address: string
  header(name: string): string | null
  /** Whoever reads no further leaves its loop, or never begins it and calls `close`. */
  readonly body: AsyncIterable<Uint8Array>
  close(): void
}

/** The internet. A machine without it, an answer that does not end and one that is too long reject. */
export interface Web {
  /** For what is larger than the memory should hold: its body comes in pieces. */
  open(address: string, request?: WebRequest): Promise<OpenWebAnswer>
  get(address: string, headers?: Readonly<Record<string, string>>, limits?: WebLimits): Promise<WebAnswer>
  /** Returns the status. */
  put(
    address: string,
    content: Uint8Array,
    type: string,
    limits?: Pick<WebLimits, 'milliseconds'>,
  ): Promise<number>
}
