const insertion = 18
const update = 23
const deletion = 9

/**
 * Turns what SQLite's session recorded, a "changeset", into the "patchset" that takes it back: what was inserted is
 * deleted by its key, what was deleted comes back, and what was updated gets its old values.
 */
export function undoPatch(changeset: Uint8Array): Uint8Array {
  const parts: Uint8Array[] = []
  let offset = 0
  let keys: readonly boolean[] = []
  const take = (end: number) => {
    const start = offset
    offset = end
    return changeset.subarray(start, end)
  }

  while (offset < changeset.length) {
    const kind = changeset[offset]!
    if (kind === 'T'.charCodeAt(0)) {
      const [columns, start] = readNumber(changeset, offset + 1)
      keys = Array.from(changeset.subarray(start, start + columns), (key) => key !== 0)
      const end = changeset.indexOf(0, start + columns) + 1
      parts.push(Uint8Array.of('P'.charCodeAt(0)), take(end).subarray(1))
      continue
    }
    const isIndirect = changeset[offset + 1]!
    offset += 2
    if (kind === insertion) {
      parts.push(Uint8Array.of(deletion, isIndirect))
      for (const isKey of keys) {
        const value = take(endOfValue(changeset, offset))
        if (isKey) parts.push(value)
      }
    } else {
      parts.push(Uint8Array.of(kind === deletion ? insertion : update, isIndirect))
      parts.push(take(endOfRecord(changeset, offset, keys.length)))
      if (kind === update) offset = endOfRecord(changeset, offset, keys.length)
    }
  }
  return Buffer.concat(parts)
}

function endOfRecord(bytes: Uint8Array, start: number, columns: number): number {
  let end = start
  for (let column = 0; column < columns; column++) end = endOfValue(bytes, end)
  return end
}

/** A value begins with its type: none, integer, real, text, blob or null. */
function endOfValue(bytes: Uint8Array, start: number): number {
  const type = bytes[start]!
  if (type === 1 || type === 2) return start + 9
  if (type !== 3 && type !== 4) return start + 1
  const [length, content] = readNumber(bytes, start + 1)
  return content + length
}

/** Seven bits a byte, the highest first; the last byte has its top bit clear. Lengths never need nine bytes. */
function readNumber(bytes: Uint8Array, start: number): [value: number, end: number] {
  let value = 0
  let offset = start
  for (;;) {
    const byte = bytes[offset++]!
    value = value * 128 + (byte & 127)
    if (byte < 128) return [value, offset]
  }
}
