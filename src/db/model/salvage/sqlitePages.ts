/** The pages of an SQLite file, whatever state it is in. Numbers start at 1. */
export interface SqlitePages {
  readonly count: number
  /** How much of a page holds content. */
  readonly usable: number
  /** Nothing beyond the end of what is there. */
  page(number: number): Uint8Array | undefined
}

const usualPageSize = 4096
const magic = 'SQLite format 3\0'

/** Lays the journal's pages over the file's own, as far as whole transactions reach. Either may be missing. */
export function openSqlitePages(
  file: Uint8Array = new Uint8Array(),
  journal: Uint8Array = new Uint8Array(),
): SqlitePages {
  const written = readJournal(journal)
  const first = written?.pages.get(1) ?? file
  const header = hasHeader(first) ? new DataView(first.buffer, first.byteOffset, 100) : undefined
  const size = written?.pageSize ?? pageSizeOf(header?.getUint16(16) ?? 0) ?? usualPageSize
  const count = Math.max(Math.ceil(file.length / size), ...(written?.pages.keys() ?? []))
  return {
    count,
    usable: size - (header?.getUint8(20) ?? 0),
    page: (number) => {
      const fromFile = () => file.subarray((number - 1) * size, number * size)
      const page = number < 1 ? undefined : (written?.pages.get(number) ?? fromFile())
      return page?.length === size ? page : undefined
    },
  }
}

export const hasHeader = (file: Uint8Array): boolean =>
  file.length >= 100 && new TextDecoder('latin1').decode(file.subarray(0, 16)) === magic

/** The header's two bytes hold no 65,536, which is written as 1. */
function pageSizeOf(stored: number): number | undefined {
  const size = stored === 1 ? 65_536 : stored
  return size >= 512 && (size & (size - 1)) === 0 ? size : undefined
}

function readJournal(journal: Uint8Array) {
  if (journal.length < 32) return undefined
  const view = new DataView(journal.buffer, journal.byteOffset, journal.length)
  const pageSize = pageSizeOf(view.getUint32(8) & 0xffff || 1)
  const isJournal = (view.getUint32(0) & ~1) === 0x377f0682
  if (!isJournal || !pageSize) return undefined

  const isLittle = (view.getUint32(0) & 1) === 0
  const salt = view.getBigUint64(16)
  const pages = new Map<number, Uint8Array>()
  const open = new Map<number, Uint8Array>()
  let sums = checksum(view, isLittle, 0, 24, [0, 0])
  for (let at = 32; at + 24 + pageSize <= journal.length; at += 24 + pageSize) {
    // Behind the last transaction stand remains of older ones.
    if (view.getBigUint64(at + 8) !== salt) break
    sums = checksum(view, isLittle, at + 24, pageSize, checksum(view, isLittle, at, 8, sums))
    if (view.getUint32(at + 16) !== sums[0] || view.getUint32(at + 20) !== sums[1]) break
    open.set(view.getUint32(at), journal.subarray(at + 24, at + 24 + pageSize))
    const endsTransaction = view.getUint32(at + 4) !== 0
    if (!endsTransaction) continue
    for (const [number, page] of open) pages.set(number, page)
    open.clear()
  }
  return pages.size ? { pageSize, pages } : undefined
}

type Sums = readonly [number, number]

function checksum(view: DataView, isLittle: boolean, start: number, length: number, before: Sums): Sums {
  let [a, b] = before
  for (let at = start; at < start + length; at += 8) {
    a = (a + view.getUint32(at, isLittle) + b) >>> 0
    b = (b + view.getUint32(at + 4, isLittle) + a) >>> 0
  }
  return [a, b]
}
