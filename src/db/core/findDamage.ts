import type { AppFolder } from '../../platform/files.ts'
import { type Sqlite, sqliteCodeOf } from '../../platform/sqlite.ts'

/** Says what is wrong with a database's file, if anything. A file that cannot be read at all throws. */
export function findDamage(sqlite: Sqlite, folder: AppFolder, file: string): string | undefined {
  const header = folder.now.read(file, 16) ?? new Uint8Array()
  if (header.length < 16 || !new TextDecoder().decode(header).startsWith('SQLite format 3'))
    return 'file header is not SQLite'
  const found = checkDatabase(sqlite, folder.locate(file), 'quick_check')
  return found && `quick_check: ${found}`
}

/** Runs one of SQLite's own checks. Only damage counts: a busy file or a full disk says nothing about it. */
export function checkDatabase(
  sqlite: Sqlite,
  path: string,
  check: 'quick_check' | 'integrity_check',
): string | undefined {
  try {
    const connection = sqlite.open(path)
    try {
      const problems = connection.all(`PRAGMA ${check}(3)`).map((row) => String(row[check]))
      return problems[0]?.toLowerCase() === 'ok' ? undefined : problems.join('; ') || undefined
    } finally {
      connection.close()
    }
  } catch (error) {
    return isDatabaseCorruptionError(error)
      ? `sqlite ${sqliteCodeOf(error)}: ${(error as Error).message}`
      : undefined
  }
}

/** 11 and 26 are SQLite's words for it; 19 comes from copying rows that contradict their unique keys. */
export const isDatabaseCorruptionError = (error: unknown): boolean =>
  [11, 19, 26].includes((sqliteCodeOf(error) ?? 0) & 0xff) ||
  /malformed|not a database/i.test(error instanceof Error ? error.message : '')
