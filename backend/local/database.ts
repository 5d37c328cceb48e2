import { existsSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { PGlite } from '@electric-sql/pglite'
import { mendPglite } from './mendPglite.ts'
import { migrate, startOptions } from './migrate.ts'
import { copyPreparedDatabase } from './preparedDatabase.ts'
import { readSchema } from './schema.ts'
import type { Claims } from './tokens.ts'

/** For whom a transaction runs: row rules and rights of the schema hold for all of them but the server itself. */
export interface Caller {
  readonly role: 'anon' | 'authenticated' | 'service_role'
  readonly claims: Claims | undefined
}

export type Sql = <Row extends object>(text: string, parameters?: readonly unknown[]) => Promise<Row[]>

export interface Database {
  /** Whole or not at all. Transactions run one after the other; `work` must wait for nothing but its own queries. */
  transact<Result>(caller: Caller | 'server', work: (sql: Sql) => Promise<Result>): Promise<Result>
  /** After each commit that changed a table to which the app listens. */
  readonly onChange: (listener: () => void) => void
  /** What PostgreSQL does by itself where it has processes beside this one: without it the log of changes only grows. */
  checkpoint(): Promise<unknown>
  /** Likewise for the room of rows that are gone. */
  vacuum(): Promise<unknown>
  close(): Promise<void>
}

/**
 * Opens the folder's database, which is made or brought up to date first. Its owner must hold the folder's lock. After a
 * breakdown this process must end: all that was committed is on the disk, and a new one goes on from there.
 */
export async function openDatabase(folder: string, onBreakdown = endProcess): Promise<Database> {
  const dataDir = join(folder, 'database')
  const complete = join(folder, 'database.complete')
  if (!existsSync(complete)) {
    // A first start that was cut off leaves half a database, which nobody has used yet.
    rmSync(dataDir, { recursive: true, force: true })
    await copyPreparedDatabase(dataDir)
    writeFileSync(complete, '')
  }
  const pglite = await PGlite.create({ dataDir, ...startOptions })
  const breakdown = mendPglite(pglite)
  const refuseWhenBroken = () => {
    const cause = breakdown()
    if (!cause) return
    const error = new Error('The database broke down', { cause })
    onBreakdown(error)
    throw error
  }
  await migrate(pglite, readSchema())
  return {
    transact: async (caller, work) => {
      const result = await pglite.transaction(async (transaction) => {
        const sql: Sql = async (text, parameters = []) => {
          const { rows } = await transaction.query(text, [...parameters], asText)
          refuseWhenBroken()
          return rows as never
        }
        if (caller !== 'server') await becomeCaller(sql, caller)
        return await work(sql)
      })
      refuseWhenBroken()
      return result
    },
    onChange: (listener) => {
      pglite.listen('changes', listener)
    },
    checkpoint: () => pglite.exec('checkpoint'),
    vacuum: () => pglite.exec('vacuum (analyze)'),
    close: async () => {
      // What is under way comes to its end first.
      await pglite.transaction(async () => {})
      await pglite.close()
    },
  }
}

export const becomeCaller = (sql: Sql, { role, claims }: Caller) =>
  sql("select set_config('role', $1, true), set_config('request.jwt.claims', $2, true)", [
    role,
    claims ?? { role },
  ])

const endProcess = (error: Error): void =>
  void setImmediate(() => {
    throw error
  })

// PostgreSQL reads each value by the type that it expects there, as it does with what comes through REST.
const asText = { serializers: new Proxy({}, { get: () => toText }) }

function toText(value: unknown): string {
  if (value instanceof Date) return value.toISOString()
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}
