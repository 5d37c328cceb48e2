import { isImportCandidate } from './importCandidates.ts'
import type { SongFile } from './readSongFileForImport.ts'
import { listZipEntries, mostUnpackedBytes, readZipEntry, type ZipEntry } from './zipEntries.ts'

export interface Unpacked {
  readonly files: readonly SongFile[]
  /** The paths of those that no song can be in. */
  readonly skipped: readonly string[]
  readonly problem?: 'damagedArchive' | 'archiveTooLarge' | 'archiveWithPassword'
}

/** The song files of a zip; of a damaged one, those that are whole. */
export async function unpackArchive(archive: Uint8Array, mostBytes = mostUnpackedBytes): Promise<Unpacked> {
  const all = listZipEntries(archive)
  if (!all) return { files: [], skipped: [], problem: 'damagedArchive' }
  const filled = (await withOldNames(all)).filter(({ size }) => size > 0)
  const listed = filled.filter(({ name }) => isImportCandidate(name))
  const skipped = filled.flatMap(({ name }) => (isImportCandidate(name) ? [] : name))
  // Of two with one name the later one was meant to replace the other.
  const entries = [...new Map(listed.map((entry) => [entry.name, entry])).values()]

  let unpackedBytes = 0
  let problem: Unpacked['problem']
  const files: SongFile[] = []
  for (const entry of entries) {
    const path = safeZipEntryPath(entry.name)
    if (!path) continue
    unpackedBytes += entry.size
    if (unpackedBytes > mostBytes) return { files: [], skipped, problem: 'archiveTooLarge' }
    const bytes = entry.hasPassword ? undefined : readZipEntry(archive, entry)
    if (bytes) files.push({ path, bytes })
    else problem = entry.hasPassword ? 'archiveWithPassword' : (problem ?? 'damagedArchive')
  }
  return { files, skipped, ...(problem && { problem }) }
}

/** Names from DOS, in its letters. */
async function withOldNames(entries: readonly ZipEntry[]): Promise<readonly ZipEntry[]> {
  const oldNames = entries.flatMap(({ oldName }) => oldName ?? [])
  if (oldNames.length === 0) return entries
  const { decodeOldNames } = await import('./decodeOldText.ts')
  const names = decodeOldNames(oldNames)
  return entries.map((entry) => (entry.oldName ? { ...entry, name: names.shift()! } : entry))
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
