/*
 * Wraps the calls that run SQL, so that an error which means damage reaches `report` before the
 * caller gets it.
 */
import type { SqliteConnection } from '../../platform/sqlite.ts'
import { isDamagedFileError } from './findDamage.ts'

/** The same connection, which also tells when SQLite meets damage in the file. */
export function reportingDamage(
  connection: SqliteConnection,
  report: (error: unknown) => void,
): SqliteConnection {
  const watch =
    <Args extends unknown[], Result>(call: (...args: Args) => Result) =>
    (...args: Args): Result => {
      try {
        return call(...args)
      } catch (error) {
        if (isDamagedFileError(error)) report(error)
        throw error
      }
    }
  // The methods are taken off their object here, so none may rely on `this`.
  return {
    ...connection,
    exec: watch(connection.exec),
    all: watch(connection.all),
    get: watch(connection.get),
    run: watch(connection.run),
  }
}
