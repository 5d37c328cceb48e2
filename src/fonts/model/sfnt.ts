// The format of font files: a directory of tables, and the tables. A collection holds several fonts that share some.

interface Table {
  readonly tag: string
  /**
   * Counted from the start of the file, even for a font inside a collection.
   */
  readonly offset: number
  readonly length: number
  /** The bytes that name the table, without its place. */
  readonly head: Uint8Array
}

/**
 * A font starts with its version and four 16-bit numbers; each table record then holds tag,
 * checksum, offset and length, four bytes each.
 */
const [headerLength, recordLength] = [12, 16]
const fontTags = new Set(['\0\u0001\0\0', 'OTTO', 'true'])

/**
 * A downloaded font as a file that holds nothing else: of a collection, the face that is the plainest. Undefined for
 * what is no font, or not a whole one.
 */
export function extractFontFromCollection(bytes: Uint8Array): Uint8Array | undefined {
  try {
    // The bytes may be a window on a larger buffer, so the view needs their offset and length.
    const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length)
    const tag = tagAt(bytes, 0)
    if (tag === 'ttcf') return takeFace(bytes, view)
    return fontTags.has(tag) && readTableDirectory(bytes, view, 0).length > 0 ? bytes : undefined
  } catch (error) {
    // Reading past the end of a `DataView` throws this too, so a truncated file gives undefined
    // wherever it breaks off. Other errors are passed on.
    if (error instanceof RangeError) return undefined
    throw error
  }
}

const tagAt = (bytes: Uint8Array, offset: number) =>
  String.fromCharCode(...bytes.subarray(offset, offset + 4))

function readTableDirectory(bytes: Uint8Array, view: DataView, offset: number): readonly Table[] {
  return Array.from({ length: view.getUint16(offset + 4) }, (_, index) => {
    const at = offset + headerLength + index * recordLength
    const table = { offset: view.getUint32(at + 8), length: view.getUint32(at + 12) }
    // Without this check, `subarray` would silently shorten a table that is cut off.
    if (table.offset + table.length > bytes.length) throw new RangeError('A table ends beyond the file')
    // Tag and checksum are kept together, because both stay valid when the table moves.
    return { ...table, tag: tagAt(bytes, at), head: bytes.subarray(at, at + 8) }
  })
}

function takeFace(bytes: Uint8Array, view: DataView): Uint8Array | undefined {
  const offsets = Array.from({ length: view.getUint32(8) }, (_, index) => view.getUint32(12 + 4 * index))
  const faces = offsets.map((offset) => {
    const tables = readTableDirectory(bytes, view, offset)
    return { offset, tables, distance: distanceFromPlain(view, tables) }
  })
  // Among equals the first face wins. Without faces the minimum is `Infinity`, nothing is found,
  // and the result is undefined.
  const plainest = Math.min(...faces.map(({ distance }) => distance))
  const face = faces.find(({ distance }) => distance === plainest)
  return face && buildStandaloneFont(bytes, view.getUint32(face.offset), face.tables)
}

/** Upright before slanted, and the nearer to the usual weight the better. */
function distanceFromPlain(view: DataView, tables: readonly Table[]): number {
  // The shortest lengths reach just past the last field read below: 44 + 2 and 62 + 2. A shorter
  // table is treated as absent.
  const find = (tag: string, shortest: number) =>
    tables.find((table) => table.tag === tag && table.length >= shortest)
  const [head, os2] = [find('head', 46), find('OS/2', 64)]
  const macStyle = head ? view.getUint16(head.offset + 44) : 0
  const selection = os2 ? view.getUint16(os2.offset + 62) : 0
  // Either table may mark a face as bold or italic, and one mark is enough.
  const isBold = Boolean(macStyle & 1 || selection & 32)
  const isItalic = Boolean(macStyle & 2 || selection & 1)
  const isRegular = Boolean(selection & 64)
  const weight = os2 ? view.getUint16(os2.offset + 4) : isBold ? 700 : 400
  // The steps make the marks outweigh the usual differences in weight. A face marked regular at
  // weight 400 scores 0; without that mark, an upright bold at 700 scores 102,300 and an italic at
  // 400 scores 110,000, so the bold is nearer.
  return (isRegular ? 0 : 100_000) + (isItalic ? 10_000 : 0) + (isBold ? 2000 : 0) + Math.abs(weight - 400)
}

function buildStandaloneFont(bytes: Uint8Array, version: number, tables: readonly Table[]): Uint8Array {
  // Tables start at multiples of four bytes: a length of 5 takes up 8.
  const whole = (length: number) => Math.ceil(length / 4) * 4
  const start = headerLength + tables.length * recordLength
  const font = new Uint8Array(tables.reduce((length, table) => length + whole(table.length), start))
  const view = new DataView(font.buffer)
  // These numbers serve a binary search in the directory. Ten tables give a log of 3, a range of
  // 128 and a rest of 160 - 128 = 32.
  const log = Math.floor(Math.log2(Math.max(1, tables.length)))
  const range = recordLength * 2 ** log
  view.setUint32(0, version)
  for (const [index, value] of [tables.length, range, log, tables.length * recordLength - range].entries())
    view.setUint16(4 + 2 * index, value)
  let place = start
  for (const [index, { head, offset, length }] of tables.entries()) {
    const at = headerLength + index * recordLength
    font.set(head, at)
    view.setUint32(at + 8, place)
    // The true length, without the padding, which remains zero.
    view.setUint32(at + 12, length)
    font.set(bytes.subarray(offset, offset + length), place)
    place += whole(length)
  }
  return font
}
