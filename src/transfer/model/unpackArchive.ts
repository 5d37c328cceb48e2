import { type UnzipFileInfo, unzipSync } from 'fflate'
import { canReadKind, fileKindOf } from './fileKind.ts'
import { isImportLitter } from './importCandidates.ts'
import type { SongFile } from './readSongFileForImport.ts'

/** Far more text than a life's songs. A small archive can hold terabytes of zeros. */
const mostUnpackedBytes = 256 * 2 ** 20

interface Unpacked {
  /** Without content where it could not be read anyway. */
  readonly files: readonly SongFile[]
  readonly problem?: 'damagedArchive' | 'archiveTooLarge'
}

/** The song files of a zip; of a damaged one, those that are whole. */
export function unpackArchive(archive: Uint8Array, mostBytes = mostUnpackedBytes): Unpacked {
  const entries = listSongEntries(archive)
  if (!entries) return { files: [], problem: 'damagedArchive' }

  const readable = entries.filter(({ name }) => canReadKind(fileKindOf(name)))
  if (readable.reduce((sum, { originalSize }) => sum + originalSize, 0) > mostBytes)
    return { files: [], problem: 'archiveTooLarge' }

  const contents = unpackEntries(
    archive,
    readable.map(({ name }) => name),
  )
  const files = entries.flatMap(({ name }) => {
    const path = safeZipEntryPath(name)
    const bytes = canReadKind(fileKindOf(name)) ? contents.get(name) : new Uint8Array()
    return path && bytes ? [{ path, bytes }] : []
  })
  return { files, ...(contents.size < readable.length && { problem: 'damagedArchive' }) }
}

function listSongEntries(archive: Uint8Array): UnzipFileInfo[] | undefined {
  const entries = new Map<string, UnzipFileInfo>()
  const note = (entry: UnzipFileInfo) => {
    if (entry.originalSize > 0 && fileKindOf(entry.name) !== 'unsupported' && !isImportLitter(entry.name))
      entries.set(entry.name, entry)
    return false
  }
  try {
    unzipSync(archive, { filter: note })
    return [...entries.values()]
  } catch {
    return undefined
  }
}

/** One damaged entry spoils all that are unpacked with it, so halves are tried until it stands alone. */
function unpackEntries(archive: Uint8Array, names: readonly string[]): Map<string, Uint8Array> {
  const wanted = new Set(names)
  try {
    return new Map(Object.entries(unzipSync(archive, { filter: ({ name }) => wanted.has(name) })))
  } catch {
    const half = names.length >> 1
    if (half === 0) return new Map()
    return new Map([
      ...unpackEntries(archive, names.slice(0, half)),
      ...unpackEntries(archive, names.slice(half)),
    ])
  }
}

/** The path inside the archive, or nothing where it leads out of it. */
export function safeZipEntryPath(name: string): string | undefined {
  if (/^([\\/]|[A-Za-z]:[\\/])/.test(name)) return undefined
  const parts: string[] = []
  for (const part of name.split(/[\\/]/)) {
    if (part === '..' && parts.pop() === undefined) return undefined
    if (part !== '' && part !== '.' && part !== '..') parts.push(part)
  }
  return parts.join('/')
}
