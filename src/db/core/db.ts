import { computed, effect, type ReadonlySignal, untracked } from '@preact/signals-core'
import { keepIdentity } from '../../bridge/model/keepIdentity.ts'
import type { Release } from '../../platform/clock.ts'
import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import { createLiveRows, type HasId, type LiveRows, type LiveRowsQuery } from './liveRows.ts'
import { rollBack } from './rollBack.ts'
import { type Changes, createTableChanges, mergeChanges } from './tableChanges.ts'

export type { Changes } from './tableChanges.ts'

/**
 * The library's database. It answers at once, so a transaction is a plain function: read, decide, write; throw to
 * roll back. Nothing may await inside one.
 */
export interface Db {
  all<Row>(sql: string, ...values: SqlValue[]): Row[]
  get<Row>(sql: string, ...values: SqlValue[]): Row | undefined
  /** Every write says what it touches. Returns how many rows changed. */
  write(changes: Changes, sql: string, ...values: SqlValue[]): number
  /**
   * Inner transactions join the outer one. When one of them or a write fails, nothing is written, even if the failure
   * was caught. Live values hear of the changes after the outermost commit.
   */
  transaction<Result>(work: () => Result): Result
  /**
   * For `writeInSlices`: does the work at the beginning of a transaction, and returns what takes it back. Live values
   * hear of what it touched when they are told.
   */
  recordUndo(work: () => void): { readonly undo: Uint8Array; readonly touched: Changes }
  undo(undo: Uint8Array): void
  tell(touched: Changes): void
  /** Runs the callback once the running transaction has committed, or at once when none runs. */
  afterCommit(callback: () => void): void
  /** Hears after each commit which rows of a table it touched, as far as that is known. */
  onChange(table: string, listener: (ids: ReadonlySet<string> | 'any') => void): Release
  /** A value that is computed again after a commit that touched one of the tables. */
  live<Value>(tables: readonly string[], query: () => Value): ReadonlySignal<Value>
  /** Names a row in the log that had to be left out, the first time. */
  noteUnreadable(table: string, row: object): void
  /** All rows of one table at places of their own, of which only the changed ones are read again. */
  liveRows<Found extends HasId, Row extends HasId = Found>(query: LiveRowsQuery<Found, Row>): LiveRows<Row>
}

export function createDb(connection: SqliteConnection, reportListenerError: (error: unknown) => void): Db {
  const changes = createTableChanges()
  let pending: Record<string, string[] | 'any'> | undefined
  let callbacks: (() => void)[] = []
  let failure: { readonly error: unknown } | undefined

  const unreadable = new Set<string>()
  const noteUnreadable = (table: string, row: object) => {
    const name = `${table} ${(row as { id?: unknown }).id}`
    if (unreadable.has(name)) return
    unreadable.add(name)
    reportListenerError(new Error(`A row holds what its table does not allow, and is left out: ${name}`))
  }

  // What was committed stays committed: a listener that fails must not look like a failed write.
  const tellListeners = (touched: Changes, after: readonly (() => void)[]) => {
    for (const tell of [() => changes.publish(touched), ...after]) {
      try {
        tell()
      } catch (error) {
        reportListenerError(error)
      }
    }
  }

  const runAtOnce = <Result>(work: () => Result): Result => {
    const result = work()
    if (result instanceof Promise) throw new Error('A transaction cannot wait: it returned a promise')
    return result
  }

  // With the disk full, SQLite rolls back by itself, and what follows would be written outside of any transaction.
  const runPart = <Result>(part: () => Result): Result => {
    if (failure) throw failure.error
    try {
      return part()
    } catch (error) {
      failure = { error }
      throw error
    }
  }

  return {
    all: <Row>(sql: string, ...values: SqlValue[]) => connection.all(sql, values) as Row[],
    get: <Row>(sql: string, ...values: SqlValue[]) => connection.get(sql, values) as Row | undefined,

    write: (touched, sql, ...values) => {
      const run = () => connection.run(sql, values)
      const count = pending ? runPart(run) : run()
      if (count === 0) return count
      if (pending) mergeChanges(pending, touched)
      else tellListeners(touched, [])
      return count
    },

    transaction: (work) => {
      if (pending) return runPart(() => runAtOnce(work))
      connection.run('BEGIN IMMEDIATE')
      pending = {}
      let after: typeof callbacks = []
      try {
        const result = runAtOnce(work)
        if (failure) throw failure.error
        connection.run('COMMIT')
        after = callbacks
        return result
      } catch (error) {
        rollBack(connection)
        throw error
      } finally {
        const touched = pending
        pending = undefined
        failure = undefined
        callbacks = []
        // After a rollback too: a live value that was read meanwhile may show what never came to be.
        tellListeners(touched, after)
      }
    },

    recordUndo: (work) => {
      const undo = connection.recordUndo(() => runPart(work))
      const touched = pending!
      pending = {}
      return { undo, touched }
    },

    undo: (undo) => runPart(() => connection.undo(undo)),

    tell: (touched) => tellListeners(touched, []),

    afterCommit: (callback) => {
      if (pending) callbacks.push(callback)
      else callback()
    },

    onChange: (table, listener) => {
      let heard: number | undefined
      return effect(() => {
        const version = changes.versionOf(table)
        const before = heard
        heard = version
        if (before !== undefined) untracked(() => listener(changes.since(table, before)))
      })
    },

    live: (tables, query) => {
      let last: ReturnType<typeof query> | undefined
      return computed(() => {
        for (const table of tables) changes.versionOf(table)
        last = keepIdentity(last, query())
        return last
      })
    },

    noteUnreadable,

    liveRows: (query) => createLiveRows(connection, changes, query, noteUnreadable),
  }
}
