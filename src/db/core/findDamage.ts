import type { AppFolder } from '../../platform/files.ts'
import { type Sqlite, sqliteCodeOf } from '../../platform/sqlite.ts'
import { removeJournals } from './libraryFile.ts'

/** Says what is wrong with a database's file, if anything. A file that cannot be read at all throws. */
export function findDamage(sqlite: Sqlite, folder: AppFolder, file: string): string | undefined {
  if (!isSqliteDatabaseFile(folder, file)) return 'file header is not SQLite'
  const hadJournal = folder.blocking.has(`${file}-wal`)
  const found = checkDatabase(sqlite, folder.locate(file), 'quick_check')
  // What only reads makes these and leaves them there.
  if (!hadJournal) removeJournals(folder.blocking, file)
  return found && `quick_check: ${found}`
}

export function isSqliteDatabaseFile(folder: AppFolder, file: string): boolean {
  const header = folder.blocking.read(file, 16) ?? new Uint8Array()
  return header.length === 16 && new TextDecoder().decode(header).startsWith('SQLite format 3')
}

/**
 * Runs one of SQLite's own checks. Only damage counts: a busy file or a full disk says nothing about it. The end of a
 * check must not write the journal into a damaged file, so it only reads, unless a change that broke off has to be
 * taken back first.
 */
export function checkDatabase(
  sqlite: Sqlite,
  path: string,
  check: 'quick_check' | 'integrity_check',
  readOnly = true,
): string | undefined {
  try {
    const connection = sqlite.open(path, { readOnly })
    try {
      const problems = connection.all(`PRAGMA ${check}`).map((row) => String(row[check]))
      const damage = problems.filter((problem) => problem.toLowerCase() !== 'ok' && !wrongValue.test(problem))
      return damage.slice(0, 3).join('; ') || undefined
    } finally {
      connection.close()
    }
  } catch (error) {
    const code = (sqliteCodeOf(error) ?? 0) & 0xff
    if (readOnly && code === refusedToReader) return checkDatabase(sqlite, path, check, false)
    return isDatabaseCorruptionError(error)
      ? `sqlite ${sqliteCodeOf(error)}: ${(error as Error).message}`
      : undefined
  }
}

const refusedToReader = 8

/** A value that its column does not allow harms its own row only, and the file is whole. */
const wrongValue = /^(?:CHECK constraint failed|\S+ value) in /

/** SQLite's own words for a damaged file. */
export const isDamagedFileError = (error: unknown): boolean =>
  [11, 26].includes((sqliteCodeOf(error) ?? 0) & 0xff)

/** 19 comes from copying rows that contradict their unique keys. */
export const isDatabaseCorruptionError = (error: unknown): boolean =>
  isDamagedFileError(error) ||
  ((sqliteCodeOf(error) ?? 0) & 0xff) === 19 ||
  /malformed|not a database/i.test(error instanceof Error ? error.message : '')
