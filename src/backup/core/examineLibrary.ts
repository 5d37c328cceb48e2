import { checkDatabase, isDamagedFileError } from '../../db/core/findDamage.ts'
import { schemaVersion, versionOf } from '../../db/core/migrateLocalDatabase.ts'
import { tableColumnNames } from '../../db/core/tableColumnNames.ts'
import { takeBackUnfinishedWrite } from '../../db/core/takeBackUnfinishedWrite.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { countLibrary, type LibraryCounts } from './libraryCounts.ts'

export type ExaminedLibrary = LibraryCounts | 'notOurs' | 'newer' | 'damaged'

/** Says whether a file from outside can become the library, and what it holds. Nobody else may have it open. */
export function run(location: string, { sqlite }: JobMachine): ExaminedLibrary {
  try {
    const library = sqlite.open(location)
    try {
      // A view could show songs, and take none.
      const isTable = library.get("SELECT 1 FROM sqlite_schema WHERE type = 'table' AND name = 'songs'")
      const columns = isTable ? tableColumnNames(library, 'songs') : new Set()
      if (!['id', 'title', 'chordpro_text'].every((name) => columns.has(name))) return 'notOurs'
      if (versionOf(library) > schemaVersion) return 'newer'
      if (checkDatabase(sqlite, location, 'quick_check')) return 'damaged'
      dropForeignCode(library)
      library.exec('PRAGMA journal_mode = DELETE')
      takeBackUnfinishedWrite(library, { logEvent: () => {} })
      return countLibrary(library.get)
    } finally {
      library.close()
    }
  } catch (error) {
    if (isDamagedFileError(error)) return 'damaged'
    throw error
  }
}

/** The app makes neither triggers nor views. Whatever a file brings would run in the library from then on. */
function dropForeignCode(library: SqliteConnection): void {
  const code = library.all("SELECT type, name FROM sqlite_schema WHERE type IN ('trigger', 'view')")
  for (const { type, name } of code) library.exec(`DROP ${type} "${String(name).replaceAll('"', '""')}"`)
}
