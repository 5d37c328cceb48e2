import { fileKindOf } from './fileKind.ts'
import { isImportLitter } from './importCandidates.ts'
import type { SongFile } from './readSongFileForImport.ts'
import { listZipEntries, mostUnpackedBytes, readZipEntry } from './zipEntries.ts'

export interface Unpacked {
  readonly files: readonly SongFile[]
  readonly problem?: 'damagedArchive' | 'archiveTooLarge' | 'archiveWithPassword'
}

/** The song files of a zip; of a damaged one, those that are whole. */
export function unpackArchive(archive: Uint8Array, mostBytes = mostUnpackedBytes): Unpacked {
  const listed = listZipEntries(archive)?.filter(
    ({ name, size }) => size > 0 && fileKindOf(name) !== 'unsupported' && !isImportLitter(name),
  )
  if (!listed) return { files: [], problem: 'damagedArchive' }
  // Of two with one name the later one was meant to replace the other.
  const entries = [...new Map(listed.map((entry) => [entry.name, entry])).values()]

  let unpackedBytes = 0
  let problem: Unpacked['problem']
  const files: SongFile[] = []
  for (const entry of entries) {
    const path = safeZipEntryPath(entry.name)
    if (!path) continue
    unpackedBytes += entry.size
    if (unpackedBytes > mostBytes) return { files: [], problem: 'archiveTooLarge' }
    const bytes = entry.hasPassword ? undefined : readZipEntry(archive, entry)
    if (bytes) files.push({ path, bytes })
    else problem = entry.hasPassword ? 'archiveWithPassword' : (problem ?? 'damagedArchive')
  }
  return { files, ...(problem && { problem }) }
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
