/*
 * Opens SQLite databases with Node.js's own module. Queries share a bounded store of prepared
 * statements. `recordUndo` turns the changes of some work into a patch, which `undo` can apply
 * later.
 */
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
    // A Map keeps the order of insertion, so the statement prepared first goes, however often it
    // is used.
    if (statements.size >= keptStatements) statements.delete(statements.keys().next().value!)
    statements.set(sql, statement)
    return statement
  }

  return {
    exec: (sql) => database.exec(sql),
    all: (sql, values = []) =>
      readRows(prepare(sql), (rows) => rows.all(...(values as SqlValue[])) as SqlRow[]),
    // The single row travels in a list to share the retry of `readRows`. Without a match the list
    // is `[undefined]`, and the loop over its names does nothing.
    get: (sql, values = []) =>
      readRows(prepare(sql), (rows) => [rows.get(...(values as SqlValue[])) as SqlRow])[0],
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
      // A change that conflicts with the present rows is skipped, and the others still apply.
      database.applyChangeset(recorded, { onConflict: () => constants.SQLITE_CHANGESET_OMIT })
    },
    copyTo: (target) => {
      database.prepare('VACUUM INTO ?').run(target)
    },
    close: () => database.close(),
  }
}

/** Node.js refuses a whole list for one number that is too large for it. */
function readRows(statement: StatementSync, read: (statement: StatementSync) => SqlRow[]): SqlRow[] {
  try {
    return read(statement)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ERR_OUT_OF_RANGE') throw error
  }
  statement.setReadBigInts(true)
  try {
    const rows = read(statement)
    // Beyond 2^53 this rounds: 9007199254740993 becomes 9007199254740992.
    for (const row of rows)
      for (const name in row) if (typeof row[name] === 'bigint') row[name] = Number(row[name])
    return rows
  } finally {
    // The statement stays in the store, so its next reader must find it without bigints.
    statement.setReadBigInts(false)
  }
}
