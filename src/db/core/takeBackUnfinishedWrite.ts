import type { AppLog } from '../../log/core/appLog.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { rollBack } from './rollBack.ts'

/**
 * A write in slices that was cut off leaves what takes its slices back. This belongs before a change of the schema,
 * which would no longer fit. What cannot be taken back stays: that is better than a library that does not open.
 */
export function takeBackUnfinishedWrite(connection: SqliteConnection, log: Pick<AppLog, 'logEvent'>): void {
  if (!connection.get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'")) return
  connection.exec('BEGIN IMMEDIATE')
  try {
    const slices = connection.all('SELECT undo FROM unfinished_write ORDER BY slice DESC')
    for (const { undo } of slices) connection.undo(undo as Uint8Array)
    connection.exec('DROP TABLE unfinished_write; COMMIT')
    log.logEvent('db', 'unfinished write taken back', undefined, { slices: slices.length })
  } catch (error) {
    rollBack(connection)
    log.logEvent('db', 'unfinished write not taken back', error)
    connection.exec('DROP TABLE IF EXISTS unfinished_write')
  }
}
