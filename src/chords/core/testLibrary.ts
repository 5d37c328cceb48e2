/*
 * Builds each table of the model in a new in-memory SQLite database, so that tests run their SQL
 * against the app's own schema. The stores and the test share one connection, which the test has
 * to close.
 */
import { createDb } from '../../db/core/db.ts'
import { allTables } from '../../db/model/allTables.ts'
import { createTableSql } from '../../db/model/createTableSql.ts'
import type { Platform } from '../../platform/platform.ts'

/** For tests: an empty library in memory, with what the stores need, and the outbox as plain lines. */
export function openTestLibrary({ sqlite, clock, random }: Platform) {
  const connection = sqlite.open(':memory:')
  for (const table of allTables) connection.exec(createTableSql(table))
  // An error reported here is thrown again, so it is not passed over quietly.
  const db = createDb(connection, (error) => {
    throw error
  })
  const logged: string[] = []
  // Only area and message are kept; further arguments of a log call are dropped.
  const write = (area: string, message: string) => void logged.push(`${area}: ${message}`)
  return {
    needs: {
      db,
      clock,
      random,
      log: { logEvent: write, logEventUngated: write, logBasic: write, logAdvanced: write },
    },
    db,
    logged,
    // Queries anew at each call, so it also shows changes written since the last one.
    outbox: () =>
      db
        .all<{ line: string }>(
          `SELECT operation || ' ' || table_name || ' ' || record_id AS line FROM sync_change_logs ORDER BY id`,
        )
        .map(({ line }) => line),
    close: () => connection.close(),
  }
}
