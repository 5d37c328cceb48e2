export interface OscArgument {
  /** The tag that stands for its type: "i", "f", "s", "b", "T", "F", "N", "I". */
  readonly type: string
  /** The number of bytes of a blob. */
  readonly value?: number | string
}

export interface OscMessage {
  readonly address: string
  readonly args: readonly OscArgument[]
  /** The input that a received one came in on: "udp:8000". */
  readonly source?: string
}

export function oscMessageText({ address, args }: OscMessage): string {
  const texts = args.map(({ type, value }) =>
    type === 'b' ? `b[${value}B]` : value === undefined ? type : `${type}:${value}`,
  )
  return [address, texts.join(' ')].filter(Boolean).join('  ')
}
