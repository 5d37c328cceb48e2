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

/** The internet. A machine without it, an answer that does not end and one that is too long reject. */
export interface Web {
  get(address: string, headers?: Readonly<Record<string, string>>, limits?: WebLimits): Promise<WebAnswer>
  /** Returns the status. */
  put(
    address: string,
    content: Uint8Array,
    type: string,
    limits?: Pick<WebLimits, 'milliseconds'>,
  ): Promise<number>
}
