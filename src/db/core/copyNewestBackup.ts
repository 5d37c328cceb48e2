import type { Sqlite } from '../../platform/sqlite.ts'
import { findDamage, isDatabaseCorruptionError } from './findDamage.ts'
import { migrateLocalDatabase, NewerLibraryError } from './migrateLocalDatabase.ts'
import type { OpeningNeeds } from './openingNeeds.ts'

const folder = 'backups'

/** The library's own backups, newest first. Those from the future were made before the clock was set back. */
export function listAutoBackups({ files: { support }, clock }: Pick<OpeningNeeds, 'files' | 'clock'>) {
  const now = clock.now()
  return support.blocking
    .names(folder)
    .filter((name) => name.endsWith('.db'))
    .map((name) => ({
      name,
      path: `${folder}/${name}`,
      modified: support.blocking.modified(`${folder}/${name}`),
    }))
    .sort((a, b) => Number(a.modified > now) - Number(b.modified > now) || b.modified - a.modified)
}

/** Copies the newest backup that is whole beside the library, in the present form. */
export function copyNewestBackup(needs: OpeningNeeds, target: string) {
  const { support, documents } = needs.files
  for (const backup of listAutoBackups(needs)) {
    documents.blocking.remove(target)
    if (!isWhole(needs, backup.path)) continue
    try {
      copyDatabase(needs.sqlite, support.locate(backup.path), documents.locate(target))
      migrateCopy(needs, documents.locate(target))
      return backup
    } catch (error) {
      // Half a copy must not become the library.
      documents.blocking.remove(target)
      // An older backup, or none, would not help against a full disk: it would only hide the good one.
      if (!isDatabaseCorruptionError(error) && !(error instanceof NewerLibraryError)) throw error
    }
  }
  return undefined
}

function isWhole({ sqlite, files }: OpeningNeeds, backup: string): boolean {
  try {
    return !findDamage(sqlite, files.support, backup)
  } catch {
    return false
  }
}

function copyDatabase(sqlite: Sqlite, from: string, to: string): void {
  const connection = sqlite.open(from)
  try {
    connection.copyTo(to)
  } finally {
    connection.close()
  }
}

function migrateCopy({ sqlite, log }: OpeningNeeds, path: string): void {
  const connection = sqlite.open(path)
  try {
    migrateLocalDatabase(connection, log)
  } finally {
    connection.close()
  }
}
