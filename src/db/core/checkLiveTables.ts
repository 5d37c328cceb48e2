import type { SqliteConnection } from '../../platform/sqlite.ts'
import type { Db } from './db.ts'

/**
 * For tests: a live value that reads a table which it does not name throws, because it would go on showing what was.
 * What is to be `checked` must have been made with the `watched` connection.
 */
export function checkLiveTables(connection: SqliteConnection) {
  const known = new Map<string, readonly string[]>()
  let read: Set<string> | undefined

  /** SQLite's own plan names each table, or index of one, that the query opens. */
  const tablesOf = (sql: string): readonly string[] => {
    const tables =
      known.get(sql) ??
      connection
        .all(`EXPLAIN ${sql}`)
        .filter(({ opcode }) => opcode === 'OpenRead')
        .flatMap(({ p2 }) => connection.all('SELECT tbl_name FROM sqlite_schema WHERE rootpage = ?', [p2!]))
        .map(({ tbl_name }) => String(tbl_name))
    known.set(sql, tables)
    return tables
  }

  const note = (sql: string) => {
    if (read) for (const table of tablesOf(sql)) read.add(table)
  }

  const check = (named: readonly string[], tables: Iterable<string>) => {
    const missing = [...tables].filter((table) => !named.includes(table))
    if (missing.length) throw new Error(`A live value reads ${missing.join(', ')} and does not name it`)
  }

  return {
    watched: {
      ...connection,
      all: (sql, values) => {
        note(sql)
        return connection.all(sql, values)
      },
      get: (sql, values) => {
        note(sql)
        return connection.get(sql, values)
      },
    } satisfies SqliteConnection as SqliteConnection,

    checked: (db: Db): Db => ({
      ...db,
      live: (tables, query) =>
        db.live(tables, () => {
          const outer = read
          read = new Set()
          try {
            const value = query()
            check(tables, read)
            return value
          } finally {
            read = outer
          }
        }),
      liveRows: (query) => {
        check([query.table, ...(query.also ?? [])], tablesOf(query.select))
        return db.liveRows(query)
      },
    }),
  }
}
