/*
 * Decodes rows and index entries straight from the b-tree pages of an SQLite file that may be
 * damaged. A page is checked and becomes a node, each of its cells a record, and the record's
 * payload a list of values, gathered from further pages first if it is long. Damage found while
 * decoding a cell is thrown as a RangeError, which `readRecord` turns into `undefined`, so a bad
 * cell does not cost its neighbours. `readTree` walks down from a root; `readTableEnd` takes one
 * page without its tree.
 */
import type { SqlitePages } from './sqlitePages.ts'

/** What SQLite stores in one field. */
export type StoredValue = null | number | bigint | string | Uint8Array

export interface StoredRecord {
  /** Rows have one; entries of an index have none. */
  readonly rowid: number
  /**
   * In column order. SQLite stores null for a column declared INTEGER PRIMARY KEY; its value is
   * the rowid.
   */
  readonly values: readonly StoredValue[]
}

const tableInside = 0x05
const tableEnd = 0x0d
const indexInside = 0x02
const indexEnd = 0x0a

/**
 * Reads a table's rows, or an index's entries, from the page where it begins. Damaged branches are passed over; returns
 * whether there were none.
 */
export function readTree(
  pages: SqlitePages,
  root: number,
  seen: Set<number>,
  take: (record: StoredRecord) => void,
): boolean {
  let isWhole = true
  const visit = (number: number) => {
    // A page met twice counts as damage, which also keeps pages that point at each other from
    // recursing without end. The set is the caller's, so pages seen in earlier calls count too.
    const page = seen.has(number) ? undefined : pages.page(number)
    const node = page && nodeOf(page, number)
    if (!node) {
      isWhole = false
      return
    }
    seen.add(number)
    const isInside = node.type === tableInside || node.type === indexInside
    for (const at of node.cells) {
      // Inner cells begin with the four-byte number of a child page. Going there before taking the
      // cell's own entry keeps the order of the keys; the last child, with the greatest keys,
      // stands in the page's header.
      if (isInside) visit(node.view.getUint32(at))
      if (node.type === tableInside) continue
      const record = readRecord(pages, node, isInside ? at + 4 : at)
      if (record) take(record)
      else isWhole = false
    }
    if (isInside) visit(node.view.getUint32(node.start + 8))
  }
  visit(root)
  return isWhole
}

/** The rows on one page, if it is an end of a table. */
export function readTableEnd(pages: SqlitePages, number: number): StoredRecord[] {
  const page = pages.page(number)
  const node = page && nodeOf(page, number)
  // Unreadable cells are dropped here without notice, while `readTree` reports them in its result.
  if (node?.type !== tableEnd) return []
  return node.cells.map((at) => readRecord(pages, node, at)).filter((record) => record !== undefined)
}

interface Node {
  readonly type: number
  readonly view: DataView
  readonly start: number
  /** Where on the page each one begins. */
  readonly cells: readonly number[]
}

function nodeOf(page: Uint8Array, number: number): Node | undefined {
  const view = new DataView(page.buffer, page.byteOffset, page.length)
  // The file's own header stands before the first one.
  const start = number === 1 ? 100 : 0
  const type = view.getUint8(start)
  const isInside = type === tableInside || type === indexInside
  if (!isInside && type !== tableEnd && type !== indexEnd) return undefined
  const count = view.getUint16(start + 3)
  const list = start + (isInside ? 12 : 8)
  if (list + count * 2 > page.length) return undefined
  const cells = Array.from({ length: count }, (_, index) => view.getUint16(list + index * 2))
  // Cells must lie behind the list that points to them and leave room for a child's page number,
  // so `readTree` can read those four bytes without a check.
  const isSound = cells.every((at) => at >= list + count * 2 && at < page.length - 4)
  return isSound ? { type, view, start, cells } : undefined
}

function readRecord(pages: SqlitePages, { type, view }: Node, at: number): StoredRecord | undefined {
  try {
    const size = readNumber(view, at)
    const row = type === tableEnd ? readNumber(view, size.end) : { value: 0n, end: size.end }
    const payload = readPayload(pages, view, row.end, Number(size.value), type === tableEnd)
    return payload && { rowid: Number(row.value), values: readValues(payload) }
  } catch (error) {
    // It reached beyond its page.
    if (error instanceof RangeError) return undefined
    throw error
  }
}

