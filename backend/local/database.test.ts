/*
 * Runs real databases in one temporary folder, which is removed at the end. One test drives
 * openDatabase through an SQL error and then a breakdown; the other drives migrate through a
 * failing step and its repaired successor. Each uses its own subfolder.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { PGlite } from '@electric-sql/pglite'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { openDatabase } from './database.ts'
import { migrate, startOptions } from './migrate.ts'
import { copyPreparedDatabase } from './preparedDatabase.ts'
import { readSchema } from './schema.ts'

let folder: string
beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'versaloom-database-'))
})
afterAll(() => rmSync(folder, { recursive: true }))

test('a breakdown of the database is no success, and a mere failure is no breakdown', async () => {
  const onBreakdown = vi.fn()
  const database = await openDatabase(folder, onBreakdown)
  // Each text gets its own transaction, so a failed one leaves nothing behind for the next.
  const ask = (text: string) => database.transact('server', (sql) => sql(text))
  await expect(ask('select 1 / 0')).rejects.toThrow('division by zero')
  expect(await ask('select 1 as one')).toEqual([{ one: 1 }])
  expect(onBreakdown).not.toHaveBeenCalled()

  await ask('create function endless() returns int language plpgsql as $$ begin return endless(); end $$')
  await expect(ask('select endless()')).rejects.toThrow('The database broke down')
  expect(onBreakdown).toHaveBeenCalled()
  await database.close()
})

test('a later version brings an existing database up to date, each step whole or not at all', async () => {
  await copyPreparedDatabase(join(folder, 'earlier'))
  const pglite = await PGlite.create({ dataDir: join(folder, 'earlier'), ...startOptions })
  // A select without columns still returns a row for each match, so the length counts the tables.
  const tables = async () =>
    (await pglite.query("select from pg_tables where tablename in ('first', 'second')")).rows.length
  const first = { name: '1', sql: 'create table first ()' }
  // The first statement succeeds before the second fails, so a leftover table would betray a step
  // that was half done.
  const broken = { name: '2', sql: 'create table second (); select broken' }
  await expect(migrate(pglite, [...readSchema(), first, broken])).rejects.toThrow('broken')
  expect(await tables()).toBe(1)
  // `first` is recorded and skipped; run again, it would fail on its existing table. Step 2 was
  // never recorded, so its new text runs under the same name.
  await migrate(pglite, [...readSchema(), first, { name: '2', sql: 'create table second ()' }])
  expect(await tables()).toBe(2)
  await pglite.close()
})
