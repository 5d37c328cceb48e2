const end = 0xc0
const escapes = 0xdb
const escapedEnd = 0xdc
const escapedEscape = 0xdd

/** Marks where a packet begins and ends in a stream. */
export function slipEncode(packet: Uint8Array): Uint8Array {
  const framed = [end]
  for (const byte of packet) {
    if (byte === end) framed.push(escapes, escapedEnd)
    else if (byte === escapes) framed.push(escapes, escapedEscape)
    else framed.push(byte)
  }
  framed.push(end)
  return Uint8Array.from(framed)
}

/** Finds the packets of one stream, wherever it is cut. A packet that is too long is passed over. */
export function createSlipReader(longest: number, hear: (packet: Uint8Array) => void) {
  const packet = new Uint8Array(longest)
  let length = 0
  let isEscaped = false

  const add = (byte: number) => {
    if (length < longest) packet[length] = byte
    length = Math.min(length + 1, longest + 1)
  }
  return (bytes: Uint8Array): void => {
    for (const byte of bytes) {
      if (isEscaped) {
        add(byte === escapedEnd ? end : byte === escapedEscape ? escapes : byte)
        isEscaped = false
      } else if (byte === escapes) isEscaped = true
      else if (byte !== end) add(byte)
      else {
        if (length > 0 && length <= longest) hear(packet.slice(0, length))
        length = 0
      }
    }
  }
}
