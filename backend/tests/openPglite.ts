/*
 * Copies a prepared database into a fresh temporary folder, opens it with PGlite, and wraps it so
 * that work runs inside a PGlite transaction.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { PGlite } from '@electric-sql/pglite'
import { copyPreparedDatabase } from '../local/preparedDatabase.ts'
import { createTestDatabase, type TestDatabase } from './testDatabase.ts'

/** The database of a new local server, in this process. */
export async function openPglite(): Promise<TestDatabase> {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-pglite-'))
  const dataDir = join(folder, 'database')
  await copyPreparedDatabase(dataDir)
  const pglite = await PGlite.create({ dataDir })
  return createTestDatabase(
    (work) =>
      pglite.transaction((transaction) =>
        work(async (text, ...parameters) => (await transaction.query(text, [...parameters])).rows as never),
      ),
    async () => {
      // PGlite works on files in this folder, so it has to be closed before they are removed.
      await pglite.close()
      rmSync(folder, { recursive: true })
    },
  )
}
