interface WebAnswer {
  readonly status: number
  readonly body: Uint8Array
}

/** The internet. A machine without it, or an answer that does not end, rejects. */
export interface Web {
  get(address: string, headers?: Readonly<Record<string, string>>): Promise<WebAnswer>
}
