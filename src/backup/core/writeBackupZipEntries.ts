/*
 * Gathers the entries of a backup and hands them to the archive writer in one call, turning its
 * count of written entries into steps of progress. The storage areas decide which files go in, and
 * the same areas serve to add up the size of the audio beforehand.
 */
import type { ArchiveSource, Archives } from '../../platform/archives.ts'
import type { Files } from '../../platform/files.ts'
import {
  type BackupStage,
  databaseName,
  manifestName,
  preferencesName,
  storageAreas,
} from '../model/backupFormat.ts'

export type ReportProgress = (done: number, total: number, stage: BackupStage) => void

interface Backup {
  /** Absolute paths. */
  readonly target: string
  readonly database: string
  readonly manifest: string
  readonly preferences: string
  readonly includeAudio: boolean
  readonly cancelled: AbortSignal
  readonly onProgress: ReportProgress
}

/** Puts a copy of the database and the files that belong to it into one archive. */
export async function writeBackupZipEntries(
  { archives, files }: { readonly archives: Archives; readonly files: Files },
  { target, database, manifest, preferences, includeAudio, cancelled, onProgress }: Backup,
): Promise<void> {
  // The progress below relies on this order: two texts, then the database, then the carried files.
  const first: ArchiveSource[] = [
    { name: manifestName, text: manifest },
    { name: preferencesName, text: preferences },
    { name: databaseName, location: database },
  ]
  const carried: (ArchiveSource & { readonly stage: BackupStage })[] = []
  for (const { name, root, stage } of storageAreas) {
    if (stage === 'audio' && !includeAudio) continue
    const folder = files[root]
    // The area's name stays in front of the path, so an entry in the archive is named as the file
    // lies in its folder.
    for (const { kind, path } of await folder.list(name, { deep: true }))
      if (kind === 'file')
        carried.push({ name: `${name}/${path}`, location: folder.locate(`${name}/${path}`), stage })
  }

  // The two small texts are no step of their own.
  const total = carried.length + 1
  onProgress(0, total, 'database')
  await archives.write(target, [...first, ...carried], {
    cancelled,
    onProgress: (written) => {
      // With two carried files the total is 3: written 1 and 2 give -1 and 0 and are skipped, 3
      // gives step 1 for the database, and 5 gives step 3 with the stage of carried[1].
      const done = written - first.length + 1
      if (done > 0) onProgress(done, total, carried[done - 2]?.stage ?? 'database')
    },
  })
}

/** How much the audio of the library takes, in bytes. */
export async function backupAudioSizeBytes(files: Files): Promise<number> {
  let bytes = 0
  for (const { name, root } of storageAreas.filter(({ stage }) => stage === 'audio'))
    for (const { kind, size } of await files[root].list(name, { deep: true }))
      if (kind === 'file') bytes += size
  return bytes
}
