import { execFileSync } from 'node:child_process'
import { chownSync, existsSync, globSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Pool, types } from 'pg'
import { readSchema } from '../local/schema.ts'
import { actAs, createTestDatabase, type TestDatabase } from './testDatabase.ts'

/** Where Debian puts the newest PostgreSQL of this machine. */
const programs = globSync('/usr/lib/postgresql/*/bin').sort().at(-1)

export const hasPostgres = programs !== undefined && existsSync(join(programs, 'initdb'))

// Numbers come as PGlite gives them.
types.setTypeParser(types.builtins.INT8, Number)

export interface BusyDatabase extends TestDatabase {
  /** Sends whole statements at once, as REST does: nobody waits with a lock in hand for what comes next. */
  sendAs(account: string, statements: string): Promise<void>
}

/**
 * A server of its own in a fresh folder, reached through a socket there. As on the platform, "postgres" makes the schema
 * and is no superuser, and accounts write at the same time.
 */
export async function startPostgres(connections = 10): Promise<BusyDatabase> {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-postgres-'))
  // PostgreSQL refuses to run as root.
  const user = process.getuid!() === 0 ? { uid: idOfNobody('-u'), gid: idOfNobody('-g') } : {}
  if (user.uid !== undefined) chownSync(folder, user.uid, user.gid)
  const run = (program: string, ...options: string[]) =>
    execFileSync(join(programs!, program), options, { ...user, cwd: folder, stdio: 'pipe' })
  const data = join(folder, 'data')
  run(
    'initdb',
    '-D',
    data,
    '-U',
    'supabase_admin',
    '--auth=trust',
    '--no-sync',
    '--encoding=UTF8',
    '--locale=C',
  )
  const settings = `-k ${folder} -c listen_addresses= -c fsync=off -c max_connections=${connections + 10}`
  run('pg_ctl', 'start', '-w', '-D', data, '-l', join(folder, 'log'), '-o', settings)
  const stop = () => {
    run('pg_ctl', 'stop', '-w', '-m', 'immediate', '-D', data)
    rmSync(folder, { recursive: true })
  }

  const connect = (name: string) =>
    new Pool({ host: folder, user: name, database: 'postgres', max: connections })
  const pool = connect('supabase_admin')
  try {
    const [platform, ...others] = readSchema()
    await pool.query(platform!.sql)
    const maker = connect('postgres')
    // Projects from before autumn 2026 give everybody everything: the schema must not rely on either way.
    for (const kind of ['tables', 'functions', 'sequences'])
      await maker.query(
        `alter default privileges in schema public grant all on ${kind} to anon, authenticated, service_role`,
      )
    // Accounts and changes are the platform's own business there.
    for (const { name, sql } of others.filter(({ name }) => /^\d/.test(name)))
      await maker.query(sql).catch((error) => {
        throw new Error(`${name}: ${error.message}`, { cause: error })
      })
    await maker.end()
  } catch (error) {
    await pool.end()
    stop()
    throw error
  }
  const database = createTestDatabase(
    async (work) => {
      const client = await pool.connect()
      try {
        await client.query('begin')
        const result = await work(
          async (text, ...parameters) => (await client.query(text, [...parameters])).rows,
        )
        await client.query('commit')
        return result
      } catch (error) {
        await client.query('rollback')
        throw error
      } finally {
        client.release()
      }
    },
    async () => {
      await pool.end()
      stop()
    },
  )
  return {
    ...database,
    sendAs: async (account, statements) => {
      await pool.query(`begin; ${actAs(account)}; ${statements}; commit`)
    },
  }
}

const idOfNobody = (which: '-u' | '-g') => Number(execFileSync('id', [which, 'nobody'], { encoding: 'utf8' }))