/** Long rows go on in a chain of further pages. */
function readPayload(
  { usable, count, page }: SqlitePages,
  view: DataView,
  at: number,
  size: number,
  isTable: boolean,
): DataView | undefined {
  // A damaged size could be enormous; it is refused before memory is set aside for it.
  if (size > usable * count) return undefined
  const most = isTable ? usable - 35 : Math.floor(((usable - 12) * 64) / 255) - 23
  const least = Math.floor(((usable - 12) * 32) / 255) - 23
  // Chosen so that the rest fills whole further pages, if that much fits here. With 4096 usable
  // bytes, a table row of 5000 exceeds `most` (4061); `least` is 489, so 489 + 4511 % 4092 = 908
  // bytes stay and 4092 go to one further page.
  const wanted = least + ((size - least) % (usable - 4))
  const here = size <= most ? size : wanted <= most ? wanted : least
  if (here === size) return new DataView(view.buffer, view.byteOffset + at, size)

  const whole = new Uint8Array(size)
  whole.set(new Uint8Array(view.buffer, view.byteOffset + at, here))
  let next = view.getUint32(at + here)
  // Each further page begins with the number of the next one, which leaves `usable - 4` bytes for
  // content. The loop is bound by the size, so a chain that runs in a circle ends too.
  for (let filled = here; filled < size; filled += usable - 4) {
    const further = page(next)
    if (!further) return undefined
    whole.set(further.subarray(4, Math.min(usable, 4 + size - filled)), filled)
    next = new DataView(further.buffer, further.byteOffset).getUint32(0)
  }
  // A chain that goes on belongs to something else.
  return next === 0 ? new DataView(whole.buffer) : undefined
}

function readValues(payload: DataView): StoredValue[] {
  const header = readNumber(payload, 0)
  const values: StoredValue[] = []
  // The header counts its own length, so the first field begins where it ends. The bytes 03 01 0F
  // 05 41 give a header of three, then a one-byte integer 5 and the one-letter text "A", which
  // ends exactly at byte 5.
  let from = Number(header.value)
  for (let at = header.end; at < Number(header.value); ) {
    const type = readNumber(payload, at)
    const { value, length } = readValue(payload, from, Number(type.value))
    values.push(value)
    from += length
    at = type.end
  }
  if (from !== payload.byteLength) throw new RangeError('The fields do not fill their row')
  return values
}

const text = new TextDecoder('utf-8', { ignoreBOM: true })
const integerLengths = [0, 1, 2, 3, 4, 6, 8]

function readValue(view: DataView, at: number, type: number): { value: StoredValue; length: number } {
  // Odd types are text, even ones bytes: 15 is a text of (15 - 1 - 12) / 2 = 1 byte, 16 a blob of
  // 2.
  if (type >= 12) {
    const length = (type - (type % 2) - 12) / 2
    const bytes = new Uint8Array(view.buffer, view.byteOffset + at, length)
    if (at + length > view.byteLength) throw new RangeError('A field reaches beyond its row')
    return { value: type % 2 ? text.decode(bytes) : bytes.slice(), length }
  }
  if (type === 0) return { value: null, length: 0 }
  if (type === 7) return { value: view.getFloat64(at), length: 8 }
  if (type === 8 || type === 9) return { value: type - 8, length: 0 }
  const length = integerLengths[type]
  if (length === undefined) throw new RangeError('No such kind of field')
  // Only the first byte is read as signed, which carries the sign through: FF FE gives -1, then
  // -256 | 254 = -2.
  let value = BigInt(view.getInt8(at))
  for (let index = 1; index < length; index++) value = (value << 8n) | BigInt(view.getUint8(at + index))
  return { value: Number.isSafeInteger(Number(value)) ? Number(value) : value, length }
}

/** Up to nine bytes, of which all but the ninth say in their highest bit whether another one follows. */
function readNumber(view: DataView, start: number): { value: bigint; end: number } {
  let value = 0n
  for (let at = start; ; at++) {
    const byte = view.getUint8(at)
    if (at === start + 8) return { value: BigInt.asIntN(64, (value << 8n) | BigInt(byte)), end: at + 1 }
    // Seven bits from each byte: 81 00 gives 1, then 1 * 128 + 0 = 128.
    value = (value << 7n) | BigInt(byte & 0x7f)
    if (byte < 0x80) return { value, end: at + 1 }
  }
}
