import { constants, DatabaseSync, type StatementSync } from 'node:sqlite'
import type { Sqlite, SqliteConnection, SqlRow, SqlValue } from '../sqlite.ts'
import { undoPatch } from './undoPatch.ts'

const keptStatements = 300

export const nodeSqlite: Sqlite = { open: openConnection }

function openConnection(path: string, { readOnly = false } = {}): SqliteConnection {
  const database = new DatabaseSync(path, { readOnly, enableForeignKeyConstraints: false })
  const statements = new Map<string, StatementSync>()

  const prepare = (sql: string): StatementSync => {
    const known = statements.get(sql)
    if (known) return known
    const statement = database.prepare(sql)
    if (statements.size >= keptStatements) statements.delete(statements.keys().next().value!)
    statements.set(sql, statement)
    return statement
  }

  return {
    exec: (sql) => database.exec(sql),
    all: (sql, values = []) => prepare(sql).all(...(values as SqlValue[])) as SqlRow[],
    get: (sql, values = []) => prepare(sql).get(...(values as SqlValue[])) as SqlRow | undefined,
    run: (sql, values = []) => Number(prepare(sql).run(...(values as SqlValue[])).changes),
    recordUndo: (work) => {
      const session = database.createSession()
      try {
        work()
        return undoPatch(session.changeset())
      } finally {
        session.close()
      }
    },
    undo: (recorded) => {
      database.applyChangeset(recorded, { onConflict: () => constants.SQLITE_CHANGESET_OMIT })
    },
    copyTo: (target) => {
      database.prepare('VACUUM INTO ?').run(target)
    },
    close: () => database.close(),
  }
}
