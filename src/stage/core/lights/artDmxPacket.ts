const headerLength = 18

/** The levels of a universe as Art-Net sends them. A sequence of 0 would say that packets are not numbered. */
export function artDmxPacket(levels: Uint8Array, sequence: number, universe: number): Uint8Array {
  const packet = new Uint8Array(headerLength + levels.length)
  packet.set(new TextEncoder().encode('Art-Net\0'))
  const [opCode, version] = [
    [0x00, 0x50],
    [0, 14],
  ]
  const length = [levels.length >> 8, levels.length & 0xff]
  packet.set([...opCode, ...version, sequence, 0, universe & 0xff, universe >> 8, ...length], 8)
  packet.set(levels, headerLength)
  return packet
}
