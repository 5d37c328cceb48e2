import type { AppLog } from '../../log/core/appLog.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'

const mostFreeBytes = 10 * 1024 * 1024

/** Gives the space of deleted rows back. The library opens all the same when this fails. */
export function runStartupVacuum(connection: SqliteConnection, log: Pick<AppLog, 'logEvent'>): void {
  const pragma = (name: string) => Number(connection.get(`PRAGMA ${name}`)?.[name] ?? 0)
  try {
    const freeBytes = pragma('freelist_count') * pragma('page_size')
    if (freeBytes <= mostFreeBytes) return
    connection.exec('VACUUM')
    log.logEvent('db', 'vacuum reclaimed free pages', undefined, { free_bytes: freeBytes })
  } catch (error) {
    log.logEvent('db', 'startup vacuum skipped', error)
  }
}
