import type { SqliteConnection } from '../../platform/sqlite.ts'
import { allTables } from '../model/allTables.ts'
import { migrateLocalDatabase } from './migrateLocalDatabase.ts'
import { largestNumber, rebuildTable } from './rebuildTable.ts'

/**
 * Brings the rows of a library from outside into tables of our own making. Whatever else its file says about them, as
 * that no two songs may have one artist, would keep new songs out.
 */
export function takeOwnForm(library: SqliteConnection): void {
  const own = new Set(allTables.map(({ name }) => name))
  const present = library
    .all("SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite\\_%' ESCAPE '\\'")
    .map(({ name }) => String(name))
  // A value that its column does not allow is no reason to lose the row.
  library.exec('PRAGMA ignore_check_constraints = ON; BEGIN')
  for (const name of present) if (!own.has(name)) library.exec(`DROP TABLE "${name.replaceAll('"', '""')}"`)
  const given = library.all('SELECT name, seq FROM sqlite_sequence WHERE seq BETWEEN 1 AND ?', [
    largestNumber,
  ])
  for (const table of allTables) rebuildTable(library, table, { leavesOutMisfits: true })
  // A number that was given to a row never comes back, also after the row is gone.
  library.exec('DELETE FROM sqlite_sequence')
  for (const { name, seq } of given)
    if (own.has(String(name)))
      library.run('INSERT INTO sqlite_sequence (name, seq) VALUES (?, ?)', [name!, seq!])
  library.exec('COMMIT')
  // The indexes went with the tables.
  migrateLocalDatabase(library, { logEvent: () => {} })
  library.exec('PRAGMA ignore_check_constraints = OFF; VACUUM')
}
