import type { SqliteConnection } from '../../platform/sqlite.ts'

export function rollBack(connection: SqliteConnection): void {
  try {
    connection.run('ROLLBACK')
  } catch {
    // SQLite has rolled back by itself already, as it does when the disk is full.
  }
}
