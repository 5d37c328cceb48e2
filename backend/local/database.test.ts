import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { PGlite } from '@electric-sql/pglite'
import { expect, test } from 'vitest'
import { migrate, startOptions } from './migrate.ts'
import { copyPreparedDatabase } from './preparedDatabase.ts'
import { readSchema } from './schema.ts'

test('a later version brings an existing database up to date, each step whole or not at all', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-database-'))
  await copyPreparedDatabase(join(folder, 'database'))
  const pglite = await PGlite.create({ dataDir: join(folder, 'database'), ...startOptions })
  const tables = async () =>
    (await pglite.query("select from pg_tables where tablename in ('first', 'second')")).rows.length
  const first = { name: '1', sql: 'create table first ()' }
  const broken = { name: '2', sql: 'create table second (); select broken' }
  await expect(migrate(pglite, [...readSchema(), first, broken])).rejects.toThrow('broken')
  expect(await tables()).toBe(1)
  await migrate(pglite, [...readSchema(), first, { name: '2', sql: 'create table second ()' }])
  expect(await tables()).toBe(2)
  await pglite.close()
  rmSync(folder, { recursive: true })
})
