import { inflateSync } from 'fflate'
import { decodeStrictly } from './decodeText.ts'

/** As much as a window can hold. A small archive can hold terabytes of zeros. */
export const mostUnpackedBytes = 512 * 2 ** 20

export interface ZipEntry {
  readonly name: string
  /** As it stands there, when it is no UTF-8: only all names together tell which letters it has. */
  readonly oldName: Uint8Array | undefined
  /** What it takes when it is unpacked, as the archive says. */
  readonly size: number
  readonly hasPassword: boolean
  readonly isPacked: boolean
  readonly checksum: number
  readonly start: number
  readonly packedSize: number
}

const endOfList = 0x06054b50
const listed = 0x02014b50
const local = 0x04034b50
const longestComment = 65_535

/** What the list at the end of a zip names; nothing when there is none. Its beginning may be lost. */
export function listZipEntries(archive: Uint8Array): ZipEntry[] | undefined {
  const view = viewOf(archive)
  const end = findEnd(view)
  if (end === undefined) return undefined
  const entries: ZipEntry[] = []
  try {
    // The list stands right before its end; the place that is written there is wrong where something precedes the zip.
    const listSize = view.getUint32(end + 12, true)
    const shift = end - listSize - view.getUint32(end + 16, true)
    for (let at = end - listSize; at < end && view.getUint32(at, true) === listed; ) {
      const field = (offset: number) => view.getUint16(at + offset, true)
      const number = (offset: number) => view.getUint32(at + offset, true)
      const nameEnd = at + 46 + field(28)
      const flags = field(8)
      const nameBytes = archive.subarray(at + 46, nameEnd)
      // Many tools write UTF-8 without saying so.
      const name = decodeStrictly(nameBytes, 'utf-8')
      entries.push({
        name: name ?? new TextDecoder('windows-1252').decode(nameBytes),
        oldName: name === undefined ? nameBytes : undefined,
        size: number(24),
        hasPassword: (flags & 1) !== 0,
        isPacked: field(10) === 8,
        checksum: number(16),
        start: number(42) + shift,
        packedSize: number(20),
      })
      at = nameEnd + field(30) + field(32)
    }
  } catch {
    // It is cut off: what it named until there can be read.
  }
  return entries
}

/** Nothing when the content is damaged. */
export function readZipEntry(archive: Uint8Array, entry: ZipEntry): Uint8Array | undefined {
  const { start, size, packedSize, isPacked, checksum } = entry
  try {
    const view = viewOf(archive)
    if (view.getUint32(start, true) !== local) return undefined
    const from = start + 30 + view.getUint16(start + 26, true) + view.getUint16(start + 28, true)
    const packed = archive.subarray(from, from + packedSize)
    // With the room given, more than was announced cannot come out.
    const bytes = isPacked ? inflateSync(packed, { out: new Uint8Array(size) }) : packed.slice()
    return bytes.length === size && crc32(bytes) === checksum ? bytes : undefined
  } catch {
    return undefined
  }
}

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.length)

function findEnd(view: DataView): number | undefined {
  const last = view.byteLength - 22
  for (let at = last; at >= Math.max(0, last - longestComment); at--)
    if (view.getUint32(at, true) === endOfList) return at
  return undefined
}

const crcTable = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? 0xedb88320 ^ (value >>> 1) : value >>> 1
  return value
})

function crc32(bytes: Uint8Array): number {
  let value = 0xffffffff
  for (const byte of bytes) value = crcTable[(value ^ byte) & 0xff]! ^ (value >>> 8)
  return ~value >>> 0
}
