/** One message of a channel, as the official client writes it: "phx_join", "phx_reply", "broadcast"… */
export interface Frame {
  readonly joinRef: string | null
  readonly ref: string | null
  readonly topic: string
  readonly event: string
  readonly payload: Readonly<Record<string, unknown>>
}

/** What a leader's screen tells the others goes on byte for byte. */
export interface Broadcast {
  readonly joinRef: string
  readonly ref: string
  readonly topic: string
  readonly event: string
  /** 0 for bytes, 1 for JSON. */
  readonly encoding: number
  readonly content: Buffer
}

const received = 3
const sent = 4

/** Throws for what no client writes. */
export function readFrame(text: string): Frame {
  const [joinRef, ref, topic, event, payload] = JSON.parse(text) as [string, string, string, string, object]
  return { joinRef, ref, topic: String(topic), event: String(event), payload: { ...payload } }
}

export const writeFrame = ({ joinRef, ref, topic, event, payload }: Frame): string =>
  JSON.stringify([joinRef, ref, topic, event, payload])

/** Seven bytes say the kind, the length of each text that follows, and the encoding of the rest. */
export function readBroadcast(bytes: Buffer): Broadcast {
  const [kind, ...header] = bytes.subarray(0, 7)
  if (kind !== received || header.length < 6) throw new Error('Not a broadcast')
  const [joinRef, ref, topic, event] = header.map((length, index) => {
    const start = 7 + header.slice(0, index).reduce((sum, earlier) => sum + earlier, 0)
    return bytes.toString('utf8', start, start + length)
  }) as [string, string, string, string]
  const texts = header.slice(0, 5).reduce((sum, length) => sum + length, 0)
  return { joinRef, ref, topic, event, encoding: header[5]!, content: bytes.subarray(7 + texts) }
}

export function writeBroadcast({ topic, event, encoding, content }: Broadcast): Buffer {
  const texts = [Buffer.from(topic), Buffer.from(event)]
  const lengths = [...texts.map(({ length }) => length), 0]
  return Buffer.concat([Buffer.from([sent, ...lengths, encoding]), ...texts, content])
}
